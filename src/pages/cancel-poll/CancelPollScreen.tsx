import { useIsMutating } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { usePersistCallback } from '@core/hooks';
import {
  canCancelOrder,
  type OrderScreenInfo,
  selectOrderScreenInfo,
  useOrderByIdWithoutSubscriptions,
} from '@entities/order';
import { type OrderReply, useReplies } from '@entities/order-chats';
import {
  SCREENS,
  useNavigationCommonContext,
  useScreenRemoval,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import {
  type CancelPollReply,
  type CancelPollSpecialist,
  OrderCancelPoll,
  useVoverOOrderCancelByWizardMutation,
} from '@widgets/order-cancellation';

const hasWritten = ({ messageCountByType }: OrderReply) =>
  messageCountByType?.some((count) => count?.type === 'PROFILE' && Boolean(count.value)) ?? false;

const toPollReply = ({ chatId, messageCountByType, profile }: OrderReply): CancelPollReply => ({
  chatId,
  messageCountByType,
  profileId: profile.id,
  avatar: profile.avatar ?? '',
  name: profile.name,
  rank: profile.rank ?? '',
  reviewsCount: profile.reviewsCount,
});

const toSpecialist = (appointed: OrderScreenInfo['appointedProfile']): CancelPollSpecialist | null =>
  appointed && {
    id: appointed._id,
    name: appointed.shortName ?? appointed.name ?? '',
    avatar: appointed.avatar,
  };

const mutationKey = useVoverOOrderCancelByWizardMutation.getKey();

/** Shown on top of the screen where the customer decided to cancel the order. */
export function CancelPollScreen() {
  const { params } = useVeltoRoute<typeof SCREENS.ORDER.CANCEL_POLL>();
  const { orderId, fromSection } = params;
  const { goBack, isFocused, navigate, navigateAsGoBack } = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const {
    data: order,
    isFetched,
    refetch,
  } = useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderScreenInfo, notifyOnChangeProps: ['data', 'isFetched'] },
  );
  const { data: allReplies } = useReplies(orderId);
  const replies = useMemo(() => allReplies?.filter(hasWritten).map(toPollReply) ?? [], [allReplies]);
  const specialist = useMemo(() => toSpecialist(order?.appointedProfile ?? null), [order?.appointedProfile]);

  const isPossible = order && canCancelOrder(order);
  const isCancelling = useIsMutating({ mutationKey }) > 0;
  const removeScreen = useScreenRemoval();
  useEffect(() => {
    // Otherwise, an empty screen would cover the other one and block all touches.
    if (isFetched && !isPossible && !isCancelling) removeScreen();
  }, [isFetched, isPossible, isCancelling, removeScreen]);

  const leave = usePersistCallback((next?: () => void) => {
    // The cancellation may be confirmed long after the customer has moved on. Whatever they are looking at then
    // must stay open.
    if (!isFocused()) return removeScreen();
    // Otherwise, a customer who answers while the poll is still opening would be stuck on it, even though the
    // answer counts.
    ignoreNavigatingRef.current = true;
    goBack(next);
  });
  const onGoToMainScreen = usePersistCallback(() => leave(() => navigate(SCREENS.ROOT.MAIN_SCREEN)));

  if (!order || (!isPossible && !isCancelling)) return null;
  return (
    <OrderCancelPoll
      {...{ orderId, fromSection, specialist, replies, onGoToMainScreen }}
      appointedSpecialistChatId={
        allReplies?.find(({ profile }) => profile.id === specialist?.id)?.chatId ?? null
      }
      onClose={() => leave()}
      onGoToOrder={() => leave(fromSection === 'chat' ? () => goBack() : () => void refetch())}
      onGoToEditOrder={() => leave(() => navigateAsGoBack(SCREENS.SUMMARY.NK, { orderId }))}
    />
  );
}
