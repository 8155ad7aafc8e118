import dayjs from 'dayjs';
import russian from 'dayjs/locale/ru';
import { CalendarChip } from './CalendarChip';
import type { CalendarDay } from './composeDays';

type DayChipProps = Omit<CalendarDay, 'date'> & {
  /** A number instead of a `Date`, so that a press only renders the days that change. */
  time: number;
  isWeekend: boolean;
  testID: string;
  onPick?: (date: Date) => void;
};

/** A day. Days of neighbouring months are blank. */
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
