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
import { settle } from '@libs/uikit-rn/animation/motion';
import { convertPointHeightRatioToTranslateY, getCurtainAnimatedPoints } from './curtainPoints';
import type { OrderCreateStatus } from './publishStatus';
import { timings } from './shownStatus';

const spring = { ...settle, damping: 30 };
/** How much slower than the finger the curtain is pushed down. */
const pushResistance = 3;
/** A pull counts from so many times the resting height. */
const pullThreshold = 1.5;

type AnimatedCurtainOptions = {
  sharedStatus: SharedValue<OrderCreateStatus>;
  gestureEnabled: boolean;
  /** Of the whole curtain. */
  maxHeight: number;
  /** What shows of it at rest. */
  restingHeight: number;
  /** Runs on the UI thread, as soon as the curtain has been pulled far enough. */
  onReachedThreshold: () => void;
  /** The curtain has risen after a pull. Called once, also if its screen is closed meanwhile. */
  onPulled: () => void;
};

/** Moves the curtain to the point of the shown status, and lets a finger pull it up. */
export function useAnimatedCurtain({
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
  const offset = useSharedValue(resting);
  const borderRadius = useSharedValue(points.idle.borderRaidus);
  /** For good: nobody publishes the same order twice. */
  const isPulled = useSharedValue(false);

  useAnimatedReaction(
    () => sharedStatus.get(),
    (status) => {
      if (isPulled.get() && status === 'loading') return; // it springs there
      const { pointHeight, borderRaidus } = getCurtainAnimatedPoints(maxHeight, restingHeight)[status];
      const timing = { duration: timings[status].animationDurationToThatPoint };
      offset.set(withTiming(convertPointHeightRatioToTranslateY(pointHeight, maxHeight), timing));
      borderRadius.set(withTiming(borderRaidus, timing));
    },
  );

  const gesture = Gesture.Pan()
    .enabled(gestureEnabled && maxHeight > 0)
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20]) // a swipe back may begin here too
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
