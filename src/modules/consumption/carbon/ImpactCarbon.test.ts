/*
 * Checks how a line's footprint is compared, from the store down to the wording of distances.
 * Contracts go into a real ConsumptionStore, and a fake client answers each query from the grams
 * it is asked about, so the expected distances follow from the amounts. The cases cover which
 * answers are kept, which are asked for again, and what a new load or a sign-out changes.
 */
import type { GraphAnswer, GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Contract } from '@/core/types/contract';
import { viewingLine } from '@/testing/viewLine';

import { CarbonImpactCode as Code } from '../enums';
import { ConsumptionStore } from '../store/ConsumptionStore';
import { getDistanceInKmOrInM } from './references';

/**
 * Half past eleven at night UTC on 28 February is already 1 March in Paris, hence the 01/03/2026
 * expected further down.
 */
const measured = (equivalentGrammeCO2?: number) => ({
  dateDebutConso: '2026-02-28T23:30:00Z',
  impactCarbone: { equivalentGrammeCO2 },
});
const box = (grams?: number): Contract => ({ id: 'A', typeLigne: 'FIXE', suiviConsoFixe: measured(grams) });
const mobile = (facts?: Contract): Contract => ({
  id: 'A',
  typeLigne: 'MOBILE',
  suiviConsoMobile: measured(50),
  ...facts,
});

/**
 * The values differ so that a result shows which average was read. The data average stays last,
 * because a test below drops it with slice(0, 3).
 */
const averages = [
  { cle: Code.AVERAGE_MONTHLY_CUSTOMER_MOBILE, valeur: 1 },
  { cle: Code.AVERAGE_MONTHLY_CUSTOMER_GALET, valeur: 2 },
  { cle: Code.AVERAGE_MONTHLY_CUSTOMER_FAI, valeur: 3 },
  { cle: Code.AVERAGE_MONTHLY_CUSTOMER_FAI_DATA, valeur: 4 },
];

/** A car emits 100 grams on each kilometre. */
const comparison = (grams: string, donneesReference = averages) => ({
  consulterImpactCarbone: {
    convertisseursCarbone: [{ cle: Code.CAR_DISTANCE, valeur: Number(grams) / 100 }],
    donneesReference,
  },
});

/**
 * The contract must be in the store before impactCarbon is read, as the result is taken to be
 * non-null. The default answer divides the grams by 100: 50 grams give 0.5 km, read as "500 m".
 */
function setUp(contract: Contract) {
  const traceError = jest.fn();
  const store = new ConsumptionStore({ traceError } as unknown as KaleonHandler, viewingLine('A'));
  store.data = [contract];
  const query = jest.fn(
    async ({ variables }: { variables: { equivalentGrammeCO2: string } }): Promise<GraphAnswer<unknown>> => ({
      data: comparison(variables.equivalentGrammeCO2),
    }),
  );
  return {
    store,
    carbon: store.impactCarbon!,
    query,
    traceError,
    client: { query } as unknown as GraphClient,
  };
}

// Below 1 km the distance is in metres, unrounded; from 1 km on it is in whole kilometres, so
// 12.49 gives 12 and 12.5 gives 13. Text is accepted like a number, and null must stay null
// instead of becoming "0 m".
test.each([
  [0, '0 m'],
  [0.0041, '4.1 m'],
  [0.25, '250 m'],
  [1, '1 km'],
  [12.49, '12 km'],
  ['12.5', '13 km'],
  [null, null],
])('a distance of %j kilometres reads %j', (valeur, text) =>
  expect(getDistanceInKmOrInM([{ cle: Code.CAR_DISTANCE, valeur }])).toBe(text),
);

test.each<[string, Contract, object]>([
  ['a phone', {}, { distanceInKmOrInM: '500 m', referenceData: '1' }],
  [
    'a data key',
    { abonnement: { offreDataMobile: true } },
    { is4Gor5GKey: true, distanceInKmOrInM: '500 m', referenceData: '2' },
  ],
])('%s is compared once', async (_name, facts, details) => {
  const { carbon, client, query } = setUp(mobile(facts));
  expect(carbon.impactCarbon).toEqual({ dateDebutConso: '01/03/2026', equivalentGrammeCO2: '50' });
  expect(await carbon.fetchImpactCarbonMobileDetails(client)).toBe(true);
  expect(await carbon.fetchImpactCarbonMobileDetails(client)).toBe(true);
  // The second call finds the details kept for 50 grams and still resolves to true.
  expect(query).toHaveBeenCalledTimes(1);
  expect(carbon.impactCarbonMobileDetails).toEqual({ is4Gor5GKey: false, isBox: false, ...details });
});

test('a line without an average can’t be compared, and may try again', async () => {
  // The mobile record with its 50 grams remains, so a request does go out. None of the four
  // averages suits this line, so the answer can't be read whole.
  const { carbon, client, query } = setUp(mobile({ typeLigne: 'FIXE', abonnement: { offreData: '4G' } }));
  expect(await carbon.fetchImpactCarbonMobileDetails(client)).toBe(false);
  expect(carbon.mobileComparison.hasFailed).toBe(true);
  await carbon.fetchImpactCarbonMobileDetails(client);
  // A failure isn't kept, so the second call asks again.
  expect(query).toHaveBeenCalledTimes(2);
});

test('a box’s figures follow each load, and are forgotten at the sign-out', async () => {
  const { store, carbon, client, query } = setUp(box(300));
  await carbon.fetchImpactCarbonBoxDetails(client);
  expect(await carbon.fetchImpactCarbonBoxDetails(client)).toEqual({
    carEquivalentConsumption: '3 km',
    co2: '3',
    go: '4',
  });
  expect(query).toHaveBeenCalledTimes(1);

  // Another amount means another key: the same ImpactCarbon reads the new record, and 900 grams
  // are asked about afresh, giving 9 km.
  store.data = [box(900)];
  expect(store.impactCarbon).toBe(carbon);
  expect(carbon.fixImpactEquivalentConsumption).toBe(900);
  expect(await carbon.fetchImpactCarbonBoxDetails(client)).toMatchObject({
    carEquivalentConsumption: '9 km',
  });

  store.reset();
  expect(store.impactCarbon).toBeNull();
  store.data = [box(900)];
  // These 900 grams were answered before the reset, so a value here would mean that the old
  // answers had survived it.
  expect(store.impactCarbon?.boxComparison.value).toBeUndefined();
});

// Data that comes with errors is refused even if complete, and so is an answer that lacks one of
// the two box averages.
test.each<[string, GraphAnswer<unknown>]>([
  ['errors beside its data', { data: comparison('300'), errors: [{ message: 'Service indisponible' }] }],
  ['no average of data', { data: comparison('300', averages.slice(0, 3)) }],
])('an answer with %s is not kept for a box', async (_name, answer) => {
  const { carbon, client, query } = setUp(box(300));
  // Replaces just the first answer; the next call gets the complete default one, which shows that
  // the refusal wasn't kept.
  query.mockResolvedValueOnce(answer);
  expect(await carbon.fetchImpactCarbonBoxDetails(client)).toBeNull();
  expect(await carbon.fetchImpactCarbonBoxDetails(client)).not.toBeNull();
});

test('without an amount nothing is asked, and that is traced', async () => {
  const { carbon, client, query, traceError } = setUp(box());
  expect(await carbon.fetchImpactCarbonBoxDetails(client)).toBeNull();
  expect(await carbon.fetchImpactCarbonMobileDetails(client)).toBe(false);
  expect(query).not.toHaveBeenCalled();
  // One trace from each of the two methods, since this contract has neither box grams nor a mobile
  // record.
  expect(traceError.mock.calls).toEqual(Array(2).fill([undefined, 'isNullOrUndefined equivalentGrammeCO2']));
});
