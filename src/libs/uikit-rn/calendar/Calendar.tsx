import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { CalendarChip } from './CalendarChip';
import { CalendarHeaderRow } from './CalendarHeaderRow';
import { isDateEqual } from './compareDates';
import { composeDays, markSelectedDays } from './composeDays';
import { DayChip } from './DayChip';
import { getMonthInfo, isNavigationDisabled } from './months';
import { isWeekend, WEEKDAYS } from './weekdays';

type CalendarProps = {
  selectedDays: Date[];
  selectionMode?: 'Single' | 'Multi';
  /** In single mode, pressing the selected day clears the selection. */
  allowUnsetDayInSingleMode?: boolean;
  /** Today by default. `null` allows dates in the past. */
  minDate?: Date | null;
  maxDate?: Date | null;
  /** When this changes, the calendar shows its month. */
  forceMonth?: Date | null;
  /** Without it, days can't be picked. New days are added at the end, not sorted. */
  onChange?: (days: Date[]) => void;
  onMonthChange?: (firstDay: Date) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Shows one month, and lets the customer pick days. */
export function Calendar({
  selectedDays,
  selectionMode = 'Single',
  allowUnsetDayInSingleMode = true,
  minDate,
  maxDate,
  forceMonth,
  onChange,
  onMonthChange,
  style,
  testID,
}: CalendarProps) {
  const [month, setMonth] = useState(() =>
    getMonthInfo(forceMonth ?? earliestOf(selectedDays) ?? new Date()),
  );
  const [followedMonth, setFollowedMonth] = useState(forceMonth);
  if (forceMonth !== followedMonth) {
    setFollowedMonth(forceMonth);
    if (forceMonth) setMonth(getMonthInfo(forceMonth));
  }

  const step = (months: number) => {
    const firstDay = new Date(month.year, month.monthNumber + months, 1);
    setMonth(getMonthInfo(firstDay));
    onMonthChange?.(firstDay);
  };

  const pick = usePersistCallback((date: Date) => {
    const isSingle = selectionMode === 'Single';
    const picked = selectedDays.find((day) => isDateEqual(day, date));
    if (!picked) onChange?.(isSingle ? [date] : [...selectedDays, date]);
    else if (!isSingle) onChange?.(selectedDays.filter((day) => day !== picked));
    else if (allowUnsetDayInSingleMode) onChange?.([]);
  });

  const now = useNow();
  const earliest = minDate === undefined ? now : minDate;
  const firstDate = typeof earliest === 'number' ? new Date(earliest) : earliest;
  const weeks = markSelectedDays(composeDays(month, firstDate, maxDate), selectedDays);
  return (
    <View testID={testID} style={[styles.calendar, style]}>
      <CalendarHeaderRow
        month={month}
        isDimmed={isNavigationDisabled(month, { minDate: firstDate, maxDate })}
        onStep={step}
      />
      <View style={styles.row}>
        {WEEKDAYS.map((weekday) => (
          <CalendarChip
            key={weekday.id}
            semibold
            isWeekend={isWeekend(weekday)}
            aria-label={weekday.fullName}
          >
            {weekday.shortName}
          </CalendarChip>
        ))}
      </View>
      {weeks.map((week, weekIndex) => (
        <View
          key={week[0]?.date.toISOString()}
          style={[styles.row, weekIndex === weeks.length - 1 && styles.lastRow]}
        >
          {week.map(({ date, ...day }, dayIndex) => (
            <DayChip
              key={date.toISOString()}
              testID={`uiCalendarWeek${weekIndex}Day${dayIndex}`}
              time={date.getTime()}
              isWeekend={isWeekend(WEEKDAYS[dayIndex]!)}
              onPick={onChange && pick}
              {...day}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/** A hook, because otherwise React Compiler would reuse the time of an earlier render. */
const useNow = () => Date.now();

/** Stored days may contain invalid dates. */
function earliestOf(days: Date[]): Date | undefined {
  const times = days.map(Number).filter(Number.isFinite);
  return times.length ? new Date(Math.min(...times)) : undefined;
}

const styles = StyleSheet.create({
  calendar: { width: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -4,
    marginBottom: 8,
  },
  lastRow: { marginBottom: 0 },
});
