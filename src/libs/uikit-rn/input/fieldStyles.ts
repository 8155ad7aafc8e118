import { Platform } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { fontFace, TOKENS } from '../tokens';
import { getInnerHeight, getInputParamsBySize, type InputSize, ringWidth as ring } from './inputParams';

const { body } = TOKENS.deprecatedFonts;

const base = getInputParamsBySize('base');
const small = getInputParamsBySize('small');
const captionHeight = body.s.lineHeight;
/** The space above the caption and below the text in a field with a caption. */
const labelledPadding = (base.paddingTop + base.paddingBottom - captionHeight) / 2;

/**
 * In an empty field, the caption has the position and size of the text. Otherwise it is smaller and above the text.
 */
const restingCaption = { transform: [{ translateY: base.paddingTop - labelledPadding }, { scale: 1 }] };
const raisedCaption = {
  transform: [{ translateY: 0 }, { scale: body.s.fontSize / body.l.fontSize }],
};

/** Browsers draw their own outline, and only let a field grow with its text if told to. */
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

  /**
   * Next to several lines of text, this is aligned with the first one. In a chat it contains the send button, and
   * is aligned with the last one.
   */
  slot: { minHeight: getInnerHeight('base'), justifyContent: 'center', alignSelf: 'flex-start' },
  smallSlot: { minHeight: getInnerHeight('small'), justifyContent: 'center', alignSelf: 'flex-end' },
  centeredSlot: { alignSelf: 'center' },
  leading: { marginRight: spaces[3] },
  trailing: { marginLeft: spaces[3] },
  /** Makes a button's distance from the end of the frame the same as from the top. */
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
  /** Also covers the ring, which it could not do if the frame clipped it. */
  feedback: {
    top: -ring,
    right: -ring,
    bottom: -ring,
    left: -ring,
    borderRadius: radii.m,
    borderCurve: 'continuous',
  },
  unclipped: { overflow: 'visible' },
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
  /** The field shares a frame with others, and doesn't draw its own. */
  inFrame: boolean;
};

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
