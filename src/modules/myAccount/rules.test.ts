/*
 * Checks the functions that group addresses, orders and payment lines, on small inputs written out
 * in the tests. Entries that must be left out stand among those to keep, and the expected arrays
 * fix the order of the results as well as their content.
 */
import { groupByIban } from './payment/groupByIban';
import {
  groupBillingAddresses,
  groupInstallAddresses,
  isListed,
  numbersByAccount,
  withSignedContract,
} from './rules';

/**
 * Some items below hold a copy, `{ ...lyon }`, so addresses have to be matched by content and not
 * by reference.
 */
const lyon = { rue: 'rue des Lilas', ville: 'Lyon' };
const paris = { rue: 'rue du Four', ville: 'Paris' };

test('accounts at one address give one entry, found by the id that an item contains', () => {
  const billed = (numeroTel: string | null, account: string) => ({
    numeroTel,
    _linksList: [{ href: `/comptes-facturation/${account}` }],
  });
  const accounts = numbersByAccount([
    billed('1', 'A1'),
    billed('2', 'B2'),
    billed('3', 'C3'),
    billed('4', 'A1'),
    billed(null, 'A1'),
    { numeroTel: '5', _linksList: [] },
  ]);
  // `CF-A1` belongs to `A1` because it contains it. The items run from `C3` to `A1` on purpose:
  // the result follows the accounts, so Lyon has 1 and 4 from `A1` before 3 from `C3`.
  const items = [
    { id: 'CF-C3', adresseFacturation: { ...lyon } },
    { id: 'CF-B2', adresseFacturation: paris },
    { id: 'CF-A1', adresseFacturation: lyon },
  ];
  expect(groupBillingAddresses(accounts, items)).toEqual([
    { address: lyon, phoneNumber: ['1', '4', '3'] },
    { address: paris, phoneNumber: ['2'] },
  ]);
  expect(accounts.get('A1')).toEqual(['1', '4']);
});

test('installation addresses are those of active lines that have one', () => {
  expect(
    groupInstallAddresses([
      { numeroTel: '1', statut: 'ACTIVE', adresseInstallation: lyon },
      { numeroTel: '2', statut: 'RESILIEE', adresseInstallation: paris },
      { numeroTel: '3', statut: 'ACTIVE', adresseInstallation: null },
      { numeroTel: '4', statut: 'ACTIVE', adresseInstallation: { ...lyon } },
    ]),
  ).toEqual([{ adresseInstallation: lyon, numbers: ['1', '4'] }]);
});

test('an order is listed with a contract and a document, unless cancelled; the signed contract comes last', () => {
  // The `noReference` inside is what gives an order its contract; the order with `[{}]` has a
  // purchase but no such reference.
  const offresAchetees = [{ contexteContractuel: { contratServices: { noReference: '1' } } }];
  const { documents, orders } = withSignedContract({
    documents: [
      { idDocument: 'signed', typeDocument: 'CONTRAT_TKO' },
      ...['plain', 'cancelled', 'no contract'].map((idCommande) => ({ commande: { idCommande } })),
    ],
    orders: [
      { id: 'plain', offresAchetees },
      { id: 'cancelled', offresAchetees, statut: 'ANNULE' },
      { id: 'no contract', offresAchetees: [{}] },
      { id: 'no document', offresAchetees },
    ],
  });
  // `cancelled` fails by its status and the other two lack what their ids say. `signed` wasn't
  // among the orders passed in: `withSignedContract` added it from the document.
  expect(orders.filter((order) => isListed(order, documents)).map(({ id }) => id)).toEqual([
    'plain',
    'signed',
  ]);
});

test('lines are grouped by bank account, with the mode of the first', () => {
  // The id is also the last digit of the number, so a line can be traced in the result: id 1 gives
  // `+33639980001`, shown as `06 39 98 00 01`.
  const paid = (id: string, modePaiement: string | null, iban?: string) => ({
    id,
    numeroTel: `+3363998000${id}`,
    compteFacturation: { modePaiement, compteBancaire: { iban } },
  });
  const items = [
    paid('1', 'CHEQUE'),
    paid('2', 'PRELEVEMENT', 'FR1'),
    paid('3', 'PRELEVEMENT'),
    paid('4', 'PRELEVEMENT', 'FR1'),
    paid('5', null, 'FR1'),
    paid('6', 'PRELEVEMENT', 'FR2'),
  ];
  expect(groupByIban(items, items.slice(0, 5))).toEqual([
    { modePaiement: 'CHEQUE', lines: ['06 39 98 00 01', '06 39 98 00 03'] },
    { modePaiement: 'PRELEVEMENT', lines: ['06 39 98 00 02', '06 39 98 00 04'] },
  ]);
});
