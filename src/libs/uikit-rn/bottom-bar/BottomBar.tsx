import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider } from '../divider/Divider';
import { useWindowInsets } from '../insets';
import { createStyleSheet, useStyleSheet } from '../theme';

const padding = 16;
const dividerHeight = 1;

type BottomBarProps = ViewProps & {
  useDivider?: boolean;
  dividerStyle?: StyleProp<ViewStyle>;
  /** Added to the space taken by the system's bar. */
  additionalInsetBottom?: number;
  /** Draws the bar on top of its parent's lower end. */
  outOfFlow?: boolean;
};

/** The bar at the bottom of a screen that contains its main actions. */
export function BottomBar({
  children,
  useDivider = true,
  dividerStyle,
  additionalInsetBottom = 0,
  outOfFlow = false,
  style,
  ...props
}: BottomBarProps) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = getBottomBarBottomPadding(bottom + additionalInsetBottom);
  return (
    <View {...props} style={[styles.bar, { paddingBottom }, outOfFlow && styles.outOfFlow, style]}>
      {useDivider && (
        <View style={[styles.divider, dividerStyle]}>
          <Divider />
        </View>
      )}
      {children}
    </View>
  );
}

/** The system's inset, or the design's padding on phones without one. */
export const getBottomBarBottomPadding = (inset: number) => inset || padding;

/** The space to leave below the last line of a screen or sheet, but at least as much as the design asks for. */
export const useBottomPadding = (least = 0): number =>
  Math.max(least, getBottomBarBottomPadding(useWindowInsets().bottom));

/** The height of a bar without content. */
export function useEmptyBottomBarHeight(additionalInsetBottom: number, withDivider = true) {
  const { bottom } = useSafeAreaInsets();
  return (
    padding + getBottomBarBottomPadding(bottom + additionalInsetBottom) + (withDivider ? dividerHeight : 0)
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  bar: {
    bottom: 0,
    marginTop: 'auto',
    paddingTop: padding,
    paddingHorizontal: grids.containerHorizontalContent,
  },
  outOfFlow: { position: 'absolute', width: '100%' },
  divider: {
    position: 'absolute',
    top: 0,
    left: -grids.containerHorizontalContent,
    right: -grids.containerHorizontalContent,
  },
}));
