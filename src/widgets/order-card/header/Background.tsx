// The background of a header: a colour, a faint pattern, and a tint that hides the pattern.
import type { ComponentProps } from 'react';
import { type ColorValue, type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { ANIMATED_HEADER_BACKGROUND_COLOR, Image, TOKENS } from '@libs/uikit-rn';
import { HEADER_IMAGE_PATTERN_DEFAULT_OPACITY } from '../layout';
import { PATTERN_LIFT } from '../patternFlight';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;
type Coloured = AnimatedViewProps & { backgroundColor?: ColorValue };

export const ImageBackgroundFiller = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.whole, style]} />
);

export const AnimatedFastImage = ({ style, ...props }: ComponentProps<typeof Image>) => (
  <Image {...props} style={[styles.whole, styles.pattern, style]} />
);

export const BackgroundColor = ({ backgroundColor = TOKENS.colors.tempDark, style, ...props }: Coloured) => (
  <Animated.View {...props} style={[styles.colour, { backgroundColor }, style]} />
);

export const BackgroundOverlay = ({
  backgroundColor = ANIMATED_HEADER_BACKGROUND_COLOR,
  style,
  ...props
}: Coloured) => <Animated.View {...props} style={[styles.overlay, { backgroundColor }, style]} />;

type BackgroundProps = {
  patternImage?: ImageSourcePropType;
  backgroundColor?: ColorValue;
  /** The pattern's style. */
  style?: AnimatedViewProps['style'];
  overlayStyle?: AnimatedViewProps['style'];
  /** The pattern's height. By default, it is as high as it is wide. */
  height?: number;
};

export const BackgroundWithoutContainer = ({
  patternImage,
  backgroundColor,
  style,
  overlayStyle,
  height,
}: BackgroundProps) => (
  <View pointerEvents="none" style={styles.layers}>
    {patternImage && (
      <ImageBackgroundFiller>
        <Animated.View style={[styles.wide, style]}>
          <AnimatedFastImage source={patternImage} style={height !== undefined && { height }} />
        </Animated.View>
      </ImageBackgroundFiller>
    )}
    <BackgroundColor backgroundColor={backgroundColor} />
    <BackgroundOverlay backgroundColor={backgroundColor} style={overlayStyle} />
  </View>
);

/** The same at the top of its parent, cut to the size of its container. */
export const Background = ({
  containerStyle,
  ...layers
}: BackgroundProps & { containerStyle?: AnimatedViewProps['style'] }) => (
  <Animated.View style={[styles.container, containerStyle]}>
    <BackgroundWithoutContainer {...layers} />
  </Animated.View>
);

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  whole: { position: 'absolute', top: 0, bottom: 0, width: '100%', height: '100%' },
  pattern: { opacity: HEADER_IMAGE_PATTERN_DEFAULT_OPACITY },
  layers: { flex: 1 },
  wide: { width: '100%', aspectRatio: 1, top: -PATTERN_LIFT },
  colour: { flex: 1, zIndex: -1 },
  // Also covers the area above the screen, which becomes visible when it is pulled down.
  overlay: { position: 'absolute', top: -1000, right: 0, bottom: 0, left: 0 },
});
