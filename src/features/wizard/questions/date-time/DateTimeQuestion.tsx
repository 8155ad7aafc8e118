import { View } from 'react-native';
import { useOwnSheet } from '@libs/navigation';
import { DeprecatedHeading, Icon24Calendar, Icon24FiClock, Input, InputGroup } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { type Answer, answersOf, bindAnswers } from '../../model';
import { createAnswer } from '../date/dateAnswers';
import { type Day, printDayOfYear, readDay } from '../date/days';
import { useToday } from '../date/useToday';
import { grid, type WidgetOf } from '../questionWidget';
import { timeSlotsToText } from '../schedule/timeSlotsToText';
import { assumeDay } from './assumedDay';
import { PickDate } from './PickDate';
import { PickTime } from './PickTime';
import { calculateTimeSlotsFromRange, createTimeRangeAnswer } from './timeSlots';

/** Asks for a day and suitable hours. */
export function DateTimeQuestion({
  id,
  title,
  view,
  options,
  hasPersonalData,
  values,
  changeAnswers,
  presubmitAction,
}: WidgetOf<'DateTime'>) {
  const today = useToday();
  const [stored] = answersOf(values, 'AnswerDate');
  const answer = stored ?? assumeDay(view?.minDate, today);
  const day = readDay(answer.date);
  const slots = calculateTimeSlotsFromRange(answersOf(values, 'AnswerTimeRange'));
  const dateSheet = useOwnSheet(`dateTime/${id}/date`);
  const timeSheet = useOwnSheet(`dateTime/${id}/time`);

  const write = (answers: readonly Answer[]) => presubmitAction(changeAnswers(bindAnswers(id, answers)));
  const handleDateChange = (picked: Day) => {
    // Hours that suit on one day may not suit on another.
    if (picked !== stored?.date) write([createAnswer(picked, 0)]);
    timeSheet.open();
  };
  const handleTimeChange = (chosen: readonly string[]) =>
    write([answer, ...chosen.map(createTimeRangeAnswer)]);

  const printChosenDay = () => {
    if (!day) return 'Выберите дату';
    return day === today ? 'Сегодня' : printDayOfYear(day, today);
  };

  return (
    <>
      {title ? (
        <DeprecatedHeading size="s" style={{ marginBottom: 16, paddingHorizontal: grid.text }}>
          {title}
        </DeprecatedHeading>
      ) : null}
      <View ref={hasPersonalData ? markSensitive : undefined}>
        <InputGroup>
          <Input
            fake
            testID="dateInputBtn"
            leading={<Icon24Calendar />}
            value={printChosenDay()}
            onPress={dateSheet.open}
          />
          <Input
            fake
            multiline
            testID="timeInputBtn"
            leading={<Icon24FiClock />}
            value={slots.length > 0 ? timeSlotsToText(slots, true) : 'В любое время'}
            onPress={timeSheet.open}
          />
        </InputGroup>
      </View>
      <PickDate
        name={dateSheet.name}
        day={day}
        view={view}
        dateType={options?.dateType}
        hasPersonalData={Boolean(hasPersonalData)}
        handleDateChange={handleDateChange}
      />
      <PickTime
        name={timeSheet.name}
        day={day}
        view={view}
        dateType={options?.dateType}
        selectedTimeSlots={slots}
        onTimeChanged={handleTimeChange}
      />
    </>
  );
}
