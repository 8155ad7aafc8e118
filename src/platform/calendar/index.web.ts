import { makeRandomId } from '../random-id';
import type { AddToCalendar, CalendarEvent } from './types';

const escapeText = (text: string) =>
  text.replaceAll(/[\\;,]/g, String.raw`\$&`).replaceAll('\n', String.raw`\n`);
const timeOf = (date: string) => date.replaceAll(/[-:]|\.\d+/g, '');

/** In iCalendar format, which every calendar can read. */
const describeEvent = ({ title, startDate, endDate }: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//VoverO//EN',
    'BEGIN:VEVENT',
    `UID:${makeRandomId()}`,
    `DTSTAMP:${timeOf(new Date().toISOString())}`,
    `DTSTART:${timeOf(startDate)}`,
    `DTEND:${timeOf(endDate)}`,
    `SUMMARY:${escapeText(title)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');

/** A page can't open the calendar, so this downloads a file that does. */
export const addToCalendar: AddToCalendar = async (event) => {
  const address = URL.createObjectURL(new Blob([describeEvent(event)], { type: 'text/calendar' }));
  const link = Object.assign(document.createElement('a'), { href: address, download: 'event.ics' });
  link.click();
  // Gives the browser time to read the file first.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
};
