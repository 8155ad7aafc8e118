import { type AnswerDate, type AnswersByQuestionId, answersOf, type SlideNode } from '../../model';
import { addDays, type Day, printDay, readDay } from './days';

export const createAnswer = (date: Day, index?: number): AnswerDate => ({
  date,
  type: 'AnswerDate',
  ...(index === undefined ? {} : { index }),
});

/** The selected days. An answer that leaves the day open contains none. */
export const answersToSelectedDates = (answers: readonly AnswerDate[]): Day[] =>
  answers.flatMap(({ date }) => readDay(date) ?? []);

/** A predefined choice of days. */
export type DateDescriptor = {
  id: 'today' | 'tomorrow' | 'week' | 'calendar' | 'any';
  label: string;
  createAnswers: () => AnswerDate[];
  /** Whether the stored answers correspond to this choice. */
  doDatesBelongToDescriptor: (days: readonly Day[], answers: readonly AnswerDate[]) => boolean;
};

export function createDescriptors(today: Day): DateDescriptor[] {
  const tomorrow = addDays(today, 1);
  const week = Array.from({ length: 7 }, (_, index) => addDays(today, index));
  return [
    {
      id: 'today',
      label: `Сегодня, ${printDay(today)}`,
      createAnswers: () => [createAnswer(today)],
      doDatesBelongToDescriptor: (days) => days.length === 1 && days[0] === today,
    },
    {
      id: 'tomorrow',
      label: `Завтра, ${printDay(tomorrow)}`,
      createAnswers: () => [createAnswer(tomorrow)],
      doDatesBelongToDescriptor: (days) => days.length === 1 && days[0] === tomorrow,
    },
    {
      id: 'week',
      label: `В течение недели, до ${printDay(addDays(today, 7))}`,
      createAnswers: () => week.map((day) => createAnswer(day)),
      doDatesBelongToDescriptor: (days) => week.every((day, index) => days[index] === day),
    },
    {
      id: 'calendar',
      label: 'Выберу дни в календаре',
      createAnswers: () => [],
      doDatesBelongToDescriptor: () => false,
    },
    {
      id: 'any',
      label: 'Когда удобно специалисту',
      createAnswers: () => [{ date: '', type: 'AnswerDate', isAnyDate: true }],
      doDatesBelongToDescriptor: (_days, [first]) => Boolean(first?.isAnyDate),
    },
  ];
}

/** Finds the choice that corresponds to the stored answers. Other days must come from the calendar. */
export function findSelected(
  descriptors: readonly DateDescriptor[],
  answers: readonly AnswerDate[],
): DateDescriptor['id'] | undefined {
  const days = answersToSelectedDates(answers);
  const ready = descriptors.find((each) => each.doDatesBelongToDescriptor(days, answers));
  return ready?.id ?? (answers.length > 0 ? 'calendar' : undefined);
}

/**
 * The slide's answers without days that have passed since they were chosen, perhaps overnight. They can't be ordered,
 * but stay on the slide: customers who only look at an order's day must not change it.
 */
export function withoutPassedDays(
  { questions }: SlideNode,
  answers: AnswersByQuestionId,
  today: Day,
): AnswersByQuestionId {
  const remaining = { ...answers };
  for (const { id, type, view } of questions ?? []) {
    const given = answers[id];
    if (type === 'Date' && view?.layout === 'ChoiceWithCalendar' && given)
      remaining[id] = answersOf(given, 'AnswerDate').filter(({ date }) => (readDay(date) ?? today) >= today);
  }
  return remaining;
}
