import { Dimensions } from 'react-native';
import { breakpoints, getScreenBreakpoint } from './breakpoint';
import { colors } from './colors';
import { deprecatedFonts, fonts } from './fonts';

const cardL = '0px 2px 4px rgba(21, 22, 30, 0.04), 0px 12px 36px rgba(21, 22, 30, 0.10)';
const cardM = '0px 1px 2px rgba(21, 22, 30, 0.04), 0px 6px 20px rgba(21, 22, 30, 0.07)';
const cardLL = '0px 4px 8px rgba(21, 22, 30, 0.05), 0px 24px 64px rgba(21, 22, 30, 0.16)';

/** Multiples of 4. */
const spaces = {
  1: 4,
  2: 8,
  3: 12,
  4: 16,
  5: 20,
  6: 24,
  7: 28,
  8: 32,
  9: 36,
  10: 40,
  11: 44,
  12: 48,
  13: 52,
  14: 56,
  15: 60,
  16: 64,
  17: 68,
  18: 72,
  19: 76,
  20: 80,
};
const radii = {
  s: { xxs: 4, xs: 6, s: 12, m: 16, l: 18, xl: 24, xxl: 28 },
  m: { xxs: 4, xs: 8, s: 14, m: 20, l: 22, xl: 28, xxl: 32 },
};
const grids = {
  s: {
    containerHorizontalContent: 12,
    containerVerticalContent: 12,
    containerHorizontalText: 20,
    containerVerticalText: 8,
  },
  m: {
    containerHorizontalContent: 16,
    containerVerticalContent: 16,
    containerHorizontalText: 24,
    containerVerticalText: 12,
  },
};

/** Depends on the physical screen, so that nothing changes when the device is rotated or its screen is split. */
const breakpoint = getScreenBreakpoint(Dimensions.get('screen').width);

/**
 * All the design's values by name. Components get them from the theme instead. `radius`, `grid` and
 * `deprecatedFonts` are those for this device.
 */
export const TOKENS = {
  colors,
  opacity: { disabled: 0.4 },
  /** `cardL` is merged into a style. The others are values for `boxShadow`. */
  shadows: { cardL: { boxShadow: cardL }, cardM, cardLL },
  deprecatedShadows: { cardL, cardM },
  breakpoints,
  spaces,
  radii,
  grids,
  fonts,
  radius: radii[breakpoint],
  grid: grids[breakpoint],
  deprecatedFonts: deprecatedFonts[breakpoint],
};
