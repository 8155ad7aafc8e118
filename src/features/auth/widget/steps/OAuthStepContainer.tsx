import { useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useStrategyInfo } from '../strategyInfo';
import { useUiElements } from '../uiElements';
import type { StepTools } from './StepTools';

export const useOAuthStep = ({ controller }: StepTools) => ({
  tryAgain: () => controller.restartStrategy(),
  goToStart: () => controller.goToStart(),
  onDescriptorChangedEffect: (strategyDescriptor?: string | null) => {
    if (strategyDescriptor) void controller.waitForStepSubmit();
  },
});

/** The customer confirms in a social network's window, which notifies the server. */
export function OAuthStepContainer() {
  const { OAuthStep } = useUiElements('OAuthStep');
  const { controller, eventNotifier, state, errors, availableStrategies, startStrategy } = useStrategyInfo();
  const { tryAgain, goToStart, onDescriptorChangedEffect } = useOAuthStep({ controller, eventNotifier });
  const { isLoading, strategyDescriptor } = state;
  const wait = usePersistCallback(onDescriptorChangedEffect);
  useEffect(() => wait(strategyDescriptor), [wait, strategyDescriptor]);
  return <OAuthStep {...{ isLoading, errors, availableStrategies, startStrategy, tryAgain, goToStart }} />;
}
