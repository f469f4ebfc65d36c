/*
 * Checks `InvoicesStore` in two ways: the package's shared store is run against a simulated
 * operator that answers `fetch`, and stores built on the spot are given canned answers where the
 * exact shape of a response matters. The operator and the shared store outlive each test, so the
 * hooks reset the one, sign in again and forget the person afterwards. Switches on the operator
 * make a request fail, be refused or come late.
 */
import { answerFetch } from '@/testing/answerFetch';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { InvoicesFilterType, InvoicesOrder } from './enums';
import { InvoicesStore } from './InvoicesStore';
import { forget, setup } from './setup';
import { stores } from './stores';
import type { InvoiceFilter, InvoicesAnswer } from './types';

const claire = '810010';
const hugo = '810020';
const operator = new Operator();
const { invoicesStore } = stores;

/**
 * The page size of 20 set here is what the row counts in the tests below rest on.
 */
const signIn = (personId: string) =>
  setup({
    accessToken: tokensOf(operator).issue(personId).accessToken,
    personId,
    config: { host: 'https://api.valmorin.example' },
    displayInvoicesPerPage: 20,
  });

/**
 * Flattens the months back into one list, in display order and limited to the pages on view.
 */
const shown = () => Object.values(invoicesStore.displayInvoices).flat();
const monthly: InvoiceFilter = {
  type: InvoicesFilterType.TYPES,
  value: 'monthly',
  selected: true,
  active: true,
};

beforeEach(async () => {
  operator.reset();
  answerFetch(operator);
  await signIn(claire);
});
afterEach(forget);

describe('the list', () => {
  test('shows page after page, the latest month first', async () => {
    await invoicesStore.fetch({ personId: claire });
    // The key is written as the list groups its months, such as "mars 2024". The fixed time zone
    // keeps the expectation independent of the machine's own.
    expect(Object.keys(invoicesStore.displayInvoices)[0]).toBe(
      new Date().toLocaleDateString('fr-FR', { month: 'long', year: 'numeric', timeZone: 'Europe/Paris' }),
    );
    const pages = [];
    // The limit grows from 20 to 40 to 60, and the loop stops at 60 because the total is no longer
    // above it.
    while (invoicesStore.canShowMore) {
      pages.push(shown().length);
      await invoicesStore.showMore();
    }
    // The last count is added here, since the loop ends before it could record it.
    expect([...pages, shown().length]).toEqual([20, 40, 48]);
    const dates = shown().map(({ date }) => Date.parse(date!));
    // `toSorted` makes a copy. Sorting in place would compare the array with itself and pass
    // whatever the order.
    expect(dates).toEqual(dates.toSorted((a, b) => b - a));
  });

  test('tells what can be chosen, and how the invoices stand', async () => {
    await invoicesStore.fetch({ personId: claire });
    // The order is the store's own list of kinds, less those whose total is 0.
    expect(invoicesStore.types).toEqual(['monthly', 'manual', 'purchase']);
    expect(invoicesStore.years[0]).toBe(new Date().getFullYear());
    expect(invoicesStore.lastYears).toHaveLength(3);
    expect(invoicesStore.lines).toContain('0199000104');
    // Searches the first page only, as no other is requested in this test.
    const row = (id: string) => shown().find((invoice) => invoice.id === id);
    expect(row('810010100001')).toMatchObject({ status: 'unpaid', amount: 68.44, paymentType: 'AUTRE' });
    expect(row('810010200000')).toMatchObject({ status: 'in-progress', lines: ['0199000104', '0199000105'] });
    expect(row('7001')).toMatchObject({
      productName: 'Nova 12, 256 Go',
      purchaseType: 'invoice',
      status: '',
    });
  });
});

describe('what comes late, or not at all', () => {
  test('a page that did not come is not counted, and what is on view stays', async () => {
    await invoicesStore.fetch({ personId: claire });
    operator.switches.turn({ on: 'GetInvoices', do: 'failing' });
    await invoicesStore.showMore();
    expect(invoicesStore.httpError?.message).toContain('500');
    // `show` goes up only after a successful load, so the next attempt asks for the second page
    // again.
    expect([invoicesStore.show, shown().length, invoicesStore.loading]).toEqual([1, 20, false]);
    invoicesStore.reset();
    expect([invoicesStore.httpError, shown().length]).toEqual([null, 20]);
  });

  test('a page that is refused leaves the rows on view', async () => {
    await invoicesStore.fetch({ personId: claire });
    operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
    await invoicesStore.showMore();
    // Rows are on view, so the failure can only come from `httpError`: the refused answer was
    // judged worse than the one held and did not replace it.
    expect([invoicesStore.hasFailed, invoicesStore.show, shown().length]).toEqual([true, 1, 20]);
  });

  test('an error on the monthly invoices alone is a failure, and replaces none that are known', async () => {
    // The amount can't be read as a number, which the last expectation of this test relies on: the
    // row stays, without an amount.
    const factures = { comptesFacturation: [{ factures: [{ id: '1', mntTotFacture: 'abc' as never }] }] };
    // The purchases did come, as an empty list, so the answer isn't empty as a whole.
    const lost = {
      data: { consulterPersonne: { factures: null, rechercherDocuments: { documents: [] } } },
      errors: [{ message: 'Indisponible', path: ['consulterPersonne', 'factures'] }],
    };
    const answers = [lost, { data: { consulterPersonne: { factures } } }, lost];
    // Each fetch takes the next answer off the queue, and the loop below ends once it is used up.
    const store = new InvoicesStore(async () => answers.shift()!, '2019-03-10');
    const states = [];
    while (answers.length > 0) {
      await store.fetch({ personId: claire });
      states.push([store.hasFailed, store.invoices.length]);
    }
    // The third fetch fails like the first, but keeps the invoice that the second one brought.
    expect(states).toEqual([
      [true, 0],
      [false, 1],
      [true, 1],
    ]);
    expect(store.invoices[0]?.amount).toBeUndefined();
  });

  test('purchases that fail leave the others current, and stay on view; a document is no loss of its invoice', async () => {
    const errorAt = (...path: (string | number)[]) => [{ message: '', path: ['consulterPersonne', ...path] }];
    const listed = (id: string) => ({ comptesFacturation: [{ factures: [{ id }] }] });
    const purchases = { documents: [{ idDocument: 7 }] };
    // Leads to the document of the first invoice, not to the invoice itself, so the list still
    // counts as whole.
    const document = ['comptesFacturation', 0, 'factures', 0, 'facturePDF'];
    const answers = [
      {
        data: { consulterPersonne: { factures: listed('1'), rechercherDocuments: purchases } },
        errors: errorAt('factures', ...document),
      },
      {
        data: { consulterPersonne: { factures: listed('2'), rechercherDocuments: null } },
        errors: errorAt('rechercherDocuments'),
      },
    ];
    const store = new InvoicesStore(async () => answers.shift()!, '2019-03-10');
    await store.fetch({ personId: claire });
    expect([store.isPartial, store.invoices.map(({ id }) => id)]).toEqual([false, ['1', '7']]);
    store.markStale();
    // Without a person or filters it asks for the same list again, which is what lets known
    // purchases be carried over.
    await store.fetch();
    // Invoice 2 takes the place of 1, while purchase 7 is kept from the first answer because its
    // list failed in the second.
    expect([store.isPartial, store.invoices.map(({ id }) => id)]).toEqual([true, ['2', '7']]);
    // A partial answer still ends the fetch without an `httpError`, and that clears the mark.
    expect(store.isOutdated).toBe(false);
  });

  test.each([
    ['comptesFacturation.items.contratsPayes', false],
    ['factures._linksList', false],
    ['factures.comptesFacturation.factures.lignes.rubriques', false],
    ['factures.comptesFacturation.factures.lignes', true],
  ])('without the field %s the list lacks something: %s', async (field, isPartial) => {
    await invoicesStore.fetch({ personId: claire });
    const { failing } = customerNamed(operator, 'claire');
    failing.push(`consulterPersonne.${field}`);
    await invoicesStore.fetch();
    // `expect.any(Number)` requires that errors were reported in each case, even where the list
    // counts as complete.
    expect([invoicesStore.isPartial, invoicesStore.errors?.length, invoicesStore.httpError]).toEqual([
      isPartial,
      expect.any(Number),
      null,
    ]);
  });

  test('the answer to the last request holds, whichever comes first', async () => {
    await invoicesStore.fetch({ personId: claire });
    operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds: 60 });
    const more = invoicesStore.showMore();
    // The first fetch is one entry in the journal. Waiting for the second makes sure that the
    // request for more was received while the switch was slow, before the reset lets the next one
    // be quick.
    while (operator.journal.length < 2) await new Promise((resolve) => setTimeout(resolve));
    operator.switches.reset();
    await invoicesStore.fetch({ filters: [monthly] });
    await more;
    // `show` is still 1: the late page was dropped, and so not counted either.
    expect([invoicesStore.types, shown().length, invoicesStore.show]).toEqual([['monthly'], 20, 1]);
  });

  test('nothing of somebody who left comes back, nor is asked for', async () => {
    await invoicesStore.fetch({ personId: claire });
    // Left pending on purpose, so that the person is forgotten while the request is under way.
    const late = invoicesStore.fetch();
    forget();
    await late;
    await invoicesStore.fetch();
    expect(invoicesStore.httpError?.message).toBe('Must provide a person id');
    expect([shown(), invoicesStore.canShowMore, invoicesStore.loading]).toEqual([[], false, false]);
    await signIn(hugo);
    operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
    await invoicesStore.fetch({ personId: hugo });
    // With nothing held before, a refusal isn't worse than what is there. It is stored as the
    // response, so its errors can be read, unlike a refusal that comes while rows are on view.
    expect([shown(), invoicesStore.errors, invoicesStore.data]).toEqual([[], [expect.anything()], undefined]);
  });

  test('another person without a sign-out between them sees their own', async () => {
    invoicesStore.contracts = [{ id: '81001001' }];
    await invoicesStore.fetch({ personId: claire });
    await signIn(hugo);
    // Signing in is enough to clear the rows and the contracts handed over for the previous
    // person, before any fetch.
    expect([shown(), invoicesStore.hasContract]).toEqual([[], false]);
    await invoicesStore.fetch({ personId: hugo });
    expect(new Set(shown().flatMap(({ lines }) => lines))).toEqual(new Set(['0639980201']));
  });
});

describe('rows', () => {
  const show = async (person: InvoicesAnswer['consulterPersonne'], order = InvoicesOrder.DESC) => {
    const store = new InvoicesStore(async () => ({ data: { consulterPersonne: person } }), '2019-03-10');
    store.order = order;
    await store.fetch({ personId: claire });
    return store;
  };
  // Puts the invoices in a single account, C1, whose id is expected again in the `duplicate` of a
  // row.
  const bills = (...factures: object[]) => ({ comptesFacturation: [{ id: 'C1', factures }] });
  const mixed = {
    factures: bills(
      { id: 'old', dateFacturation: '2023-12-05', soldeApresFacture: 0, mntTotFacture: 30 },
      { id: 'undated' },
      { id: 'new', dateFacturation: '2024-03-05' },
    ),
    rechercherDocuments: { documents: [{ idDocument: 7, dateCreation: '2024-03-05' }] },
  };

  // Undated rows come last in both directions. The two rows of 5 March 2024 also keep their order,
  // monthly before purchase, instead of being reversed.
  test.each([
    [InvoicesOrder.DESC, { 'mars 2024': ['new', '7'], 'décembre 2023': ['old'], '': ['undated'] }],
    [InvoicesOrder.ASC, { 'décembre 2023': ['old'], 'mars 2024': ['new', '7'], '': ['undated'] }],
  ])('in order %s', async (order, months) => {
    const { displayInvoices } = await show(mixed, order);
    const ids = Object.entries(displayInvoices).map(([month, rows]) => [month, rows.map(({ id }) => id)]);
    // Compared as entries because `toEqual` ignores the order of an object's keys, and the order
    // of the months is the point here.
    expect(ids).toEqual(Object.entries(months));
  });

  test('an invoice that leaves nothing to pay shows what it came to', async () => {
    const { invoices } = await show(mixed);
    // `invoices` isn't sorted, so the oldest comes first here simply because it was answered
    // first.
    expect(invoices[0]).toMatchObject({ id: 'old', amount: 30, duplicate: { idCompte: 'C1' } });
  });

  test('a box’s old invoice is paid, and names the line that is paired with it', async () => {
    // It is dated before the 2019-03-10 given to the store and carries neither a balance nor a
    // payment, yet is expected to be paid.
    const old = { id: 'old', dateFacturation: '2018-11-20', lignes: [{ numeroLigne: '0199000104' }] };
    // The number has to match the invoice's line across two notations, +33199000104 and
    // 0199000104, before the paired one can be added.
    const contract = {
      id: '1',
      typeLigne: 'FIXE',
      numeroTel: '+33199000104',
      contratAppaireSarvo: { id: '2', numeroTel: '0639980109' },
    };
    const { invoices } = await show({ factures: bills(old), contratsUtilises: { items: [contract] } });
    expect(invoices).toMatchObject([{ status: 'paid', lines: ['0199000104', '0639980109'] }]);
  });
});
