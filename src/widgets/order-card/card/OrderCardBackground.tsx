import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { onTheWay, resized, type TransitionStyle } from '@libs/navigation';
import { Image, TOKENS } from '@libs/uikit-rn';
import { OrderPart, type OrderPartPlace } from '../OrderPart';

/** The card becomes the whole screen. */
const grow: TransitionStyle = ({ position, startPositionSize, endPositionSize }) => {
  'worklet';
  return {
    top: 0,
    left: 0,
    ...resized(position, startPositionSize, endPositionSize),
    borderRadius: onTheWay(position, TOKENS.radius.xl, 0),
    overflow: 'hidden',
  };
};

type OrderCardBackgroundProps = OrderPartPlace & {
  backgroundColor: string;
  backgroundImage?: ImageSourcePropType;
  backgroundImageOpacity?: number;
};

/** The card's colour and, over it, the pattern of its order. */
export function OrderCardBackground({
  backgroundColor,
  backgroundImage,
  backgroundImageOpacity,
  ...place
}: OrderCardBackgroundProps) {
  return (
    <OrderPart {...place} name="Background" transitionStyle={grow} style={styles.whole}>
      <View testID="uiCardOrderCardView" style={[styles.whole, { backgroundColor }]}>
        {backgroundImage && (
          <Image
            source={backgroundImage}
            resizeMode="cover"
            style={[styles.image, { opacity: backgroundImageOpacity }]}
          />
        )}
      </View>
    </OrderPart>
  );
}

const styles = StyleSheet.create({
  whole: {
    position: 'absolute',
    width: '100%',
    height: '100%',
  },
  image: { width: '100%', height: '100%' },
});
