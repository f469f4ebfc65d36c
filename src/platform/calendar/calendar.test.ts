import { createEventAsync, getCalendarsAsync, openEventInCalendarAsync } from 'expo-calendar/legacy';

import { play } from '../standIn/outsideWorld';
import type { Calendar } from './types';

jest.mock('expo-calendar/legacy', () => ({
  createEventAsync: jest.fn(async () => 'event'),
  getCalendarsAsync: jest.fn(),
  openEventInCalendarAsync: jest.fn(async () => ({})),
}));

const { calendar } = jest.requireActual<{ calendar: Calendar }>('./index.ts');
const start = new Date('2030-03-27T09:00:00+01:00');
const event = { title: 'Visite', notes: '', start, end: new Date('2030-03-27T11:00:00+01:00') };
const list = (...writable: boolean[]) =>
  jest
    .mocked(getCalendarsAsync)
    .mockResolvedValue(
      writable.map((allowsModifications, id) => ({ id: `${id}`, allowsModifications })) as never,
    );

beforeEach(() => {
  jest.clearAllMocks();
  play('permit', 'calendar', 'granted');
  list(true);
});

it.each([
  [[true, true, true], '1'],
  [[true], '0'],
  [[false, false, true], '2'],
])('saves at the true instant, among calendars that are writable as %j', async (writable, id) => {
  list(...writable);
  expect(await calendar.addEvent(event)).toBe('saved');
  expect(createEventAsync).toHaveBeenCalledWith(id, expect.objectContaining({ startDate: start }));
});

it.each(['denied', 'blocked'])('saves nothing when the permission is %s', async (status) => {
  play('permit', 'calendar', status);
  expect(await calendar.addEvent(event)).toBe(status);
  expect(createEventAsync).not.toHaveBeenCalled();
});

it('fails without a valid date or a calendar, but not for an event that cannot be shown', async () => {
  jest.mocked(openEventInCalendarAsync).mockRejectedValueOnce(new Error('No activity'));
  expect(await calendar.addEvent(event)).toBe('saved');
  await expect(calendar.addEvent({ ...event, end: new Date('') })).rejects.toThrow('invalid date');
  list(false);
  await expect(calendar.addEvent(event)).rejects.toThrow('no calendar');
});
