import type { TextProps } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import {
  createStyleSheet,
  Divider,
  Typography,
  useAnnouncement,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { grid } from '../questions/questionWidget';
import { SCROLL_VIEW_PADDINGS } from './layoutScroll';

/** The scroll offsets at which the title has its full size and its small size. */
const BREAKPOINTS = [0, 64];
const SHOW_DIVIDER_WHEN_Y_MORE = 5;

/** The title before scrolling. */
export const Title = ({ style, ...props }: TextProps) => (
  <Typography font="HeadingM" {...props} style={[{ marginBottom: 16 }, style]} />
);

/** Stays above the questions, and shrinks while they scroll under it. */
export function StickyTitleWithDivider({
  title,
  scrollOffset,
}: {
  title: string;
  scrollOffset: SharedValue<number>;
}) {
  const styles = useStyleSheet(sheet);
  const { HeadingM: full, HeadingS: small } = useTheme().fonts;
  const sizes = [full.fontSize, small.fontSize];
  const lineHeights = [full.lineHeight, small.lineHeight];
  const text = useAnimatedStyle(() => ({
    fontSize: interpolate(scrollOffset.get(), BREAKPOINTS, sizes, 'clamp'),
    lineHeight: interpolate(scrollOffset.get(), BREAKPOINTS, lineHeights, 'clamp'),
  }));
  const divider = useAnimatedStyle(() => ({
    opacity: scrollOffset.get() > SHOW_DIVIDER_WHEN_Y_MORE ? 1 : 0,
  }));
  return (
    <Animated.View style={styles.header}>
      <Animated.Text {...useAnnouncement(title)} role="heading" style={[full, styles.title, text]}>
        {title}
      </Animated.Text>
      <Animated.View style={divider}>
        <Divider />
      </Animated.View>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: colors.g100,
  },
  title: {
    color: colors.g500,
    marginBottom: 12,
    paddingHorizontal: SCROLL_VIEW_PADDINGS.HORIZONTAL + grid.text,
  },
}));
