import { useEffect, useState } from 'react';
import type { StepOf } from '../../strategy/types';
import { useNotifyError } from '../notifyError';
import { useStrategyInfo } from '../strategyInfo';
import { useUiElements } from '../uiElements';

type Options = Pick<StepOf<'AuthStrategyStepRequestYandex'>, 'appId' | 'scopes'>;
type Authorization = { userInfo?: { jwtToken?: string } };
/** Only exists on pages inside that service's own app. */
type YandexApp = { app?: { auth?: { authorize: (options: Options) => Promise<Authorization> } } };

async function getToken({ appId, scopes }: Options): Promise<string> {
  const auth = (globalThis as { yandex?: YandexApp }).yandex?.app?.auth;
  if (!auth || !appId) throw new Error('Yandex not exists in window');
  const { userInfo } = await auth.authorize({ appId, scopes });
  if (!userInfo?.jwtToken) throw new Error('Turboapp auth: did not receive JWT token');
  return userInfo.jwtToken;
}

export function YaAuthStepContainer({ step }: { step: StepOf<'AuthStrategyStepRequestYandex'> }) {
  const { OAuthStep } = useUiElements('OAuthStep');
  const { notifyError } = useNotifyError();
  const { controller, state, errors, availableStrategies, startStrategy, goToStart } = useStrategyInfo();
  const [attempt, setAttempt] = useState({ step });
  if (attempt.step !== step) setAttempt({ step });

  useEffect(() => {
    let isAwaited = true;
    async function authorize() {
      try {
        const yaJwtToken = await getToken(attempt.step);
        if (isAwaited) await controller.submitStep('AuthStrategyStepRequestYandex', { yaJwtToken });
      } catch (error) {
        if (isAwaited) await notifyError(error);
      }
    }
    void authorize();
    return () => {
      isAwaited = false;
    };
  }, [attempt, controller, notifyError]);

  return (
    <OAuthStep
      {...{ errors, availableStrategies, startStrategy, goToStart }}
      isLoading={state.isLoading}
      tryAgain={async () => setAttempt({ step })}
    />
  );
}
