import { precheck, rateConnection, rateLatency, rateNeed, rateSignal } from './rules';

test.each([
  [9, 9, 49, 'GOOD'],
  [9, 9, 50, 'MEDIUM'],
  [9, 9, 100, 'BAD'],
  [90, 8, 10, 'MEDIUM'],
  [2, 90, 10, 'BAD'],
  [90, Number.NaN, 10, 'BAD'],
])('%d and %d Mbit/s at %d ms are %s', (download, upload, latency, verdict) => {
  expect(rateConnection({ download: download * 1e6, upload: upload * 1e6, latency })).toBe(verdict);
});

test('a bound is reached by a need, but not by a latency; a failure is bad', () => {
  expect([6e6, 2e6, 1.9e6, Number.NaN].map((bits) => rateNeed('video', bits))).toEqual([
    'GOOD',
    'MEDIUM',
    'BAD',
    'BAD',
  ]);
  expect([49, 50, 100].map(rateLatency)).toEqual(['GOOD', 'MEDIUM', 'BAD']);
});

test.each([
  [-80, '4g', 'EXCELLENT'],
  [-81, '5g', 'GOOD'],
  [-81, '3g', 'GOOD'],
  [-105, '4g', 'AVERAGE'],
  [-105, '2g', 'BAD'],
  [-116, null, 'VERY_BAD'],
  [0, '4g', undefined],
  [Number.NaN, '4g', undefined],
] as const)('a signal of %d dBm on %s is %s', (dbm, generation, quality) => {
  expect(rateSignal(dbm, generation)).toBe(quality);
});

test.each([
  ['wifi', false, false, 'Erreur_connexion_wifi'],
  ['none', false, false, 'Erreur_geolocalisation'],
  ['none', true, false, 'Erreur_souscription_reseau'],
  ['none', true, true, 'Erreur_aucune_connexion'],
  ['cellular', true, true, 'Presentation'],
])('on %s, with location %s and consent %s: %s', (connection, location, consent, page) => {
  expect(precheck(connection, location, consent).page).toBe(page);
});
