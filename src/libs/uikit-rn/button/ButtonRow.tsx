import type { ReactNode } from 'react';
import { type StyleProp, type TextProps, View, type ViewStyle } from 'react-native';
import { Typography } from '../text/Typography';
import { createStyleSheet, useStyleSheet } from '../theme';
import type { ColorToken } from '../tokens';
import { getTextColorByBackgroundColor } from './textColor';

export type ButtonRowProps = {
  /** The title, or the icon of an `iconOnly` button. */
  children?: ReactNode;
  leading?: ReactNode;
  trailing?: ReactNode;
  /** Centres the title in the whole button, whatever is next to it. */
  fullWidth?: boolean;
  subtitle?: ReactNode;
  /** The button's background. */
  color?: ColorToken;
  iconOnly?: boolean;
  titleNumberOfLines?: number;
  titleEllipsizeMode?: TextProps['ellipsizeMode'];
  style?: StyleProp<ViewStyle>;
};

/** The content of a button. */
export function ButtonRow({
  children,
  leading,
  trailing,
  fullWidth = false,
  subtitle,
  color,
  iconOnly = false,
  titleNumberOfLines,
  titleEllipsizeMode,
  style,
}: ButtonRowProps) {
  const styles = useStyleSheet(sheet);
  if (iconOnly) return children;

  const isPinned = fullWidth && !(leading && trailing);
  const isCentered = fullWidth || !leading || Boolean(trailing);
  const textColor = getTextColorByBackgroundColor({ color });
  return (
    <View style={[styles.row, style]}>
      {leading && (
        <View testID="uiButtonRowLeading" style={[styles.leading, isPinned && styles.atStart]}>
          {leading}
        </View>
      )}
      <View testID="uiButtonRowContent" style={[styles.content, isCentered && styles.centered]}>
        <Typography
          font="HeadingXS"
          color={textColor}
          numberOfLines={titleNumberOfLines}
          ellipsizeMode={titleEllipsizeMode}
          style={isCentered && styles.title}
        >
          {children}
        </Typography>
        {subtitle && (
          <Typography testID="uiButtonRowSubtitle" font="BodyS" color={textColor} style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
      </View>
      {trailing && (
        <View testID="uiButtonRowTrailing" style={[styles.trailing, isPinned && styles.atEnd]}>
          {trailing}
        </View>
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: spaces[1] },
  content: { flexShrink: 1 },
  centered: { alignItems: 'center' },
  title: { textAlign: 'center' }, // for a title with two lines
  subtitle: { marginTop: 2, opacity: 0.5 },
  leading: { marginRight: spaces[2] },
  trailing: { marginLeft: spaces[2] },
  atStart: { position: 'absolute', left: 0 },
  atEnd: { position: 'absolute', right: 0 },
}));
