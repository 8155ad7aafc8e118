import { useState } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { OrderProfileStatusIcon } from '@entities/order';
import { OrderPrigsCard, useContextAtom, useContextAtomValue } from '@entities/order-store';
import { HeaderPicker, UnsafeHeader } from '@libs/navigation';
import {
  createStyleSheet,
  LoadingDots,
  Skeleton,
  TitleRow,
  TryAgain,
  Typography,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import {
  Block,
  ContainerWithHeaderWrapper,
  OrderBackground,
  useAppearanceAnimation,
  useOrderScreenContext,
} from '@widgets/order-card';
import { ReplyRow } from './ReplyRow';
import { SharedScreenGestureWrapper } from './SharedScreenGestureWrapper';

/** How high the visible header is. Below it a finger scrolls. */
function useHeaderReach(): number {
  const listTop = useOrderScreenContext(({ render }) => render.scrollListTopOffset);
  const [reach, setReach] = useState(() => listTop.get());
  useAnimatedReaction(
    () => listTop.get(),
    (now, before) => {
      if (now !== before) scheduleOnRN(setReach, now);
    },
  );
  return reach;
}

export function OrderPage({ isSharedScreen }: { isSharedScreen: boolean }) {
  const styles = useStyleSheet(sheet);
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const [, onRaiseAnimationFinished] = useContextAtom(({ page }) => page.isRaiseBottomSheetAnimationFinished);
  const { wrapperContainerStyle } = useAppearanceAnimation({ routeKey, onRaiseAnimationFinished });
  return (
    <SharedScreenGestureWrapper isSharedScreen={isSharedScreen} gestureResponseDistance={useHeaderReach()}>
      <OrderBackground routeKey={routeKey} />
      <UnsafeHeader style={styles.grabber}>
        <HeaderPicker />
      </UnsafeHeader>
      <ContainerWithHeaderWrapper containerStyle={wrapperContainerStyle}>
        <Paper />
      </ContainerWithHeaderWrapper>
    </SharedScreenGestureWrapper>
  );
}

/** Lies on the header, and is scrolled over it. */
function Paper() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { scrollOffset, totalHeight, bottomSheetTranslateY } = useOrderScreenContext(({ render }) => render);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: bottomSheetTranslateY.get() }] }));
  const underHeader = useAnimatedStyle(() => ({
    height: Math.max(totalHeight.get() - bottomSheetTranslateY.get(), 0),
  }));
  return (
    <Animated.ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      style={rising}
      contentContainerStyle={styles.scrolled}
    >
      <Animated.View style={underHeader} />
      <Block style={[styles.paper, { paddingBottom: bottom + 24 }]}>
        <Content />
      </Block>
    </Animated.ScrollView>
  );
}

function Content() {
  const styles = useStyleSheet(sheet);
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
    <View style={styles.content}>
      <Replies />
      <Specialists />
    </View>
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

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  grabber: { zIndex: 5 },
  scrolled: { flexGrow: 1 },
  /** Goes down to the screen's end. */
  paper: { flexGrow: 1, marginBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  content: { gap: spaces[10], paddingTop: spaces[8] },
  block: { gap: spaces[5] },
  replies: { gap: spaces[2] },
  title: { marginBottom: spaces[2] },
  waitingTitle: { width: 200, height: 24, borderRadius: radii.xs },
  waitingRow: { height: 48, borderRadius: radii.s },
}));
