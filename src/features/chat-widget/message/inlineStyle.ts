import type { TextStyle, ViewStyle } from 'react-native';

const size = /^-?\d+(\.\d+)?(px)?$/;
const color = /^(#[\da-f]{3,8}|rgba?\([\d\s,.%]+\)|[a-z]+)$/i;

/** The styles that a text may set. Any other value could crash the screen on a phone. */
const textRules: Record<string, [name: keyof TextStyle, allowed: RegExp]> = {
  color: ['color', color],
  'font-size': ['fontSize', size],
  'font-style': ['fontStyle', /^(normal|italic)$/],
  'font-weight': ['fontWeight', /^(normal|bold|[1-9]00)$/],
  'line-height': ['lineHeight', /^\d+(\.\d+)?px$/],
  'text-align': ['textAlign', /^(left|right|center|justify)$/],
  'text-decoration': ['textDecorationLine', /^(none|underline|line-through)$/],
};
const boxRules: Record<string, [name: keyof ViewStyle, allowed: RegExp]> = {
  'background-color': ['backgroundColor', color],
  ...Object.fromEntries(
    ['margin', 'padding'].flatMap((kind) => [
      [kind, [kind, size]],
      ...['Top', 'Right', 'Bottom', 'Left'].map((side) => [
        `${kind}-${side.toLowerCase()}`,
        [kind + side, size],
      ]),
    ]),
  ),
};

/** Parses an HTML element's `style`. Text styles are inherited by child elements, box styles aren't. */
export function inlineStyle(css = ''): { text: TextStyle; box: ViewStyle } {
  const text: Record<string, string | number> = {};
  const box: Record<string, string | number> = {};
  for (const line of css.split(';')) {
    const [property = '', value = ''] = line.split(/:(.*)/s).map((part) => part.trim());
    for (const [rules, style] of [
      [textRules, text],
      [boxRules, box],
    ] as const) {
      const [name, allowed] = rules[property.toLowerCase()] ?? [];
      if (name && allowed?.test(value))
        style[name] = allowed.source.includes('px') ? parseFloat(value) : value;
    }
  }
  return { text, box };
}
