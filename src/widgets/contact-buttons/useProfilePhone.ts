import { buildLocalEventContextHelpers } from '@core/event-bus';
import { useFreshOnFocus } from '@libs/navigation';
import {
  type GetProfilePhoneQuery,
  type GetProfilePhoneQueryVariables,
  useGetProfilePhoneQuery,
} from './api/GetProfilePhone.generated';

const { modifyQuery } = buildLocalEventContextHelpers();

/** Whoever is chosen for the order can be called from then on. */
const useLivePhoneQuery = modifyQuery<GetProfilePhoneQuery, GetProfilePhoneQueryVariables>(
  useGetProfilePhoneQuery,
  {
    eventHandler({ subscribe, invalidate }) {
      subscribe('order:refetch', invalidate);
      // They may have been chosen on another device.
      subscribe('order:update', ({ orderId, appointedPrep }) => {
        if (appointedPrep) void invalidate({ orderId });
      });
    },
  },
);

/** The number by which the customer may call the specialist about the order, if there is one. */
export function useProfilePhone({ orderId = '', profileId }: { orderId?: string; profileId: string }) {
  const variables = { profileId, orderId, skipPhone: orderId === '' };
  // They may have exchanged contacts in their chat meanwhile.
  useFreshOnFocus(useLivePhoneQuery.getKey(variables), { enabled: orderId !== '', onlyOnReturn: true });
  const { data: phone, isLoading } = useLivePhoneQuery(variables, {
    select: ({ profiles }) => profiles?.[0]?.phoneAfterExchangeOfContacts ?? null,
  });
  return { phone, isLoading };
}
