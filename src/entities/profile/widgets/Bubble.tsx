import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import {
  BOTTOM_SHEET_BORDER_RADIUS,
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  useStyleSheet,
} from '@libs/uikit-rn';
import { OptionalLink } from './OptionalLink';

type BlockProps = { children?: ReactNode; style?: StyleProp<ViewStyle>; onLayout?: ViewProps['onLayout'] };

/** A block of a specialist's page. */
export function Bubble({ children, style, onLayout }: BlockProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View onLayout={onLayout} style={[styles.bubble, style]}>
      {children}
    </View>
  );
}

type BubbleContentProps = BlockProps & { showDivider?: boolean; onPress?: () => void };

/** A section of a block. */
export function BubbleContent({
  children,
  showDivider = true,
  style,
  onPress,
  onLayout,
}: BubbleContentProps) {
  const styles = useStyleSheet(sheet);
  return (
    <OptionalLink onPress={onPress} onLayout={onLayout}>
      {showDivider && <Divider style={styles.divider} />}
      <View style={[styles.content, style]}>{children}</View>
    </OptionalLink>
  );
}

type BubbleTitleProps = {
  title: string;
  /** Shown next to the title. */
  children?: ReactNode;
  marginBottom?: number;
  style?: StyleProp<ViewStyle>;
};

export function BubbleTitle({ title, children, marginBottom = 16, style }: BubbleTitleProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={[styles.title, { marginBottom }, style]}>
      <DeprecatedHeading size="s" style={styles.titleText}>
        {title}
      </DeprecatedHeading>
      {children}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  bubble: {
    marginBottom: spaces[1],
    paddingVertical: grids.containerVerticalContent,
    borderRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: colors.g100,
  },
  divider: {
    marginVertical: grids.containerVerticalContent,
    marginHorizontal: grids.containerHorizontalContent,
  },
  content: { paddingHorizontal: grids.containerHorizontalContent },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
  titleText: { flexShrink: 1 },
}));
