import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { BottomSheetScrollView, BottomSheetWrapper } from '@libs/uikit-rn';
import { DebugScreen } from './DebugScreen';

const snapPoints = ['95%'];

export const DebugScreenBottomSheet = ({
  navigation,
}: {
  navigation: StackNavigationProp<ParamListBase>;
}) => (
  <BottomSheetWrapper snapPoints={snapPoints} onClosed={() => navigation.goBack()}>
    <BottomSheetScrollView>
      <DebugScreen />
    </BottomSheetScrollView>
  </BottomSheetWrapper>
);
