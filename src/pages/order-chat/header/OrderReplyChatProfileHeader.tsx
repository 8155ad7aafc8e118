import type { ComponentProps } from 'react';
import { newMessagesText, type OrderReply } from '@entities/order-chats';
import { ProfileHead, RateAndReviews } from '@entities/profile';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import type { ChatAnalyticsPayloadRef } from '@widgets/chat';
import { profileParams } from '../meeting';
import { OrderChatContextMenu } from '../menu/OrderChatContextMenu';
import { AnimatedCounter } from './AnimatedCounter';

type OrderReplyChatProfileHeaderProps = Omit<ComponentProps<typeof ProfileHead>, 'name'> & {
  orderId: string;
  chatId: string;
  profile: OrderReply['profile'];
  /** The number for the order's other chats. */
  unreadCount: number;
  isTyping: boolean;
  hasMessages: boolean;
  wizardSessionId?: string;
  pservicesIds: readonly string[];
  analyticsPayload: ChatAnalyticsPayloadRef;
};

const nameBack = (unreadCount: number) =>
  unreadCount > 0 ? `Назад, ${newMessagesText(unreadCount)}` : 'Назад';

/** The specialist the customer is writing to, with a menu of actions. */
export function OrderReplyChatProfileHeader({
  orderId,
  chatId,
  profile,
  unreadCount,
  isTyping,
  hasMessages,
  wizardSessionId,
  pservicesIds,
  analyticsPayload,
  ...props
}: OrderReplyChatProfileHeaderProps) {
  const { goBack, navigate } = useVeltoNavigation();
  const meeting = { orderId, chatId, profile, wizardSessionId, pservicesIds };
  return (
    <ProfileHead
      {...props}
      name={profile.name}
      avatarUrl={profile.avatar}
      avatarSize="xs"
      isOnline={profile.isOnline}
      isTyping={isTyping}
      description={<RateAndReviews rank={profile.rank} reviewsCount={profile.reviewsCount} textSize="s" />}
      leading={<AnimatedCounter count={unreadCount} />}
      backLabel={nameBack(unreadCount)}
      trailing={
        <OrderChatContextMenu {...meeting} hasMessages={hasMessages} analyticsPayload={analyticsPayload} />
      }
      onPressBack={() => goBack()}
      onGoToProfile={() => navigate(SCREENS.PROFILE.MAIN, profileParams(meeting, profile.shortName))}
    />
  );
}
