import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import type { OrderCreateStatus } from './publishStatus';

type OverlayOptions = {
  sharedStatus: SharedValue<OrderCreateStatus>;
  visibleAtStatuses: readonly OrderCreateStatus[];
  exitingDuration?: number;
};

/** The style of a layer on top of the summary, which blocks its touches while visible. */
export function useOverlayStyle({ sharedStatus, visibleAtStatuses, exitingDuration = 0 }: OverlayOptions) {
  const opacity = useDerivedValue(() =>
    visibleAtStatuses.includes(sharedStatus.get())
      ? withTiming(1, { duration: 200 })
      : withTiming(0, { duration: exitingDuration, easing: Easing.in(Easing.ease) }),
  );
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    display: opacity.get() > 0 ? 'flex' : 'none',
  }));
}
