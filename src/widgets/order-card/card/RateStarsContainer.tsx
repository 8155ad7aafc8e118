import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { withTiming } from 'react-native-reanimated';
import { onTheWay, type TransitionStyle } from '@libs/navigation';
import { Divider, type RateMark, RateStarsWithoutAnimation, useLateSharedValue } from '@libs/uikit-rn';
import { PADDING_BODY, PADDING_ORDER_CARD } from '../layout';
import { OrderPart, type OrderPartPlace } from '../OrderPart';

/** The order's screen has no stars, so they move behind it. */
const sink: TransitionStyle = ({ position, startPositionSize: start, endPositionSize: end }) => {
  'worklet';
  return {
    width: start.width,
    opacity: 1 - position,
    transform: [{ translateX: start.x }, { translateY: onTheWay(position, start.y, end.y + start.height) }],
  };
};

type RateStarsContainerProps = OrderPartPlace & {
  reviewRating?: RateMark;
  /** If true, the card's controls describe the stars to screen readers. */
  canChange: boolean;
};

export function RateStarsContainer({ reviewRating, canChange, ...place }: RateStarsContainerProps) {
  const [opacity, fade] = useLateSharedValue(1);
  const { width } = useWindowDimensions();
  return (
    <Animated.View style={[styles.picture, opacity && { opacity }]}>
      <OrderPart
        {...place}
        name="RateStars"
        transitionStyle={sink}
        // They only reappear once the card is back.
        onTransition={({ direction, state }) => {
          if (direction === 'closing') fade(state === 'inProgress' ? 0 : withTiming(1, { duration: 500 }));
        }}
      >
        <View aria-hidden={canChange} style={styles.container}>
          <Divider color="g450" style={styles.row} />
          <RateStarsWithoutAnimation
            // On the smallest phones, five large stars don't fit.
            height={Math.min(48, (width - 2 * (PADDING_BODY + PADDING_ORDER_CARD)) / 6)}
            theme="dark"
            value={reviewRating}
            style={[styles.row, styles.stars]}
          />
        </View>
      </OrderPart>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The controls behind it handle touches.
  picture: { pointerEvents: 'none' },
  container: { justifyContent: 'space-between', alignItems: 'center' },
  row: { width: '100%', marginTop: 12 },
  stars: { justifyContent: 'space-between' },
});
