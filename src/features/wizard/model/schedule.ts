import type { AnswerSchedule } from './answers';
import { DAYS_OF_WEEK } from './tables';

/** The chosen days with their slots; a day without any suits at every time. */
export type SlotsByDay = Readonly<Record<string, readonly string[]>>;

export const normalizeValues = (answers: readonly AnswerSchedule[]): SlotsByDay =>
  Object.fromEntries(answers.map(({ day, slots }) => [day, slots]));

const positionOf = (dayId: string) => DAYS_OF_WEEK.findIndex(({ id }) => id === dayId);

/** What a newly chosen day starts with: the slots of the nearest chosen day, of two the earlier one. */
export function copyNearestCheckedDaySlots(chosen: SlotsByDay, dayId: string): string[] {
  const distance = (day: string) => Math.abs(positionOf(day) - positionOf(dayId));
  const [nearest] = Object.keys(chosen).toSorted(
    (a, b) => distance(a) - distance(b) || positionOf(a) - positionOf(b),
  );
  return nearest === undefined ? [] : [...(chosen[nearest] ?? [])];
}
