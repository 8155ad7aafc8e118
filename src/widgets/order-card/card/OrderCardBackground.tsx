import { useMemo } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { onTheWay, resized, type TransitionStyle } from '@libs/navigation';
import { Image, TOKENS } from '@libs/uikit-rn';
import { OrderPart, type OrderPartPlace } from '../OrderPart';
import { patternLeavesCard } from '../patternFlight';

/** Expands the card to the whole screen. */
const grow =
  (backgroundColor: string): TransitionStyle =>
  ({ position, startPositionSize, endPositionSize }) => {
    'worklet';
    return {
      ...resized(position, startPositionSize, endPositionSize),
      backgroundColor,
      borderRadius: onTheWay(position, TOKENS.radius.xl, 0),
      overflow: 'hidden',
    };
  };

type OrderCardBackgroundProps = OrderPartPlace & {
  backgroundColor: string;
  backgroundImage?: ImageSourcePropType;
  backgroundImageOpacity?: number;
};

/** The card's colour, with the order's pattern on top. */
export function OrderCardBackground({
  backgroundColor,
  backgroundImage,
  backgroundImageOpacity,
  ...place
}: OrderCardBackgroundProps) {
  return (
    <OrderPart
      {...place}
      name="Background"
      testID="uiCardOrderCardView"
      transitionStyle={useMemo(() => grow(backgroundColor), [backgroundColor])}
      childTransitionStyle={patternLeavesCard}
      style={[styles.whole, { backgroundColor }]}
    >
      {backgroundImage ? (
        <Image
          source={backgroundImage}
          resizeMode="cover"
          style={[styles.whole, { opacity: backgroundImageOpacity }]}
        />
      ) : (
        <View />
      )}
    </OrderPart>
  );
}

const styles = StyleSheet.create({ whole: { position: 'absolute', width: '100%', height: '100%' } });
