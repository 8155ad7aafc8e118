import { useState } from 'react';
import { equalizeArrays } from '@core/hooks';
import type { AuthParams } from '../authParams';
import { type AuthAppContextValue, useAuthAppContext } from '../flow/AuthAppProvider';
import type { AuthWidgetEventPayload } from '../state/widgetEvents';
import { stepScreens } from '../step-screens';
import type { AuthWidgetProps } from '../widget';
import { getClickhouseAuthAnalytics } from './signInTrackers';

/** These indicate a bug in the app or the server, not a problem with the customer's network. */
const faults = new Set(['FRONT_CATCHED', 'FRONT_NO_RESULT', 'FRONT_NETWORK_HTTP_ERROR_STATUS']);

function logFault(logger: AuthParams['logger'], { extra }: AuthWidgetEventPayload<'errorReceived'>): void {
  const { code, originalMessage } = extra;
  if (!faults.has(code)) return;
  logger.error(
    {
      tags: ['#auth', 'AuthWidget'],
      error: { type: code },
      msgData: { originalMessage },
      event: { action: 'errorReceived' },
    },
    'Received auth widget error',
  );
}

type Flow = Pick<AuthAppContextValue, 'setAuthStrategyType' | 'onAuthorizationFinish'>;

function buildProps(parameters: AuthParams, { setAuthStrategyType, onAuthorizationFinish }: Flow) {
  const { logger, baseUrl, defaultOrderCityId, fetchOptions, navigation } = parameters;
  const analytics = getClickhouseAuthAnalytics();
  return {
    settings: {
      baseUrl,
      currentHost: baseUrl,
      defaultOrderCityId,
      fetchOptions,
      logger,
      availableStrategies: ['phone'],
      eventSection: 'auth_page',
      abTests: { useMobileId: false, successDesign: 'checkIcon' },
    },
    uiElements: stepScreens,
    subscribers: {
      ...analytics,
      strategyChosen: [...analytics.strategyChosen, ({ auth_type }) => setAuthStrategyType(auth_type)],
      errorReceived: [...analytics.errorReceived, (payload) => logFault(logger, payload)],
      accountRegistered: [...analytics.accountRegistered, () => onAuthorizationFinish('registration')],
      accountLoggedInWithoutRegistration: [
        ...analytics.accountLoggedInWithoutRegistration,
        () => onAuthorizationFinish('login'),
      ],
    },
    templateSettings: { ...navigation, defaultPhone: '' },
  } satisfies AuthWidgetProps;
}

/**
 * The props of the sign-in widget. They stay the same object for as long as possible, because a new one cancels a
 * running sign-in.
 */
export function useAuthWidgetSettings(parameters: AuthParams): AuthWidgetProps {
  const setAuthStrategyType = useAuthAppContext((flow) => flow.setAuthStrategyType);
  const onAuthorizationFinish = useAuthAppContext((flow) => flow.onAuthorizationFinish);
  const from = [parameters.logger, setAuthStrategyType, onAuthorizationFinish];
  const build = () => ({
    from,
    props: buildProps(parameters, { setAuthStrategyType, onAuthorizationFinish }),
  });
  const [built, setBuilt] = useState(build);
  if (!equalizeArrays(built.from, from)) setBuilt(build);
  return built.props;
}
