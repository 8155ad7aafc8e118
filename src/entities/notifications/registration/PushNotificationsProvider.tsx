import { useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { createContextStore } from '@core/contextStore';
import { useClient } from '@entities/client';
import { useHasBeenIdle } from '@platform/idle';
import { makePushRegistration } from './pushRegistration';
import type { PushNotificationsState } from './types';

const PushNotificationsContext = createContextStore<PushNotificationsState>(
  'PushNotificationsContext',
  'Empty PushNotificationsTokenContext',
);

export const usePushNotificationsContext = (): PushNotificationsState => PushNotificationsContext.usePart();

type Registration = ReturnType<typeof makePushRegistration>;

function RegisteredCustomer({ registration }: { registration: Registration }): null {
  const customerId = useClient().data?.id;
  useEffect(() => registration.start(customerId), [registration, customerId]);
  return null;
}

export function PushNotificationsProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const [registration] = useState(() => makePushRegistration(queryClient));
  const hasBeenIdle = useHasBeenIdle();
  return (
    <PushNotificationsContext.Provider initial={registration.makeState}>
      {/* Delayed so that it doesn't slow down the app's start. */}
      {hasBeenIdle && <RegisteredCustomer registration={registration} />}
      {children}
    </PushNotificationsContext.Provider>
  );
}
