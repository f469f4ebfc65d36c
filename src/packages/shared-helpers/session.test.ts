/*
 * Checks how the session's readers turn their names into storage keys, and where the person's id
 * comes from when the storage has none.
 */
import { session, SessionKeys } from './session';

test('reads each value under its own key', () => {
  sessionStorage.setItem(SessionKeys.TRACKER_ID, 'track');
  sessionStorage.setItem(SessionKeys.ACCESS_TOKEN, 'token');
  expect([session.getTrackerId(), session.getAccessToken(), session.getJwt()]).toEqual([
    'track',
    'token',
    null,
  ]);
});

test('an unknown reader finds nothing', () => {
  // The proxy answers any name with a function. This one asks for TO_STRING, which is no member of
  // SessionKeys, so the storage is not even read.
  const { getToString } = session as unknown as Record<string, () => unknown>;
  expect(getToString?.()).toBeNull();
});

test("the person is the session's, else the host page's", () => {
  const page = globalThis as { TAVEX?: object };
  // With neither source the id is an empty string, where the other readers give null.
  expect(session.getUserId()).toBe('');
  page.TAVEX = { stores: { app: { person: { id: '12' } } } };
  expect(session.getUserId()).toBe('12');
  sessionStorage.setItem(SessionKeys.USER_ID, '34');
  expect(session.getUserId()).toBe('34');
  delete page.TAVEX;
});
