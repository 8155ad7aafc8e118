import { createContext, useCallback } from 'react';
import { useRequired } from '@core/requiredContext';
import type { StrategyNotifier } from '../engine/processStrategyRequest';
import { getFrontErrorFromException, wrapStrategyErrorInAnswer } from '../state/frontError';

const NotifyErrorContext = createContext<StrategyNotifier | undefined>(undefined);

export const NotifyErrorProvider = NotifyErrorContext.Provider;

/** Shows an error detected on the device as if the server had returned it. */
export function useNotifyError() {
  const notifier = useRequired(NotifyErrorContext, 'no StrategyNotifier');
  const notifyError = useCallback(
    (exception: unknown) =>
      notifier.notify('error', wrapStrategyErrorInAnswer(getFrontErrorFromException(exception))),
    [notifier],
  );
  return { notifyError };
}
