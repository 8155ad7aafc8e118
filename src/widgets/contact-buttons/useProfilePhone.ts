import { useGetProfilePhoneQuery } from './api/GetProfilePhone.generated';

/** The number by which the customer may call the specialist about the order, if there is one. */
export function useProfilePhone({ orderId = '', profileId }: { orderId?: string; profileId: string }) {
  const { data: phone, isLoading } = useGetProfilePhoneQuery(
    { profileId, orderId, skipPhone: orderId === '' },
    { select: ({ profiles }) => profiles?.[0]?.phoneAfterExchangeOfContacts ?? null },
  );
  return { phone, isLoading };
}
