// Smaller sets of constants that the questionnaire, the summary and the cancellation share with the server.

export const ORDER_FIELDS = { AIM: 'aim', PROGRAM: 'program', WISHES: 'wishes', NONE: 'none' } as const;

export const FILE_TYPE_ENUMS = { IMAGE: 'Image', DOCUMENT: 'Document' } as const;

export const OPRICE_PSERVICE_TYPES = {
  DOP: 'dop',
  OSN: '',
  START_WIZ: 'start_wiz',
  START_WIZ_NEW: 'start_new',
} as const;

/** Where a service can take place, with one decimal digit for each option. */
export enum TYPE_OF_PLACE_SERVICE {
  UNKNOWN = 0,
  CLIENT = 1,
  SPECIALIST = 10,
  SPECIALIST_OR_CLIENT = 11,
  DIST = 100,
  DIST_OR_CLIENT = 101,
  DIST_OR_SPECIALIST = 110,
  MEGA_ANY = 111,
}

/**
 * The calendar's own constant, imported directly from its file because the kit's index would load all its
 * components.
 */
export { WEEKDAYS as DAYS_OF_WEEK } from '@libs/uikit-rn/calendar/weekdays';

/** Separates the start and end of a time slot: "08:00-10:00". */
export const SLOT_DELIMITER = '-';
export const HOURS_IN_DAY = 24;
export const DEFAULT_SLOT_MIN = 7;
export const DEFAULT_SLOT_MAX = 24;
export const DEFAULT_SLOT_INTERVAL = 1;

export const SUMMARY_BLOCK_TYPES = {
  CONTENT: 'Content',
  GENERIC: 'Generic',
  ABANDONED_USER_SESSION_BLOCK: 'AbandonedUserSessionBlock',
  TOGGLE: 'Toggle',
} as const;

export const SUMMARY_BLOCK_ANSWER_TYPE = {
  DEFAULT: 'Default',
  FILE: 'File',
  HEADLESS_TOGGLE: 'HeadlessToggle',
} as const;

export const QuestionMicroProfileActionType = { ORDER_CREATE: 'ORDER_CREATE', NONE: 'NONE' } as const;
