import dayjs from 'dayjs';
import russian from 'dayjs/locale/ru';
import { CalendarChip } from './CalendarChip';
import type { CalendarDay } from './composeDays';

type DayChipProps = Omit<CalendarDay, 'date'> & {
  /** A number, not a `Date`, so that only the days that a press changes render again. */
  time: number;
  isWeekend: boolean;
  testID: string;
  onPick?: (date: Date) => void;
};

/** One day. Days of the neighbouring months stay blank. */
export function DayChip({
  label,
  time,
  disabled,
  isToday,
  selected,
  isWeekend,
  testID,
  onPick,
}: DayChipProps) {
  return (
    <CalendarChip
      testID={testID}
      isWeekend={isWeekend}
      isDisabled={disabled}
      isSelected={selected}
      semibold={isToday || selected}
      aria-label={label ? fullDate(time, isToday) : undefined}
      onChange={onPick && label ? () => onPick(new Date(time)) : undefined}
    >
      {label}
    </CalendarChip>
  );
}

function fullDate(time: number, isToday?: boolean): string {
  const date = dayjs(time).locale(russian).format('dddd, D MMMM YYYY');
  return isToday ? `Сегодня, ${date}` : date;
}
