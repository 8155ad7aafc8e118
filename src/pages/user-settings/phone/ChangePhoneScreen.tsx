import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { type ClientInfo, useClient } from '@entities/client';
import {
  AuthWidget,
  ErrorFallback,
  Finish,
  getDefaultOrderCityId,
  PinStep,
  RegistrationStep,
  StrategySelector,
  useAuthAppContext,
  WidgetWrapper,
} from '@features/auth';
import { SCREENS, useScreenRemoval, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, useStyleSheet, useWindowInsets } from '@libs/uikit-rn';
import { trackProfileError } from '../trackers';

const uiElements = { ErrorFallback, Finish, PinStep, RegistrationStep, StrategySelector, WidgetWrapper };

/** Changes the signed-in customer's phone number, with the steps of the sign-in. */
export function ChangePhoneScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { data: client } = useClient();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      {client && <ChangePhone client={client} />}
    </View>
  );
}

function ChangePhone({ client }: { client: ClientInfo }) {
  const { id: kk_id, geoCityId, phone } = client;
  const { baseUrl, fetchOptions, logger } = useAuthAppContext((flow) => flow.authParams);
  const cache = useQueryClient();
  const navigation = useVeltoNavigation();
  const close = useScreenRemoval();
  const onPin =
    (name: string) =>
    ({ auth_widget_step_id }: { auth_widget_step_id: string }) => {
      if (auth_widget_step_id === 'pin') registerEvent(name, { kk_id });
    };
  // New props would restart the change.
  const [props] = useState(() => ({
    settings: {
      baseUrl,
      currentHost: baseUrl,
      defaultOrderCityId: getDefaultOrderCityId(geoCityId),
      fetchOptions,
      logger,
      availableStrategies: ['changePhone' as const],
      eventSection: 'user-settings',
      abTests: { useMobileId: false, successDesign: 'checkIcon' as const },
    },
    uiElements,
    subscribers: {
      widgetShown: () => registerEvent('profile_phone_shown', { kk_id }),
      stepShown: onPin('profile_phone_code_shown'),
      stepSubmitted: onPin('profile_pin_submitted'),
      strategyChosen: ({ auth_type }: { auth_type: string }) => {
        if (auth_type === 'changePhone') registerEvent('profile_phone_submitted', { kk_id });
      },
      errorReceived: ({ message }: { message: string }) => trackProfileError(kk_id, 'pin', message),
      strategyPassed() {
        void cache.invalidateQueries();
        close();
      },
    },
    templateSettings: {
      defaultPhone: phone,
      onExit: close,
      isFocused: () => navigation.isFocused(),
      goToMain: () => navigation.navigate(SCREENS.ROOT.MAIN_SCREEN),
    },
  }));
  return <AuthWidget {...props} />;
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
}));
