import type { Ref } from 'react';
import type { Text, TextProps, TextStyle } from 'react-native';
import { useTheme } from '../theme';
import { type ColorToken, fontFace } from '../tokens';
import { withEmoji } from './emoji';

export type KitTextProps = TextProps & {
  ref?: Ref<Text>;
  /** `null` takes the colour of the surrounding text. */
  color?: ColorToken | null;
  /** For texts written by users. Draws all emoji in colour. */
  parseEmoji?: boolean;
};

/** What all texts of the kit have in common. No component, because screens have so many texts. */
export function useTextProps({
  font,
  color = 'g500',
  parseEmoji = false,
  style,
  children,
  ...props
}: KitTextProps & { font: TextStyle }): TextProps & { ref?: Ref<Text> } {
  const { colors } = useTheme();
  return {
    ...props,
    role: props.role ?? (props.onPress ? 'link' : undefined),
    style: [fontFace, font, color && { color: colors[color] }, style],
    children: parseEmoji ? withEmoji(children) : children,
  };
}
