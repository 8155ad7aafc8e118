import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

/** Sets the time zone that `dayjs.tz` uses in the whole app. Messages always show the phone's own time. */
export const setGlobalTimezone = (zone: string): void => dayjs.tz.setDefault(zone);
