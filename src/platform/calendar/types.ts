export type CalendarEvent = {
  title: string;
  /** Both are ISO 8601 strings in UTC. */
  startDate: string;
  endDate: string;
};

/**
 * Offers to add an event to the customer's calendar. Settles once they have decided, but doesn't tell how:
 * Android doesn't say.
 */
export type AddToCalendar = (event: CalendarEvent) => Promise<void>;
