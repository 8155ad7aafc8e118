import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const sides = { Horizontal: ['Left', 'Right'], Vertical: ['Top', 'Bottom'] } as const;

/** In a browser, the list is a plain div, which silently ignores styles such as `marginHorizontal`. */
function css(style: StyleProp<ViewStyle>): ViewStyle {
  const flat: Record<string, unknown> = { ...StyleSheet.flatten(style) };
  for (const kind of ['margin', 'padding'])
    for (const [both, each] of Object.entries(sides)) {
      const value = flat[kind + both];
      if (value === undefined) continue;
      delete flat[kind + both];
      for (const side of each) flat[kind + side] ??= value;
    }
  return flat;
}

const styleNames = [
  'style',
  'contentContainerStyle',
  'ListHeaderComponentStyle',
  'ListFooterComponentStyle',
] as const;
type Styles = Partial<Record<(typeof styleNames)[number], StyleProp<ViewStyle>>>;

/** A list's props, with styles that browsers understand. */
export const inBrowser = <Props extends Styles>(props: Props): Props => ({
  ...props,
  ...Object.fromEntries(styleNames.map((name) => [name, css(props[name])])),
});
