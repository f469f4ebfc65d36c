import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

const bothPermissions = ['android.permission.READ_CALENDAR', 'android.permission.WRITE_CALENDAR'];

interface SavedEvent {
  calendarId: string;
  title: string;
  startDate: string;
  endDate: string;
}

/** expo-calendar's older calls. The person closes an event as soon as it is shown. */
export function calendar(android: Android) {
  const calendars = [
    { id: '1', allowsModifications: true, isVisible: true },
    { id: '2', allowsModifications: true, isVisible: false },
  ];
  const events: SavedEvent[] = [];

  const ifAllowed = <Result>(work: () => Result) =>
    android.respond(() => {
      if (!bothPermissions.every((name) => android.grantedPermissions.has(name)))
        throw codedError('E_MISSING_PERMISSIONS', 'CALENDAR permission is required to do this operation.');
      return work();
    });

  android.expoModule('ExpoCalendar', () => ({
    getCalendarsAsync: () => ifAllowed(() => calendars),
    saveEventAsync: (event: SavedEvent) => ifAllowed(() => String(events.push(event))),
    openEventInCalendarAsync: () => android.respond(() => ({ action: 'done' })),
  }));

  return { calendars, events };
}
