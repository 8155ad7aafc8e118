export const REASONS = [
  { key: 'scammer', title: 'Кажется, это мошенник' },
  { key: 'rudely', title: 'Оскорбляет, грубо себя ведёт' },
  { key: 'otherPerson', title: 'Выдает себя за другого человека' },
  { key: 'forbiddenService', title: 'Оказывает запрещённые услуги' },
  { key: 'tooObsessively', title: 'Навязчиво предлагает свои услуги' },
] as const;

/** What the customer says in their own words. */
export const OTHER_REASON_KEY = 'other';

/** By the reasons' keys, in the order of the first touch. */
export type ReasonValues = Partial<Record<string, boolean>>;

export const getSelectedReasons = (values: ReasonValues): string[] =>
  Object.keys(values).filter((key) => values[key]);

/** Another reason needs words, also beside others. */
export const hasSelectedReasons = (values: ReasonValues, otherReason: string): boolean =>
  values[OTHER_REASON_KEY] ? otherReason.trim() !== '' : getSelectedReasons(values).length > 0;
