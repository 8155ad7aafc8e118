import { useState } from 'react';
import { View } from 'react-native';
import { Calendar, createStyleSheet, DeprecatedHeading, useStyleSheet } from '@libs/uikit-rn';
import { type Day, getRFCDate, toCalendarDay, toCalendarMax, toCalendarMin } from './days';
import { useToday } from './useToday';

type CalendarWrapperProps = {
  title: string;
  selectedDay: Day | undefined;
  /** Today by default. */
  minDay?: Day;
  maxDay?: Day;
  /** Not called for the day that is already selected. */
  onPick: (day: Day) => void;
};

/** A calendar with a title, for picking one day. */
export function CalendarWrapper({ title, selectedDay, minDay, maxDay, onPick }: CalendarWrapperProps) {
  const styles = useStyleSheet(sheet);
  const today = useToday();
  // The last day is usually near the first one, which may be months away.
  const [startMonth] = useState(() => {
    const day = selectedDay ?? minDay;
    return day ? toCalendarDay(day) : undefined;
  });
  return (
    <View style={styles.container}>
      <DeprecatedHeading size="m" style={styles.title}>
        {title}
      </DeprecatedHeading>
      <Calendar
        selectedDays={selectedDay ? [toCalendarDay(selectedDay)] : []}
        forceMonth={startMonth}
        allowUnsetDayInSingleMode={false}
        minDate={toCalendarMin(minDay ?? today)}
        maxDate={maxDay ? toCalendarMax(maxDay) : undefined}
        onChange={([day]) => day && onPick(getRFCDate(day))}
      />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  container: {
    width: '100%',
    paddingHorizontal: grids.containerHorizontalContent,
    paddingBottom: grids.containerVerticalContent,
  },
  title: { marginBottom: 16, paddingLeft: 8 },
}));
