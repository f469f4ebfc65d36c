import { runInAction } from 'mobx';

import { dropFailedItems } from '@/core/gateway/failedItems';
import { stores } from '@/packages/invoices';

import { getDebts, getDues, isDebtLost, leftOf } from './debts';

const owing = (soldeLitige: number, ...open: number[]) =>
  runInAction(() => {
    const objetsPaiement = open.map((montantOuvert, index) => ({ id: String(index + 1), montantOuvert }));
    const soldeImpaye = open.reduce((sum, amount) => sum + amount, 0);
    const facturesImpayees = { comptesFacturation: [{ soldeImpaye, soldeLitige, objetsPaiement }] };
    stores.invoicesStore.response = { loading: false, data: { consulterPersonne: { facturesImpayees } } };
  });

test.each([
  ['the whole sum, where nothing is contested', [0, 30, 20], { amount: 30, disputed: 0 }],
  ['what it alone leaves beside a contested part', [12, 30], { amount: 18, disputed: 12 }],
  ['nobody knows how much, where any of several may be contested', [12, 30, 20], undefined],
  ['nothing, where all of it is contested', [50, 30, 20], { amount: 0, disputed: 30 }],
  ['nothing that is known, where it is not overdue', [0], undefined],
])('an invoice asks for %s', (_, [contested, ...open], left) => {
  owing(contested!, ...open);
  expect(leftOf({ id: '1' })).toEqual(left);
});

test('what could not be read of one account leaves the debt of another as it is, but no sum of all', () => {
  const accountOf = (id: string, soldeLitige: number | null) => ({
    id,
    soldeImpaye: 30,
    soldeLitige,
    objetsPaiement: [{ id: `F${id}`, montantOuvert: 30 }],
  });
  const facturesImpayees = { comptesFacturation: [accountOf('1', 0), accountOf('2', null)] };
  const path = ['consulterPersonne', 'facturesImpayees', 'comptesFacturation', 1, 'soldeLitige'];
  const answer = dropFailedItems({
    data: { consulterPersonne: { facturesImpayees } },
    errors: [{ message: 'Indisponible', path }],
  });
  runInAction(() => (stores.invoicesStore.response = { ...answer, loading: false }));
  expect(['1', '2'].map(isDebtLost)).toEqual([false, true]);
  expect(['F1', 'F2'].map((id) => leftOf({ id })?.amount)).toEqual([30, undefined]);
  expect([getDebts()?.map(({ idAccount }) => idAccount), getDues()]).toEqual([['1'], undefined]);
});

test('what is to be paid now comes before an agreement to pay in instalments', () => {
  const accounts = [
    { id: '1', soldeImpaye: 40, soldeMoratoire: 40 },
    { id: '2', soldeImpaye: 30, soldeMoratoire: 0 },
  ];
  const facturesImpayees = { comptesFacturation: accounts };
  runInAction(() => {
    stores.invoicesStore.response = { loading: false, data: { consulterPersonne: { facturesImpayees } } };
  });
  expect(getDebts()?.map(({ idAccount }) => idAccount)).toEqual(['2', '1']);
});
