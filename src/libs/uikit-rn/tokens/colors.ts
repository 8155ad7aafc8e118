/** `changeRgbaAlpha` relies on this format: four values, separated by commas and spaces. */
export const colors = {
  /** White: screens, cards, sheets, and text on dark backgrounds. */
  g100: 'rgba(255, 255, 255, 1)',
  /** Soft background: fields, secondary buttons, tiles, other people's bubbles, skeletons. */
  g200: 'rgba(244, 244, 246, 1)',
  /** Selected: chosen rows, the customer's own bubbles. */
  g280: 'rgba(233, 236, 250, 1)',
  /** Muted: icons, spinners, dashes, and secondary text on dark backgrounds. */
  g300: 'rgba(211, 212, 222, 1)',
  /** Secondary text and icons, and the outlines of unselected controls. */
  g400: 'rgba(106, 106, 115, 1)',
  /** Descriptions and badge text. */
  g450: 'rgba(86, 86, 96, 1)',
  /** Main dark colour: text, icons, dark buttons, selected controls. */
  g500: 'rgba(21, 22, 30, 1)',
  /** The only accent colour: the next step, new messages, links, the caret. */
  veltoBrand: 'rgba(63, 79, 214, 1)',
  error100: 'rgba(253, 238, 236, 1)',
  error300: 'rgba(229, 96, 84, 1)',
  error500: 'rgba(198, 46, 38, 1)',
  success500: 'rgba(22, 126, 82, 1)',
  warning100: 'rgba(255, 240, 205, 1)',
  warning500: 'rgba(212, 115, 0, 1)',
  /** Dark background of order cards and order headers. */
  tempDark: 'rgba(10, 12, 27, 1)',
};

export type ColorToken = keyof typeof colors;
