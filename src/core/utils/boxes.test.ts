import { getAppConfig } from '@/core/config/appConfig';

import { findIndexBox, getBoxInfo } from './boxes';

test.each([
  ['an offer family of both lists', ['9', '2'], { isZolv: true, name: 'Zolv' }],
  ['an offer family', ['3'], { isZolv: false, name: 'Corandel' }],
  ['the mobile network', ['5G'], { isZolv: false, name: 'Box 5G' }],
  ['a part of a known key', ['5'], { isZolv: false, name: 'Kubo' }],
  ['nothing', undefined, { isZolv: false, name: 'Kubo' }],
])('finds a box by %s', (_, keys, info) => {
  getAppConfig().box = {
    other: { 2: 'Other', 3: 'Corandel' },
    mobile: { '5G': 'Box 5G' },
    zolv: { 2: 'Zolv' },
  };
  expect(getBoxInfo(keys)).toEqual(info);
});

const box = { type: 'BOX' };
const shipped = { type: 'IADONT', statut: 'EXPEDITION_CONFIRMEE' };
const onItsWay = { type: 'IADONT', statut: 'EN_COURS' };

test.each([
  [[box, shipped], 1],
  [[onItsWay, box, box], 1],
  [[onItsWay], -1],
  [undefined, -1],
])('%j has its box at %i', (equipment, position) => {
  expect(findIndexBox(equipment)).toBe(position);
});
