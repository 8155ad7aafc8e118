import { getSelectedReasons, OTHER_REASON_KEY, type Ticks } from '@widgets/survey';

export const REASONS = [
  { key: 'scammer', title: 'Кажется, это мошенник' },
  { key: 'rudely', title: 'Оскорбляет, грубо себя ведёт' },
  { key: 'otherPerson', title: 'Выдает себя за другого человека' },
  { key: 'forbiddenService', title: 'Оказывает запрещённые услуги' },
  { key: 'tooObsessively', title: 'Навязчиво предлагает свои услуги' },
] as const;

export const COMPLAIN_BTN_TEXT = 'Пожаловаться';

/** "Other" requires a text, even if other reasons are selected too. */
export const hasSelectedReasons = (values: Ticks, otherReason = ''): boolean =>
  values[OTHER_REASON_KEY] ? otherReason.trim() !== '' : getSelectedReasons(values).length > 0;
