// Shows how a card turns into the order's screen, here without the order's store.
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { getOrderImagePattern, ORDER_IMAGE_PATTERN_DEFAULT_OPACITY } from '@entities/order';
import {
  emptyScreenOptions,
  emptyStyle,
  moved,
  moveStyle,
  onTheWay,
  PanGestureScreenWrapper,
  scaleOverlayStyle,
  scaleScreenStyle,
  type ScreenProps,
  SCREENS,
  SharedElement,
  type SharedElementProps,
  type TransitionStyle,
  useScreenTransition,
  useTransitionSettled,
  useVeltoNavigation,
  useVeltoRoute,
  withSharedElements,
} from '@libs/navigation';
import { ExampleScreens } from '@libs/navigation/ExampleScreens';
import { removeScreenByName } from '@libs/navigation/stackRouter';
import { DeprecatedHeading, Icon24DotsMenu, TOKENS, Typography } from '@libs/uikit-rn';
import { OrderCard, type OrderCardProps } from './card/OrderCard';
import {
  orderCardResizeStyle,
  useOrderCardIndicatorsSharedStyle,
  useOrderScreenStatusDisappearance,
  useOrderScreenTitleDisappearance,
  useSharedAppearanceAnimation,
} from './flights';
import { PATTERN_LIFT, patternLeavesScreen } from './patternFlight';
import { getOrderSharedId, ORDER_CARD_SHARED_PARTS } from './sharedIds';
import { useOrderCardTitleHeading, useOrderScreenTitleHeading } from './titleHeading';

type PartName = (typeof ORDER_CARD_SHARED_PARTS)[number];
/** In this example, an order's ID is also its title. */
type Order = { orderId: string; animationEnabled?: boolean };

const chat = { orderId: '812', chatId: '8121001' };
const poll = { orderId: '812', fromSection: 'order' } as const;
const orders: (Order & Partial<OrderCardProps>)[] = [
  { orderId: 'Заменить смеситель на кухне', views: 24, replies: 4, updates: 3 },
  { orderId: 'Собрать шкаф в прихожей' },
  { orderId: 'Убрать квартиру', animationEnabled: false },
];
const status = 'Ждём предложений';
const counts = { viewsCount: 24, repliesCount: 4 };

const OrderContext = createContext<Order>({ orderId: '' });

type PartProps = Partial<SharedElementProps> & {
  name: PartName;
  /** Only drawn during the animation. */
  isCopy?: boolean;
  children: SharedElementProps['children'];
};

function Part({ name, isCopy = false, style, transitionStyle = moveStyle(), ...props }: PartProps) {
  const { key } = useVeltoRoute();
  const { orderId } = useContext(OrderContext);
  return (
    <SharedElement
      {...props}
      id={`${getOrderSharedId(orderId)}-${name}`}
      routeKey={key}
      transitionStyle={transitionStyle}
      style={[style, isCopy && styles.copy]}
    />
  );
}

const fadeOut: TransitionStyle = ({ position, startPositionSize, endPositionSize }) => {
  'worklet';
  return { opacity: 1 - position, transform: moved(position, startPositionSize, endPositionSize) };
};
const shrink = orderCardResizeStyle({
  additionalStyle: { borderRadius: TOKENS.radius.xl, overflow: 'hidden' },
});

const pattern = (
  <Image
    source={getOrderImagePattern('l')}
    style={{
      width: '100%',
      aspectRatio: 1,
      top: -PATTERN_LIFT,
      opacity: ORDER_IMAGE_PATTERN_DEFAULT_OPACITY,
    }}
  />
);
const dot = <View style={{ width: 16, height: 16, borderRadius: 8, backgroundColor: TOKENS.colors.g300 }} />;
const dots = <Icon24DotsMenu color={TOKENS.colors.g100} />;
const views = <Typography color="g400">24 · 4</Typography>;
const counter = (
  <Typography font="BodyS" color="g100" style={{ backgroundColor: TOKENS.colors.veltoBrand }}>
    3
  </Typography>
);

/** Ignores a second tap until the order has opened. */
function Orders({ navigation }: ScreenProps) {
  const { key } = useVeltoRoute();
  const isBlocked = useSharedValue(false);
  const settled = useTransitionSettled();
  useAnimatedReaction(
    () => settled.get(),
    () => isBlocked.set(false),
  );
  const blocker = useAnimatedStyle(() => ({ display: isBlocked.get() ? 'flex' : 'none' }));
  const open = ({ orderId, animationEnabled }: Order) => {
    isBlocked.set(true);
    navigation.navigate(SCREENS.ORDER.DETAIL, { orderId, animationEnabled });
  };
  return (
    <>
      <ScrollView style={styles.screen} contentContainerStyle={styles.orders}>
        {orders.map((order) => (
          <OrderCard
            key={order.orderId}
            {...order}
            sharedId={getOrderSharedId(order.orderId)}
            routeKey={key}
            title={order.orderId}
            status={status}
            icon={dot}
            backgroundImage={getOrderImagePattern('l')}
            backgroundImageOpacity={ORDER_IMAGE_PATTERN_DEFAULT_OPACITY}
            onPress={() => open(order)}
          />
        ))}
        <Typography role="button" onPress={() => open({ orderId: 'Без карточки' })}>
          Без карточки
        </Typography>
      </ScrollView>
      <Animated.View style={[StyleSheet.absoluteFill, blocker]} />
    </>
  );
}

/** The part of the background covered by an open order. It slides off on the way back to the card. */
function useCurtain(routeKey: string): TransitionStyle {
  const { height } = useWindowDimensions();
  const gesture = useScreenTransition(routeKey)?.gesture.progress;
  return useMemo(
    () =>
      ({ position }) => {
        'worklet';
        const scale = 1 - 0.5 * (gesture?.get() ?? 0);
        return { transform: [{ translateY: onTheWay(position, headerHeight, 0.85 * height) * scale }] };
      },
    [gesture, height],
  );
}

function Background({ routeKey }: { routeKey: string }) {
  const layer = { name: 'Background', transitionStyle: shrink } as const;
  return (
    <View style={[StyleSheet.absoluteFill, styles.under]}>
      <Part {...layer} tag="colour" ordinal={1} style={StyleSheet.absoluteFill}>
        <View style={styles.colour} />
      </Part>
      <Part
        {...layer}
        tag="pattern"
        ordinal={2}
        childTransitionStyle={patternLeavesScreen}
        style={StyleSheet.absoluteFill}
      >
        {pattern}
      </Part>
      <Part {...layer} isCopy childTransitionStyle={useCurtain(routeKey)} style={StyleSheet.absoluteFill}>
        <View style={[styles.sheet, { height: '100%' }]} />
      </Part>
    </View>
  );
}

function Header({ routeKey }: { routeKey: string }) {
  const appearing = useSharedAppearanceAnimation();
  const { orderId: title } = useContext(OrderContext);
  const { size } = useOrderCardTitleHeading({ title, ...counts });
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Part name="Status-Icon">{dot}</Part>
        <View style={styles.wide}>
          <Part name="Status-Text" isDirect transitionStyle={useOrderScreenStatusDisappearance(routeKey)}>
            <Typography font="BodyMSemiBold" color="g100" style={styles.whole}>
              {status}
            </Typography>
          </Part>
          <Part name="Status-Text-Small" isDirect isCopy transitionStyle={appearing}>
            <Typography font="BodyS" color="g200">
              {status}
            </Typography>
          </Part>
        </View>
        <Part name="Dots-Menu" transitionStyle={fadeOut}>
          {dots}
        </Part>
        <Part
          name="Unread-Counter"
          isCopy
          style={styles.end}
          transitionStyle={useOrderCardIndicatorsSharedStyle()}
        >
          {counter}
        </Part>
      </View>
      <View>
        <Part name="Title" isDirect transitionStyle={useOrderScreenTitleDisappearance(routeKey)}>
          <DeprecatedHeading size={useOrderScreenTitleHeading(title).size} color="g100">
            {title}
          </DeprecatedHeading>
        </Part>
        <Part name="Title-Small" isDirect isCopy transitionStyle={appearing}>
          <DeprecatedHeading size={size} color="g200">
            {title}
          </DeprecatedHeading>
        </Part>
        <Part
          name="Indicators"
          isCopy
          style={styles.end}
          transitionStyle={useOrderCardIndicatorsSharedStyle()}
        >
          {views}
        </Part>
        <Part name="RateStars" transitionStyle={emptyStyle}>
          <View style={{ width: 1, height: 1 }} />
        </Part>
      </View>
    </View>
  );
}

function OrderScreen({ navigation }: ScreenProps) {
  const { key, params } = useVeltoRoute();
  const { isComplete, gesture } = useScreenTransition(key)!;
  const { height } = useWindowDimensions();
  const rising = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(gesture.isOpened.get() ? 0 : height) }],
  }));
  const { navigateAsGoBack } = useVeltoNavigation();
  /** As if they had been below all along, instead of the card. */
  const showDetails = () => {
    navigation.setParams({ animationEnabled: false });
    navigateAsGoBack(SCREENS.ORDER.CHAT, chat);
  };
  const button = (name: string, onPress: () => void): ReactNode => (
    <Typography role="button" color="g100" onPress={onPress}>
      {name}
    </Typography>
  );
  return (
    <OrderContext value={params as Order}>
      <PanGestureScreenWrapper
        routeKey={key}
        gestureStyle={scaleScreenStyle}
        gestureResponseDistance={headerHeight}
        completeHandler={() => navigation.goBack()}
      >
        <Background routeKey={key} />
        <Header routeKey={key} />
        <View style={styles.buttons}>
          {button('Назад', () => navigation.goBack())}
          {button('Чат', () => navigation.navigate(SCREENS.ORDER.CHAT, chat))}
          {button('Детали', showDetails)}
          {button('Опрос', () => navigation.navigate(SCREENS.ORDER.CANCEL_POLL, poll))}
        </View>
        <Animated.View style={[styles.sheet, rising]}>
          {isComplete && <DeprecatedHeading>Предложения</DeprecatedHeading>}
        </Animated.View>
      </PanGestureScreenWrapper>
    </OrderContext>
  );
}

const paramsOf = ({ params }: { params?: object }) => params as Order;
const animationEnabled = (route: { params?: object }) => paramsOf(route).animationEnabled ?? true;
const SharedOrderScreen = withSharedElements(OrderScreen, {
  overlayStyle: scaleOverlayStyle,
  sharedElements: (route) =>
    ORDER_CARD_SHARED_PARTS.map((part) => `${getOrderSharedId(paramsOf(route).orderId)}-${part}`),
  animationEnabled,
});

const Other = ({ navigation }: ScreenProps) => (
  <View style={[styles.screen, styles.orders]}>
    <Typography role="button" onPress={() => navigation.goBack()}>
      Закрыть
    </Typography>
    <Typography role="button" onPress={() => navigation.dispatch(removeScreenByName(SCREENS.ORDER.DETAIL))}>
      Убрать заказ
    </Typography>
  </View>
);

export const CardAndScreen = () => (
  <ExampleScreens>
    {(Stack) => (
      <>
        <Stack.Screen name={SCREENS.ROOT.MAIN_SCREEN} component={Orders} />
        <Stack.Screen
          name={SCREENS.ORDER.DETAIL}
          component={SharedOrderScreen}
          options={emptyScreenOptions({ animationEnabled })}
        />
        <Stack.Screen name={SCREENS.ORDER.CHAT} component={Other} />
        <Stack.Screen name={SCREENS.ORDER.CANCEL_POLL} component={Other} options={{ animation: 'none' }} />
      </>
    )}
  </ExampleScreens>
);

const headerHeight = 240;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TOKENS.colors.g100 },
  orders: { padding: 16, paddingTop: 120, gap: 16, height: 1200 },
  card: { height: 174, padding: 20, justifyContent: 'space-between' },
  colour: { flex: 1, backgroundColor: TOKENS.colors.tempDark },
  face: { borderRadius: TOKENS.radius.xl },
  row: { flexDirection: 'row', gap: 8, alignItems: 'center' },
  wide: { flex: 1 },
  whole: { width: '100%' },
  copy: { position: 'absolute', opacity: 0 },
  end: { right: 0 },
  under: { zIndex: -1 },
  header: { height: headerHeight, padding: 24, paddingTop: 88, gap: 24 },
  buttons: { position: 'absolute', top: 48, right: 24, flexDirection: 'row', gap: 16 },
  sheet: {
    flex: 1,
    padding: 24,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: TOKENS.colors.g100,
  },
});
