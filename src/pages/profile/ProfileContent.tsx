import { type RefObject, useMemo, useRef, useState } from 'react';
import { FlatList } from 'react-native';
import { type ScrollEvent, type SharedValue, useSharedValue } from 'react-native-reanimated';
import { NBSP } from '@core/russian';
import type { ReviewNode } from '@entities/review';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  BottomBarWithCollapsingDescription,
  createMicroBottomSheetScrollableComponent,
  createStyleSheet,
  getLayoutHeight,
  IntersectionObserverContext,
  useBarHeightWithoutDescription,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import type { TextLine } from './about/truncatedText';
import {
  BlockWithAllReviewButton,
  EmptyReviews,
  GeoBlock,
  Header,
  MediaBlock,
  MiniHeader,
  Prices,
  ProfileFullInformation,
  ReviewsListHeader,
} from './blocks';
import { useProfileContext } from './ProfileContext';
import { countYourServiceReviews, getProfileRows, hasMoreReviews, type ProfileListItem } from './profileRows';
import { ReviewRow } from './reviews/ReviewRow';
import { useReviewActions } from './reviews/useReviewActions';
import { StatusInOrder } from './status/StatusInOrder';
import { useMiniHeaderVisible } from './useMiniHeaderVisible';
import { useScrollToReviews } from './useScrollToReviews';
import { useWatchReviews } from './useWatchReviews';

const { PROFILE } = SCREENS;
const ProfileList = createMicroBottomSheetScrollableComponent('FlatList', FlatList);
const noReviews: never[] = [];
const hitSettings = { minVisiblePercent: 100, minFillViewportPercent: 100 };
const keyOf = (row: ProfileListItem, index: number) =>
  row.type === 'review' ? row.review.id || `${index}` : row.type;

/** Blocks that need no props. */
const blocks = {
  geo: GeoBlock,
  prices: Prices,
  fullInfo: ProfileFullInformation,
  mediaBlock: MediaBlock,
};

type Props = {
  /** Undefined until they have loaded. */
  firstReviews?: readonly ReviewNode[];
  /** The lines of the specialist's description. */
  aboutYourselfTextLines: readonly TextLine[];
  /** The action of the bar at the bottom. Without it, there is no bar. */
  onCreateOrder?: () => Promise<void>;
};

export function ProfileContent({
  firstReviews: reviews = noReviews,
  aboutYourselfTextLines,
  onCreateOrder,
}: Props) {
  const styles = useStyleSheet(sheet);
  const { profile, analyticsFetchers } = useProfileContext();
  const { params } = useVeltoRoute<typeof PROFILE.MAIN>();
  const { profileId, orderId, servicesIds, wizardSessionId, veerAnalyticsInfo, listingAnalyticsInfo } =
    params;
  const meeting = { profileId, orderId, veerAnalyticsInfo, listingAnalyticsInfo };
  const { navigate } = useVeltoNavigation();
  const { grids } = useTheme();
  const barHeight = useBarHeightWithoutDescription();
  const { bottom } = useWindowInsets();
  const bottomPadding = onCreateOrder ? barHeight : bottom;

  const list = useRef<FlatList<ProfileListItem>>(null);
  const { isVisibleMiniHeader, setAvatarHeight, setStatusHeight, onScroll } = useMiniHeaderVisible();
  const { scrollOffset, observed } = useObserved(list);
  const scroll = (event: ScrollEvent) => {
    'worklet';
    const { contentOffset, contentSize, layoutMeasurement } = event;
    onScroll(contentOffset.y);
    // On some phones, a list bounces beyond its end, which must not move anything else.
    const end = Math.max(0, contentSize.height - layoutMeasurement.height);
    scrollOffset.set(Math.min(contentOffset.y, end));
  };

  const yourServiceReviewsCount = countYourServiceReviews(profile, servicesIds);
  const hasMore = hasMoreReviews(profile, yourServiceReviewsCount, reviews.length);
  const reviewsCount = profile?.reviewsCount;
  const rows = useMemo(
    () => getProfileRows(reviewsCount, reviews, hasMore),
    [reviewsCount, reviews, hasMore],
  );

  const paddingBelowReviews = hasMore ? grids.containerVerticalContent : bottomPadding;

  const reviewActions = useReviewActions({ ...meeting, profile, analyticsFetchers });
  const openAllReviews = (from: 'link' | 'button') => () =>
    navigate(PROFILE.REVIEWS_LIST, { ...meeting, servicesIds, wizardSessionId, fromSection: from });

  const { scrollToReviews, scrollProps } = useScrollToReviews(list);

  function drawRow(row: ProfileListItem) {
    switch (row.type) {
      case 'header':
        return (
          <Header
            lowQualityAvatar={params.defaultInfo?.avatar}
            aboutYourselfTextLines={aboutYourselfTextLines}
            setAvatarHeight={setAvatarHeight}
            setStatusHeight={setStatusHeight}
            onScrollToReviews={scrollToReviews}
          />
        );
      case 'emptyReviews':
        return <EmptyReviews coveredHeight={bottomPadding} />;
      case 'reviewsListHeader':
        return (
          <ReviewsListHeader
            hasYourServices={Boolean(orderId || wizardSessionId)}
            yourServiceReviewsCount={yourServiceReviewsCount}
            showAllReviewsButton={hasMore}
            onPress={hasMore ? openAllReviews('link') : undefined}
          />
        );
      case 'review':
        return <ReviewRow row={row} actions={reviewActions} bottomPadding={paddingBelowReviews} />;
      case 'allReviewsButton':
        return (
          <BlockWithAllReviewButton
            reviewsCount={reviewsCount ?? 0}
            onPress={openAllReviews('button')}
            paddingBottom={bottomPadding}
          />
        );
      default: {
        const Block = blocks[row.type];
        return <Block />;
      }
    }
  }
  return (
    <StatusInOrder>
      <IntersectionObserverContext value={observed}>
        <ProfileList
          testID="profile-list"
          ref={list}
          data={rows}
          keyExtractor={keyOf}
          renderItem={({ item }) => drawRow(item)}
          initialNumToRender={2}
          viewabilityConfigCallbackPairs={useWatchReviews()}
          {...scrollProps}
          onScrollWorklet={scroll}
          onLayout={(event) => observed.scrollHeight.set(getLayoutHeight(event))}
          showsVerticalScrollIndicator={false}
          style={styles.list}
        />
      </IntersectionObserverContext>
      <MiniHeader isVisible={isVisibleMiniHeader} />
      {onCreateOrder && <CreateOrderBar scrollOffset={scrollOffset} onCreateOrder={onCreateOrder} />}
    </StatusInOrder>
  );
}

type CreateOrderBarProps = { scrollOffset: SharedValue<number>; onCreateOrder: () => Promise<void> };

function CreateOrderBar({ scrollOffset, onCreateOrder }: CreateOrderBarProps) {
  const [isWaiting, setIsWaiting] = useState(false);
  async function createOrder(): Promise<void> {
    setIsWaiting(true);
    await onCreateOrder();
    setIsWaiting(false);
  }
  return (
    <BottomBarWithCollapsingDescription
      buttonText="Предложить заказ"
      descriptionText={`Чтобы связаться с подходящими велто, ответьте на вопросы по${NBSP}задаче`}
      scrollOffset={scrollOffset}
      isWaiting={isWaiting}
      onPress={() => void createOrder()}
    />
  );
}

/** Lets the blocks know when the customer can see them. */
function useObserved(list: RefObject<FlatList<ProfileListItem> | null>) {
  const scrollOffset = useSharedValue(0);
  const scrollHeight = useSharedValue(0);
  const observed = useMemo(
    () => ({
      scrollOffset,
      scrollHeight,
      hitSettings,
      getScrollableNode: (): unknown => list.current?.getScrollableNode(),
    }),
    [list, scrollOffset, scrollHeight],
  );
  return { scrollOffset, observed };
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  list: { flex: 1, backgroundColor: colors.g200 },
}));
