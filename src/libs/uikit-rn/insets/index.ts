export {
  useFullScreenBottomSheetHeightWithWindowInsets,
  useFullScreenHeightWithWindowInsets,
} from './fullScreenHeight';
export { NavigationBarPlaceholder } from './NavigationBarPlaceholder';
export { useWindowInsets } from './useWindowInsets';
export { useWindowAdditionalInsetsData, WindowAdditionalInsetsProvider } from './WindowAdditionalInsets';
