import type { ViewStyle } from 'react-native';
import { Extrapolation, interpolate } from 'react-native-reanimated';
import { TOKENS } from '@libs/uikit-rn/tokens';

/** The scale of a screen dragged down by the full height of the window. */
export const VOVERO_SUMMARY_SCALEX_GESTURE_VALUE = 0.5;
export const VOVERO_SUMMARY_SCALEY_GESTURE_VALUE = 0.5;

export type GestureStyle = (gesture: { position: number }) => ViewStyle;

/** The screen shrinks while it is dragged. */
export const scaleScreenStyle: GestureStyle = ({ position }) => {
  'worklet';
  const dragged = Math.max(position, 0);
  return {
    transform: [
      { scaleX: interpolate(dragged, [0, 1], [1, VOVERO_SUMMARY_SCALEX_GESTURE_VALUE]) },
      { scaleY: interpolate(dragged, [0, 1], [1, VOVERO_SUMMARY_SCALEY_GESTURE_VALUE]) },
    ],
    borderRadius: interpolate(dragged, [0, 0.1], [0, TOKENS.radius.xl], Extrapolation.CLAMP),
  };
};
