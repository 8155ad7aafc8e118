import { useState } from 'react';
import { View } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { useOwnSheet } from '@libs/navigation';
import { DoubleInput, useWindowInsets } from '@libs/uikit-rn';
import { type AnswerDate, answersOf, bindAnswers } from '../../model';
import { QuestionSheet } from '../QuestionSheet';
import type { WidgetOf } from '../questionWidget';
import { CalendarWrapper } from './CalendarWrapper';
import { createAnswer } from './dateAnswers';
import { type Day, printDay, readDay } from './days';

const START = 0;
const END = 1;

const toPrettyDateString = (answer: AnswerDate | undefined): string => {
  const day = readDay(answer?.date);
  return day ? printDay(day) : '';
};

/** Asks for a first and a last day. */
export function Deadline({ id, values, views, changeAnswers, presubmitAction }: WidgetOf<'Date'>) {
  const { bottom } = useWindowInsets();
  const calendar = useOwnSheet(`dropdown/calendar/${id}`);
  const [edited, setEdited] = useState(START);
  const [hasMovedOn, setHasMovedOn] = useState(false);
  const answers = answersOf(values, 'AnswerDate');
  const pair = [START, END].map((index) => answers.find((answer) => answer.index === index));
  const days = pair.map((answer) => readDay(answer?.date));

  const open = (index: number) => () => {
    setEdited(index);
    setHasMovedOn(false);
    calendar.open();
  };
  const pick = (day: Day, close: () => void) => {
    const next = pair.flatMap((answer, index) =>
      index === edited ? createAnswer(day, index) : (answer ?? []),
    );
    if (edited === START && next.length === 1) {
      setEdited(END);
      setHasMovedOn(true);
    } else close();
    presubmitAction(changeAnswers(bindAnswers(id, next)));
  };
  const field = (index: number) => (
    <DoubleInput.InputWithoutFeedback
      placeholder={views?.[index]?.placeholder ?? undefined}
      value={toPrettyDateString(pair[index])}
      onPress={open(index)}
    />
  );

  return (
    <>
      <DoubleInput first={field(START)} second={field(END)} />
      <QuestionSheet name={calendar.name} contentStyle={{ paddingBottom: bottom, overflow: 'hidden' }}>
        {(close) => (
          <View>
            <Animated.View key={edited} entering={hasMovedOn ? SlideInRight.duration(400) : undefined}>
              <CalendarWrapper
                title={edited === START ? 'Когда начать?' : 'Когда закончить?'}
                selectedDay={days[edited]}
                minDay={edited === END ? days[START] : undefined}
                maxDay={edited === START ? days[END] : undefined}
                onPick={(day) => pick(day, close)}
              />
            </Animated.View>
          </View>
        )}
      </QuestionSheet>
    </>
  );
}
