import { useEffect, useMemo, useState } from 'react';
import type { StepOf } from '../../strategy/types';

/** A new object restarts the countdown, even with the same number of seconds. */
type Duration = { of: object; seconds: number };

export function useCountdownTimer({ duration }: { duration: Duration }): number {
  const [countdown, setCountdown] = useState({ duration, left: duration.seconds });
  if (countdown.duration !== duration) setCountdown({ duration, left: duration.seconds });
  const isRunning = countdown.left > 0;
  useEffect(() => {
    if (!isRunning) return;
    // Uses the clock, because phones stop all timers while the customer looks for the code in another app.
    const end = Date.now() + duration.seconds * 1000;
    const timer = setInterval(
      () => setCountdown({ duration, left: Math.max(0, Math.round((end - Date.now()) / 1000)) }),
      1000,
    );
    return () => clearInterval(timer);
  }, [duration, isRunning]);
  return countdown.left;
}

type CodeStep = StepOf<'AuthStrategyStepValidatePincode' | 'AuthStrategyStepValidateMobileId'>;

/** Seconds until the customer can request another code. Each step from the server has its own wait. */
export function useResendDelay(step: CodeStep): number {
  const duration = useMemo(() => ({ of: step, seconds: Math.floor((step.resendDelay ?? 0) / 1000) }), [step]);
  return useCountdownTimer({ duration });
}
