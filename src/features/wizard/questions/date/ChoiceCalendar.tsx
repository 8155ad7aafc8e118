import { useState } from 'react';
import { View } from 'react-native';
import { useMount } from '@core/hooks';
import { useOwnSheet, useVeltoNavigation } from '@libs/navigation';
import { Radio, useTheme } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { type AnswerDate, answersOf, bindAnswers } from '../../model';
import { QuestionSheet } from '../QuestionSheet';
import { dayRow, type WidgetOf } from '../questionWidget';
import { CustomDates } from './CustomDates';
import { createAnswer, createDescriptors, type DateDescriptor, findSelected } from './dateAnswers';
import { useToday } from './useToday';

/** Predefined choices that submit the slide immediately, and a calendar for other days. */
export function ChoiceCalendar({
  id,
  values: answers,
  view,
  hasPersonalData,
  changeAnswers,
  presubmitAction,
  submitAction,
}: WidgetOf<'Date'>) {
  const { colors } = useTheme();
  const values = answersOf(answers, 'AnswerDate');
  const today = useToday();
  const descriptors = createDescriptors(today);
  const [selected, setSelected] = useState(() => findSelected(descriptors, values));
  // Overnight, the row of the chosen day becomes another one, or none: it wasn't picked in the calendar.
  const [seenOn, setSeenOn] = useState(today);
  if (seenOn !== today) {
    const found = findSelected(descriptors, values);
    setSeenOn(today);
    if (found !== selected) setSelected(found === 'calendar' ? undefined : found);
  }
  const calendar = useOwnSheet(`dropdown/calendar/${id}`);
  const { isFocused } = useVeltoNavigation();
  const sensitive = hasPersonalData ? markSensitive : undefined;
  const submit = (days: readonly AnswerDate[]) => submitAction(changeAnswers(bindAnswers(id, days)));

  useMount(() => {
    if (selected !== 'calendar') return undefined;
    // When the slide appears, the customer may already be on another screen.
    const timer = setTimeout(() => isFocused() && calendar.open());
    return () => clearTimeout(timer);
  });

  const choose = (descriptor: DateDescriptor) => {
    setSelected(descriptor.id);
    if (descriptor.id !== 'calendar') {
      submit(descriptor.createAnswers());
      return;
    }
    // Days that were picked in the calendar stay, so that they can be changed.
    if (selected !== 'calendar' && values.length > 0) presubmitAction(changeAnswers(bindAnswers(id, [])));
    calendar.open();
  };

  return (
    <View role="radiogroup">
      {descriptors.map((descriptor) => (
        <Radio
          key={descriptor.id}
          ref={sensitive}
          checked={descriptor.id === selected}
          label={descriptor.label}
          {...dayRow}
          color={colors.g500}
          onChange={() => choose(descriptor)}
        />
      ))}
      <QuestionSheet
        name={calendar.name}
        // If no day was picked, no row may look selected.
        onClosed={() => setSelected(findSelected(descriptors, values))}
      >
        {(close) => (
          <View ref={sensitive}>
            <CustomDates
              values={values}
              view={view}
              onChangeAnswers={(days) => {
                close();
                submit(days.map((day) => createAnswer(day)));
              }}
            />
          </View>
        )}
      </QuestionSheet>
    </View>
  );
}
