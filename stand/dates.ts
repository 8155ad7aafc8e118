/** The world's day never changes, so that what is counted from it repeats. */
export const today = '2026-03-14';

const format = new Intl.DateTimeFormat('ru', {
  day: 'numeric',
  month: 'long',
  year: 'numeric',
  timeZone: 'UTC',
});

/** Of a date as year, month and day. */
export const prettyDate = (date: string) => ({
  timestamp: Date.parse(date) / 1000,
  relativeDate: date === today ? 'сегодня' : format.format(new Date(date)).replace(' г.', ''),
});
