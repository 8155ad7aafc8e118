import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Gradient } from '../gradient/Gradient';
import { getLayoutWidth } from '../layout/layoutInfo';
import { DeprecatedHeading, type DeprecatedHeadingProps } from '../text/DeprecatedHeading';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { useWaitingAnnouncement } from './Waiting';

const band = { width: 160, height: 140 };

type LoaderTextProps = Omit<DeprecatedHeadingProps, 'style' | 'children'> & {
  value?: string;
  style?: StyleProp<ViewStyle>;
};

/** A text shown while something loads. A band in the background colour sweeps over it from right to left. */
export function LoaderText({ value, style, ...props }: LoaderTextProps) {
  const text = value || 'Ещё чуть-чуть...';
  const styles = useStyleSheet(sheet);
  const { g100 } = useTheme().colors;
  const [width, setWidth] = useState(0);
  const isStill = useReducedMotion() || !width;
  const sweep = !isStill && {
    animationName: {
      from: { transform: [{ translateX: 0 }] },
      to: { transform: [{ translateX: -(width + band.width) }] },
    },
    animationDuration: 600,
    animationIterationCount: 'infinite' as const,
    animationTimingFunction: 'ease-in-out' as const,
  };
  return (
    <View style={[styles.box, style]}>
      <DeprecatedHeading
        color="g400"
        size="s"
        onLayout={(event) => setWidth(getLayoutWidth(event))}
        style={styles.text}
        {...useWaitingAnnouncement(text)}
        {...props}
      >
        {text}
      </DeprecatedHeading>
      <Animated.View style={sweep}>
        <Gradient
          colors={[g100, g100, g100]}
          opacityColors={[0, 0.7, 0]}
          locations={[20, 50, 80]}
          style={styles.band}
        />
      </Animated.View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  box: { flexDirection: 'row', overflow: 'hidden', backgroundColor: colors.g100 },
  text: { flexShrink: 1 },
  band: {
    ...band,
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    // Slanted, and starting just after the end of the text.
    transform: [{ translateX: band.width }, { translateY: -60 }, { rotate: '150deg' }],
  },
}));
