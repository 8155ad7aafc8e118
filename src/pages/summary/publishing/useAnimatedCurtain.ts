import { Gesture } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { settle } from '@libs/uikit-rn';
import { convertPointHeightRatioToTranslateY, getCurtainAnimatedPoints } from './curtainPoints';
import type { OrderCreateStatus } from './publishStatus';
import { timings } from './shownStatus';

const spring = { ...settle, damping: 30 };
/** The resistance when pushing the curtain down: it moves this many times slower than the finger. */
const pushResistance = 3;
/** The curtain counts as pulled from this multiple of its resting height. */
const pullThreshold = 1.5;

type AnimatedCurtainOptions = {
  /** A new curtain begins at this status. It may replace a raised one, for example after a rotation. */
  status: OrderCreateStatus;
  sharedStatus: SharedValue<OrderCreateStatus>;
  gestureEnabled: boolean;
  /** The full height of the curtain. */
  maxHeight: number;
  /** Its visible height at rest. */
  restingHeight: number;
  /** Runs on the UI thread as soon as the curtain has been pulled far enough. */
  onReachedThreshold: () => void;
  /** Called once when the curtain has risen after being pulled, even if its screen closes in the meantime. */
  onPulled: () => void;
};

/** Moves the curtain to the position for the current status, and lets the customer pull it up. */
export function useAnimatedCurtain({
  status: initialStatus,
  sharedStatus,
  gestureEnabled,
  maxHeight,
  restingHeight,
  onReachedThreshold,
  onPulled,
}: AnimatedCurtainOptions) {
  const points = getCurtainAnimatedPoints(maxHeight, restingHeight);
  const resting = convertPointHeightRatioToTranslateY(points.idle.pointHeight, maxHeight);
  const threshold = convertPointHeightRatioToTranslateY(pullThreshold * points.idle.pointHeight, maxHeight);
  const initial = points[initialStatus];
  const offset = useSharedValue(convertPointHeightRatioToTranslateY(initial.pointHeight, maxHeight));
  const borderRadius = useSharedValue(initial.borderRaidus);
  /** Never reset, because an order is only published once. */
  const isPulled = useSharedValue(false);

  useAnimatedReaction(
    () => sharedStatus.get(),
    (status, before) => {
      if (before === null || (isPulled.get() && status === 'loading')) return; // it begins there, or springs there
      const { pointHeight, borderRaidus } = getCurtainAnimatedPoints(maxHeight, restingHeight)[status];
      const timing = { duration: timings[status].animationDurationToThatPoint };
      offset.set(withTiming(convertPointHeightRatioToTranslateY(pointHeight, maxHeight), timing));
      borderRadius.set(withTiming(borderRaidus, timing));
    },
  );

  const gesture = Gesture.Pan()
    .enabled(gestureEnabled && maxHeight > 0)
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20]) // this may also be the start of a swipe back
    .onUpdate(({ translationY, velocityY: velocity }) => {
      if (isPulled.get()) return;
      const pulledTo = resting + (translationY > 0 ? translationY / pushResistance : translationY);
      if (pulledTo > threshold) {
        offset.set(pulledTo);
        return;
      }
      isPulled.set(true);
      onReachedThreshold();
      const { pointHeight, borderRaidus } = getCurtainAnimatedPoints(maxHeight, restingHeight).loading;
      const raised = convertPointHeightRatioToTranslateY(pointHeight, maxHeight);
      offset.set(withSpring(raised, { ...spring, velocity }, () => scheduleOnRN(onPulled)));
      borderRadius.set(withSpring(borderRaidus, spring));
    })
    .onEnd(({ velocityY: velocity }) => {
      if (!isPulled.get()) offset.set(withSpring(resting, { ...spring, velocity }));
    });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() }],
    borderTopLeftRadius: borderRadius.get(),
    borderTopRightRadius: borderRadius.get(),
    backgroundColor: getCurtainAnimatedPoints(maxHeight, restingHeight)[sharedStatus.get()].backgroundColor,
  }));
  return { style, gesture };
}
