import { Platform, type TextStyle } from 'react-native';

type Weight = '400' | '500' | '600' | '700';
type Font = { fontSize: number; lineHeight: number; letterSpacing: number };
export type FontToken =
  | `Body${'S' | 'M' | 'L'}`
  | `Body${'S' | 'M' | 'L'}SemiBold`
  | `Heading${'XS' | 'S' | 'M' | 'L' | 'XL'}`;

const isAndroid = Platform.OS === 'android';

/** All texts use the system's font. If a font family were named, Android would only support regular and bold. */
export const fontFace: TextStyle = isAndroid ? { includeFontPadding: false } : {};

/** Roboto has no weight between medium and bold. */
export const weights = { regular: '400', semibold: isAndroid ? '500' : '600', bold: '700' } as const;

/** Font size and line height. */
const sizes = {
  s: {
    BodyS: [13, 18],
    BodyM: [15, 20],
    BodyL: [17, 22],
    HeadingXS: [17, 22],
    HeadingS: [20, 26],
    HeadingM: [25, 30],
    HeadingL: [30, 36],
    HeadingXL: [36, 42],
  },
  m: {
    BodyS: [14, 18],
    BodyM: [16, 22],
    BodyL: [18, 24],
    HeadingXS: [18, 22],
    HeadingS: [22, 28],
    HeadingM: [28, 34],
    HeadingL: [34, 40],
    HeadingXL: [42, 48],
  },
} as const;
type Size = keyof (typeof sizes)['m'];

/** In San Francisco, large texts need less space between letters. In Roboto, they don't. */
const spacing: Partial<Record<Size, number>> = isAndroid
  ? {}
  : { HeadingXS: -0.1, HeadingS: -0.1, HeadingM: -0.2, HeadingL: -0.3, HeadingXL: -0.4 };

function fontsOf(breakpoint: 's' | 'm') {
  const font = (size: Size, fontWeight: Weight) => {
    const [fontSize, lineHeight] = sizes[breakpoint][size];
    return { fontSize, lineHeight, letterSpacing: spacing[size] ?? 0, fontWeight };
  };
  return {
    BodyS: font('BodyS', weights.regular),
    BodyM: font('BodyM', weights.regular),
    BodyL: font('BodyL', weights.regular),
    BodySSemiBold: font('BodyS', weights.semibold),
    BodyMSemiBold: font('BodyM', weights.semibold),
    BodyLSemiBold: font('BodyL', weights.semibold),
    HeadingXS: font('HeadingXS', weights.semibold),
    HeadingS: font('HeadingS', weights.bold),
    HeadingM: font('HeadingM', weights.bold),
    HeadingL: font('HeadingL', weights.bold),
    HeadingXL: font('HeadingXL', weights.bold),
  } satisfies Record<FontToken, Font & { fontWeight: Weight }>;
}
export const fonts = { s: fontsOf('s'), m: fontsOf('m') };

/** The same sizes under their old names, so that old and new texts look alike. */
function deprecatedFontsOf(breakpoint: 's' | 'm') {
  const all = fonts[breakpoint];
  const size = ({ fontSize, lineHeight, letterSpacing }: Font): Font => ({
    fontSize,
    lineHeight,
    letterSpacing,
  });
  return {
    heading: {
      xs: size(all.HeadingXS),
      s: size(all.HeadingS),
      m: size(all.HeadingM),
      l: size(all.HeadingL),
      xl: size(all.HeadingXL),
    },
    body: { s: size(all.BodyS), m: size(all.BodyM), l: size(all.BodyL) },
    weights,
  };
}
export const deprecatedFonts = { s: deprecatedFontsOf('s'), m: deprecatedFontsOf('m') };
export type HeadingSize = keyof (typeof deprecatedFonts)['m']['heading'];
export type BodySize = keyof (typeof deprecatedFonts)['m']['body'];
