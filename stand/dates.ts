const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;
export const times = { second, minute, hour, day };

/** Days in Moscow time, such as "2026-03-14". */
export const dayOf = (time: number) => new Date(time + 3 * hour).toISOString().slice(0, 10);
export const daysAgo = (days: number, now: number) => dayOf(now - days * day);
export const daysSince = (date: string, now: number) => (Date.parse(dayOf(now)) - Date.parse(date)) / day;

const format = new Intl.DateTimeFormat('ru', {
  day: 'numeric',
  month: 'long',
  year: 'numeric',
  timeZone: 'UTC',
});

export const prettyDate = (date: string, now: number) => ({
  timestamp: Date.parse(date) / 1000,
  relativeDate: date === dayOf(now) ? 'сегодня' : format.format(new Date(date)).replace(' г.', ''),
});
