/** `changeRgbaAlpha` relies on this notation: four parts, with a comma and a space between them. */
export const colors = {
  /** White paper: screens, cards, sheets, text on dark. */
  g100: 'rgba(255, 255, 255, 1)',
  /** Soft fill: fields, quiet buttons, tiles, their bubbles, skeletons. */
  g200: 'rgba(244, 244, 246, 1)',
  /** Selected: chosen rows, own bubbles. */
  g280: 'rgba(233, 236, 250, 1)',
  /** Muted marks, spinner, dashes, second text on dark. */
  g300: 'rgba(211, 212, 222, 1)',
  /** Secondary text and icons, rings of unset controls. */
  g400: 'rgba(106, 106, 115, 1)',
  /** Descriptions, badge text. */
  g450: 'rgba(86, 86, 96, 1)',
  /** Ink: text, icons, dark buttons, set controls. */
  g500: 'rgba(21, 22, 30, 1)',
  /** The one accent: the next step, new messages, links, the caret. */
  veltoBrand: 'rgba(63, 79, 214, 1)',
  error100: 'rgba(253, 238, 236, 1)',
  error300: 'rgba(229, 96, 84, 1)',
  error500: 'rgba(198, 46, 38, 1)',
  success500: 'rgba(22, 126, 82, 1)',
  warning100: 'rgba(255, 240, 205, 1)',
  warning500: 'rgba(212, 115, 0, 1)',
  /** Night: order cards and order headers. */
  tempDark: 'rgba(10, 12, 27, 1)',
};

export type ColorToken = keyof typeof colors;
