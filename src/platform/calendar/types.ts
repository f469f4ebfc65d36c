export interface CalendarEvent {
  title: string;
  notes: string;
  start: Date;
  end: Date;
}

/** `denied`: the person has just said no. `blocked`: the system no longer asks; only its settings change that. */
type CalendarOutcome = 'saved' | 'denied' | 'blocked';

/** The person's own calendar. */
export interface Calendar {
  /**
   * Asks for the permission if need be, saves the event and shows it; settles when the person is back. Rejects when
   * nothing could be saved, as for an invalid date or on a phone without a calendar that can be written to.
   */
  addEvent(event: CalendarEvent): Promise<CalendarOutcome>;
}
