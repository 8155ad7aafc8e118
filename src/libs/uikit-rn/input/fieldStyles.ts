import { Platform } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { fontFace, TOKENS } from '../tokens';
import { getInnerHeight, getInputParamsBySize, type InputSize, ringWidth as ring } from './inputParams';

const { body } = TOKENS.deprecatedFonts;

const base = getInputParamsBySize('base');
const small = getInputParamsBySize('small');
const captionHeight = body.s.lineHeight;
/** Above the caption and below the text of a labelled field. */
const labelledPadding = (base.paddingTop + base.paddingBottom - captionHeight) / 2;

/** While there is no text, the caption lies in its place, as large as text. Then it moves up and shrinks. */
const restingCaption = { transform: [{ translateY: base.paddingTop - labelledPadding }, { scale: 1 }] };
const raisedCaption = {
  transform: [{ translateY: 0 }, { scale: body.s.fontSize / body.l.fontSize }],
};

/** What only a browser's field has: an outline of its own, and no growing with its text. */
export const browserField =
  Platform.OS === 'web'
    ? ({ outlineStyle: 'none', caretColor: TOKENS.colors.veltoBrand, fieldSizing: 'content' } as object)
    : undefined;

export const fieldSheet = createStyleSheet(({ theme: { colors, fonts, radii, spaces } }) => ({
  frame: {
    flexDirection: 'row',
    borderWidth: ring,
    borderColor: colors.g200,
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
    paddingHorizontal: spaces[5] - ring,
    overflow: 'hidden',
  },
  smallFrame: { paddingHorizontal: spaces[4] - ring },
  inFrame: { borderColor: 'transparent', backgroundColor: 'transparent' },
  invalid: { borderColor: colors.error100, backgroundColor: colors.error100 },
  focused: { borderColor: colors.g500, backgroundColor: colors.g100 },
  disabled: { opacity: 0.5 },

  /** Beside a text of several lines: at its first one; in a chat, where it sends the text, at the last. */
  slot: { minHeight: getInnerHeight('base'), justifyContent: 'center', alignSelf: 'flex-start' },
  smallSlot: { minHeight: getInnerHeight('small'), justifyContent: 'center', alignSelf: 'flex-end' },
  centeredSlot: { alignSelf: 'center' },
  leading: { marginRight: spaces[3] },
  trailing: { marginLeft: spaces[3] },
  /** A button there is as far from the frame's end as from its top. */
  smallTrailing: { marginLeft: spaces[3], marginRight: spaces[1] - spaces[4] },

  body: { flex: 1, minHeight: getInnerHeight('small') },
  text: {
    ...fontFace,
    ...fonts.BodyL,
    color: colors.g500,
    paddingHorizontal: 0,
    paddingTop: base.paddingTop - ring,
    paddingBottom: base.paddingBottom - ring,
  },
  smallText: {
    ...fonts.BodyM,
    paddingTop: small.paddingTop - ring,
    paddingBottom: small.paddingBottom - ring,
  },
  labelledText: {
    paddingTop: labelledPadding + captionHeight - ring,
    paddingBottom: labelledPadding - ring,
  },
  placeholder: { color: colors.g400 },
  /** The ring lies outside of what a frame holds. */
  feedback: { inset: -ring },
  caption: {
    pointerEvents: 'none',
    position: 'absolute',
    top: labelledPadding - ring,
    left: 0,
    right: 0,
    transformOrigin: 'left top',
  },
  restingCaption,
  raisedCaption,
  help: { marginTop: spaces[1], marginHorizontal: spaces[5] },
}));

type FieldState = {
  size: InputSize;
  hasCaption: boolean;
  invalid: boolean;
  isFocused?: boolean;
  /** Whether the field lies in the frame of another. */
  inFrame: boolean;
};

/** Of the frame around a field, and of the text in it. */
export function useFieldStyles({ size, hasCaption, invalid, isFocused = false, inFrame }: FieldState) {
  const styles = useStyleSheet(fieldSheet);
  const isSmall = size === 'small';
  return {
    frame: [
      styles.frame,
      isSmall && styles.smallFrame,
      invalid && styles.invalid,
      inFrame && styles.inFrame,
      isFocused && !isSmall && styles.focused,
    ],
    text: [styles.text, isSmall && styles.smallText, hasCaption && styles.labelledText],
  };
}
