import { addEuros } from '@/core/utils/money';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import type { Sum } from '../../../operator/people/billing';
import { customersOf } from '../../../operator/people/customers';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { loadInvoiceDetail } from './detail/loadInvoiceDetail';
import { getUserInvoices } from './openInvoices';
import { requestForm } from './payment/requestForm';
import { leftOf } from './unpaid/debts';

const idPerson = '810010';
const idInvoice = '810010100002';

/** Two months ago, 68.44 euros were billed, and an instalment of 25 euros with them. */
async function invoiceWith(usage: Partial<Sum>, instalment: Partial<Sum>) {
  const operator = new Operator();
  const stores = await operatorStores(operator);
  const { sums } = customersOf(operator).find(({ idPersonne }) => idPersonne === idPerson)!.billing
    .accounts[0]!;
  // Nothing else is owed.
  for (const sum of sums) Object.assign(sum, { statutClient: 'PAYE', montantOuvert: 0 });
  const own = sums.filter(({ id }) => id.startsWith(idInvoice));
  for (const [index, changes] of [usage, instalment].entries()) {
    const sum = own[index]!;
    Object.assign(sum, { montantOuvert: sum.montantInitial, ...changes });
  }
  stores.authStore.setIdPersonne(idPerson);
  stores.authStore.setAuthToken(tokensOf(operator).issue(idPerson).accessToken);
  await getUserInvoices({ stores, idPerson, client: { query: jest.fn() } });
  await loadInvoiceDetail(stores, idInvoice);
  return { detail: stores.invoicesStore.getInvoiceDetail(idInvoice)!, stores };
}

const overdue = { statutClient: 'IMPAYE' } as const;
const pending = { statutClient: 'A_REGLER' } as const;
const debited = { statutClient: 'PRELEVEMENT_EN_COURS' } as const;
const paid = { statutClient: 'PAYE', montantOuvert: 0 } as const;

test.each<[string, Partial<Sum>, Partial<Sum>, number, number]>([
  ['wholly overdue', overdue, overdue, 93.44, 0],
  ['with a contested instalment', overdue, { ...overdue, montantLitige: 25 }, 68.44, 25],
  ['with nothing but its instalment to pay', { ...overdue, montantLitige: 68.44 }, overdue, 25, 68.44],
  [
    'contested in part on both sides',
    { ...overdue, montantLitige: 8.4 },
    { ...overdue, montantLitige: 5 },
    80.04,
    13.4,
  ],
  ['with an instalment that is being debited', overdue, debited, 68.44, 0],
  ['that is being debited but for its instalment', debited, overdue, 25, 0],
  ['with an instalment that is not overdue yet', overdue, pending, 93.44, 0],
  ['of which the instalment is paid', overdue, paid, 68.44, 0],
])('an invoice %s asks for what the bank charges', async (_, usage, instalment, amount, disputed) => {
  const { detail, stores } = await invoiceWith(usage, instalment);
  const { accountId, paymentAction, payableElements: paymentElements } = detail;
  const form = await requestForm(stores, { accountId, paymentAction: paymentAction!, paymentElements });
  expect(form).toMatchObject({ body: expect.stringContaining(`montant=${amount.toFixed(2)}`) });
  expect(detail).toMatchObject({ amount, disputed, shouldPay: true });
  // The list may leave it open, and never tells another sum.
  expect([amount, undefined]).toContain(leftOf({ id: idInvoice })?.amount);
});

test.each<[string, Partial<Sum>, Partial<Sum>]>([
  ['contested', { ...overdue, montantLitige: 68.44 }, { ...overdue, montantLitige: 25 }],
  ['being debited', debited, debited],
  ['contested, or being debited', { ...overdue, montantLitige: 68.44 }, debited],
])('an invoice of which all is %s asks for nothing', async (_, usage, instalment) => {
  const { detail } = await invoiceWith(usage, instalment);
  expect(detail).toMatchObject({ amount: 0, shouldPay: false });
  expect(detail.due).toBe(addEuros([68.44, 25]));
});
