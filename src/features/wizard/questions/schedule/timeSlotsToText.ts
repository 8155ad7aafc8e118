import { SLOT_DELIMITER } from '../../model';

const hourOf = (text: string): number => Number(text.split(':', 1)[0]);

/** Merges adjacent slots such as "09:00-12:00". */
function joinIntervals(slots: readonly string[]): string[] {
  const runs: { start: string; end: string }[] = [];
  for (const slot of slots.toSorted((a, b) => hourOf(a) - hourOf(b))) {
    const [start = '', end = ''] = slot.split(SLOT_DELIMITER);
    const last = runs.at(-1);
    if (last?.end === start) last.end = end;
    else runs.push({ start, end });
  }
  return runs.map(({ start, end }) => start + SLOT_DELIMITER + end);
}

/** Merges consecutive hours such as "09:00". */
function joinHours(slots: readonly string[]): string[] {
  const byHour = new Map(slots.map((slot) => [hourOf(slot), slot]));
  const runs: { first: string; last: string; hour: number }[] = [];
  for (const [hour, slot] of [...byHour].toSorted(([a], [b]) => a - b)) {
    const run = runs.at(-1);
    if (run?.hour === hour - 1) Object.assign(run, { last: slot, hour });
    else runs.push({ first: slot, last: slot, hour });
  }
  return runs.map(({ first, last }) => (first === last ? first : first + SLOT_DELIMITER + last));
}

/** The chosen slots in their shortest form: "09:00-15:00, 18:00-21:00". */
export const timeSlotsToText = (slots: readonly string[], interval: boolean): string =>
  (interval ? joinIntervals(slots) : joinHours(slots)).join(', ');
