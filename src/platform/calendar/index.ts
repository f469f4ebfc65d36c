import { createEventAsync, getCalendarsAsync, openEventInCalendarAsync } from 'expo-calendar/legacy';

import { withPermission } from './withPermission';

/**
 * Android mostly lists the phone's local calendar first, and that of the person's account second. In a hidden one they
 * would look for the event in vain.
 */
async function chooseCalendar(): Promise<string> {
  const calendars = await getCalendarsAsync();
  const writable = [calendars[1], ...calendars].filter((candidate) => candidate?.allowsModifications);
  const chosen = writable.find((candidate) => candidate?.isVisible) ?? writable[0];
  if (!chosen) throw new Error('The phone has no calendar that can be written to');
  return chosen.id;
}

export const calendar = withPermission(async ({ title, notes, start, end }) => {
  const id = await createEventAsync(await chooseCalendar(), { title, notes, startDate: start, endDate: end });
  // In a task of its own the dialog would not be waited for. Without an application to show it, it is saved all the same.
  await openEventInCalendarAsync({ id }, { startNewActivityTask: false }).catch(() => undefined);
});
