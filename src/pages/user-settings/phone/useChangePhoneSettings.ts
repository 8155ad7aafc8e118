import { type ComponentProps, useState } from 'react';
import { useClient } from '@entities/client';
import { type AuthWidget, getDefaultOrderCityId, stepScreens, useAuthAppContext } from '@features/auth';

type WidgetProps = ComponentProps<typeof AuthWidget>;
export type ChangePhoneOptions = {
  subscribers: WidgetProps['subscribers'];
  navigation: { onExit: () => void; isFocused: () => boolean; goToMain: () => void };
};

/** The sign-in widget's props for changing the phone number. They stay the same, as new ones would restart it. */
export function useChangePhoneSettings({ subscribers, navigation }: ChangePhoneOptions) {
  const { data: client } = useClient();
  const { baseUrl, fetchOptions, logger } = useAuthAppContext((flow) => flow.authParams);
  const [props] = useState(() => ({
    settings: {
      baseUrl,
      currentHost: baseUrl,
      defaultOrderCityId: getDefaultOrderCityId(client?.geoCityId),
      fetchOptions,
      logger,
      availableStrategies: ['changePhone' as const],
      eventSection: 'user-settings',
      abTests: { useMobileId: false, successDesign: 'checkIcon' as const },
    },
    uiElements: stepScreens,
    subscribers,
    templateSettings: { defaultPhone: client?.phone, ...navigation },
  }));
  return props;
}
