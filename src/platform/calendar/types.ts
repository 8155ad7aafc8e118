export type CalendarEvent = {
  title: string;
  /** Both as ISO 8601 texts in UTC. */
  startDate: string;
  endDate: string;
};

/**
 * Offers the customer to put an event into their calendar. Settles when they have decided, and does not tell how: Android
 * doesn't say it.
 */
export type AddToCalendar = (event: CalendarEvent) => Promise<void>;
