import { permissions } from '@/platform/permissions';

import type { Calendar, CalendarEvent } from './types';

/** What both sides check before they save. */
export const withPermission = (save: (event: CalendarEvent) => Promise<void>): Calendar => ({
  async addEvent(event) {
    if ([event.start, event.end].some((date) => Number.isNaN(date.getTime()))) {
      throw new Error('The event has an invalid date');
    }
    const status = await permissions.request('calendar');
    if (status !== 'granted') return status;
    await save(event);
    return 'saved';
  },
});
