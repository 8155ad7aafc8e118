import { useState } from 'react';
import { View } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useOwnSheet } from '@libs/navigation';
import { markSensitive } from '@platform/monitoring';
import {
  type AnswerSchedule,
  answersOf,
  bindAnswers,
  copyNearestCheckedDaySlots,
  normalizeValues,
} from '../../model';
import { QuestionSheet } from '../QuestionSheet';
import type { WidgetOf } from '../questionWidget';
import { ShakeError } from '../ShakeError';
import { Day } from './Day';
import { TimePickerAdapter } from './TimePickerAdapter';

/** Asks on which weekdays and at what times the specialist can come. */
export function Schedule({
  id,
  values: answers,
  errors,
  days,
  slots,
  options,
  hasPersonalData,
  changeAnswers,
  presubmitAction,
}: WidgetOf<'Schedule'>) {
  const values = answersOf(answers, 'AnswerSchedule');
  const slotsByDay = normalizeValues(values);
  const sheet = useOwnSheet('dropdown/timeSlots');
  const [openDay, setOpenDay] = useState('');
  const write = (next: readonly AnswerSchedule[]) => presubmitAction(changeAnswers(bindAnswers(id, next)));

  const handleCheckDay = usePersistCallback((day: string) =>
    write(
      slotsByDay[day]
        ? values.filter((answer) => answer.day !== day)
        : [...values, { type: 'AnswerSchedule', day, slots: copyNearestCheckedDaySlots(slotsByDay, day) }],
    ),
  );
  const handleSelectDay = usePersistCallback((day: string) => {
    setOpenDay(day);
    sheet.open();
  });

  return (
    <ShakeError isError={errors.length > 0}>
      {days?.map((day) => (
        <Day
          key={day.id}
          day={day}
          selectedSlots={slotsByDay[day.id]}
          onCheck={handleCheckDay}
          onSelectSlotsForDay={handleSelectDay}
          interval={Boolean(options?.interval)}
          hasPersonalData={Boolean(hasPersonalData)}
        />
      ))}
      <QuestionSheet name={sheet.name}>
        {(close) => (
          <View ref={hasPersonalData ? markSensitive : undefined}>
            <TimePickerAdapter
              {...options}
              slots={slots ?? []}
              selectedDaySlots={slotsByDay[openDay] ?? []}
              onChangeSelectedDaySlots={(chosen) => {
                close();
                write(
                  values.map((answer) => (answer.day === openDay ? { ...answer, slots: chosen } : answer)),
                );
              }}
            />
          </View>
        )}
      </QuestionSheet>
    </ShakeError>
  );
}
