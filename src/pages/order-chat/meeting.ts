import type { OrderReply } from '@entities/order-chats';
import type { ParamsOf, SCREENS } from '@libs/navigation';

/** A specialist, and the order that the chat is about. */
export type Meeting = {
  orderId: string;
  chatId: string;
  profile: OrderReply['profile'];
  wizardSessionId?: string;
  pservicesIds: readonly string[];
};

/** Parameters for opening the specialist's profile from their chat. `name` is shown until it has loaded. */
export const profileParams = (
  { orderId, chatId, profile, wizardSessionId, pservicesIds }: Meeting,
  name: string | null,
): ParamsOf<typeof SCREENS.PROFILE.MAIN> => ({
  profileId: profile.id,
  chatId,
  orderId,
  fromSection: 'prep_chat',
  wizardSessionId,
  servicesIds: pservicesIds,
  defaultInfo: {
    name: name ?? '',
    avatar: profile.avatar ?? undefined,
    onlineStatus: profile.onlineStatusText ?? undefined,
    isVerified: profile.isVerified,
  },
});
