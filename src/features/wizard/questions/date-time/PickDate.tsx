import { View } from 'react-native';
import {
  Calendar,
  createStyleSheet,
  DeprecatedHeading,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { QuestionDateTime } from '../../model';
import { type Day, getRFCDate, readDay, toCalendarDay, toCalendarMin } from '../date/days';
import { useToday } from '../date/useToday';
import { QuestionSheet, type SheetName } from '../QuestionSheet';
import { grid } from '../questionWidget';
import { titlesOf } from './sheetTitles';

type PickDateProps = {
  name: SheetName;
  day: Day | undefined;
  view: QuestionDateTime['view'];
  dateType: string | null | undefined;
  hasPersonalData: boolean;
  /** Also called for the day that is already selected. */
  handleDateChange: (day: Day) => void;
};

export function PickDate({ name, day, view, dateType, hasPersonalData, handleDateChange }: PickDateProps) {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const today = useToday();
  return (
    <QuestionSheet name={name} contentStyle={[styles.sheet, { paddingBottom: bottom }]}>
      {(close) => (
        <View ref={hasPersonalData ? markSensitive : undefined}>
          <DeprecatedHeading size="m" style={styles.title}>
            {view?.datePickText || titlesOf(dateType).date}
          </DeprecatedHeading>
          <Calendar
            testID="datePicker-calendar"
            style={styles.calendar}
            selectedDays={day ? [toCalendarDay(day)] : []}
            minDate={toCalendarMin(readDay(view?.minDate) ?? today)}
            onChange={([picked]) => {
              const chosen = picked ? getRFCDate(picked) : day;
              if (!chosen) return;
              close();
              handleDateChange(chosen);
            }}
          />
        </View>
      )}
    </QuestionSheet>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  /** Keeps a month at the same height with or without a sixth week. */
  sheet: { minHeight: 500 },
  title: { paddingTop: grid.bottomSheetHeaderTop, paddingHorizontal: grid.header, marginBottom: spaces[4] },
  calendar: { paddingHorizontal: spaces[6] },
}));
