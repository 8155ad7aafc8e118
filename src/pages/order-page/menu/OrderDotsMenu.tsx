import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSupportUnreadMessagesCount } from '@entities/support';
import { moveStyle, resized, type TransitionStyle } from '@libs/navigation';
import { Counter, createStyleSheet, Icon24DotsMenu, TOKENS, useStyleSheet } from '@libs/uikit-rn';
import { getOrderSharedId, OrderPart } from '@widgets/order-card';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';

const move = moveStyle();
const dotsLeave: TransitionStyle = (flight) => {
  'worklet';
  return { ...move(flight), opacity: 1 - flight.position };
};
const counterAppears: TransitionStyle = ({ position, startPositionSize, endPositionSize }) => {
  'worklet';
  return {
    top: 0,
    left: 0,
    opacity: position,
    ...resized(position, startPositionSize, endPositionSize),
  };
};

/** Opens an order's menu. On the order's card, its place is taken by the number of unread messages. */
export function OrderDotsMenu() {
  const styles = useStyleSheet(sheet);
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const routeKey = useContextAtomValue(({ page }) => page.routeKey);
  const unreadCount = useContextAtomValue(({ repliesTotal }) => repliesTotal.unreadMessageCount);
  const hasSupportNews = Boolean(useSupportUnreadMessagesCount());
  const place = { sharedId: getOrderSharedId(orderId), routeKey };
  return (
    <View>
      {hasSupportNews && <SupportDot />}
      <OrderPart {...place} name="Dots-Menu" transitionStyle={dotsLeave}>
        <Icon24DotsMenu color={TOKENS.colors.g100} />
      </OrderPart>
      {unreadCount > 0 && (
        <OrderPart
          {...place}
          name="Unread-Counter"
          isCopy
          isDirect
          transitionStyle={counterAppears}
          style={styles.counter}
        >
          <Counter isNew isInvert>
            {unreadCount}
          </Counter>
        </OrderPart>
      )}
    </View>
  );
}

/** Shown when support has written. It waits until the card has turned into the screen. */
function SupportDot() {
  const styles = useStyleSheet(sheet);
  const isOpen = useOrderScreenContext(({ render }) => render.isNavigationAnimationFinished);
  const appearing = useAnimatedStyle(() => ({ opacity: withTiming(isOpen ? 1 : 0, { duration: 200 }) }));
  return <Animated.View style={[styles.dot, appearing]} />;
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  dot: {
    position: 'absolute',
    right: 0,
    width: spaces[2],
    height: spaces[2],
    borderRadius: radii.xl,
    backgroundColor: colors.veltoBrand,
  },
  counter: { left: 0, right: 0 },
}));
