import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { OrderProfileStatusIcon } from '@entities/order';
import { OrderPrigsCard, useContextAtomValue } from '@entities/order-store';
import { HeaderPicker, UnsafeHeader } from '@libs/navigation';
import {
  createStyleSheet,
  getLayoutHeight,
  LoadingDots,
  Skeleton,
  TitleRow,
  TryAgain,
  Typography,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { OrderHead } from './OrderHead';
import { ReplyRow } from './ReplyRow';
import { SharedScreenGestureWrapper } from './SharedScreenGestureWrapper';

type Props = { isSharedScreen: boolean; initialTitle?: string };

export function OrderPage({ isSharedScreen, initialTitle }: Props) {
  const styles = useStyleSheet(sheet);
  const [headHeight, setHeadHeight] = useState<number>();
  return (
    // Below the head a finger scrolls.
    <SharedScreenGestureWrapper isSharedScreen={isSharedScreen} gestureResponseDistance={headHeight}>
      <View style={styles.page}>
        <View onLayout={(event) => setHeadHeight(getLayoutHeight(event))}>
          <OrderHead initialTitle={initialTitle} />
        </View>
        {isSharedScreen && (
          <UnsafeHeader>
            <HeaderPicker />
          </UnsafeHeader>
        )}
        <View style={styles.paper}>
          <Content />
        </View>
      </View>
    </SharedScreenGestureWrapper>
  );
}

function Content() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const isOrderFetched = useContextAtomValue(({ order }) => order.isFetched);
  const areRepliesFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const orderError = useContextAtomValue(({ order }) => order.error);
  const repliesError = useContextAtomValue(({ repliesTotal }) => repliesTotal.error);
  const { refetch: refetchOrder } = useContextAtomValue(({ order }) => order.refetch);
  const { refetch: refetchReplies } = useContextAtomValue(({ repliesTotal }) => repliesTotal.refetch);
  if (orderError || repliesError) {
    const retry = () => {
      if (orderError) void refetchOrder();
      if (repliesError) void refetchReplies();
    };
    return <TryAgain onPress={retry} />;
  }
  if (!isOrderFetched || !areRepliesFetched) return <Waiting />;
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
      <Replies />
      <Specialists />
    </ScrollView>
  );
}

function Waiting() {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.content}>
      <Skeleton style={styles.waitingTitle} />
      {[1, 2, 3, 4].map((row) => (
        <Skeleton key={row} style={styles.waitingRow} />
      ))}
    </View>
  );
}

function Replies() {
  const styles = useStyleSheet(sheet);
  const ids = useContextAtomValue(({ lists }) => lists.repliesWithWriting);
  if (ids.length === 0) return null;
  return (
    <View style={styles.replies}>
      <TitleRow
        noMargin
        size="s"
        style={styles.title}
        trailing={
          <Typography font="HeadingS" color="g400">
            {ids.length}
          </Typography>
        }
      >
        Предложения
      </TitleRow>
      {ids.map((profileId) => (
        <ReplyRow key={profileId} profileId={profileId} />
      ))}
    </View>
  );
}

/** Whom the order has reached. A new order has its screen to itself for a moment. */
function Specialists() {
  const styles = useStyleSheet(sheet);
  const ids = useContextAtomValue(({ lists }) => lists.allPrigs);
  const isPrepared = useContextAtomValue(({ page }) => page.isPrepared);
  const { simpleStatus } = useContextAtomValue(({ order }) => order.simpleStatus);
  if (!isPrepared || ids.length === 0)
    return simpleStatus === 'orderAtWork' ? (
      <Typography font="HeadingS" color="g500" role="heading">
        Работаем над заказом
        <LoadingDots color="g500" offColor="g100" />
      </Typography>
    ) : null;
  return (
    <View style={styles.block}>
      <TitleRow noMargin size="s">
        Подходящие специалисты
      </TitleRow>
      {ids.map((profileId) => (
        <OrderPrigsCard key={profileId} profileId={profileId} IconComponent={OrderProfileStatusIcon} />
      ))}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  page: { flex: 1, backgroundColor: colors.tempDark },
  paper: {
    flex: 1,
    backgroundColor: colors.g100,
    borderTopLeftRadius: radii.xxl,
    borderTopRightRadius: radii.xxl,
    overflow: 'hidden',
  },
  content: { gap: spaces[10], paddingTop: spaces[8], paddingHorizontal: grids.containerHorizontalText },
  block: { gap: spaces[5] },
  replies: { gap: spaces[2] },
  title: { marginBottom: spaces[2] },
  waitingTitle: { width: 200, height: 24, borderRadius: radii.xs },
  waitingRow: { height: 48, borderRadius: radii.s },
}));
