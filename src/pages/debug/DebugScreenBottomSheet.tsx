import type { ScreenProps } from '@libs/navigation';
import { BottomSheetScrollView, BottomSheetWrapper, useWindowInsets } from '@libs/uikit-rn';
import { DebugScreen } from './DebugScreen';

const snapPoints = ['95%'];

export const DebugScreenBottomSheet = ({ navigation }: ScreenProps) => (
  <BottomSheetWrapper snapPoints={snapPoints} onClosed={() => navigation.goBack()}>
    <BottomSheetScrollView contentContainerStyle={{ paddingBottom: useWindowInsets().bottom }}>
      <DebugScreen />
    </BottomSheetScrollView>
  </BottomSheetWrapper>
);
