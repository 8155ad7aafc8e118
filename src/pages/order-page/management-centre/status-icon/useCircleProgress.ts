import { useEffect, useRef, useState } from 'react';
import { makeMutable, ReduceMotion, useReducedMotion, withRepeat, withTiming } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';

/** What the server is doing with the order. */
export type RunningAction = { type: 'BOOST_ORDER' | 'PUBLICATE_TO_BO' };

export type CircleProgressHandlers = ReturnType<typeof useCircleProgress>['circleProgressHandlers'];

const FAINT = 0.2;
const breath = { duration: 500, reduceMotion: ReduceMotion.Never };

/** The ring that replaces the pill's icon while the server is working. */
export function useCircleProgress() {
  const isStill = useReducedMotion();
  const [runningAction, setRunningAction] = useState<RunningAction>();
  const isRunning = runningAction !== undefined;
  // The values say how much of the ring is missing: 1 is nothing, and 0 is the whole ring.
  const [ring] = useState(() => ({
    backCircleOpacity: makeMutable(FAINT),
    counterCircleOpacity: makeMutable(0),
    counterCircleValue: makeMutable(1),
    clockwiseCircleOpacity: makeMutable(0),
    clockwiseCircleValue: makeMutable(1),
  }));

  const isGrowing = useRef(false);
  /** Draws the ring clockwise, and the next time erases it clockwise. Each needs the layer that starts on its side. */
  const turn = usePersistCallback(() => {
    isGrowing.current = !isGrowing.current;
    const [opacity, value] = isGrowing.current ? [1, 0] : [0, 1];
    ring.clockwiseCircleOpacity.set(opacity);
    ring.counterCircleOpacity.set(1 - opacity);
    ring.clockwiseCircleValue.set(value);
    ring.counterCircleValue.set(value);
  });
  useEffect(() => {
    if (!isRunning) return;
    if (!isStill) return turn();
    ring.backCircleOpacity.set(withRepeat(withTiming(1, breath), -1, true, undefined, ReduceMotion.Never));
    return () => ring.backCircleOpacity.set(FAINT);
  }, [isRunning, isStill, ring, turn]);

  /** Returns a function that hides it again. */
  const showLoader = usePersistCallback((action: RunningAction) => {
    setRunningAction(action);
    return () => setRunningAction(undefined);
  });
  // On phones set to reduce motion, the ring only fades, because each turn would end immediately.
  const circleAnimationCallback = isStill ? undefined : turn;
  return {
    runningAction,
    showLoader,
    circleProgressHandlers: { ...ring, isRunning, circleAnimationCallback },
  };
}
