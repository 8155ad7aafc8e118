import { buildLocalEventContextHelpers } from '@core/event-bus';
import { useFreshOnFocus } from '@libs/navigation';
import {
  type GetProfilePhoneQuery,
  type GetProfilePhoneQueryVariables,
  useGetProfilePhoneQuery,
} from './api/GetProfilePhone.generated';

const { modifyQuery } = buildLocalEventContextHelpers();

/** A specialist can be called once they are chosen for the order. */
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

const { getKey } = useLivePhoneQuery;

type Options = {
  /** Asks again whenever the component mounts, even if the last answer is only seconds old. */
  isAlwaysFresh?: boolean;
};

/** The number for calling the specialist about the order, if there is one. */
export function useProfilePhone(
  { orderId = '', profileId }: { orderId?: string; profileId: string },
  { isAlwaysFresh = false }: Options = {},
) {
  const variables = { profileId, orderId, skipPhone: orderId === '' };
  // They may have exchanged contacts in their chat in the meantime.
  useFreshOnFocus(getKey(variables), { enabled: orderId !== '', onlyOnReturn: true });
  const { data: phone, isLoading } = useLivePhoneQuery(variables, {
    ...(isAlwaysFresh && { staleTime: 0 }),
    select: ({ profiles }) => profiles?.[0]?.phoneAfterExchangeOfContacts ?? null,
  });
  return { phone, isLoading };
}
