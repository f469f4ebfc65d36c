/*
 * Checks which notice, if any, follows from the installed version, the system's version and the
 * configured limits.
 */
import { device } from '@/platform/device';

import { createNotifForUpadate } from './createNotifForUpadate';

/**
 * The lower limits are inclusive and the upper one is exclusive: 2.0.0 on Android 28 is invited to
 * update, 2.10.0 isn't.
 */
const versions = { minVersionAnd: 28, minVersionApp: '2.0.0', majVersionApp: '2.10.0' };
const update = { isToUpdateNotification: true, titleCta: 'Mettre à jour' };
const renewal = { isToUpdateNotification: false, urlCta: expect.stringContaining('81001001') as string };

afterEach(() => jest.restoreAllMocks());

// Versions compare by number, not as text: 2.9.0 comes before 2.10.0, and system 9 before 28. A
// null or unreadable limit never holds.
test.each([
  ['2.0.0', '28', {}, update],
  ['2.9.0', '36', { minVersionAnd: null }, update],
  ['2.10.0', '36', {}, undefined],
  ['1.9.0', '36', {}, undefined],
  ['2.9.0', '36', { majVersionApp: 'soon' }, undefined],
  ['2.9.0', '27', {}, renewal],
  ['3.0.0', '9', {}, renewal],
])('version %s on Android %s, with %j', (application, system, changes, notice) => {
  jest.spyOn(device, 'appVersion').mockReturnValue(application);
  jest.spyOn(device, 'osVersion').mockReturnValue(system);
  expect(createNotifForUpadate('81001001', { ...versions, ...changes })).toEqual(
    notice && expect.objectContaining(notice),
  );
});
