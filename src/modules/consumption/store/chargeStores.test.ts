/*
 * Checks two stores against a faked gateway: one holds a mobile line's charges outside its plan,
 * the other a box's periods. A shared setup offers two contracts, a query mock whose answers
 * depend on the variables, and a way to switch the chosen line. The tests fetch, switch lines,
 * make a store stale or fail a request, then look at what the store shows and which requests went
 * out. Both suites need the same things of a store: no line sees another's figures, a failed
 * request is sent again by the next fetch, and a reset empties what is shown.
 */
import { runInAction } from 'mobx';

import { dropFailedItems } from '@/core/gateway/failedItems';
import type { GraphAnswer, GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { viewingLine } from '@/testing/viewLine';

import { ConsumptionHorsForfaitStore } from './ConsumptionHorsForfaitStore';
import { createConsumptionStore } from './ConsumptionStore';
import { ListePeriodesConsoFixeStore } from './ListePeriodesConsoFixeStore';

/**
 * The charges are asked for by contract alone, the periods by contract and counter, hence the
 * optional field.
 */
type Variables = { idContract: string; typeConsoFixe?: string };
type Answer = () => Promise<GraphAnswer<unknown>>;

/**
 * A refusal still resolves, with errors and no data, whereas a missing answer rejects. A store has
 * to treat both as a failure, so the tests run once with each.
 */
const refused: Answer = async () => ({ errors: [{ message: 'Service indisponible' }] });
const unanswered: Answer = () => Promise.reject(new Error('No network'));
/**
 * The first entry of each pair completes the test's title through its `%s`.
 */
const failures = [
  ['is refused', refused],
  ['gets no answer', unanswered],
] as const;

/** Two lines, A and B, in front of a gateway that answers by the line and the counter. */
function setUp(answer: (variables: Variables) => unknown) {
  const traceError = jest.fn();
  const kaleon = { traceError } as unknown as KaleonHandler;
  const view = viewingLine('A');
  const consumptionStore = createConsumptionStore(kaleon, view);
  // Both contracts carry the same three counters, yet the periods are expected to be asked for VOD
  // and VOIP only.
  const compteursConso = ['DATA', 'VOD', 'VOIP'].map((typeConsoFixe) => ({ typeConsoFixe }));
  consumptionStore.data = ['A', 'B'].map((id) => ({ id, suiviConsoFixe: { compteursConso } }));
  const choose = (id: string) => runInAction(() => void (view.lineSelectoreStore.currentContractId = id));
  // Tests replace a single answer with `mockImplementationOnce`; the call after it falls back to
  // this one.
  const query = jest.fn(async ({ variables }: { variables: Variables }): Promise<GraphAnswer<unknown>> => ({
    data: answer(variables),
  }));
  const root = { consumptionStore } as RootStore;
  // Turns each request into its variables' values, joined in the order the store gave them: `A`
  // for charges, `A VOD` for a period.
  const asked = () => query.mock.calls.map(([{ variables }]) => Object.values(variables).join(' '));
  return { root, kaleon, traceError, choose, query, asked, client: { query } as unknown as GraphClient };
}

describe('charges outside the plan', () => {
  // Labels both the section and the refill with the contract's id, so that what is shown tells
  // whose answer it came from.
  const detailOf = ({ idContract }: Variables) => ({
    consulterDetailUsagesHorsForfait: { sections: [{ codeSection: '0', libelle: idContract }] },
    consulterRechargesDataAchetees: { items: [{ libelle: idContract }] },
  });

  function charges() {
    const given = setUp(detailOf);
    const store = new ConsumptionHorsForfaitStore(given.root, given.kaleon);
    const shown = () => [
      store.packageOverrun.yourCom?.libelle,
      store.packageOverrun.rechargeData?.items?.[0]?.libelle,
    ];
    return { ...given, store, shown, fetch: () => store.fetchHorsForfait(given.client, true) };
  }

  test('are asked for once for a mobile line, and anew when they are stale', async () => {
    const { store, client, fetch, asked, choose } = charges();
    // With `false` as its second argument the fetch must send nothing, even though a line is
    // chosen.
    await store.fetchHorsForfait(client, false);
    expect(asked()).toEqual([]);
    await fetch();
    await fetch();
    choose('B');
    await fetch();
    store.setStoreStatus(StoreStatus.STALE);
    await fetch();
    // Four fetches, three requests: the second for A is spared, B needs its own, and B is asked
    // for again once stale.
    expect(asked()).toEqual(['A', 'B', 'B']);
  });

  test.each(failures)('of one line never stand for another whose request %s', async (_name, failure) => {
    const { store, fetch, choose, query, shown, traceError } = charges();
    await fetch();
    choose('B');
    // Fails B's first request only. The later fetch succeeds without the store being made stale in
    // between.
    query.mockImplementationOnce(failure);
    await fetch();
    // A's charges were loaded just before, so anything but `undefined` here would be A's figures
    // shown under B.
    expect(shown()).toEqual([undefined, undefined]);
    expect(store.hasFailed).toBe(true);
    expect(traceError).toHaveBeenCalledWith(expect.anything(), 'fetchHorsForfait');
    await fetch();
    expect(shown()).toEqual(['B', 'B']);
    expect(store.hasFailed).toBe(false);
  });

  test('that come late stay with their own line', async () => {
    const { fetch, choose, query, shown } = charges();
    // Replaced once the query for A runs. If `arrive` were called before that, it would do nothing
    // and `late` would never settle.
    let arrive = () => {};
    query.mockImplementationOnce(
      ({ variables }) => new Promise((resolve) => (arrive = () => resolve({ data: detailOf(variables) }))),
    );
    // Not awaited, so that A's request is still open while B is chosen and answered.
    const late = fetch();
    choose('B');
    await fetch();
    arrive();
    await late;
    expect(shown()).toEqual(['B', 'B']);
  });

  test('keep what a later answer lacks, until the sign-out', async () => {
    const { store, fetch, query, shown } = charges();
    await fetch();
    store.setStoreStatus(StoreStatus.STALE);
    // The sections come back empty and the refills are absent. An empty list replaces the old
    // sections, while an absent field leaves A's refill in place.
    query.mockResolvedValueOnce({ data: { consulterDetailUsagesHorsForfait: { sections: [] } } });
    await fetch();
    expect(shown()).toEqual([undefined, 'A']);
    store.reset();
    expect(shown()).toEqual([undefined, undefined]);
  });
});

describe('the periods of a box', () => {
  // `day` must have a single digit, as the date is built with a fixed zero before it.
  const video = (titre: string, typeAchat: string, day: number, montantTTC?: number) => ({
    titre,
    typeAchat,
    dateDebut: `2026-03-0${day}`,
    montantTTC,
  });
  // Out of order on purpose, with a null entry, a video without a price, and a kind that belongs
  // to neither list, whose 9 must not enter either price.
  const consoVOD = [
    video('older', 'LOCATION', 1, 0.1),
    null,
    video('newer', 'LOCATION', 3, 0.2),
    video('free', 'ACHAT', 2),
    video('of no kind', 'ABONNEMENT', 2, 9),
  ];

  function periods() {
    // The same period is returned for either counter; only the VOIP total differs, 4 for A and 7
    // for B.
    const given = setUp(({ idContract }) => ({
      consulterListePeriodeConsoFixe: {
        periode: [
          {
            dateDebut: '2026-03-01',
            consoFixeDetailleeVOIP: { montantTotalTTC: idContract === 'A' ? 4 : 7 },
            consoFixeDetailleeVOD: { consoVOD },
          },
        ],
      },
    }));
    const store = new ListePeriodesConsoFixeStore(given.root, given.kaleon);
    return { ...given, store, fetch: () => store.fetchListePeriodesConsoFixe(given.client) };
  }

  test('part its videos by kind, the latest first', async () => {
    const { store, fetch } = periods();
    await fetch();
    // In floating point 0.1 + 0.2 gives 0.30000000000000004, so an exact 0.3 requires the store to
    // round its sum.
    expect(store.rentVOD).toMatchObject({ data: [{ titre: 'newer' }, { titre: 'older' }], price: 0.3 });
    expect(store.boughtVOD).toMatchObject({ data: [{ titre: 'free' }], price: 0 });
    expect(store.boxVod).toBeNull();
  });

  test('have no price where a part of them failed', async () => {
    const { store, fetch, query } = periods();
    // Both parts are null and each has an error whose path leads to it, the 0 being the period's
    // index. The prices must then be `undefined`, since 0 would read as nothing spent.
    const period = { dateDebut: '2026-03-01', consoFixeDetailleeVOIP: null, consoFixeDetailleeVOD: null };
    const errors = ['VOIP', 'VOD'].map((type) => ({
      message: 'Service indisponible',
      path: ['consulterListePeriodeConsoFixe', 'periode', 0, `consoFixeDetaillee${type}`],
    }));
    query.mockResolvedValue(
      dropFailedItems({ data: { consulterListePeriodeConsoFixe: { periode: [period] } }, errors }),
    );
    await fetch();
    expect([store.voip.price, store.rentVOD.price, store.boughtVOD.price]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  });

  test('are asked for once per box and counter, and are that box’s alone', async () => {
    const { store, fetch, choose, asked } = periods();
    // The two fetches overlap, so the second must join or skip the requests under way rather than
    // repeat them.
    await Promise.all([fetch(), fetch()]);
    await fetch();
    choose('B');
    // Nothing was fetched for B yet: its price is 0, not the 4 that was loaded for A.
    expect(store.voip.price).toBe(0);
    await fetch();
    expect(store.voip.price).toBe(7);
    expect(asked()).toEqual(['A VOD', 'A VOIP', 'B VOD', 'B VOIP']);
  });

  test.each(failures)('are asked for again where the request %s', async (_name, failure) => {
    const { store, fetch, query, asked } = periods();
    // VOD is asked for first, so it takes this failure while VOIP gets its normal answer. The next
    // fetch then repeats VOD alone.
    query.mockImplementationOnce(failure);
    await fetch();
    expect(store.failed).toEqual({ vod: true, voip: false });
    await fetch();
    expect(store.failed).toEqual({ vod: false, voip: false });
    expect(asked()).toEqual(['A VOD', 'A VOIP', 'A VOD']);
  });

  test('stay on view while they are stale, and go at the sign-out', async () => {
    const { store, fetch, asked } = periods();
    await fetch();
    store.setStoreStatus(StoreStatus.STALE);
    expect(store.voip.price).toBe(4);
    await fetch();
    // Two counters, each asked for before and after the store went stale.
    expect(asked()).toHaveLength(4);
    store.reset();
    expect(store.voip.price).toBe(0);
  });
});
