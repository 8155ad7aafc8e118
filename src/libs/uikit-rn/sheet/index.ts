export {
  default as BottomSheet,
  BottomSheetTextInput as BottomSheetInputComponent,
} from '@gorhom/bottom-sheet';
export { BottomSheetInput } from './BottomSheetInput';
export { BottomSheetKeyboardFooter } from './BottomSheetKeyboardFooter';
export { BottomSheetSuggestContainer } from './BottomSheetSuggestContainer';
export { BottomSheetWrapper } from './BottomSheetWrapper';
export { buildScrollEventsHandlersHook } from './buildScrollEventsHandlersHook';
export { ContentSheet } from './ContentSheet';
export { BottomSheetFlatList, BottomSheetScrollView } from './scrollables';
export { useBottomSheetDynamicSnapPoints } from './useBottomSheetDynamicSnapPoints';
export { useWayBack } from './useWayBack';
