import { answerFetch } from '@/testing/answerFetch';

import { Operator } from '../../../operator/operator';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { InvoicesFilterType } from './enums';
import { createInvoicesQuery } from './queries/createInvoicesQuery';
import type { InvoicesSelection } from './queries/createInvoicesQuery';
import {
  fetchDuplicateEligibility,
  fetchInvoiceById,
  fetchInvoices,
  fetchLetterings,
  postDuplicatesRequest,
} from './requests';
import { forget, setup } from './setup';

const claire = '810010';
const operator = new Operator();
const errorHandler = jest.fn();
const host = 'https://api.valmorin.example';

beforeEach(async () => {
  operator.reset();
  answerFetch(operator);
  errorHandler.mockClear();
  const { accessToken } = tokensOf(operator).issue(claire);
  await setup({ accessToken, personId: claire, config: { host }, errorHandler });
});
afterEach(forget);

const filter = (type: InvoicesFilterType, value: string) => ({ type, value });
const lastYear = String(new Date().getFullYear() - 1);
const { LINES, TYPES, YEARS } = InvoicesFilterType;

/** What came back: how many of each kind, and which parts were not asked for. */
async function ask(selection: InvoicesSelection) {
  const { data, errors } = await fetchInvoices({ personId: claire, n: 100, ...selection });
  expect(errors).toBeUndefined();
  const person = data!.consulterPersonne!;
  const bills = person.factures?.comptesFacturation?.flatMap(({ factures }) => factures ?? []);
  return {
    bills,
    manual: person.comptesFacturation?.items?.flatMap(
      ({ facturesManuelles }) => facturesManuelles?.items ?? [],
    ).length,
    purchases: person.rechercherDocuments?.documents?.length,
    rest: ['moratoires', 'facturesImpayees', 'contratsSignes'].filter((name) => name in person),
  };
}

const all = ['moratoires', 'facturesImpayees', 'contratsSignes'];

test.each<[string, InvoicesSelection, number | undefined, number | undefined, number | undefined, string[]]>([
  ['everything', {}, 45, 1, 2, all],
  [
    'what the caller knows left out',
    { skip: { moratories: true, contract: true } },
    45,
    1,
    2,
    ['facturesImpayees'],
  ],
  ['monthly invoices alone', { filters: [filter(TYPES, 'monthly')] }, 45, undefined, undefined, all.slice(1)],
  ['those of one line', { filters: [filter(LINES, '0639980103')] }, 6, 1, 2, all],
  ['given ones', { ids: ['810010100003', "'); DROP"] }, 1, undefined, undefined, ['contratsSignes']],
  ['none', { ids: [] }, 0, undefined, undefined, ['contratsSignes']],
])('asks for %s', async (_, selection, monthly, manual, purchases, rest) => {
  const { bills, ...others } = await ask(selection);
  expect(bills).toHaveLength(monthly!);
  expect(others).toEqual({ manual, purchases, rest });
});

test('asks for the invoices of some years', async () => {
  const { bills } = await ask({ filters: [filter(YEARS, lastYear), filter(LINES, '0199000104')] });
  expect(bills!.length).toBeGreaterThan(0);
  expect(new Set(bills!.map(({ dateFacturation }) => dateFacturation!.slice(0, 4)))).toEqual(
    new Set([lastYear]),
  );
});

test('a value stays a value, whatever it holds', () => {
  const query = createInvoicesQuery({ filters: [filter(LINES, `06' OR id != '"\\`)] });
  expect(query).toContain(
    String.raw`factures @SPL(query: "((lignes.numeroLigne = '06'' OR id != ''\"\\'))")`,
  );
});

test('a billing account tells whether its day may change, except to the application', () => {
  const asks = (isArdex?: boolean) =>
    createInvoicesQuery({ isArdex }).includes('eligibiliteChangementCycleFacturation');
  expect([asks(), asks(true)]).toEqual([true, false]);
});

test('one invoice comes with its account, and with the payments that settled it', async () => {
  const id = '810010100002';
  const { data } = await fetchInvoiceById({ id, personId: claire });
  const { factures, situationFinanciere } = data!.consulterPersonne!;
  expect(
    factures?.comptesFacturation?.map((account) => account.factures?.map((invoice) => invoice.id)),
  ).toEqual([[id], []]);
  expect(situationFinanciere?.comptesFacturation?.[0]?.paymentAction).toEqual([
    { action: '/comptes-facturation/810010100/demandes-paiement' },
  ]);

  const letterings = await fetchLetterings({ personId: claire, ids: [id, `${id}E`] });
  const [account] = letterings.data!.consulterPersonne!.situationFinanciere!.comptesFacturation!;
  expect(account!.objetsPaiement!.map((payment) => payment.lettrages?.items?.[0]?.montantLettre)).toEqual([
    68.44, 25,
  ]);
});

test('whoever set the package up is told what went wrong', async () => {
  operator.switches.turn({ on: 'GetInvoices', do: 'partial' });
  await fetchInvoices({ personId: claire, n: 1 });
  expect(errorHandler).toHaveBeenLastCalledWith({ graphQLErrors: [expect.objectContaining({ path: [] })] });
  operator.switches.turn({ on: 'GetInvoices', do: 'failing' });
  await expect(fetchInvoices({ personId: claire, n: 1 })).rejects.toThrow('500');
  expect(errorHandler).toHaveBeenLastCalledWith({ networkError: expect.any(Error) });
});

test('after a sign-out nothing is asked', async () => {
  forget();
  await expect(fetchInvoices({ personId: claire, n: 1 })).rejects.toThrow('not set up');
  expect(operator.journal).toEqual([]);
});

test('duplicates are ordered in the name of the person', async () => {
  const { accessToken } = tokensOf(operator).issue(claire);
  await setup({ accessToken, personId: claire, config: { host } });
  globalThis.fetch = jest.fn(
    async () => new Response('{"eligible":false}', { status: 409, statusText: 'Conflict' }),
  );
  await expect(fetchDuplicateEligibility('/duplicatas')).resolves.toEqual({ eligible: false });
  await expect(postDuplicatesRequest('/duplicatas', { ids: ['1'] })).rejects.toThrow('Conflict');
  globalThis.fetch = jest.fn(async () => new Response('<!doctype html><title>Hôtel</title>'));
  await expect(postDuplicatesRequest('/duplicatas', { ids: ['1'] })).rejects.toThrow('A web page');
  expect(globalThis.fetch).toHaveBeenLastCalledWith(
    expect.stringMatching(/api\.valmorin\.example\/duplicatas$/),
    {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', authorization: `Bearer ${accessToken}` },
      body: '{"ids":["1"]}',
    },
  );
});
