// The panels behind a screen's content, and their titles.
import type { ComponentProps } from 'react';
import { View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  createAnimatedFunctionComponent,
  createStyleSheet,
  DeprecatedHeading,
  TitleRow,
  useStyleSheet,
} from '@libs/uikit-rn';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;

export const Title = createAnimatedFunctionComponent(DeprecatedHeading);

export const TitleRowStyled = ({ style, ...props }: ComponentProps<typeof TitleRow>) => (
  <TitleRow {...props} style={[useStyleSheet(sheet).titleRow, style]} />
);

/** A title with content next to it. */
export const TitleContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[useStyleSheet(sheet).title, style]} />
);

export function Block({ style, ...props }: AnimatedViewProps) {
  const styles = useStyleSheet(sheet);
  return <Animated.View {...props} style={[styles.slice, styles.head, styles.foot, styles.block, style]} />;
}

type BlockPartContentProps = AnimatedViewProps & {
  withHeader?: boolean;
  withFooter?: boolean;
  withTopPadding?: boolean;
  withBottomPadding?: boolean;
};

/** Part of a block whose rows belong to a long list. */
export function BlockPartContent({
  withHeader = false,
  withFooter = false,
  withTopPadding = false,
  withBottomPadding = false,
  style,
  ...props
}: BlockPartContentProps) {
  const styles = useStyleSheet(sheet);
  const slice = (
    <Animated.View
      {...props}
      style={[
        styles.slice,
        withHeader && styles.head,
        withFooter && styles.foot,
        withTopPadding && styles.spaceAbove,
        withBottomPadding && styles.spaceBelow,
        style,
      ]}
    />
  );
  return withHeader || withFooter ? <View style={styles.ground}>{slice}</View> : slice;
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  titleRow: { marginTop: 32, marginHorizontal: 0, marginBottom: 40 },
  title: { flexDirection: 'row', marginTop: 32, marginBottom: 24 },
  slice: { paddingHorizontal: 24, backgroundColor: colors.g100 },
  head: { borderTopLeftRadius: radii.xxl, borderTopRightRadius: radii.xxl },
  foot: { borderBottomLeftRadius: radii.xxl, borderBottomRightRadius: radii.xxl, marginBottom: 4 },
  /** On top of the list's corners. */
  block: { zIndex: 2 },
  spaceAbove: { paddingTop: 24 },
  spaceBelow: { paddingBottom: 24 },
  /** Visible next to the round corners. */
  ground: { backgroundColor: colors.g200 },
}));
