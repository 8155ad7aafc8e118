import dayjs from 'dayjs';
import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { type ClientOrder, useClientOrders } from '@entities/client';
import { readOrderCard, readSimpleStatus } from '@entities/order';
import { SCREENS, useFreshOnFocus } from '@libs/navigation';
import {
  AnnouncedTypography,
  Button,
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  getLayoutInfo,
  List,
  NavigationBarPlaceholder,
  type RateMark,
  Skeleton,
  useStyleSheet,
  useWindowInsets,
  Waiting,
} from '@libs/uikit-rn';
import { OrderCard } from '@widgets/order-card';
import { BackButton, EmptyState } from '../components';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';
import { groupByYear, type OrdersRow } from './groupByYear';

const ordersKey = useClientOrders.getKey();

/** All of the customer's orders. */
export function OrdersScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { data: orders, isError, isFetching, refetch } = useClientOrders();
  // Reviews, cancellations and new replies happen on the screens on top.
  useFreshOnFocus(ordersKey);
  const rows = useMemo(() => groupByYear(orders ?? []), [orders]);
  const dividerTop = useRef(0);
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View style={styles.screen}>
      <View style={styles.back}>
        <BackButton />
      </View>
      <Divider
        onLayout={(event) => {
          dividerTop.current = getLayoutInfo(event).y;
        }}
        style={!isScrolled && styles.hidden}
      />
      <List
        recycleItems
        data={rows}
        keyExtractor={(row) => (row.type === 'order' ? row.data.id : `${row.year}`)}
        getItemType={({ type }) => type}
        estimatedItemSize={230}
        drawDistance={350}
        renderItem={({ item }) => <Row row={item} />}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > dividerTop.current)}
        ListHeaderComponent={
          <View style={styles.title}>
            <DeprecatedHeading size="m">Мои заказы</DeprecatedHeading>
          </View>
        }
        ListEmptyComponent={
          isError && !isFetching ? (
            <View style={styles.failure}>
              <AnnouncedTypography size="m">Не удалось получить заказы</AnnouncedTypography>
              <Button size="s" color="error500" onPress={() => void refetch()}>
                Повторить
              </Button>
            </View>
          ) : orders ? (
            <EmptyState text="У вас еще не было заказов" />
          ) : (
            <OrdersSkeleton />
          )
        }
        contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) }]}
      />
      <NavigationBarPlaceholder />
    </View>
  );
}

function OrdersSkeleton() {
  const styles = useStyleSheet(sheet);
  return (
    <Waiting style={styles.waiting}>
      <Skeleton style={styles.skeleton} />
      <Skeleton style={styles.skeleton} />
    </Waiting>
  );
}

function Row({ row }: { row: OrdersRow }) {
  const { navigate } = useUserSettingsNavigation();
  if (row.type === 'sectionHeader') return <SectionHeader year={row.year} />;
  return (
    <OrderCardConnected
      order={row.data}
      onCardPress={(orderId) => navigate(SCREENS.ORDER.DETAIL_NO_SHARED_ELEMENT, { orderId })}
      onRatingChange={(url, rating) =>
        navigate(SCREENS.ORDER.REVIEW, { url, rating, fromSection: 'side_menu_orders' })
      }
    />
  );
}

/** The current year has no heading. */
function SectionHeader({ year }: { year: number }) {
  const styles = useStyleSheet(sheet);
  if (!year || year === dayjs().year()) return <View style={styles.thisYear} />;
  return (
    <DeprecatedHeading size="s" style={styles.year}>
      {`${year}`}
    </DeprecatedHeading>
  );
}

function readOrder(order: ClientOrder) {
  const { appointedPrep, authReviewLink, reviews } = order;
  const review = reviews.find((each) => appointedPrep && each?.provider?._id === appointedPrep.profile._id);
  return readOrderCard(order, {
    orderId: order.id,
    status: readSimpleStatus(order.status, order.isPublishedToBo) ?? 'orderCanceled',
    profile: appointedPrep && { ...appointedPrep, isBanned: false },
    updates: order.orderUser?.inboxTotals?.totalNotShownCount ?? 0,
    isRatingVisible: Boolean(review || authReviewLink),
    reviewRating: (review?.veltoMark || undefined) as RateMark | undefined,
  });
}

type OrderCardConnectedProps = {
  order: ClientOrder;
  onCardPress: (orderId: string) => void;
  /** `url` is the link to the order's review. */
  onRatingChange: (url: string, rating: RateMark) => void;
};

function OrderCardConnected({ order, onCardPress, onRatingChange }: OrderCardConnectedProps) {
  const { card, linkToRate } = readOrder(order);
  return (
    <OrderCard
      {...card}
      title={order.orderTitle}
      onRatingChange={linkToRate ? (rating) => onRatingChange(linkToRate, rating) : undefined}
      onPress={() => onCardPress(order.id)}
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  back: { paddingHorizontal: spaces[6], marginBottom: spaces[2] },
  hidden: { opacity: 0 },
  content: { paddingHorizontal: 16 },
  title: { paddingTop: spaces[4], paddingLeft: spaces[2] },
  thisYear: { height: spaces[4] },
  year: { marginTop: spaces[8], marginBottom: spaces[2], marginLeft: spaces[3] },
  /** The position of the current year's first cards. */
  waiting: { gap: spaces[4], paddingTop: spaces[6] },
  skeleton: { height: 175, borderRadius: radii.xl },
  failure: { alignItems: 'flex-start', gap: spaces[4], padding: spaces[2], paddingTop: spaces[6] },
}));
