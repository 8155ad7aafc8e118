// Days and hours, formatted for a summary.
import { NBSP } from '@core/russian';
import { dayOf, times } from '../dates';

const dayAndMonth = new Intl.DateTimeFormat('ru', { day: 'numeric', month: 'long', timeZone: 'UTC' });

/** "7 января" or "7–13 января". A number stays on the same line as its month. */
const spanText = (first: string | number, last = first) =>
  dayAndMonth.formatRange(new Date(first), new Date(last)).replaceAll(/(?<=\d)\s(?=[а-я])/g, NBSP);

/** Days such as "2026-03-14". Those that follow each other are joined. */
export function daysText(days: string[], now: number): string {
  const [first = ''] = days;
  if (days.length === 1 && first === dayOf(now)) return `сегодня, ${spanText(first)}`;
  if (days.length === 1 && first === dayOf(now + times.day)) return `завтра, ${spanText(first)}`;
  const spans: { first: number; last: number }[] = [];
  for (const day of days.toSorted().map((each) => Date.parse(each))) {
    const span = spans.at(-1);
    if (span && day - span.last <= times.day) span.last = day;
    else spans.push({ first: day, last: day });
  }
  return spans.map((span) => spanText(span.first, span.last)).join(', ');
}

/** The customer may have chosen only one end of the period. */
export function periodText(first: string | undefined, last: string | undefined): string {
  if (first && last) return spanText(first, last);
  return first ? `с ${spanText(first)}` : `по ${spanText(last!)}`;
}

type Hours = { from: string; to: string };

/** Hours such as "18:00" to "20:00". Those that follow each other are joined. */
export function hoursText(hours: Hours[]): string {
  const joined: Hours[] = [];
  for (const { from, to } of hours.toSorted((one, other) => one.from.localeCompare(other.from))) {
    const last = joined.at(-1);
    if (last?.to === from) last.to = to;
    else joined.push({ from, to });
  }
  return joined.map(({ from, to }) => `с${NBSP}${from} до${NBSP}${to}`).join(' и ');
}
