import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { viewingLine } from '@/testing/viewLine';

import { createConsumptionStore } from './ConsumptionStore';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-07-15T11:59:59', 1],
  ['2026-07-15T12:00:00', 0],
])('visits count anew six months after an invitation: at %s there are %i', (now, visits) => {
  jest.useFakeTimers({ now: new Date('2026-01-15T12:00:00') });
  const store = createConsumptionStore({} as KaleonHandler, viewingLine());
  store.incrementNotificationIncitationVisitCounter();
  store.saveNotificationIncitationDate();
  jest.setSystemTime(new Date(now));
  store.resetNotificationIncitationCounterIfNeeded();
  expect(store.notificationIncitationVisitCounter).toBe(visits);
  expect(store.lastNotificationIncitationDate !== null).toBe(visits > 0);
});

test.each([
  [
    'A',
    { currentContractId: 'A', isMobile: true, isLandline: false, impactCarbon: { contract: { id: 'A' } } },
  ],
  ['B', { currentContractId: 'B', isMobile: false, isLandline: true }],
  ['C', { currentContractId: '', isMobile: false, isLandline: false, impactCarbon: null }],
])('the figures are those of line %s, if the person has it', (id, expected) => {
  const store = createConsumptionStore({} as KaleonHandler, viewingLine(id));
  const own = { id: 'A', typeLigne: 'MOBILE' };
  store.consumptionData = {
    contratsSignes: { items: [own, { typeLigne: 'MOBILE' }] },
    contratsUtilises: {
      items: [
        { id: 'A', typeLigne: 'FIXE' },
        { id: 'B', typeLigne: 'FIXE' },
      ],
    },
  };
  expect(store.contracts).toMatchObject([own, { id: 'B' }]);
  expect(store).toMatchObject(expected);
});

test.each([
  [{ contractId: 'B', gencode: 'another' }, 'photo'],
  [{ contractId: '', gencode: 'code' }, 'photo'],
  [{ contractId: 'C', gencode: 'code' }, ''],
])('a box is found by its line, or else by its code: %j has "%s"', (box, url) => {
  const store = createConsumptionStore({} as KaleonHandler, viewingLine());
  store.setPhotosBox([{ contractId: 'B', gencode: 'code', url: 'photo' }]);
  expect(store.getPhotoBox(box)).toBe(url);
});
