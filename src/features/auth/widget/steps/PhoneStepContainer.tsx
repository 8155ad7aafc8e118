import { FrontError } from '../../state/frontError';
import type { StepOf } from '../../strategy/types';
import { phoneValidator } from '../../validators';
import { useNotifyError } from '../notifyError';
import { useStrategyInfo } from '../strategyInfo';
import { useUiElements } from '../uiElements';
import type { StepTools } from './StepTools';

export function usePhoneStep({ controller, eventNotifier }: StepTools) {
  const { notifyError } = useNotifyError();
  return {
    async onSubmit(phoneNumber: string) {
      const problem = phoneValidator(phoneNumber, { required: true });
      if (problem) return notifyError(new FrontError({ ...problem, param: 'phoneNumber' }));
      await eventNotifier.notify('stepSubmitted', { auth_widget_step_id: 'phone' });
      return controller.submitStep('AuthStrategyStepFillPhone', { phoneNumber });
    },
    goToStart: () => controller.goToStart(),
  };
}

export function PhoneStepContainer({ step }: { step: StepOf<'AuthStrategyStepFillPhone'> }) {
  const { PhoneStep } = useUiElements('PhoneStep');
  const { controller, eventNotifier, state, errors } = useStrategyInfo();
  const actions = usePhoneStep({ controller, eventNotifier });
  return (
    <PhoneStep
      {...actions}
      isLoading={state.isLoading}
      errors={errors}
      phoneSuggestion={step.phoneSuggestion}
    />
  );
}
