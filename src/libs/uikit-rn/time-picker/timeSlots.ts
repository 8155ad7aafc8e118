type TimeslotProps = {
  /** Whole hours of a day. */
  minTime?: number;
  maxTime?: number;
  /** The length of a slot in hours. Without a length, a slot only shows when it starts. */
  intervalLength?: number;
};

const hoursInDay = 24;

const hourOr = (fallback: number, hour = 0): number => (hour > 0 && hour <= hoursInDay ? hour : fallback);

/** Missing, zero or invalid hours are replaced by the start and end of the day. */
export const normalizeTimeslotProps = <Props extends TimeslotProps>(props: Props) => ({
  ...props,
  minTime: hourOr(0, props.minTime),
  maxTime: hourOr(hoursInDay, props.maxTime),
});

export const transformToHumanFriendlyDateNumber = (value: number): string => String(value).padStart(2, '0');

const labelOf = (hour: number): string => `${transformToHumanFriendlyDateNumber(hour)}:00`;

/**
 * "09:00", "10:00" and so on, or "09:00-11:00", "11:00-13:00" and so on. The last interval may end after `maxTime`.
 */
export function generateTimeSlots(props: TimeslotProps): string[] {
  const { minTime, maxTime, intervalLength } = normalizeTimeslotProps(props);
  const slots: string[] = [];
  if (intervalLength) {
    for (let hour = minTime; hour < maxTime; hour += intervalLength)
      slots.push(`${labelOf(hour)}-${labelOf(hour + intervalLength)}`);
  } else {
    for (let hour = minTime; hour <= maxTime; hour += 1) slots.push(labelOf(hour));
  }
  return slots;
}

export const calculateMapFromSlots = (slots: readonly string[]): Record<string, true> =>
  Object.fromEntries(slots.map((slot) => [slot, true]));
