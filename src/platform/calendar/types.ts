export type CalendarEvent = {
  title: string;
  /** Both are ISO 8601 strings in UTC. */
  startDate: string;
  endDate: string;
};

/**
 * Offers to add an event to the customer's calendar. Resolves once they have decided, but not with what: Android
 * doesn't say.
 */
export type AddToCalendar = (event: CalendarEvent) => Promise<void>;
