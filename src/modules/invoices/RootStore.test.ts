import { stores as invoices } from '@/packages/invoices';
import type { RootStore as Stores } from '@/core/stores';
import { openForm } from '@/core/webview/openForm';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { loadInvoiceDetail } from './detail/loadInvoiceDetail';
import { getUserInvoices } from './openInvoices';
import { RootStore } from './RootStore';

const claire = '810010';
const hugo = '810020';
/** Owes something beside what is paid in instalments. */
const withPlan = '810100';
const operator = new Operator();
let stores: Stores;

const load = (idPerson: string) => {
  stores.authStore.setIdPersonne(idPerson);
  stores.authStore.setAuthToken(tokensOf(operator).issue(idPerson).accessToken);
  return getUserInvoices({ stores, idPerson, client: { query: jest.fn() } });
};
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
    expect(stores.invoicesStore).toMatchObject({ hadInvoices: true, hasError: false, amountDue: 24.99 });
    const { headers, body } = operator.journal.find(({ operation }) => operation === 'GetInvoices')!;
    expect(headers).toMatchObject({ 'x-source': 'ARDEX', 'x-graphql-scope': 'TARN_CARE@0.0.46' });
    expect(body).toContain('moratoires @include(if: false)');
  });

  test.each([
    ['factures.comptesFacturation.factures.lignes', true],
    ['rechercherDocuments', false],
    ['facturesImpayees.comptesFacturation.soldeLitige', false],
  ])('without the field %s, a line may lack its last invoice: %s', async (field, hasLostInvoices) => {
    const { failing } = customerNamed(operator, 'claire');
    failing.push(`consulterPersonne.${field}`);
    await load(claire);
    expect(stores.invoicesStore).toMatchObject({ hasError: false, hasLostInvoices });
  });

  test('a debt of which a part failed has no sum', async () => {
    const { failing } = customerNamed(operator, 'claire');
    failing.push('consulterPersonne.facturesImpayees.comptesFacturation.soldeLitige');
    await load(claire);
    expect(invoices.invoicesStore.unpaidInvoices?.comptesFacturation).toHaveLength(2);
    expect(stores.invoicesStore.amountDue).toBeUndefined();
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
    expect(stores.invoicesStore).toMatchObject({ hadInvoices: false, hasError: true, amountDue: undefined });
    expect(JSON.stringify(operator.journal)).not.toContain(claire);
  });

  test('a load that a sign-out overtakes leaves nothing', async () => {
    operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds: 50 });
    const loading = load(claire);
    while (!operator.journal.some(({ operation }) => operation === 'GetInvoices'))
      await new Promise((resolve) => setTimeout(resolve));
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

const unpaid = '810010100001';
const detail = () => stores.invoicesStore.invoiceDetailList.at(unpaid);

test.each(['GetInvoiceById', 'GetLetterings'])(
  'an invoice is no known debt when %s is refused',
  async (on) => {
    await load(claire);
    operator.switches.turn({ on, do: 'refusing' });
    await loadInvoiceDetail(stores, unpaid);
    expect([detail().hasFailed, detail().value?.shouldPay ?? false]).toEqual([true, false]);
    operator.switches.reset();
    await loadInvoiceDetail(stores, unpaid);
    expect(detail()).toMatchObject({ hasFailed: false, value: { due: 24.99, shouldPay: true } });
  },
);

test('what was paid of an invoice is known even where what is left to pay is not', async () => {
  await load(claire);
  const { failing } = customerNamed(operator, 'claire');
  failing.push('consulterPersonne.facturesImpayees');
  await loadInvoiceDetail(stores, unpaid);
  expect(detail()).toMatchObject({ hasFailed: true, value: { isComplete: false, isHistoryKnown: true } });
});

test('an invoice that was paid elsewhere is so at the next visit, and stays on view until then', async () => {
  await load(claire);
  await loadInvoiceDetail(stores, unpaid);
  const { sums } = customerNamed(operator, 'claire').billing.accounts[0]!;
  Object.assign(sums[1]!, { statutClient: 'PAYE', montantOuvert: 0 });
  detail().markStale();
  const visit = loadInvoiceDetail(stores, unpaid);
  expect(detail().value?.due).toBe(24.99);
  await visit;
  expect(detail().value).toMatchObject({ due: 0, shouldPay: false });
});

test('an invoice that was opened is known under its own id, until it is removed or another person signs in', async () => {
  await load(claire);
  const { invoicesStore } = stores;
  const known = () =>
    [unpaid, 'another'].map((id) => [
      invoicesStore.containsInvoiceDetail(id),
      invoicesStore.getInvoiceDetail(id)?.id,
    ]);
  const none = [false, undefined];
  const forgets = [() => invoicesStore.removeInvoiceDetail(unpaid), () => invoicesStore.resetUserInfo()];
  for (const forget of forgets) {
    await loadInvoiceDetail(stores, unpaid);
    invoicesStore.removeInvoiceDetail('another');
    expect(known()).toEqual([[true, unpaid], none]);
    forget();
    expect(known()).toEqual([none, none]);
  }
});

test('what the provider accepted is waited for by the next run too, until the list shows it', async () => {
  await load(claire);
  const paid = { personId: claire, accountId: '810010100', invoiceId: unpaid, sums: [unpaid], owed: 24.99 };
  openForm(stores.invoicesStore.cardPayments.forms, paid).accept();
  await new Promise((resolve) => setTimeout(resolve));
  stores = await operatorStores(operator);
  await load(claire);
  expect([stores.invoicesStore.amountDue, stores.invoicesStore.isSettling]).toEqual([0, true]);

  const { sums } = customerNamed(operator, 'claire').billing.accounts[0]!;
  Object.assign(sums[1]!, { statutClient: 'PAYE', montantOuvert: 0 });
  await load(claire);
  expect(stores.invoicesStore.cardPayments.forms.sentForms).toEqual([]);
});

test('what somebody paid for a whole account outlasts the visit of another person', async () => {
  await load(claire);
  const { forms } = stores.invoicesStore.cardPayments;
  openForm(forms, { personId: claire, accountId: '810010100', sums: [unpaid], owed: 24.99 }).send();
  await stores.resetUserInfo();
  await load(hugo);
  expect(forms.sentForms).toHaveLength(1);
});

test('whoever has just paid all but an instalment plan is not told that an invoice is still to be paid', async () => {
  await load(withPlan);
  const { cardPayments, dues } = stores.invoicesStore;
  const { sums } = dues!.find(({ amount }) => amount > 0)!;
  const paid = { personId: withPlan, accountId: '810100200', sums: [...sums], owed: 19.99 };
  openForm(cardPayments.forms, paid).accept();
  expect([stores.invoicesStore.amountDue, stores.notificationsStore.isDebtSettled]).toEqual([0, true]);

  // Once it is booked, the notices may still be older.
  const account = customerNamed(operator, 'thomas').billing.accounts.at(-1)!;
  for (const sum of account.sums) Object.assign(sum, { statutClient: 'PAYE', montantOuvert: 0 });
  stores.notificationsStore.list.markStale();
  await load(withPlan);
  expect([cardPayments.forms.sentForms, stores.notificationsStore.isDebtSettled]).toEqual([[], true]);
});

test.each([
  ['not told so beside an instalment plan', 'IMPAYE_AVEC_ECHEANCIER', true],
  ['told what else they owe', 'IMPAYE', false],
] as const)('whoever has just paid an invoice is %s', async (_, statutClient, isSettled) => {
  const account = customerNamed(operator, 'claire').billing.accounts[0]!;
  Object.assign(account.sums[2]!, { statutClient, montantOuvert: 20 });
  if (isSettled)
    account.instalmentPlan = { dateCreation: account.bills[0]!.dateFacturation, amounts: [10, 10] };
  await load(claire);
  expect(stores.notificationsStore.isDebtSettled).toBe(false);
  const paid = { personId: claire, accountId: account.id, invoiceId: unpaid, sums: [unpaid], owed: 24.99 };
  openForm(stores.invoicesStore.cardPayments.forms, paid).accept();
  expect(stores.notificationsStore.isDebtSettled).toBe(isSettled);
});

test('whoever has just paid is not told that they owe it while the invoices cannot be read', async () => {
  await load(claire);
  const paid = { personId: claire, accountId: '810010100', invoiceId: unpaid, sums: [unpaid], owed: 24.99 };
  openForm(stores.invoicesStore.cardPayments.forms, paid).accept();
  operator.switches.turn({ on: 'GetInvoices', do: 'failing' });
  await stores.invoicesStore.fetch();
  expect([stores.invoicesStore.amountDue, stores.invoicesStore.isSettling]).toEqual([0, true]);
});

test('notices are offered at every fifth opening', () => {
  const store = new RootStore({ traceError: jest.fn() });
  const answers = Array.from({ length: 10 }, store.getInvoiceDetailOpeningCount);
  expect(answers.flatMap((isOffered, index) => (isOffered ? index + 1 : []))).toEqual([5, 10]);
});
