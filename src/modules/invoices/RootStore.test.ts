import { stores as invoices } from '@/packages/invoices';
import type { RootStore as Stores } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { customersOf } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import type { InvoiceDetail } from './detail/InvoiceDetail';
import { loadInvoiceDetail } from './detail/useInvoiceDetail';
import { getUserInvoices } from './openInvoices';
import { RootStore } from './RootStore';

const claire = '810010';
const hugo = '810020';
const operator = new Operator();
let stores: Stores;

const load = (idPerson: string) => {
  stores.authStore.setIdPersonne(idPerson);
  stores.authStore.setAuthToken(tokensOf(operator).issue(idPerson).accessToken);
  return getUserInvoices({ stores, idPerson, client: { query: jest.fn() } });
};
const detail = (due: number, ...sumIds: string[]) =>
  ({ due, paymentElements: sumIds.map((id) => ({ id })) }) as InvoiceDetail;
const lastInvoices = () => Object.values(stores.homeStore.lastInvoices).flat();

beforeEach(async () => {
  operator.reset();
  localStorage.clear();
  stores = await operatorStores(operator);
});
afterEach(() => stores.resetUserInfo());

describe('after a sign-in', () => {
  test('the home screen knows the last invoices, and the list what it can be narrowed to', async () => {
    await expect(load(claire)).resolves.toBe(true);
    expect(lastInvoices()).toHaveLength(20);
    expect(lastInvoices()[0]).toMatchObject({ amount: 68.44, lines: expect.arrayContaining(['0639980101']) });
    expect(invoices.filtersStore.types.map(({ value }) => value)).toEqual(['monthly', 'manual', 'purchase']);
    expect(stores.invoicesStore).toMatchObject({ hadInvoices: true, hasError: false });
    const { headers, body } = operator.journal.find(({ operation }) => operation === 'GetInvoices')!;
    expect(headers).toMatchObject({ 'x-source': 'ARDEX', 'x-graphql-scope': 'TARN_CARE@0.0.46' });
    expect(body).toContain('moratoires @include(if: false)');
  });

  test('the next person finds nothing of the last one, even when their own invoices fail', async () => {
    await load(claire);
    await stores.resetUserInfo();
    operator.journal = [];
    operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
    await expect(load(hugo)).resolves.toBe(false);
    expect([lastInvoices(), invoices.invoicesStore.invoices, invoices.filtersStore.filters]).toEqual([
      [],
      [],
      [],
    ]);
    expect(stores.invoicesStore).toMatchObject({ hadInvoices: false, hasError: true });
    expect(JSON.stringify(operator.journal)).not.toContain(claire);
  });

  test('a load that a sign-out overtakes leaves nothing', async () => {
    operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds: 50 });
    const loading = load(claire);
    while (!operator.journal.length) await new Promise((resolve) => setTimeout(resolve));
    await stores.resetUserInfo();
    await expect(loading).resolves.toBe(false);
    expect([lastInvoices(), invoices.filtersStore.filters, stores.invoicesStore.hadInvoices]).toEqual([
      [],
      [],
      false,
    ]);
  });
});

test('what the filters leave is asked for, and an empty list is no reason to forget that there were invoices', async () => {
  await load(hugo);
  invoices.filtersStore.setFilters([], [1999], [], true);
  invoices.filtersStore.toggle('1999');
  invoices.filtersStore.save();
  await stores.invoicesStore.fetch();
  expect(invoices.invoicesStore.displayInvoices).toEqual({});
  expect(stores.invoicesStore.hadInvoices).toBe(true);
});

test('an opened invoice is kept once, in its place', () => {
  const store = new RootStore();
  store.addInvoiceDetail('1', detail(1));
  store.addInvoiceDetail('2', detail(2));
  store.addInvoiceDetail('1', detail(3));
  expect(store.invoiceDetailList.map(({ idInvoice }) => idInvoice)).toEqual(['1', '2']);
  expect(store.getInvoiceDetail('1')).toEqual(detail(3));
  store.removeInvoiceDetail('1');
  expect([store.containsInvoiceDetail('1'), store.containsInvoiceDetail('2')]).toEqual([false, true]);
});

test('a payment drops each invoice that it settles, also by an instalment alone', () => {
  const store = new RootStore();
  store.addInvoiceDetail('1', detail(1, '1'));
  store.addInvoiceDetail('2', detail(2, '2E', '2'));
  store.addInvoiceDetail('3', detail(3, '3'));
  store.notePayment(['1', '2E']);
  expect(store.invoiceDetailList.map(({ idInvoice }) => idInvoice)).toEqual(['3']);
});

test.each(['GetInvoiceById', 'GetLetterings'])('an invoice is not cached when %s is refused', async (on) => {
  await load(claire);
  operator.switches.turn({ on, do: 'refusing' });
  await loadInvoiceDetail(stores, '810010100001');
  expect(stores.invoicesStore.invoiceDetailList).toEqual([]);
  operator.switches.reset();
  await loadInvoiceDetail(stores, '810010100001');
  expect(stores.invoicesStore.getInvoiceDetail('810010100001')).toMatchObject({
    due: 24.99,
    shouldPay: true,
  });
});

test('a cached invoice is dropped once the list says that it was paid elsewhere', async () => {
  await load(claire);
  await loadInvoiceDetail(stores, '810010100000');
  await loadInvoiceDetail(stores, '810010100001');
  const { sums } = customersOf(operator).find(({ idPersonne }) => idPersonne === claire)!.billing
    .accounts[0]!;
  Object.assign(sums[1]!, { statutClient: 'PAYE', montantOuvert: 0 });
  await load(claire);
  expect(stores.invoicesStore.invoiceDetailList.map(({ idInvoice }) => idInvoice)).toEqual(['810010100000']);
});

test('notices are offered at every fifth opening', () => {
  const store = new RootStore();
  const answers = Array.from({ length: 10 }, store.getInvoiceDetailOpeningCount);
  expect(answers.flatMap((isOffered, index) => (isOffered ? index + 1 : []))).toEqual([5, 10]);
});
