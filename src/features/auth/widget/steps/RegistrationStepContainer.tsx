import { FrontError } from '../../state/frontError';
import type { StepOf } from '../../strategy/types';
import { emailValidator, nameValidator } from '../../validators';
import { useNotifyError } from '../notifyError';
import { useStrategyInfo } from '../strategyInfo';
import type { RequestedFields, UserInfo } from '../types';
import { useUiElements } from '../uiElements';

type RegistrationStep = StepOf<'AuthStrategyStepFillUserInfo'>;

const checks = [
  ['name', nameValidator],
  ['email', emailValidator],
] as const;

const toRequestedFields = ({ requestedFields }: RegistrationStep): RequestedFields =>
  Object.fromEntries(
    (requestedFields ?? []).map(({ fieldId, suggestedValue, required }) => [
      fieldId,
      { suggestedValue, required },
    ]),
  );

export function RegistrationStepContainer({ step }: { step: RegistrationStep }) {
  const { RegistrationStep } = useUiElements('RegistrationStep');
  const { notifyError } = useNotifyError();
  const { controller, eventNotifier, state, errors } = useStrategyInfo();
  const requestedFields = toRequestedFields(step);

  async function onSubmit(fields: UserInfo) {
    for (const [param, validate] of checks) {
      const required = requestedFields[param]?.required === true;
      const problem = validate(fields[param] ?? '', { required });
      if (problem) return notifyError(new FrontError({ ...problem, param }));
    }
    await eventNotifier.notify('stepSubmitted', { auth_widget_step_id: 'register' });
    return controller.submitStep('AuthStrategyStepFillUserInfo', fields);
  }
  return <RegistrationStep {...{ errors, requestedFields, onSubmit }} isLoading={state.isLoading} />;
}
