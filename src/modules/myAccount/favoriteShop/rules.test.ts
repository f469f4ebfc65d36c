/*
 * Checks the opening rules at fixed moments, then the distance formula and the two sortings. The
 * table of cases freezes the clock, adds its exceptions to a shared Tuesday timetable, and
 * recognises the slot by its start.
 */
import { byDistance, byTown, currentSlot, distFromLatAndLong } from './rules';
import type { Shop } from './types';

const slot = (heureDebut: string, heureFin: string) => ({ heureDebut, heureFin });
const horairesHabituels = [
  { jourSemaine: 'MARDI', creneaux: [slot('09:00', '12:00'), slot('14:00', '19:00')] },
];
const shortDay = (dateJour: string) => [{ dateJour, creneaux: [slot('10:00', '16:00')] }];
/**
 * Ends on the very day that most cases use, to show that the last day still counts as closed.
 */
const leave = { joursFermetureExceptionnelles: [{ dateDebut: '2026-03-01', dateFin: '2026-03-10' }] };

// The frozen clock would otherwise leak into the tests that follow.
afterEach(() => jest.useRealTimers());

// The 10th of March 2026 is a Tuesday.
test.each<[string, string, Shop, string | undefined]>([
  ['in the morning', '10T09:00:00', {}, '09:00'],
  ['during the break', '10T13:00:00', {}, undefined],
  ['in the afternoon', '10T19:00:00', {}, '14:00'],
  ['after closing', '10T19:00:01', {}, undefined],
  ['on a day without hours', '11T10:00:00', {}, undefined],
  ['in exceptional hours', '10T13:00:00', { horairesExceptionnels: shortDay('2026-03-10') }, '10:00'],
  ['after exceptional hours', '10T17:00:00', { horairesExceptionnels: shortDay('2026-03-10') }, undefined],
  [
    'with exceptional hours on another day',
    '10T17:00:00',
    { horairesExceptionnels: shortDay('2026-03-17') },
    '14:00',
  ],
  [
    'on an exceptional opening',
    '15T11:00:00',
    { joursOuvertureExceptionnelles: shortDay('2026-03-15') },
    '10:00',
  ],
  ['on the last day of a closing period', '10T10:00:00', leave, undefined],
  ['after a closing period', '17T10:00:00', leave, '09:00'],
])('the current slot %s', (_, now, exceptions, start) => {
  // A date and time without an offset is read as local time, and today's date is local in the
  // rules too, so the cases hold in any time zone.
  jest.useFakeTimers({ now: new Date(`2026-03-${now}`) });
  expect(currentSlot({ horairesHabituels, ...exceptions })?.heureDebut).toBe(start);
});

test('Paris is 392 kilometres from Lyon', () => {
  expect(Math.round(distFromLatAndLong(48.8566, 2.3522, 45.7578, 4.832))).toBe(392);
});

test('shops stand by distance, those without coordinates last; a typed town comes first', () => {
  // Left out, the latitude is undefined and the shop counts as having no coordinates.
  const shop = (idPdv: string, ville: string, latitude?: number): Shop => ({
    idPdv,
    etablissement: { adresse: { ville, coordonneesGps: { latitude, longitude: 0 } } },
  });
  const ids = (shops: Shop[]) => shops.map(({ idPdv }) => idPdv).join('');
  const sorted = byDistance(
    [shop('c', 'Orléans', 3), shop('d', 'Lyon'), shop('b', 'Orléans', 2), shop('a', 'Lille', 0)],
    {
      lat: 0,
      lng: 0,
    },
  );
  // From the origin, a lies at 0 degrees, b at 2 and c at 3, while d has no place. "orleans" finds
  // b and c despite the accent and keeps them in order of distance; "zzz" matches no town and
  // changes nothing.
  expect([sorted, byTown(sorted, 'orleans'), byTown(sorted, 'zzz')].map(ids)).toEqual([
    'abcd',
    'bcad',
    'abcd',
  ]);
});
