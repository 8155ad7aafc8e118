import type { StepOf } from '../../strategy/types';
import { useStrategyInfo } from '../strategyInfo';
import { useUiElements } from '../uiElements';
import type { StepTools } from './StepTools';
import { useResendDelay } from './useCountdownTimer';

type PinStep = StepOf<'AuthStrategyStepValidatePincode'>;

export const usePinStep = ({ controller, eventNotifier }: StepTools) => ({
  async onSubmit(pincode: string) {
    await eventNotifier.notify('stepSubmitted', { auth_widget_step_id: 'pin' });
    await controller.submitStep('AuthStrategyStepValidatePincode', { pincode });
  },
  async onResend() {
    await controller.restartStep();
    await eventNotifier.notify('repeatSmsCodeClicked', {});
  },
  async onChangePhoneNumber() {
    await controller.goBack();
    await eventNotifier.notify('phoneChangeClicked', {});
  },
  goToStart: () => controller.goToStart(),
});

export const usePinStepSpecific = ({ step }: StepTools & { step: PinStep }) => ({
  resendDelay: useResendDelay(step),
});

export function PinStepContainer({ step }: { step: PinStep }) {
  const { PinStep } = useUiElements('PinStep');
  const { controller, eventNotifier, state, errors } = useStrategyInfo();
  const actions = usePinStep({ controller, eventNotifier });
  const { resendDelay } = usePinStepSpecific({ controller, eventNotifier, step });
  const { phoneNumber } = step;
  return <PinStep {...actions} {...{ errors, step, resendDelay, phoneNumber }} isLoading={state.isLoading} />;
}
