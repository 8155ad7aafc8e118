import { getTicked, type Ticks } from '@widgets/survey';

export const REASONS = [
  { key: 'scammer', title: 'Кажется, это мошенник' },
  { key: 'rudely', title: 'Оскорбляет, грубо себя ведёт' },
  { key: 'otherPerson', title: 'Выдает себя за другого человека' },
  { key: 'forbiddenService', title: 'Оказывает запрещённые услуги' },
  { key: 'tooObsessively', title: 'Навязчиво предлагает свои услуги' },
] as const;

/** What the customer says in their own words. */
export const OTHER_REASON_KEY = 'other';

export const getSelectedReasons = getTicked;

/** Another reason needs words, also beside others. */
export const hasSelectedReasons = (values: Ticks, otherReason: string): boolean =>
  values[OTHER_REASON_KEY] ? otherReason.trim() !== '' : getSelectedReasons(values).length > 0;
