/*
 * Runs the home screen, with modals and screens that belong to it, against a simulated operator,
 * and checks what customers read, which tags go out and where presses lead. show() loads a
 * customer's stores, switches to fake timers and draws the screen; after that, change() writes to
 * the stores and settle() lets pending work finish. The stores of the latest show() sit in a
 * shared variable, so a test has to call it before touching them.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { runInAction, when } from 'mobx';
import type { ComponentType } from 'react';

import { InViewProvider } from '@/components/inView/InViewProvider';
import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { flag } from '@/core/config/tables/flag';
import type { FlagName } from '@/core/flags/flagKeyNames';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { device } from '@/platform/device';
import { tagManager } from '@/platform/tagManager';
import { loadedStores } from '@/testing/showLine';
import { showScreen } from '@/testing/showScreen';

import { remoteConfiguration } from '../../../../operator/backends/configuration';
import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { AlertMyLinesError } from '../alerts/AlertMyLinesError';
import { MyDiscounts } from '../discounts/MyDiscounts';
import { DeconnectionModal } from '../modals/DeconnectionModal';
import { ShareMyScreenWithCdc } from '../modals/ShareMyScreenWithCdc';
import { ProductTourShop } from '../tours/ProductTourShop';
import { HomeScreen } from './HomeScreen';
import { MyDiscountsDetailsScreen } from './MyDiscountsDetailsScreen';

// Replaces navigate alone and keeps the rest of the module, so that tests can read the destination
// without a navigator.
jest.mock('@/navigation/navigate', () => ({
  ...jest.requireActual<object>('@/navigation/navigate'),
  navigate: jest.fn(),
}));

const operator = new Operator();
/**
 * A spy without an implementation of its own: calls are recorded and still go through.
 */
const send = jest.spyOn(tagManager, 'send');
const marcsLine = '81001002';
let stores: RootStore;

/**
 * Advances the fake clock by a second and lets promises resolve along the way, within act so that
 * React has applied the updates. It needs the fake timers that show() installs.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
/**
 * Writes made in one callback reach the observers together, as a single change.
 */
const change = (write: () => unknown) => void act(() => void runInAction(write));
const press = (text: string) => void fireEvent.press(screen.getByText(text));
/**
 * Gathers one field from the recorded tags, in the order of sending. A tag without that field
 * yields an empty array, which flatMap drops.
 */
const sent = (field: string) =>
  send.mock.calls.flatMap(([tag]) => (tag as Record<string, string>)[field] || []);
const isIncidentShown = () => screen.queryByText('Certaines informations manquent') !== null;

/** Shows a screen to one of the operator's customers, once all their data has come. */
async function show(who: string, Screen: ComponentType = HomeScreen, ...on: FlagName[]) {
  const { idPersonne } = customerNamed(operator, who);
  // Set before the stores load, so that the configuration they receive already has these toggles.
  // Flags that are not named are left out of it.
  operator.remember(remoteConfiguration).toggles = Object.fromEntries(on.map((name) => [flag[name], true]));
  stores = await loadedStores(operator, idPersonne);
  // The first drawing must already see the toggles. Without flags this passes at once, since
  // every() is true for an empty list.
  await when(() => on.every((name) => stores.distantConfigStore.isToggleActive(flag[name])));
  // Faked only after the loading, which therefore runs on real time.
  jest.useFakeTimers();
  // Of the application flow only reset is given, and it does nothing here.
  const Framed = () => (
    <AppFlowContext value={{ reset() {} } as Partial<AppFlow> as AppFlow}>
      <InViewProvider>
        <Screen />
      </InViewProvider>
    </AppFlowContext>
  );
  const visit = showScreen(Framed, stores);
  await settle();
  return visit;
}

beforeEach(() => {
  // The next show() loads its data on real timers, whatever the last test left behind.
  jest.useRealTimers();
  // Clears recorded calls only. Return values stay, such as the one that the eSIM tests give to
  // osVersion.
  jest.clearAllMocks();
  operator.reset();
  localStorage.clear();
});

test('each visit is counted, with the notices that it shows', async () => {
  const { leave, comeBack } = await show('claire');
  leave();
  comeBack();
  await settle();
  const impressions = sent('nomclic');
  // One for the first visit and one for the return; leaving adds none.
  expect(impressions).toHaveLength(2);
  // Asks for at least two notices in brackets after the prefix, as in Notifications_Home_[A][B].
  expect(impressions[0]).toMatch(/^Notifications_Home_(\[\w+\]){2,}$/);
  expect(impressions[0]).toContain('[AlerteImpayesDetail]');
  expect(sent('page').filter((page) => page === 'Liste_des_lignes').length).toBeGreaterThanOrEqual(2);
});

test('banners count again once a link from outside has arrived', async () => {
  await show('hugo');
  const { deepLinkStore } = stores;
  change(() =>
    Object.assign(deepLinkStore, {
      isHomeTrackingDisabled: true,
      isInteractionStudioHomeBannerDisabled: true,
    }),
  );
  // Makes sure that the flag was up, so that its fall below means something.
  expect(deepLinkStore.isInteractionStudioHomeBannerDisabled).toBe(true);
  // Only the tracking flag is written; the banner's flag has to follow it.
  change(() => (deepLinkStore.isHomeTrackingDisabled = false));
  expect(deepLinkStore.isInteractionStudioHomeBannerDisabled).toBe(false);
});

test('a restricted user sees neither invoices nor discounts, and is told why', async () => {
  await show('ines');
  expect(screen.getAllByTestId(/^homeCardBox-/)).toHaveLength(1);
  // The dot takes whichever space stands before the colon in French. The other two alternatives
  // cover the notice of no invoice and the offer to add something.
  expect(screen.queryByText(/facture.:|Aucune facture|Ajouter/)).toBeNull();
  press('Accès restreint');
  await settle();
  // This title belongs to LimitedSection, so the restricted right has reached the modal.
  expect(screen.getByText('Vous avez un accès restreint')).toBeTruthy();
  expect(sent('page')).toContain('Explications_profils_utilisateur');
});

test("a delegated user's card follows the current line, and shows the first one at the next visit", async () => {
  const { leave, comeBack } = await show('malik');
  const box = stores.lineSelectoreStore.lineSelectorListAll.at(-1)!;
  change(() => (stores.lineSelectoreStore.currentContractId = box.id));
  // getByTestId throws if several cards match, so this also proves that the one card changed its
  // line instead of a second one appearing.
  expect(screen.getByTestId(/^homeCardBox-/)).toHaveTextContent(/01 99 00 04 02/);
  leave();
  comeBack();
  expect(screen.getByTestId(/^homeCardBox-/)).toHaveTextContent(/06 39 98 04 01/);
});

test('whoever waits for their first line reads so, and gets to their order', async () => {
  await show('jeanne');
  // The card's texts are joined without a space, hence "Go" right before "Votre".
  expect(screen.getByTestId(/^homeCardBox-/)).toHaveTextContent(/^Forfait N&VOX 20 GoVotre ligne arrive/);
  expect(isIncidentShown()).toBe(false);
  press('Suivre ma commande');
  expect(navigate).toHaveBeenCalledWith('OrderTrackingScreen');
});

// The second column only serves the test's title. Hugo is told after a failure unless an invoice
// was kept, and Malik even without a failure. Ines, who sees no invoices, is not told although
// they failed.
test.each([
  ['hugo', 'failed and none was kept', { failed: true, kept: false }, true],
  ['claire', 'failed, beside an unpaid one', { failed: true, kept: false }, true],
  ['hugo', 'failed but one was kept', { failed: true, kept: true }, false],
  ['hugo', 'are none', { failed: false, kept: false }, false],
  ['malik', 'are none', { failed: false, kept: false }, true],
  ['ines', 'failed and none was kept', { failed: true, kept: false }, false],
])('whether %s is told of missing data when the invoices %s', async (who, _, { failed, kept }, isTold) => {
  await show(who);
  // Nothing is missing at first, so whatever appears later comes from the change below.
  expect(isIncidentShown()).toBe(false);
  change(() => {
    stores.invoicesStore.hasError = failed;
    if (!kept) stores.homeStore.setLastInvoices({});
  });
  expect(isIncidentShown()).toBe(isTold);
});

test('failed notices are told of, unless the lines failed too', async () => {
  const isTold = () => screen.queryByText("Vos notifications n'ont pas pu être chargées") !== null;
  await show('hugo');
  expect(isTold()).toBe(false);
  // The loader rejects as it would without a network. Awaiting the reload within act lets the
  // failure be drawn before the check.
  await act(() => stores.notificationsStore.list.reload(() => Promise.reject(new Error('offline'))));
  expect(isTold()).toBe(true);
  // Brings the lines into their own failed state, before which the message about notices has to
  // give way.
  change(() => stores.lineSelectoreStore.keepKnownLines());
  expect(isTold()).toBe(false);
});

test.each([
  ['got no response', () => Promise.reject(new Error('offline'))],
  ['were refused', () => Promise.resolve({ errors: [{ message: 'refused' }] })],
])('names and an order that %s are told of, and asked for at the next visit', async (_, query) => {
  const { leave, comeBack } = await show('claire');
  const lines = stores.lineSelectoreStore;
  // The requests below need no more than query, and the cast lets this object pass for a whole
  // client.
  const client = { query } as GraphClient;
  // Saves an order with Marc's line first, through a working client, so that the operator has one
  // to return at the next visit.
  await act(() => lines.manageLinesOrder(graphClientFor(stores, stores.authStore.authToken), [marcsLine]));
  // Forgets the names and the order already loaded; otherwise the failure could hide behind them.
  change(() => [lines.names, lines.order.chosen].forEach((known) => known.reset()));
  await act(() => Promise.all([lines.names.reload(client, marcsLine), lines.initLinesOrder(client)]));
  expect(screen.queryByText('Marc au travail')).toBeNull();
  expect(screen.getByText("Les noms et l'ordre de vos lignes n'ont pas pu être chargés")).toBeTruthy();

  leave();
  comeBack();
  await settle();
  // The name and the first place are both back, so both requests were made again.
  expect(screen.getAllByTestId(/^homeCardBox-/)[0]).toHaveTextContent(/Marc au travail/);
  expect(screen.queryByText(/n'ont pas pu être chargés/)).toBeNull();
});

test('an unpaid invoice whose notice was deleted leaves its card, and stays above the lines', async () => {
  await show('claire');
  // Keeps the searches inside this card, since the same words may stand elsewhere on the screen.
  const card = within(screen.getByTestId('homeCardBox-0639980101'));
  expect(card.getByText('Facture impayée')).toBeTruthy();
  const id = 'alerte_impayes_detail-81001001';
  change(() => stores.notificationsStore.setNotificationRead(id));
  change(() => stores.notificationsStore.setNotificationDeleted(id, true, true));
  expect(card.queryByText('Facture impayée')).toBeNull();
  // Sets the amount due by hand. The deleted notice must not take this reminder away with it.
  change(() => (stores.invoicesStore.dues = [{ sums: ['1'], amount: 24.99 }]));
  // \s also matches a no-break space before the euro sign; 24.99 is written 24,99.
  expect(screen.getByText(/^24,99\s€ restent à régler$/)).toBeTruthy();
  press('Régler ma facture');
  expect(navigate).toHaveBeenCalledWith('Invoices');
});

describe('an eSIM to install', () => {
  const system = jest.spyOn(device, 'osVersion');

  test("is installed from its card, on that card's line", async () => {
    // At 28 the eSIM is installed in the application; the next test shows that 27 leads to a web
    // page.
    system.mockReturnValue('28');
    await show('claire', HomeScreen, 'ENABLE_ESIM_V2');
    press('Installer mon eSIM');
    // Marc's line was not chosen beforehand: the press itself must make it current, or the install
    // screen would open for another line.
    expect(stores.myLinesStore.currentContractId).toBe(marcsLine);
    expect(navigate).toHaveBeenCalledWith('EsimInstallScreen', { parentScreen: 'HomeScreen' });
  });

  test("is announced in its line's cockpit, and an old phone gets the operator's page", async () => {
    system.mockReturnValue('27');
    await show('claire', AlertMyLinesError, 'ENABLE_ESIM_V2');
    expect(screen.getByText('Une facture reste à régler')).toBeTruthy();
    expect(screen.queryByText('Votre eSIM est prête')).toBeNull();
    // The unpaid invoice and the eSIM concern different lines, so a change of the current line
    // swaps one notice for the other.
    change(() => (stores.lineSelectoreStore.currentContractId = marcsLine));
    expect(screen.queryByText('Une facture reste à régler')).toBeNull();
    press('Votre eSIM est prête');
    await settle();
    // The number is that of Marc's line; the iccid may be any digits.
    expect(stores.webviewStore.params?.uri).toMatch(/esim\?iccid=\d+&numero=0639980102/);
  });
});

// The last column holds the arguments of navigate: a route alone for Sofia, a route with its
// parameters for Claire.
test.each([
  ['sofia', 'Pour ma box 4G ou 5G', ['MainAssistance']],
  [
    'claire',
    'Pour mon mobile',
    ['AssistanceItemScreen', { data: expect.any(Array), goBack: true, type: 'Mobile' }],
  ],
])('%s gets help by "%s"', async (who, entry, route) => {
  await show(who);
  press(entry);
  expect(navigate).toHaveBeenCalledWith(...route);
});

test.each([
  ['Beaucoup', 'Notation_app_oui', 'Note_positive'],
  ['Un peu', 'Notation_app_fermer', 'Note_neutre'],
  ['Pas du tout', 'Notation_app_non', 'Note_negative'],
  ['Ne plus me demander', 'Notation_app_ne_plus_me_demander', 'Notation_application'],
])('the rating "%s" postpones the question', async (answer, click, page) => {
  await show('hugo');
  // Opened straight in the store, which spares the test the count of starts and the ten seconds of
  // delay.
  change(() => (stores.homeStore.isOpenModalCount = true));
  await settle();
  press(answer);
  await settle();
  expect(stores.homeStore.isOpenModalCount).toBe(false);
  // A closed modal alone would not show that the question is postponed: the date must lie ahead
  // too.
  expect(Date.parse(stores.homeStore.openModalDate)).toBeGreaterThan(Date.now());
  // An answer has its own page, such as Note_positive. "Ne plus me demander" has none, so its row
  // expects the page sent along with clicks.
  expect(sent('page')).toEqual(expect.arrayContaining(['Notation_application_formulaire', page]));
  expect(sent('nomclic')).toContain(click);
  // Only the dissatisfied are asked why.
  expect(stores.webviewStore.isClosed).toBe(answer !== 'Pas du tout');
});

test('the other order of the ratings begins with the worst', async () => {
  await show('hugo', HomeScreen, 'ENABLE_ABTEST_RATING_MODAL');
  change(() => (stores.homeStore.isOpenModalCount = true));
  await settle();
  // Matches come in the order of the screen. "Un peu" is left out because it stays in the middle
  // either way.
  expect(screen.getAllByText(/^(Beaucoup|Pas du tout)$/)[0]).toHaveTextContent('Pas du tout');
});

// Claire gets the tour only with the toggle on, and Hugo not even then, so the toggle alone is not
// enough.
test.each<[string, FlagName[], boolean]>([
  ['claire', ['ENABLE_SOLVANTA_PRODUCT_TOUR'], true],
  ['claire', [], false],
  ['hugo', ['ENABLE_SOLVANTA_PRODUCT_TOUR'], false],
])('the tour opens for %s with %j: %s', async (who, on, opens) => {
  await show(who, HomeScreen, ...on);
  expect(screen.queryByText(/^Bonne nouvelle/) !== null).toBe(opens);
  expect(stores.homeStore.productTourStatus).toBe(opens);
});

test("the shop's tour ends in the shop", async () => {
  const onClose = jest.fn();
  await show('hugo', () => <ProductTourShop openModal onClose={onClose} />);
  // A press fails if its text is not on screen, so this walk also checks the order of the steps.
  ['Suivant', 'Suivant', 'Voir la boutique'].forEach(press);
  expect(navigate).toHaveBeenCalledWith('HomeShopNavigator');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('refusing to share the screen is confirmed, or taken back', async () => {
  const handleClose = jest.fn();
  await show('hugo', () => <ShareMyScreenWithCdc isOpen handleClose={handleClose} />);
  // Refuses, goes back and refuses again. None of the three may close the modal, which waits for
  // the confirmation.
  ['Refuser', 'Revenir en arrière', 'Refuser'].forEach(press);
  expect(handleClose).not.toHaveBeenCalled();
  press('Oui, je refuse');
  expect(handleClose).toHaveBeenCalledTimes(1);
});

test('the sign-out is asked about, and starts once the question is closed', async () => {
  const handleClose = jest.fn();
  // The mock leaves isOpen true, so the second button can still be pressed after the first has
  // asked to close.
  await show('hugo', () => <DeconnectionModal isOpen handleClose={handleClose} />);
  press('Annuler');
  expect(handleClose).toHaveBeenCalledTimes(1);
  expect(sent('nomclic')).toEqual([]);
  press('Me déconnecter');
  await settle();
  // One call for cancelling and one more for signing out; only the latter sends a click.
  expect(handleClose).toHaveBeenCalledTimes(2);
  expect(sent('nomclic')).toEqual(['Se_deconnecter']);
});

test('discounts are only said to be none when the operator said so', async () => {
  await show('claire', () => <MyDiscounts />);
  const { globalData } = stores.globalDataStore;
  const isTold = () => screen.queryByText('Vos remises sont indisponibles') !== null;
  // Here null is an answer: the operator was asked and has no discounts. After reset() there is no
  // answer at all, and only that counts as unavailable.
  const nothing = { ...globalData, consulterAvantagesAbonnementsPersonne: null };
  change(() => stores.globalDataStore.setGlobalData(nothing));
  expect(isTold()).toBe(false);
  change(() => stores.globalDataStore.reset());
  expect(isTold()).toBe(true);
  change(() => stores.globalDataStore.setGlobalData(globalData));
  expect(isTold()).toBe(false);
  expect(screen.getByText('Mes remises famille')).toBeTruthy();
});

test("the discounts' details leave out an empty total, and a line whose list is empty", async () => {
  await show('claire', MyDiscountsDetailsScreen);
  const avantages = [{ packFamille: true, remiseTTC: 2.5, dateFinValidite: '2025-03-31T10:00:00Z' }];
  // Three cases in one answer: 81001001 has an empty list, Marc's line has one discount, and
  // 81001003 is absent.
  const consulterAvantagesAbonnementsPersonne = {
    totalAvantagesSolvanta: 2.5,
    totalAvantagesNonSolvanta: 0,
    contrats: [
      { noReference: '81001001', avantages: [] },
      { noReference: marcsLine, avantages },
    ],
  };
  const { globalData } = stores.globalDataStore;
  change(() =>
    stores.globalDataStore.setGlobalData({ ...globalData, consulterAvantagesAbonnementsPersonne }),
  );
  expect(screen.queryByText('Autres remises')).toBeNull();
  expect(screen.queryByTestId('discountCard-81001001')).toBeNull();
  // The date 2025-03-31 is shown as 31/03/2025 and 2.5 as 2€50, with the card's texts joined
  // without spaces.
  expect(screen.getByTestId(`discountCard-${marcsLine}`)).toHaveTextContent(
    "Marc au travailAvantage familleJusqu'au 31/03/20252€50/mois",
  );
  // A line that the answer does not mention keeps its card, unlike one whose list came back empty.
  expect(screen.getByTestId('discountCard-81001003')).toHaveTextContent('Léo');
  expect(screen.queryByTestId('myDiscounts')).toBeNull();
});
