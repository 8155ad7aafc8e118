import { type AnswerTimeRange, SLOT_DELIMITER } from '../../model';
import type { Day } from '../date/days';
import { getRFCDate } from '../date/days';

/** In hours. */
export const SLOT_LENGTH = 2;

export const calculateTimeSlotsFromRange = (ranges: readonly AnswerTimeRange[]): string[] =>
  ranges.map(({ from, to }) => from + SLOT_DELIMITER + to);

export function createTimeRangeAnswer(slot: string): AnswerTimeRange {
  const [from = '', to = ''] = slot.split(SLOT_DELIMITER);
  return { type: 'AnswerTimeRange', from, to };
}

/** The first hour that can still be chosen. For today, this is an even hour at least half an hour from now. */
export function calculateTimePickerMinTime(day: Day | undefined, now: Date): number {
  if (day !== getRFCDate(now)) return 0;
  const isLate = now.getMinutes() * 60 + now.getSeconds() > 1800;
  const hour = now.getHours() + (isLate ? 1 : 0);
  return Math.ceil(hour / SLOT_LENGTH) * SLOT_LENGTH;
}
