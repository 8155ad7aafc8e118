import dayjs from 'dayjs';
import { useCallback } from 'react';
import { type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { plural } from '@core/russian';
import {
  type ClientInfo,
  type ReviewOnClient,
  selectReviewsOnClient,
  useClient,
  useInfiniteClientReviewsQuery,
} from '@entities/client';
import { useFocusEffect, USER_SETTINGS_SCREENS } from '@libs/navigation';
import {
  AnnouncedTypography,
  Avatar,
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  hasScrollReachedBottom,
  Icon16CheckCircle,
  Icon16FiClock,
  Icon16FilledStar,
  Icon16ThumbsUp,
  Icon24Edit,
  Loader,
  Skeleton,
  SmallTextRow,
  useStyleSheet,
  useTheme,
  useWindowInsets,
  Waiting,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { BackButton, EmptyState } from '../components';
import { trackProfilePreviewShown } from '../trackers';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';

const firstPage = { input: { limit: 5 } };

/** Specialists' reviews of the customer, five at a time. */
const useReviews = () =>
  useInfiniteClientReviewsQuery(firstPage, {
    select: selectReviewsOnClient,
    getNextPageParam({ me }) {
      const reviews = me?.client?.reviewsOnClient?.reviews;
      return reviews?.hasNext ? { input: { limit: 5, cursorForward: reviews.cursorForward } } : undefined;
    },
  });

const isThisYear = (date: string) => dayjs(date).year() === dayjs().year();

/** The customer's own profile, as specialists see it. */
export function ClientProfileScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { height: windowHeight } = useWindowDimensions();
  const { data: client } = useClient();
  const reviews = useReviews();
  useFocusEffect(
    useCallback(() => {
      if (client && reviews.data)
        trackProfilePreviewShown({
          kk_id: client.id,
          reviews_from_preps_count: reviews.data.pages[0]?.countAll ?? 0,
          client_reviews_count: client.reviewsCount,
        });
    }, [client, reviews.data]),
  );
  const mayLoadMore = reviews.hasNextPage && !reviews.isFetching && !reviews.isError;
  const loadMore = () => void reviews.fetchNextPage();
  const onScroll = useAnimatedScrollHandler((event) => {
    if (mayLoadMore && hasScrollReachedBottom(event, 50)) scheduleOnRN(loadMore);
  });
  if (!client)
    return (
      <Waiting style={[styles.screen, styles.waiting]}>
        <Loader color="g400" />
      </Waiting>
    );
  return (
    <GestureDetector gesture={Gesture.Native()}>
      <Animated.ScrollView
        style={styles.screen}
        scrollEventThrottle={16}
        onScroll={onScroll}
        // Content that doesn't fill the screen can't be scrolled.
        onContentSizeChange={(_width, height) => mayLoadMore && height < windowHeight + 50 && loadMore()}
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) }]}
      >
        <ClientPreviewHeader avatar={client.avatar} />
        <ClientPreviewInfo client={client} />
        <ReviewsOnClient
          reviews={reviews.data}
          isLoading={reviews.isPending}
          hasError={reviews.isError}
          isTrying={reviews.isFetching}
          isLoadingMore={reviews.isFetchingNextPage}
          refetch={reviews.refetch}
        />
      </Animated.ScrollView>
    </GestureDetector>
  );
}

function ClientPreviewHeader({ avatar }: Pick<ClientInfo, 'avatar'>) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const { navigate } = useUserSettingsNavigation();
  return (
    <View style={styles.head}>
      <BackButton />
      <View ref={markSensitive}>
        <Avatar size="xl" img={{ uri: avatar }} />
      </View>
      <Button
        iconOnly
        size="s"
        color="g100"
        testID="go_to_settings"
        aria-label="Изменить"
        style={styles.edit}
        onPress={() => navigate(USER_SETTINGS_SCREENS.CLIENT_PROFILE_EDIT)}
      >
        <Icon24Edit color={g500} />
      </Button>
    </View>
  );
}

function ClientPreviewInfo({ client }: { client: ClientInfo }) {
  const styles = useStyleSheet(sheet);
  const { confirmedContacts, gender, name, registrationDate, reviewsCount } = client;
  const ending = gender === 'female' ? 'а' : '';
  const since =
    registrationDate &&
    dayjs(registrationDate).format(isThisYear(registrationDate) ? '[c] DD MMMM' : '[c] DD MMMM YYYY [года]');
  const reviews = plural(reviewsCount, 'отзыв', 'отзыва', 'отзывов');
  return (
    <>
      <DeprecatedHeading ref={markSensitive} size="m" numberOfLines={1} style={styles.name}>
        {name}
      </DeprecatedHeading>
      {since && <Fact iconType="clock">{`На Велто ${since}`}</Fact>}
      {reviewsCount > 0 && <Fact iconType="star">{`Оставил${ending} ${reviewsCount} ${reviews}`}</Fact>}
      {confirmedContacts && (
        <Fact iconType="check">{`Подтвердил${ending} ${confirmedContacts.toLowerCase()}`}</Fact>
      )}
    </>
  );
}

const factIcons = { clock: Icon16FiClock, star: Icon16FilledStar, check: Icon16CheckCircle };
type ClientPreviewIconProps = { iconType: keyof typeof factIcons; style?: StyleProp<ViewStyle> };

function ClientPreviewIcon({ iconType, style }: ClientPreviewIconProps) {
  const { g400 } = useTheme().colors;
  const Icon = factIcons[iconType];
  return <Icon color={g400} style={style} />;
}

const Fact = ({ iconType, children }: ClientPreviewIconProps & { children: string }) => (
  <SmallTextRow
    size="m"
    color="g450"
    leading={<ClientPreviewIcon iconType={iconType} />}
    style={useStyleSheet(sheet).fact}
  >
    {children}
  </SmallTextRow>
);

type ReviewsOnClientProps = {
  reviews: ReturnType<typeof useReviews>['data'];
  isLoading: boolean;
  hasError: boolean;
  /** Whether they are being loaded again after an error. */
  isTrying: boolean;
  isLoadingMore: boolean;
  refetch: () => Promise<unknown>;
};

function ReviewsOnClient({
  reviews,
  isLoading,
  hasError,
  isTrying,
  isLoadingMore,
  refetch,
}: ReviewsOnClientProps) {
  const styles = useStyleSheet(sheet);
  return (
    <>
      <DeprecatedHeading size="s" style={styles.heading}>
        Отзывы специалистов
      </DeprecatedHeading>
      {isLoading && <ReviewsSkeleton />}
      {reviews?.pages[0]?.countAll === 0 && <EmptyState text="Пока нет отзывов" />}
      {reviews?.pages.flatMap(({ reviewsOnClient }) =>
        reviewsOnClient.map((review) => (
          <ReviewsOnClientItem key={`${review.orderId} ${review.received}`} item={review} />
        )),
      )}
      {hasError && (
        <>
          <AnnouncedTypography size="m" isQuiet={isTrying}>
            Не удалось получить отзывы от специалистов
          </AnnouncedTypography>
          <Button
            size="s"
            color="error500"
            loading={isTrying}
            style={styles.again}
            onPress={() => void refetch()}
          >
            Повторить
          </Button>
        </>
      )}
      {isLoadingMore && !hasError && (
        <View style={styles.more}>
          <Loader color="g400" />
        </View>
      )}
    </>
  );
}

function ReviewsSkeleton() {
  const styles = useStyleSheet(sheet);
  const review = (
    <View style={styles.review}>
      <Skeleton style={[styles.bone, { width: 16, height: 16 }]} />
      <View style={styles.lines}>
        <Skeleton style={[styles.bone, { width: 174, height: 16 }]} />
        <Skeleton style={[styles.bone, { width: 144, height: 16 }]} />
        <Skeleton style={[styles.bone, { width: 64, height: 12 }]} />
      </View>
    </View>
  );
  return (
    <Waiting>
      {review}
      {review}
    </Waiting>
  );
}

function ReviewsOnClientMarkIcon({ mark }: Pick<ReviewOnClient, 'mark'>) {
  const { g500, success500 } = useTheme().colors;
  return <Icon16ThumbsUp color={mark === 'NEGATIVE' ? g500 : success500} style={useStyleSheet(sheet).mark} />;
}

function ReviewsOnClientItem({ item: { mark, tags, author, received } }: { item: ReviewOnClient }) {
  const styles = useStyleSheet(sheet);
  const date = received && dayjs(received).format(isThisYear(received) ? 'DD MMMM' : 'DD MMMM YYYY');
  const shownTags = tags?.filter((tag) => tag !== null) ?? [];
  return (
    <View style={styles.review}>
      <ReviewsOnClientMarkIcon mark={mark} />
      <View style={styles.words}>
        {shownTags.length > 0 && (
          <DeprecatedTypography size="m">
            {shownTags.map(({ id, title, status }, index) => (
              <Text key={id}>
                {index > 0 && ' · '}
                <Text style={status === 'DELETED' && styles.deleted}>{title}</Text>
              </Text>
            ))}
          </DeprecatedTypography>
        )}
        <DeprecatedTypography size="m" color="g450">
          {[author.shortName, date].filter(Boolean).join(' ·\u00A0')}
        </DeprecatedTypography>
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  content: { paddingHorizontal: spaces[6] },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  edit: { marginRight: -spaces[3] },
  name: { marginVertical: spaces[6], textAlign: 'center' },
  fact: { gap: 6, marginBottom: spaces[2] },
  heading: { marginTop: spaces[5], marginBottom: spaces[3] },
  review: { flexDirection: 'row', gap: spaces[4], paddingVertical: 5, marginBottom: spaces[3] },
  mark: { marginTop: 2 },
  bone: { borderRadius: radii.xs },
  lines: { gap: spaces[2] },
  words: { flexShrink: 1 },
  deleted: { textDecorationLine: 'line-through' },
  again: { marginTop: spaces[4] },
  more: { alignItems: 'center', paddingVertical: spaces[6] },
}));
