import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';

/** What the server is doing with the order. */
export type RunningAction = { type: 'BOOST_ORDER' | 'PUBLICATE_TO_BO' };

export type CircleProgressHandlers = ReturnType<typeof useCircleProgress>['circleProgressHandlers'];

/** The spinner that replaces the pill's icon while the server is working. */
export function useCircleProgress() {
  const [runningAction, setRunningAction] = useState<RunningAction>();
  /** Returns a function that hides it again. */
  const showLoader = usePersistCallback((action: RunningAction) => {
    setRunningAction(action);
    return () => setRunningAction(undefined);
  });
  return { runningAction, showLoader, circleProgressHandlers: { isRunning: runningAction !== undefined } };
}
