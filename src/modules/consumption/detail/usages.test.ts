/*
 * Checks what a usage is called and which rows tell of it, with one list of properties for all
 * types. That list has the number before the hour, unlike the lists in usages.ts, so the expected
 * rows prove that the given order is kept.
 */
import { findTitle, sortYourService } from './usages';

const properties = [
  { nom: 'paysVisite', valeur: 'Maroc' },
  { nom: 'appeleCompose', valeur: '0639980000' },
  { nom: 'quantiteValoriseeVolume', valeur: '3 Mo' },
  { nom: 'libelleLibre', valeur: 'Parking' },
  { nom: 'heureAppel', valeur: '10:12' },
];

test.each([
  [true, 'UsageSmsHF', '0639980000', ['Maroc', '0639980000', '10:12']],
  [true, 'UsageDATAHF', '3 Mo', ['3 Mo', '10:12']],
  [true, 'AutreUsageHF', 'Parking', []],
  [false, 'AutreUsageHF', 'Parking', ['Parking', '10:12']],
  [false, 'UsageVoixHF', '0639980000', ['0639980000', '10:12']],
  [false, 'Unknown', '', []],
])('own service %s: a %s is called "%s" and tells %j', (isOwn, type, title, values) => {
  expect(findTitle(type, properties)).toBe(title);
  const rows = sortYourService(isOwn, '2026-05-03T22:30:00Z', 3.46, type, properties);
  // 22:30 UTC on 3 May is 00:30 on 4 May at UTC+2, so the row must show the local day. An unknown
  // type still has its date and price.
  expect(rows.map(({ valeur }) => valeur)).toEqual(['04/05/2026', ...values, '3,46 €']);
  for (const { nom } of rows) expect(nom).toMatch(/^\p{L}.*:$/u);
});
