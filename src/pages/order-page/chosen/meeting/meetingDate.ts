import dayjs from 'dayjs';
import { NBSP } from '@core/russian';

/** Starts with Sunday. */
const onWeekday = [
  'в воскресенье',
  'в понедельник',
  'во вторник',
  'в среду',
  'в четверг',
  'в пятницу',
  'в субботу',
];
const MAY = 4;

export function describeMeetingDate(dateTimestamp: number) {
  const date = dayjs(dateTimestamp);
  return {
    weekday: date.format('dddd'),
    /** "14 мая", "2 окт" */
    shortDate: date.format(date.month() === MAY ? 'D MMMM' : 'D MMM').replace('.', ''),
    /** "2 октября, в среду" */
    dateWithWeekday: `${date.format('D MMMM').replace('.', '')}, ${onWeekday[date.day()]!.replace(' ', NBSP)}`,
  };
}

/** The customer doesn't say how long the job takes. */
const LENGTH_HOURS = 1;

export const meetingEvent = (dateTimestamp: number) => ({
  title: 'Встреча с велто',
  startDate: dayjs(dateTimestamp).toISOString(),
  endDate: dayjs(dateTimestamp).add(LENGTH_HOURS, 'hour').toISOString(),
});
