import type { Ref } from 'react';
import { StyleSheet, type Text, type TextProps, type TextStyle } from 'react-native';
import { onceForEach } from '@core/onceForEach';
import { type Theme, useTheme } from '../theme';
import { type ColorToken, fontFace } from '../tokens';
import { withEmoji } from './emoji';

export type KitTextProps = TextProps & {
  ref?: Ref<Text>;
  /** `null` inherits the colour of the surrounding text. */
  color?: ColorToken | null;
  /** For texts written by users. Draws all emoji in colour. */
  parseEmoji?: boolean;
};

const looksIn = onceForEach((_font: TextStyle): Partial<Record<ColorToken | 'inherited', TextStyle>> => ({}));

/** Creates each style only once. Browsers receive it as a class, which is cheaper than inline styles. */
function lookOf(font: TextStyle, color: ColorToken | null, colors: Theme['colors']): TextStyle {
  return (looksIn(font)[color ?? 'inherited'] ??= StyleSheet.create({
    text: { ...fontFace, ...font, ...(color && { color: colors[color] }) },
  }).text);
}

/** Shared by all of the kit's texts. It isn't a component, because screens contain so many texts. */
export function useTextProps({
  font,
  color = 'g500',
  parseEmoji = false,
  style,
  children,
  ...props
}: KitTextProps & {
  /** Use one of the kit's fonts, not an object created for each text. */
  font: TextStyle;
}): TextProps & { ref?: Ref<Text> } {
  const { colors } = useTheme();
  return {
    ...props,
    role: props.role ?? (props.onPress ? 'link' : undefined),
    style: [lookOf(font, color, colors), style],
    children: parseEmoji ? withEmoji(children) : children,
  };
}
