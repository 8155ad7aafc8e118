import { useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { createContextStore } from '@core/contextStore';
import { useClient } from '@entities/client';
import { whenIdle } from '@platform/idle';
import { makePushRegistration } from './pushRegistration';
import type { PushNotificationsState } from './types';

const PushNotificationsContext = createContextStore<PushNotificationsState>(
  'PushNotificationsContext',
  'Empty PushNotificationsTokenContext',
);

export const usePushNotificationsContext = (): PushNotificationsState =>
  PushNotificationsContext.usePart((state) => state);

export function PushNotificationsProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const [registration] = useState(() => makePushRegistration(queryClient));
  const customerId = useClient().data?.id;
  // Later, because it must not slow down the app's start.
  useEffect(() => whenIdle(() => registration.start(customerId)), [registration, customerId]);
  return (
    <PushNotificationsContext.Provider initial={registration.makeState}>
      {children}
    </PushNotificationsContext.Provider>
  );
}
