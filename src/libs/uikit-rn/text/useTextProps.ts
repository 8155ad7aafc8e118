import type { Ref } from 'react';
import { StyleSheet, type Text, type TextProps, type TextStyle } from 'react-native';
import { onceForEach } from '@core/onceForEach';
import { type Theme, useTheme } from '../theme';
import { type ColorToken, fontFace } from '../tokens';
import { withEmoji } from './emoji';

export type KitTextProps = TextProps & {
  ref?: Ref<Text>;
  /** `null` takes the colour of the surrounding text. */
  color?: ColorToken | null;
  /** For texts written by users. Draws all emoji in colour. */
  parseEmoji?: boolean;
};

const looksIn = onceForEach((_font: TextStyle): Partial<Record<ColorToken | 'inherited', TextStyle>> => ({}));

/** Each look is made once: a browser gets it as a class, which costs it less than styles of an element's own. */
function lookOf(font: TextStyle, color: ColorToken | null, colors: Theme['colors']): TextStyle {
  return (looksIn(font)[color ?? 'inherited'] ??= StyleSheet.create({
    text: { ...fontFace, ...font, ...(color && { color: colors[color] }) },
  }).text);
}

/** What all texts of the kit have in common. No component, because screens have so many texts. */
export function useTextProps({
  font,
  color = 'g500',
  parseEmoji = false,
  style,
  children,
  ...props
}: KitTextProps & {
  /** One of those that the kit has, not one that is made anew for each text. */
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
