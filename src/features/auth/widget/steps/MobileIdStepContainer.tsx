import { useEffect } from 'react';
import type { StepOf } from '../../strategy/types';
import { useStrategyInfo } from '../strategyInfo';
import { useUiElements } from '../uiElements';
import { useResendDelay } from './useCountdownTimer';

/** The customer confirms on the mobile operator's page, which notifies the server. */
export function MobileIdStepContainer({ step }: { step: StepOf<'AuthStrategyStepValidateMobileId'> }) {
  const { MobileIdStep } = useUiElements('MobileIdStep');
  const { controller, eventNotifier, state, errors } = useStrategyInfo();
  const resendDelay = useResendDelay(step);
  useEffect(() => void controller.waitForStepSubmit(), [controller]);

  async function onSkipStep() {
    await controller.submitStep('AuthStrategyStepValidateMobileId', { action: 'skip' });
    await eventNotifier.notify('verifyViaSmsClicked', {});
  }
  async function onChangePhoneNumber() {
    await controller.goBack();
    await eventNotifier.notify('phoneChangeClicked', {});
  }
  async function onResend() {
    await controller.restartStep();
    await controller.waitForStepSubmit();
    await eventNotifier.notify('repeatMobileIdClicked', {});
  }
  return (
    <MobileIdStep
      {...{ errors, resendDelay, onSkipStep, onChangePhoneNumber, onResend }}
      phoneNumber={step.phoneNumber}
      isLoading={state.isLoading}
    />
  );
}
