import { memo, useCallback, useMemo } from 'react';
import { View } from 'react-native';
import {
  ORDER_STATUSES,
  type OrderScreenInfo,
  selectOrderScreenInfo,
  useOrderByIdWithoutSubscriptions,
} from '@entities/order';
import type { SelectedSpecialistRouter } from '@entities/order-chats';
import { getReviewAuthLinkPayload, useReviewByHash, type WrittenReviewData } from '@entities/review';
import { useFocusEffect } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { useContextMapAtomValueNullable } from '../store/context';
import { HowToPayBlock } from './advice/HowToPayBlock';
import { HowToTermBlock } from './advice/HowToTermBlock';
import { SupportBlock } from './advice/SupportBlock';
import { BannedSpecialist } from './BannedSpecialist';
import { trackSelectedSpecialistPageShown } from './chosenAnalytics';
import { DateBlock } from './meeting/DateBlock';
import { GeoBlock } from './meeting/GeoBlock';
import { OtherSpecBlock } from './OtherSpecBlock';
import { ProfileBlock } from './ProfileBlock';
import { ReviewBlock } from './ReviewBlock';
import { type SelectedSpecScreenContextValue, SelectedSpecScreenProvider } from './SelectedSpecScreenContext';
import { useIsChosenBanned } from './useIsChosenBanned';

type OrderSelectedSpecialistProps = Pick<SelectedSpecScreenContextValue, 'orderId' | 'logFetchers'> & {
  /** Empty if no specialist is chosen. */
  appointedPrepId: string;
  /** The order's chats have loaded. */
  isReplyFetched: boolean;
  router: SelectedSpecialistRouter;
};

/** The customer's own review of the chosen specialist, found by the order's review link. */
function useOwnReview(orderId: string, order: OrderScreenInfo | null | undefined) {
  const link = order?.authReviewLink;
  // Parse each link only once, because a bad one is logged every time.
  const hash = useMemo(() => (link && getReviewAuthLinkPayload(link)?.hash) || '', [link]);
  const profileId = order?.appointedProfile?._id ?? '';
  return useReviewByHash(
    { hash, profileId, orderId },
    {
      enabled: Boolean(hash && profileId && orderId),
      notifyOnChangeProps: ['data', 'error', 'isFetched'],
    },
  );
}

function useAnalyticsPayload(order: OrderScreenInfo | null | undefined) {
  const { avatar, reviewsCount } = order?.appointedProfile ?? {};
  const { projectId: zId, gityId } = order ?? {};
  const hasPhoto = Boolean(avatar);
  // When this changes, the page counts as shown again.
  return useMemo(
    () => ({ hasPhoto, reviewsCount: reviewsCount ?? 0, zId, gityId }),
    [hasPhoto, reviewsCount, zId, gityId],
  );
}

/** The chosen specialist, the appointment, and useful advice. */
export const OrderSelectedSpecialist = memo(function OrderSelectedSpecialist({
  orderId,
  appointedPrepId,
  isReplyFetched,
  router,
  logFetchers,
}: OrderSelectedSpecialistProps) {
  const { data: order } = useOrderByIdWithoutSubscriptions(
    { orderId },
    { select: selectOrderScreenInfo, notifyOnChangeProps: ['data'] },
  );
  const { data: review, isFetched: isReviewFetched } = useOwnReview(orderId, order);
  const analyticsPayload = useAnalyticsPayload(order);
  const chat = useContextMapAtomValueNullable(({ replies }) => replies.chat, appointedPrepId, [
    isReplyFetched,
  ]);
  const isBanned = useIsChosenBanned();

  const profileId = order?.appointedProfile?._id;
  useFocusEffect(
    useCallback(() => {
      if (!profileId || !isReviewFetched) return;
      trackSelectedSpecialistPageShown({
        ...analyticsPayload,
        profileId,
        orderId,
        hasReview: Boolean(review),
      });
    }, [profileId, orderId, isReviewFetched, analyticsPayload, review]),
  );

  if (!order?.appointedProfile || !order.authReviewLink || !isReviewFetched || !isReplyFetched) return null;
  const chatId = chat?.chatId ?? undefined;
  if (isBanned) return <BannedSpecialist profile={order.appointedProfile} {...{ orderId, chatId, router }} />;
  return (
    <SelectedSpecScreenProvider
      value={{
        orderId,
        profile: order.appointedProfile,
        chatId,
        isChatsFetched: isReplyFetched,
        authReviewLink: order.authReviewLink,
        analyticsPayload,
        pservicesIds: order.pservicesIds,
        wizardSessionId: order.wizardSession || undefined,
        logFetchers,
      }}
    >
      <Parts order={order} review={review} router={router} />
    </SelectedSpecScreenProvider>
  );
});

type PartsProps = {
  order: OrderScreenInfo;
  review: WrittenReviewData | null | undefined;
  router: SelectedSpecialistRouter;
};

function Parts({ order, review, router }: PartsProps) {
  const styles = useStyleSheet(sheet);
  const canBeReviewed = Number(order.status) >= ORDER_STATUSES.STATUS_40;
  const reviewBlock = { isOtznm: order.isOtznm, reviewByHash: review, router };
  return (
    <View style={styles.parts}>
      <ProfileBlock />
      {canBeReviewed && <ReviewBlock {...reviewBlock} style={styles.reviewAbove} />}
      {!review && <MeetingRow order={order} />}
      <View style={styles.advice}>
        <View style={styles.row}>
          {!review && <HowToPayBlock />}
          <SupportBlock orderId={order._id} router={router} />
        </View>
        {!review && order.isTermAssumed && (
          <View style={styles.row}>
            <HowToTermBlock />
          </View>
        )}
      </View>
      {!canBeReviewed && <ReviewBlock {...reviewBlock} />}
      <OtherSpecBlock />
    </View>
  );
}

function MeetingRow({ order: { executionAddress, executionDateAndTime } }: Pick<PartsProps, 'order'>) {
  const styles = useStyleSheet(sheet);
  const isSingle = !executionAddress !== !executionDateAndTime;
  return (
    <View ref={markSensitive} style={[styles.row, isSingle && styles.singleMeeting]}>
      {executionAddress && <GeoBlock executionAddress={executionAddress} />}
      {executionDateAndTime && (
        <DateBlock executionDateAndTime={executionDateAndTime} fullWidth={!executionAddress} />
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  parts: { paddingVertical: spaces[6] },
  reviewAbove: { marginBottom: spaces[4] },
  row: { flexDirection: 'row', gap: spaces[3], marginBottom: spaces[3] },
  singleMeeting: { marginBottom: spaces[6] },
  advice: { marginBottom: spaces[3] },
}));
