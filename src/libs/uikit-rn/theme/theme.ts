import { Dimensions, type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getScreenBreakpoint, TOKENS } from '../tokens';

const { colors, opacity, spaces, shadows, radius, grid, fonts } = TOKENS;

/** The values of `TOKENS` for this device. The same name has the same value in both. */
export const theme = {
  colors,
  opacity,
  spaces,
  radii: radius,
  grids: grid,
  fonts: fonts[getScreenBreakpoint(Dimensions.get('screen').width)],
  shadows,
};
export type Theme = typeof theme;

type NamedStyles<Styles> = { [Name in keyof Styles]: ViewStyle | TextStyle | ImageStyle };
export type StyleSheetDescriptor<Styles> = { resolve: (current: Theme) => Styles };

/** Declares a module's styles. They are created when a component first uses them. */
export const createStyleSheet = <
  const Styles extends NamedStyles<Styles> | NamedStyles<Record<string, unknown>>,
>(
  factory: (argument: { theme: Theme }) => Styles & NamedStyles<Styles>,
): StyleSheetDescriptor<Styles> => {
  let styles: Styles | undefined;
  return { resolve: (current) => (styles ??= StyleSheet.create(factory({ theme: current }))) };
};
