/** The world's day never changes, so that what is counted from it repeats. */
export const today = '2026-03-14';

const day = 24 * 60 * 60 * 1000;
export const daysAgo = (days: number) => new Date(Date.parse(today) - days * day).toISOString().slice(0, 10);
export const daysSince = (date: string) => (Date.parse(today) - Date.parse(date)) / day;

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
