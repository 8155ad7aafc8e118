import { useEffect } from 'react';
import type { StrategyState } from '../state/strategyState';
import { useNotifyError } from './notifyError';
import { MobileIdStepContainer } from './steps/MobileIdStepContainer';
import { OAuthStepContainer } from './steps/OAuthStepContainer';
import { PhoneStepContainer } from './steps/PhoneStepContainer';
import { PinStepContainer } from './steps/PinStepContainer';
import { RegistrationStepContainer } from './steps/RegistrationStepContainer';
import { YaAuthStepContainer } from './steps/YaAuthStepContainer';

/** For steps that only a newer app knows. The frame remains, so the customer can go back. */
function UnsupportedStep({ step }: { step: { __typename: string } | null | undefined }): null {
  const { notifyError } = useNotifyError();
  useEffect(() => {
    if (step) void notifyError(new Error(`unsupported step with __typename ${step.__typename}`));
  }, [step, notifyError]);
  return null;
}

export function StepSwitcher({ step }: Pick<StrategyState, 'step'>) {
  switch (step?.__typename) {
    case 'AuthStrategyStepFillPhone':
      return <PhoneStepContainer step={step} />;
    case 'AuthStrategyStepFillUserInfo':
      return <RegistrationStepContainer step={step} />;
    case 'AuthStrategyStepRequestSocNet':
      return <OAuthStepContainer />;
    case 'AuthStrategyStepValidatePincode':
      return <PinStepContainer step={step} />;
    case 'AuthStrategyStepValidateMobileId':
      return <MobileIdStepContainer step={step} />;
    case 'AuthStrategyStepRequestYandex':
      return <YaAuthStepContainer step={step} />;
    default:
      return <UnsupportedStep step={step} />;
  }
}
