import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Service, stateAppFlow } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { getRouteName, goBack, navigate, navigateUnchecked } from '@/navigation/navigate';
import { stores as invoices } from '@/packages/invoices';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';
import { showApplication } from '@/testing/showApplication';

import { Operator } from '../../../../operator/operator';
import { tokensOf } from '../../../../operator/signOn/Tokens';
import { getUserInvoices } from '../openInvoices';

const [claire, hugo, nadia, thomas] = ['810010', '810020', '810070', '810100'];
const incitation = 'Activer les notifications';
const unavailable = 'Ces informations sont indisponibles';
const lastYear = String(new Date().getFullYear() - 1);
const operator = new Operator();
let stores: RootStore;

beforeEach(async () => {
  operator.reset();
  localStorage.clear();
  stores = await operatorStores(operator);
  const infos = { stored: true, strong: false, needToBeUpdated: false };
  stores.biometryStore.setBiometricValueInfos(Service.REFRESH_TOKEN, infos);
  stores.appFlowStore.setSplashHidden();
});
afterEach(() => act(() => stores.resetUserInfo()));

function signIn(idPerson: string) {
  stores.authStore.setIdPersonne(idPerson);
  stores.authStore.setAuthToken(tokensOf(operator).issue(idPerson).accessToken);
}

function load(idPerson: string) {
  signIn(idPerson);
  return getUserInvoices({ stores, idPerson, client: { query: jest.fn() } });
}

const answered = () => waitFor(() => expect(invoices.invoicesStore.loading).toBe(false));
const pause = (milliseconds = 5) => act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));

async function visit() {
  act(() => navigate('Invoices'));
  // The placeholder has the title twice: whoever looks for a single one waits until the invoices are there.
  await screen.findAllByText('Mes factures', { includeHiddenElements: true });
  await pause();
}

async function open(idPerson?: string, appFlowState = stateAppFlow.USER_WITH_DATA) {
  if (idPerson) await load(idPerson);
  await showApplication(stores, { isAuthent: true, appFlowState });
  await pause();
  await visit();
}

async function press(text: string) {
  fireEvent.press(await screen.findByText(text));
  await pause();
  await answered();
}

async function filterBy(choice: string) {
  await press('Filtrer');
  await press(choice);
  await press('Afficher les factures');
}

const isInHead = () => screen.queryByTestId('invoiceActionsConsultPay_lastBills0') !== null;

/** Keeps the invoices back until the test lets them come: on a busy machine, no time is long enough. */
function holdInvoices(): () => void {
  const { fetch } = globalThis;
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof init?.body === 'string' && init.body.includes('GetInvoices')) await isReleased;
    return fetch(url, init);
  });
  return release;
}

test('a list that the sign-in never loaded sets itself up and loads', async () => {
  signIn(hugo);
  const release = holdInvoices();
  await open(undefined, stateAppFlow.REQUEST_USER_DATA);
  expect(await screen.findByTestId('lastBills', { includeHiddenElements: true })).toBeTruthy();
  release();
  await waitFor(() => expect(isInHead()).toBe(true));
  await waitFor(() => expect(stores.homeStore.areLastInvoicesCurrent).toBe(true));
});

test('a renewal leaves the open list on view', async () => {
  await open(hugo);
  operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds: 300 });
  void load(hugo);
  await waitFor(() => expect(invoices.invoicesStore.loading).toBe(true));
  expect(isInHead()).toBe(true);
  await answered();
});

test('the list loads when it opens, and not again when it is left', async () => {
  await open(hugo);
  await answered();
  operator.journal = [];
  act(goBack);
  await pause(600);
  const requests = () => operator.journal.filter(({ operation }) => operation === 'GetInvoices').length;
  expect(requests()).toBe(0);
  await visit();
  await waitFor(() => expect(requests()).toBe(1));
});

test('each accepted payment has its confirmation', async () => {
  await open(hugo);
  for (const variablesSpecifiques of ['first', 'second']) {
    act(() => navigate('Invoices', { isPaymentSuccess: true, variablesSpecifiques }));
    await press('Revenir à mes factures');
    await waitFor(() => expect(screen.queryByText('Paiement accepté')).toBeNull());
  }
});

test('a link cannot announce a payment', async () => {
  await open(hugo);
  act(() => navigateUnchecked('Invoices', { isPaymentSuccess: 'true' }));
  expect(screen.queryByText('Paiement accepté')).toBeNull();
});

test('filters last while an invoice is looked at, and end with the visit', async () => {
  await open(thomas);
  expect(isInHead()).toBe(true);
  await filterBy(lastYear);
  // The newest month of an old year does not pass for the latest one.
  expect(isInHead()).toBe(false);
  expect(screen.getAllByTestId('curMonth')[0]).toHaveTextContent(`Décembre ${lastYear}`);

  fireEvent.press(screen.getByTestId('invoiceActionsConsultPay_bills0'));
  await pause(550);
  expect([getRouteName(), invoices.filtersStore.actives.length]).toEqual(['MyInvoiceDetail', 1]);

  act(goBack);
  act(goBack);
  expect(invoices.filtersStore.actives).toHaveLength(1);
  await waitFor(() => expect(invoices.invoicesStore.total).toBe(37));
  expect(invoices.filtersStore.actives).toEqual([]);
});

test('notices are offered at the first visit, and at every third after it', async () => {
  await open(hugo);
  const offers = [screen.queryByText(incitation) !== null];
  while (offers.length < 4) {
    act(goBack);
    await pause(550);
    await answered();
    await visit();
    offers.push(screen.queryByText(incitation) !== null);
  }
  expect(offers).toEqual([true, false, false, true]);
});

test.each([
  [hugo, 'Pas_de_litige'],
  [claire, 'Impaye'],
  [thomas, 'Moratoire'],
])('the page and its downloads are reported with what %s owes', async (idPerson, owed) => {
  const send = jest.spyOn(tagManager, 'send');
  await open(idPerson);
  fireEvent.press(screen.getAllByTestId('download')[0]);
  await pause(50);
  const pageVariante = `[statutFactures=${owed}][encartBrindel=false][encartRepricing=false]`;
  const page = { page: 'Listes_des_factures', pageVariante };
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ event: 'page_view', ...page }));
  const click = { ...page, nomclic: 'Telecharger_facture' };
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ event: 'click', ...click }));
});

describe('what goes wrong is said', () => {
  test('when invoices that there were do not come back', async () => {
    stores.invoicesStore.setHadInvoices(true);
    await open(nadia);
    expect(getRouteName()).toBe('InvoiceError');
  });

  test('when the first load fails; another try brings the invoices and their filters', async () => {
    operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
    await open(hugo);
    await waitFor(() => expect(getRouteName()).toBe('InvoiceError'));
    operator.switches.reset();
    await press('Réessayer');
    expect([getRouteName(), isInHead()]).toEqual(['Invoices', true]);
    expect(invoices.filtersStore.lines).toHaveLength(1);
  });

  test('when a filter gets no invoices for an answer', async () => {
    await open(thomas);
    operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
    await filterBy(lastYear);
    expect(screen.getByText(unavailable)).toBeTruthy();
    expect(screen.queryByTestId('noInvoiceTitle')).toBeNull();
    operator.switches.reset();
    await press('Réessayer');
    expect(screen.getByText(`Décembre ${lastYear}`)).toBeTruthy();
    expect(screen.queryByText(unavailable)).toBeNull();
  });

  test('when more invoices do not come; those on view stay', async () => {
    await open(thomas);
    jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 400 }));
    fireEvent.press(screen.getByText('Voir plus de factures'));
    await screen.findByText(unavailable);
    expect([isInHead(), invoices.invoicesStore.show]).toEqual([true, 1]);
    expect(screen.getByText('Voir plus de factures')).toBeTruthy();
  });
});
