// Notifications that the server switches on and off. Until the customer's data has been updated, a switch waits.
import { useQueryClient } from '@tanstack/react-query';
import {
  useClient,
  useSetNotificationsMktSubscriptionsMutation,
  useSetNotificationsTransactionalMutation,
} from '@entities/client';
import { trackNotificationsToggle } from '../trackers';

type Toggled = Omit<Parameters<typeof trackNotificationsToggle>[0], 'kk_id'>;

function useToggled() {
  const cache = useQueryClient();
  const { id: kk_id = '' } = useClient().data ?? {};
  return async (toggled: Toggled): Promise<void> => {
    trackNotificationsToggle({ ...toggled, kk_id });
    await cache.invalidateQueries({ queryKey: useClient.getKey() });
  };
}

/** Notifications about orders. */
export function useSetNotificationsTransactional({ fieldType }: Pick<Toggled, 'fieldType'>) {
  const onToggled = useToggled();
  const { mutate, isPending: isLoading } = useSetNotificationsTransactionalMutation({
    onSuccess: (_answer, { input: { value: enabled } }) =>
      onToggled({ fieldType, enabled, notification_type: 'transactional' }),
  });
  return { isLoading, onChange: (value: boolean) => mutate({ input: { type: fieldType, value } }) };
}

/** Advertising by email. */
export function useSetNotificationsMktSubscriptions() {
  const onToggled = useToggled();
  const { mutate, isPending: isLoading } = useSetNotificationsMktSubscriptionsMutation({
    onSuccess: (_answer, { input: { subscriptions } }) =>
      onToggled({
        fieldType: 'email',
        enabled: subscriptions.length > 0,
        notification_type: 'marketing',
      }),
  });
  const onChange = (enabled: boolean) =>
    mutate({ input: { subscriptions: enabled ? [{ id: '1', subscribed: true }] : [] } });
  return { isLoading, onChange };
}
