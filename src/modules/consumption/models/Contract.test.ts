import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { DataCounter, VoiceCounter } from '@/core/types/consumption';
import type { Contract as ContractRecord } from '@/core/types/contract';

import { dataCounter, gigabytes, roamingCounter, zones } from '../../../../operator/people/consumption';
import { Contract } from './Contract';
import { getPackageAdapterUrl } from './packageChange';

const phone = (data: DataCounter[], calls: VoiceCounter[] = []) =>
  new Contract({
    id: '1',
    typeLigne: 'MOBILE',
    suiviConsoMobile: { compteursConsoDATA: data, compteursConsoVOIX: calls },
  });

const box = (offreData?: string): ContractRecord => ({
  id: '1',
  typeLigne: 'FIXE',
  abonnement: { offreData },
});

test.each<[string, DataCounter[], object]>([
  [
    'what was used abroad is taken out of the share of France',
    [dataCounter(8, 10), roamingCounter(2, 5)],
    {
      mainPercent: 60,
      mainRoamingPercent: 40,
      mainProgressValue: '8 Go',
      mainProgressLimit: '/ 10 Go',
      mainUsedData: gigabytes(6),
      roamingBadgeText: '2 Go en Europe/ Outre-mer',
      roamingDestinations: 'Europe/Outre-mer/',
    },
  ],
  [
    'the ring of all that was used fills with its figure',
    [dataCounter(22.5, 20), roamingCounter(12.5, 12)],
    { mainPercent: 50, mainProgressPercent: 112.5, mainProgressValue: '22,5 Go' },
  ],
  [
    'an allowance abroad without a total has that of the plan',
    [dataCounter(8, 10), { ...roamingCounter(2, 5), quantiteTotale: 0 }],
    { roamingTotalConsum: gigabytes(10), mainRoamingPercent: 20 },
  ],
  ['a total of -1 is unlimited', [dataCounter(8)], { mainPercent: 100, mainProgressLimit: '/ illimité' }],
  [
    'an allowance abroad without an end takes no share of the plan’s ring',
    [dataCounter(8, 10), roamingCounter(2, 0)].map((counter, place) =>
      place ? { ...counter, quantiteTotale: -1 } : counter,
    ),
    { mainPercent: 60, mainRoamingPercent: 0 },
  ],
  [
    'a plan that is only shown as unlimited has its total',
    [dataCounter(1.5, 1, { typeBlocage: 'ILLIMITE_AFFICHE' })],
    { mainIsUnlimited: false, mainPercent: 150, hasRoamingCounter: false },
  ],
  [
    'a zone without a name counts, and is not named',
    [dataCounter(1, 2, { zonesGeographiques: zones('FR', 'LUNE') })],
    { hasRoamingCounter: true, roamingBadgeText: '0 Mo en', mainRoamingPercent: 0 },
  ],
])('%s', (_, counters, figures) => {
  expect(phone(counters).mainCounterData).toMatchObject(figures);
});

test('without a usable main counter there are no main figures, but empty ones for a card', () => {
  expect(phone([dataCounter(1, 2, { quantiteTotale: null })]).mainCounterData).toBeNull();
  const nothing = new Contract(undefined);
  expect([nothing.mainCounterData, nothing.mainVoiceCounter, nothing.resetInfo]).toEqual([null, null, null]);
  expect(nothing.getSpecificCounterData(undefined)).toMatchObject({ id: '', mainPercent: 0 });
});

test('refills come in the order of their use, and travel passes apart', () => {
  const refill = (day: number, used = 0, facts?: DataCounter) =>
    dataCounter(used, 1, { type: 'RECHARGE', priorite: day, dateDebutValidite: `2026-03-0${day}`, ...facts });
  const far = { zonesGeographiques: zones('EU_CAN') };
  const line = phone([
    refill(1, 1),
    refill(4),
    refill(5, 0, far),
    refill(2),
    refill(3, 0, { ...far, typeBlocage: 'ILLIMITE' }),
  ]);
  const days = (counters?: DataCounter[]) => counters?.map(({ priorite }) => priorite);
  expect(days(line.dataCounter.recharge)).toEqual([2, 3, 4, 1]);
  expect(days(line.dataCounter.otherRecharge)).toEqual([3, 4, 1]);
  expect(days(line.dataCounterRefillsTravel)).toEqual([5]);
});

test.each([
  ['some are left', 7200, 900, { sumQuantityConsumed: 4500, sumQuantityTotal: 9000, mainPercent: 50 }],
  ['they are used up', 7200, 1800, { sumQuantityConsumed: 3600, sumQuantityTotal: 7200, mainPercent: 50 }],
  ['the plan has no calls', 0, 900, { sumQuantityTotal: 1800, mainPercent: 0 }],
])('minutes that were carried over, when %s', (_, quantiteTotale, quantiteConsommeeReport, figures) => {
  const calls = { type: 'PRINCIPALE', quantiteConsommee: 3600, quantiteTotaleReport: 1800 };
  expect(phone([], [{ ...calls, quantiteTotale, quantiteConsommeeReport }]).mainVoiceCounter).toMatchObject(
    figures,
  );
});

test('a box on the mobile network has the dates of a phone', () => {
  const sections = {
    suiviConsoFixe: { dateReinitialisation: 'fixed', dateReleve: 'read' },
    suiviConsoMobile: { dateReinitialisation: 'mobile', dateReleve: 'read' },
  };
  const resetOf = (record: ContractRecord) => new Contract({ ...record, ...sections }).resetInfo?.dateReinit;
  expect([resetOf(box()), resetOf(box('4G'))]).toEqual(['fixed', 'mobile']);
});

test.each([
  ['2999-03-04T23:30:00Z', expect.stringContaining('05.03.2999')],
  ['2020-03-04T12:00:00Z', undefined],
  ['soon', undefined],
])('a block of purchases that ends at %s', (valeur, description) => {
  const items = [{ type: { code: 'BLOCAGE_DSP2' }, parametres: [{ code: 'DATFIN', valeur }] }];
  expect(new Contract({ notificationsOffres: { items } }).dps2?.description).toEqual(description);
});

test.each<[ContractRecord, LineKind, string | undefined]>([
  [box('4G'), TypeLine.KUBO4G, 'changePackage4gBox'],
  [box('5G'), TypeLine.KUBO5G, 'changePackage5gBox'],
  [{ ...box(), utilisateur: { profilDroits: '2' } }, TypeLine.FIXE, 'changePackageBox'],
  [{ ...box(), utilisateur: { profilDroits: '3' } }, TypeLine.FIXE, undefined],
  [{ ...box('4G'), statut: 'SUSPENDU' }, TypeLine.KUBO4G, undefined],
  [box('satellite'), TypeLine.MOBILE_DATA_FIXE, undefined],
  [{ typeLigne: 'MOBILE' }, TypeLine.CLE5G, 'changePackageKey4Gor5G'],
  [{ typeLigne: 'MOBILE' }, TypeLine.MOBILE, 'changePackageMobile'],
])('the plan of %j, as %s, is changed on the page %s', (contract, typeLine, page) => {
  expect(getPackageAdapterUrl(contract, typeLine)?.uriKey).toBe(page);
});
