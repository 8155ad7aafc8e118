import { memo, type ReactNode, type RefObject, useEffect } from 'react';
import { type ScrollView, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, IntersectionObserver, useStyleSheet } from '@libs/uikit-rn';
import { RepliesBannedObserver } from '../banned/RepliesBannedObserver';
import {
  OrderFlatListContextWrapper,
  type OrderFlatListSettings,
  useOrderFlatListContext,
} from '../block/OrderFlatListContext';
import { OrderSelectedSpecialistBlock } from '../chosen/OrderSelectedSpecialistBlock';
import { OrderRepliesBlock } from '../replies/OrderRepliesBlock';
import { OrderPrigsAndListingBlock } from '../suggested/OrderPrigsAndListingBlock';
import { OrderEmptyBlock } from './OrderEmptyBlock';
import { useCentredBlocks } from './useCentredBlocks';

type ListHandle = { list: RefObject<ScrollView | null> };

/** The content below an order's header: the chosen specialist, the replies and suitable specialists. */
export const OrderFlatList = ({ list, ...settings }: OrderFlatListSettings & ListHandle) => (
  <OrderFlatListContextWrapper {...settings}>
    <OrderFlatListContentMemo list={list} />
  </OrderFlatListContextWrapper>
);

const OrderFlatListContentMemo = memo(function OrderFlatListContentMemo({ list }: ListHandle) {
  const styles = useStyleSheet(sheet);
  const scrollOffset = useOrderFlatListContext(({ render }) => render.scrollOffset);
  const contentSizeHeight = useOrderFlatListContext(({ render }) => render.contentSizeHeight);
  const initialHeightSkip = useOrderFlatListContext(({ render }) => render.initialHeightSkip);
  const repliesYPosition = useOrderFlatListContext(({ render }) => render.repliesYPosition);
  const prigsYPosition = useOrderFlatListContext(({ render }) => render.prigsYPosition);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));
  const contentStyle = useContentAppearance();
  const roomBelow = useRoomUnderSpecialist();
  useCentredBlocks(list);
  useGestureOfFocusedScreen();

  return (
    <GestureDetector gesture={Gesture.Native()}>
      <Animated.ScrollView
        ref={list}
        testID="order_scroll_view"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        removeClippedSubviews={false}
        onScroll={onScroll}
        onContentSizeChange={(_width, height) => contentSizeHeight.set(height)}
        style={styles.paper}
        contentContainerStyle={[styles.paper, styles.filling]}
      >
        <Animated.View style={[styles.content, contentStyle]}>
          <View style={[styles.corners, styles.upper]} />
          <AboveBlock top={prigsYPosition}>
            <AboveBlock top={repliesYPosition}>
              <OrderSelectedSpecialistBlock />
            </AboveBlock>
            <OrderRepliesBlock />
          </AboveBlock>
          <OrderPrigsAndListingBlock />
          <View style={[styles.corners, styles.lower]} />
        </Animated.View>
        {/* The content is moved down, which doesn't make it longer. */}
        <OrderEmptyBlock height={initialHeightSkip} />
        <OrderEmptyBlock height={roomBelow} />
        <RepliesBannedObserver />
      </Animated.ScrollView>
    </GestureDetector>
  );
});

/**
 * A spacer as high as the block's distance from the top. Browsers report a change of height, but not that a block
 * was pushed down.
 */
const AboveBlock = ({ top, children }: { top: SharedValue<number>; children: ReactNode }) => (
  <IntersectionObserver onLayoutOrEntering={({ height }) => top.set(height)} style={aboveCorners}>
    {children}
  </IntersectionObserver>
);

const aboveCorners = { zIndex: 2 };

/** The content starts below the header, and fades in once it has risen there. */
function useContentAppearance() {
  const initialHeightSkip = useOrderFlatListContext(({ render }) => render.initialHeightSkip);
  const canAppear = useOrderFlatListContext(({ render }) => render.canStartAppearanceAnimation);
  const duration = useOrderFlatListContext(({ render }) => render.appearanceAnimationDuration);
  const opacity = useSharedValue(canAppear ? 1 : 0);
  useEffect(() => opacity.set(withTiming(canAppear ? 1 : 0, { duration })), [opacity, canAppear, duration]);
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: initialHeightSkip.get() }],
  }));
}

const ROOM_UNDER_SPECIALIST = 72;

function useRoomUnderSpecialist() {
  const isSpecialistChosen = useOrderFlatListContext(({ selectedSpecialist }) => selectedSpecialist.visible);
  const room = isSpecialistChosen ? ROOM_UNDER_SPECIALIST : 0;
  const height = useSharedValue(room);
  useEffect(() => height.set(withTiming(room)), [height, room]);
  return height;
}

/** Swiping a sheet above the screen must not close the screen. */
function useGestureOfFocusedScreen() {
  const navigation = useVeltoNavigation();
  const { name } = useVeltoRoute();
  useEffect(() => {
    // This screen has its own drag gesture, which the stack's would interfere with.
    if (name === SCREENS.ORDER.DETAIL) return;
    const enable = (gestureEnabled: boolean) => () => navigation.setOptions({ gestureEnabled });
    const listeners = [
      navigation.addListener('focus', enable(true)),
      navigation.addListener('blur', enable(false)),
    ];
    return () => listeners.forEach((remove) => remove());
  }, [navigation, name]);
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  paper: { backgroundColor: colors.g100 },
  filling: { minHeight: '100%' },
  content: { zIndex: 1, backgroundColor: colors.g200 },
  /**
   * There is a white background next to the round corners of the first and last blocks, but not between the blocks.
   */
  corners: { position: 'absolute', left: 0, right: 0, height: radii.xxl, backgroundColor: colors.g100 },
  upper: { top: 0 },
  lower: { bottom: 0 },
}));
