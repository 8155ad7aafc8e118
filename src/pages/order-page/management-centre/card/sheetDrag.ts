import { clamp, type SharedValue, withSpring } from 'react-native-reanimated';
import { HIGH_VELOCITY, SPRING_ANIMATION } from '../constants';

type Values = {
  height: SharedValue<number>;
  maxHeight: SharedValue<number>;
  isExpandedToFullHeight: SharedValue<boolean>;
  isDragging: SharedValue<boolean>;
  gestureTranslationY: SharedValue<number>;
  gestureVelocity: SharedValue<number>;
};
type Drag = { translationY: number; velocityY: number };

/** What a finger does to the sheet. All of this runs on the UI thread. */
export function sheetDrag(values: Values, minHeight: number) {
  const { height, maxHeight, isExpandedToFullHeight, isDragging, gestureTranslationY, gestureVelocity } =
    values;

  const follow = (isActive: boolean, { translationY, velocityY }: Drag) => {
    'worklet';
    gestureTranslationY.set(translationY);
    gestureVelocity.set(velocityY);
    isDragging.set(isActive);
  };
  const resetGestureTranslationYWorklet = () => {
    'worklet';
    gestureTranslationY.set(0);
  };
  /** Whether the last drag was long or fast enough to close it. */
  const isSwipedAway = () => {
    'worklet';
    const distance = gestureTranslationY.get();
    const isFar = distance > maxHeight.get() / 4 || gestureVelocity.get() > HIGH_VELOCITY;
    return !isDragging.get() && distance > 0 && isFar;
  };

  const onGestureEventActive = (drag: Drag) => {
    'worklet';
    if (maxHeight.get() === minHeight) return; // it is still widening
    follow(true, drag);
    height.set(clamp(maxHeight.get() - drag.translationY, minHeight, maxHeight.get()));
  };
  const onGestureEventFail = () => {
    'worklet';
    isDragging.set(false);
    isExpandedToFullHeight.set(true); // the card and the actions follow it back
    height.set(withSpring(maxHeight.get(), SPRING_ANIMATION));
  };
  const onGestureEventEnd = (drag: Drag) => {
    'worklet';
    follow(false, drag);
    if (!isSwipedAway()) onGestureEventFail();
  };
  return {
    resetGestureTranslationYWorklet,
    isSwipedAway,
    onGestureEventActive,
    onGestureEventFail,
    onGestureEventEnd,
  };
}
