export const WEEKDAYS = [
  { id: 'mo', shortName: 'Пн', fullName: 'Понедельник' },
  { id: 'tu', shortName: 'Вт', fullName: 'Вторник' },
  { id: 'we', shortName: 'Ср', fullName: 'Среда' },
  { id: 'th', shortName: 'Чт', fullName: 'Четверг' },
  { id: 'fr', shortName: 'Пт', fullName: 'Пятница' },
  { id: 'sa', shortName: 'Сб', fullName: 'Суббота' },
  { id: 'su', shortName: 'Вс', fullName: 'Воскресенье' },
] as const;
export const DAYS_IN_WEEK = WEEKDAYS.length;

export const isWeekend = ({ id }: { id: string }): boolean => id === 'sa' || id === 'su';
