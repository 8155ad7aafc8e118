import {
  BottomBar,
  Button,
  Calendar,
  createStyleSheet,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import type { AnswerDate, QuestionDate } from '../../model';
import { useTemporalState } from '../useTemporalState';
import { answersToSelectedDates } from './dateAnswers';
import { type Day, getRFCDate, readDay, toCalendarDay, toCalendarMin } from './days';
import { useToday } from './useToday';

type CustomDatesProps = {
  values: readonly AnswerDate[];
  view: QuestionDate['view'];
  /** Receives the days in the order they were picked. */
  onChangeAnswers: (days: readonly Day[]) => void;
};

/** A calendar for picking several days, which are then applied together. */
export function CustomDates({ values, view, onChangeAnswers }: CustomDatesProps) {
  const styles = useStyleSheet(sheet);
  const { additionalBottom } = useWindowInsets();
  const today = useToday();
  const minDay = readDay(view?.minDate) ?? today;
  const { value, onChange, onApplyTemporalState } = useTemporalState({
    // Days that have passed since they were chosen couldn't be unselected.
    actualValue: answersToSelectedDates(values).filter((day) => day >= minDay),
    onApply: onChangeAnswers,
  });
  return (
    <>
      <Calendar
        style={styles.calendar}
        selectionMode="Multi"
        selectedDays={value.map(toCalendarDay)}
        minDate={toCalendarMin(minDay)}
        onChange={(days) => onChange(days.map(getRFCDate))}
      />
      <BottomBar additionalInsetBottom={additionalBottom}>
        <Button color="veltoBrand" disabled={value.length === 0} onPress={onApplyTemporalState}>
          Выбрать
        </Button>
      </BottomBar>
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  calendar: { paddingHorizontal: spaces[6], paddingBottom: spaces[6] },
}));
