import { useMemo } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { getOrderImagePattern } from '@entities/order';
import { onTheWay, type TransitionStyle, useScreenTransition } from '@libs/navigation';
import { BOTTOM_SHEET_BORDER_RADIUS, TOKENS } from '@libs/uikit-rn';
import {
  AnimatedFastImage,
  BackgroundColor,
  getOrderIdSharedElement,
  getOrderSharedId,
  ImageBackgroundFiller,
  orderCardResizeStyle,
  OrderPart,
  PATTERN_LIFT,
  patternLeavesScreen,
  scaleOfScreen,
} from '@widgets/order-card';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { useContextAtomValue } from '../store/context';

/** The maximum distance that the content can scroll over the header. */
const ORDER_CONTAINER_MAX_HEADER_HEIGHT = 120;
/** How far down the content moves while the screen turns into a card, as a fraction of the window's height. */
const CURTAIN_END = 0.85;

const shrink = orderCardResizeStyle({
  additionalStyle: { borderRadius: TOKENS.radius.xl, overflow: 'hidden' },
});

/** Represents the content during the animation to the card, and slides off it. */
function useCurtain(routeKey: string): TransitionStyle {
  const { height } = useWindowDimensions();
  const gesture = useScreenTransition(routeKey)?.gesture.progress;
  const totalHeight = useOrderScreenContext(({ render }) => render.totalHeight);
  const scrollOffset = useOrderScreenContext(({ render }) => render.scrollOffset);
  return useMemo(
    () =>
      ({ position }) => {
        'worklet';
        const start = totalHeight.get() - Math.min(scrollOffset.get(), ORDER_CONTAINER_MAX_HEADER_HEIGHT);
        const down = onTheWay(position, start, CURTAIN_END * height) * scaleOfScreen(gesture?.get() ?? 0);
        return { opacity: 1, transform: [{ translateY: down }] };
      },
    [gesture, height, totalHeight, scrollOffset],
  );
}

type OrderBackgroundProps = {
  /** The order's screen. */
  routeKey: string;
  /** The style of the coloured area. */
  style?: StyleProp<ViewStyle>;
};

/** The background of an order's screen. It turns into the order's card when the screen closes. */
export function OrderBackground({ routeKey, style }: OrderBackgroundProps) {
  const orderId = useContextAtomValue(({ order }) => order.orderId);
  const { wizardSessionId } = useContextAtomValue(({ order }) => order.wizardSession);
  const curtain = useCurtain(routeKey);
  const layer = {
    name: 'Background',
    sharedId: getOrderSharedId(orderId),
    routeKey,
    transitionStyle: shrink,
    style: StyleSheet.absoluteFill,
  } as const;
  const tag = (name: string) => getOrderIdSharedElement(`OrderScreen-ImageBackgroundFiller-${name}`, orderId);
  return (
    <ImageBackgroundFiller>
      <OrderPart {...layer} tag={tag('BackgroundColor')} ordinal={1}>
        <BackgroundColor style={style} />
      </OrderPart>
      {wizardSessionId && (
        <OrderPart
          {...layer}
          tag={tag('ImageBackground')}
          ordinal={2}
          childTransitionStyle={patternLeavesScreen}
        >
          <AnimatedFastImage
            source={getOrderImagePattern(wizardSessionId)}
            resizeMode="cover"
            style={styles.pattern}
          />
        </OrderPart>
      )}
      <OrderPart {...layer} childTransitionStyle={curtain}>
        {/* At rest, it would hide the header. */}
        <View style={styles.curtain} />
      </OrderPart>
    </ImageBackgroundFiller>
  );
}

const styles = StyleSheet.create({
  pattern: { top: -PATTERN_LIFT, height: undefined, bottom: undefined, aspectRatio: 1 },
  curtain: {
    height: '100%',
    opacity: 0,
    backgroundColor: TOKENS.colors.g100,
    borderTopLeftRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_BORDER_RADIUS,
  },
});
