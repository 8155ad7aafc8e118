import type { AnswerSchedule } from './answers';
import { DAYS_OF_WEEK } from './tables';

/** The chosen days with their time slots. For a day without slots, any time suits. */
export type SlotsByDay = Readonly<Record<string, readonly string[]>>;

export const normalizeValues = (answers: readonly AnswerSchedule[]): SlotsByDay =>
  Object.fromEntries(answers.map(({ day, slots }) => [day, slots]));

const positionOf = (dayId: string) => DAYS_OF_WEEK.findIndex(({ id }) => id === dayId);

/**
 * The initial time slots of a newly chosen day: those of the nearest chosen day, or the earlier one if two are
 * equally near.
 */
export function copyNearestCheckedDaySlots(chosen: SlotsByDay, dayId: string): string[] {
  const distance = (day: string) => Math.abs(positionOf(day) - positionOf(dayId));
  const [nearest] = Object.keys(chosen).toSorted(
    (a, b) => distance(a) - distance(b) || positionOf(a) - positionOf(b),
  );
  return nearest === undefined ? [] : [...(chosen[nearest] ?? [])];
}
