import { Platform } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { fontFace, TOKENS } from '../tokens';
import { getInnerHeight, getInputParamsBySize, type InputSize, ringWidth as ring } from './inputParams';

const { body } = TOKENS.deprecatedFonts;

const base = getInputParamsBySize('base');
const small = getInputParamsBySize('small');
const captionHeight = body.s.lineHeight;
/** The space above the caption and below the text of a labelled field. */
const labelledPadding = (base.paddingTop + base.paddingBottom - captionHeight) / 2;

/**
 * In an empty field the caption takes the place and size of the text. Otherwise it is above the text, and smaller.
 */
const restingCaption = { transform: [{ translateY: base.paddingTop - labelledPadding }, { scale: 1 }] };
const raisedCaption = {
  transform: [{ translateY: 0 }, { scale: body.s.fontSize / body.l.fontSize }],
};

/** Browsers draw an outline of their own, and let a field grow with its text only if asked to. */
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
   * Beside several lines of text the slot is at the first one, but in a chat, where it has the send button, at the
   * last.
   */
  slot: { minHeight: getInnerHeight('base'), justifyContent: 'center', alignSelf: 'flex-start' },
  smallSlot: { minHeight: getInnerHeight('small'), justifyContent: 'center', alignSelf: 'flex-end' },
  centeredSlot: { alignSelf: 'center' },
  leading: { marginRight: spaces[3] },
  trailing: { marginLeft: spaces[3] },
  /** Puts a button as far from the frame's end as from its top. */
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
  /** Covers the ring as well, which is outside of the content. */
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
  /** The field shares a frame with others, and draws none itself. */
  inFrame: boolean;
};

/** Styles for the frame of a field, and for the text in it. */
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
