/** The world's date never changes, so that everything that is counted from it stays the same. */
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

/** Takes a date like "2026-03-14". */
export const prettyDate = (date: string) => ({
  timestamp: Date.parse(date) / 1000,
  relativeDate: date === today ? 'сегодня' : format.format(new Date(date)).replace(' г.', ''),
});
