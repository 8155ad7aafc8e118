import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { createAnimatedFunctionComponent } from '../animation/createAnimatedFunctionComponent';
import { createStyleSheet, useStyleSheet } from '../theme';
import { changeRgbaAlpha } from '../tokens';
import { DeprecatedHeading, type DeprecatedHeadingProps } from './DeprecatedHeading';
import { DeprecatedTypography } from './DeprecatedTypography';

const AnimatedHeading = createAnimatedFunctionComponent(DeprecatedHeading);

type TitleRowProps = Omit<DeprecatedHeadingProps, 'style' | 'onPress'> & {
  subtitle?: ReactNode;
  trailing?: ReactNode;
  noMargin?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
};

/**
 * A heading with an optional subtitle, and optional content at its end. All other props are passed to the heading.
 */
export function TitleRow({
  children,
  size = 'm',
  subtitle,
  trailing,
  noMargin = false,
  onPress,
  style,
  headingStyle,
  ...props
}: TitleRowProps) {
  const styles = useStyleSheet(sheet);
  const row = (
    <View style={[styles.row, !noMargin && styles.margin]}>
      <View style={styles.texts}>
        <AnimatedHeading color="g500" size={size} style={headingStyle} {...props}>
          {children}
        </AnimatedHeading>
        {subtitle && <DeprecatedTypography style={styles.subtitle}>{subtitle}</DeprecatedTypography>}
      </View>
      {trailing && <View style={styles.trailing}>{trailing}</View>}
    </View>
  );
  if (!onPress) return <View style={style}>{row}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={style}>
      {row}
    </TouchableOpacity>
  );
}

const sheet = createStyleSheet(({ theme: { colors, fonts } }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  margin: { paddingHorizontal: 24 },
  /** Not `flex: 1`: on phones, a row that is as wide as its content would then have no width at all. */
  texts: { flexGrow: 1, flexShrink: 1 },
  subtitle: { color: changeRgbaAlpha(colors.g500, 0.5) },
  trailing: {
    height: fonts.HeadingM.lineHeight,
    paddingLeft: 8,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
