/*
 * Runs the whole App against an in-memory `Operator`, which the mocked HTTP client reaches in
 * place of a network. A test puts a path in `pageHistory`, renders through `show`, acts on roles
 * and French texts, then checks what is on view, the path, the operator's journal or the tags
 * sent. Failures come from `operator.switches`, which are turned before the request they should
 * meet and reset before the one that should succeed. `operator` is shared by the helpers and
 * replaced before each test.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { getUrl } from '@/core/config/urls';
import { packageSession } from '@/core/session/packageSession';
import { announceRenewal } from '@/core/session/recoveries';
import { starts } from '@/core/session/starts';
import { hostPage } from '@/platform/hostPage';
import { pageHistory } from '@/platform/pageHistory';
import { operatorHttpClient } from '@/testing/operatorHttpClient';
import { packageProps } from '@/testing/packageProps';

import { orderOf } from '../../../operator/features/offerChange/orders';
import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { App } from '.';

/**
 * Read at the moment a client is created, so a client made during a test talks to the operator of
 * that test.
 */
let operator: Operator;
/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer only to outer names that
 * begin with `mock`. The arrow also puts off reading `operator` until it has been assigned.
 */
const mockHttp = () => operatorHttpClient(operator);
jest.mock('@/core/http/httpClient', () => ({ createHttpClient: () => mockHttp() }));

const claire = '/changement-forfait/81001001';
const cart = `${claire}/panier/15012`;
const button = (name: string) => screen.findByRole('button', { name });
/**
 * The async `act` lets promises started by the press settle before the test goes on. A plain
 * `fireEvent.press` is enough where a `findBy` query does the waiting afterwards.
 */
const tap = (control: Parameters<typeof fireEvent.press>[0]) => act(async () => fireEvent.press(control));
const press = async (name: string) => tap(await button(name));
/**
 * `getByRole` throws unless it finds exactly one button, so this relies on a card holding a single
 * one.
 */
const choose = async (offerId: string) =>
  tap(within(await screen.findByTestId(`offer-${offerId}`)).getByRole('button'));
/**
 * `Dimensions.set` notifies its listeners, so `useWindowDimensions` follows even after the render.
 * Only the width matters to the layout classes: mobile below 768, desktop from 1024.
 */
const setWidth = (width: number) =>
  Dimensions.set({ window: { width, height: 800, scale: 1, fontScale: 1 } });

/**
 * The path is pushed first because the App reads it as it renders, and `contractId` is empty so
 * that the line must come from there. The pattern takes the first six digits:
 * `/changement-forfait/81001002` gives `810010`. A path without six digits in a row would throw.
 * The props are returned so that a test can inspect `sendTags`.
 */
function show(path: string, userType?: string) {
  pageHistory.push(path);
  const props = packageProps(operator, /\d{6}/.exec(path)![0], userType);
  render(<App {...props} contractId="" togvaneObject={{ togvaneUrlUkto: getUrl({ key: 'togvane' }).url }} />);
  return props;
}

/**
 * The switches are reset before the press, or the new requests would fail just as the first did.
 * Nothing is awaited here, so callers follow with a `findBy` query.
 */
function retry() {
  operator.switches.reset();
  fireEvent.press(screen.getByText('Réessayer'));
}

// A new operator drops the switches, journal and changed orders of the previous test, and the
// session is ended so that none carries over. The width of 390 makes the mobile layout the
// default. The page history isn't cleared, which is why `show` pushes a path each time.
beforeEach(() => {
  packageSession.end();
  operator = new Operator();
  setWidth(390);
});

// `goTo` is stubbed, so the page is never really left. The journal is read only once the
// redirection was seen, since an earlier look could miss a late request.
test('a line that is not eligible leaves for its offer, and asks for no plan', async () => {
  const goTo = jest.spyOn(hostPage, 'goTo').mockResolvedValue();
  show('/changement-forfait/81001002');
  await waitFor(() => expect(goTo).toHaveBeenCalledWith('/offre/81001002'));
  expect(operator.journal.map(({ operation }) => operation)).not.toContain('SimulateImpactOffer');
});

// Whichever of the four operations fails, the customer meets the same error page, and one retry
// must be enough to reach the plans.
test.each([
  'ConsultEligibilityMaintenanceOffers',
  'SimulateImpactOffer',
  'CatalogueConsultProduct',
  'ConsultPerson',
])('a failed %s shows the error page, and a retry heals', async (on) => {
  // Turned before the render, as the first requests may leave as soon as the App mounts.
  operator.switches.turn({ on, do: 'failing' });
  show(claire);
  await screen.findByText('Les forfaits sont indisponibles');
  retry();
  await screen.findByText('RECOMMANDÉ POUR VOUS');
});

// The pattern stops before the date, so the test doesn't depend on which day the commitment ends.
test("a plan that commits nobody keeps the line's own commitment on view", async () => {
  show('/changement-forfait/81002001');
  const link = within(await screen.findByTestId('offer-15012')).getByText('Voir le détail');
  await tap(link);
  await screen.findByText(/^Engagement jusqu'au/);
});

// The path must stay that of the list, which shows that the refusal didn't open the cart.
// `toMatchObject` also compares the length of arrays, so these are the only two tags: neither the
// choice of 15040 nor its failure may add a third.
test('without a plan in the family the others expand, and one that is refused stays in the list', async () => {
  const { sendTags } = show('/changement-forfait/81001003');
  await screen.findByText('Vous avez déjà le meilleur forfait de sa gamme');
  await press('Voir plus de forfaits');
  await choose('15040');
  await screen.findByText('Un problème est survenu');
  expect(pageHistory.path()).toBe('/changement-forfait/81001003');
  expect(sendTags.mock.calls).toMatchObject([
    [{ page: 'Choix_forfait', client_id_contrat: '81001003' }],
    [{ nomClic: 'Voir_plus_de_forfaits' }],
  ]);
});

// No sheet is confirmed between the choice and the cart: the path gains `/panier/15012` from the
// single press.
test('a plan without impacts goes straight to the cart', async () => {
  show('/changement-forfait/81002001');
  await choose('15012');
  await screen.findByText('Aucuns frais');
  expect(pageHistory.path()).toBe('/changement-forfait/81002001/panier/15012');
});

// The switch is turned once the plans are on view and reset before the second choice, so the first
// check is sent under it and the second isn't. A check still pending must therefore not lock the
// other cards.
test('another plan can be chosen while the check of one gets no response', async () => {
  show(claire);
  await screen.findByTestId('offer-15015');
  operator.switches.turn({ on: 'ValidateImpactOffers', do: 'silent' });
  await choose('15015');
  operator.switches.reset();
  await choose('15025');
  await screen.findByText('Pour toutes vos lignes');
});

// The cards of the list and the sheet may share the button name `Choisir ce forfait`. The last one
// is pressed, which relies on the sheet being drawn after the list.
test('a plan whose effects on the other lines are unknown can be chosen, and says so first', async () => {
  operator.switches.turn({ on: 'ConsultOperatorContext', do: 'refusing' });
  show('/changement-forfait/81002001');
  await choose('15012');
  await screen.findByText("Vos autres lignes n'ont pas pu être vérifiées");
  await tap(screen.getAllByRole('button', { name: 'Choisir ce forfait' }).at(-1));
  await screen.findByText('Aucuns frais');
});

// The sentence about the holder is awaited first. Without that, the absence of the other text
// would also hold on a page still loading.
test('a delegated user is told nothing of the holder’s lines', async () => {
  show('/changement-forfait/81004001');
  await choose('15015');
  await screen.findByText(/autres lignes du titulaire/);
  expect(screen.queryByText('Pour toutes vos lignes')).toBeNull();
});

// The confirm button must be gone and not merely disabled. After the retry, `\s` in the price
// pattern accepts a no-break space before the euro sign as well as a plain one.
test.each(['ValidateImpactOffers', 'CreateCart', 'ConsultTheOffer'])(
  'a cart whose %s fails can’t be confirmed',
  async (on) => {
    operator.switches.turn({ on, do: 'failing' });
    show(cart);
    await screen.findByText("Votre panier n'a pas pu être chargé");
    expect(screen.queryByText('Valider mon panier')).toBeNull();
    retry();
    await screen.findByText(/^48,00\s€$/);
  },
);

// Options are secondary: their failure has its own message and retry, while the order can still be
// confirmed.
test('the basket stands while its options fail', async () => {
  operator.switches.turn({ on: 'ListOfOptionCategories', do: 'refusing' });
  show(cart);
  await screen.findByText("Les options n'ont pas pu être chargées");
  expect(await button('Valider mon panier')).toBeEnabled();
  retry();
  await screen.findByRole('tab', { name: 'Loisirs' });
});

// The title of the options is also drawn above their placeholder, so it may show for a while.
// Hence `waitFor` on its absence rather than an immediate check.
test('a plan without options shows no tabs', async () => {
  show('/changement-forfait/81001001/panier/15002');
  await screen.findByText(/^48,00\s€$/);
  await waitFor(() => expect(screen.queryByText('Ajoutez des options')).toBeNull());
});

// The order of the steps is the point. Accepting the conditions alone leaves the order button
// disabled; an attempt to send the summary unlocks it even though the operator refuses, and the
// summary can be sent again. Only the last tag is compared, since earlier pages send their own.
test('an adviser with a narrow window orders once the summary was tried and the conditions are accepted', async () => {
  const { sendTags } = show(`${cart}/personne/810010`, 'CDC');
  await screen.findByText(/^48,00\s€$/);
  await press('Valider mon panier');
  fireEvent.press(await screen.findByRole('checkbox'));
  expect(await button('Valider la commande')).toBeDisabled();
  operator.switches.turn({ on: 'RequestSendContract', do: 'refusing' });
  await press('Envoyer le récapitulatif');
  await screen.findByText(/n'est pas confirmé/);
  expect(await button('Envoyer le récapitulatif')).toBeEnabled();
  await press('Valider la commande');
  await screen.findByText('Votre changement de forfait est enregistré');
  expect(sendTags.mock.lastCall).toMatchObject([
    { page: 'Confirmation_commande', panier: { idPanier: 'XM-8100101', total: { recurring: 14.99 } } },
  ]);
});

// Opening this address directly must lead back to the current plan, not to a message of success
// for an order nobody placed.
test('the confirmation’s address confirms nothing by itself', async () => {
  show(`${claire}/confirmation/1`);
  await screen.findByText('Mon forfait actuel');
});

// Each row names the operation that fails, whether the telephone number and the status can still
// be shown, and whether cancelling is still offered. With `OrderDetailsCommitment` failing, for
// example, the number and status are absent but the cancel button stays.
test.each([
  ['OrderDetails', true, false],
  ['OrderDetailsOrder', true, true],
  ['OrderDetailsCommitment', false, true],
])(
  'an order whose %s fails says so, names somebody to ask: %s, can be cancelled: %s, and heals',
  async (...row) => {
    const [on, hasNumber, isCancelable] = row;
    operator.switches.turn({ on, do: 'failing' });
    show('/details-commande/81001002');
    await screen.findByText(/n'a pas pu être chargée/);
    expect(!!screen.queryByText(/^appelez le/)).toBe(hasNumber);
    expect(!!screen.queryByText('Enregistrée')).toBe(hasNumber);
    expect(!!screen.queryByText('Annuler ma commande')).toBe(isCancelable);
    // A commitment that couldn't be read must not be presented as no commitment.
    expect(screen.queryByText('Sans engagement')).toBeNull();
    retry();
    await screen.findByText('Autre document');
    await screen.findByText(/^Engagement jusqu'au/);
    expect(screen.getByText('Récapitulatif contractuel')).toBeOnTheScreen();
  },
);

// The failure is set on one customer's record rather than by a switch, and before the render. The
// status and the total of 37€98 must survive it.
test('an order stands without its documents, and says that they are missing', async () => {
  const { failing } = customerNamed(operator, 'claire');
  failing.push('listerDocumentsCommande');
  show('/details-commande/81001002');
  await screen.findByText(/n'a pas pu être chargée en entier/);
  await screen.findByText('En vérification');
  expect(screen.getByTestId('order-total')).toHaveAccessibleName('37€98');
});

// The status changes on the operator's side before the renewal is announced, so the read that
// follows meets the new one. The total is checked afterwards to tell an updated order from one
// that has vanished.
test('an open order tells how far it is once the session was renewed', async () => {
  show('/details-commande/81001002');
  await screen.findByText('En vérification');
  orderOf(customerNamed(operator, 'claire'), 'XM-0002').status = 'FINALISE';
  starts.begin();
  announceRenewal();
  await waitFor(() => expect(screen.queryByText('En vérification')).toBeNull());
  expect(screen.getByTestId('order-total')).toHaveAccessibleName('37€98');
});

// Cancelling takes two presses, the second on the confirmation. After the refusal the first button
// must be enabled again, so that the customer can try once more.
test('an order whose cancellation fails stays on view', async () => {
  operator.switches.turn({ on: 'OrderDetailsCancelOrder', do: 'refusing' });
  show('/details-commande/81001002');
  await press('Annuler ma commande');
  await press("Confirmer l'annulation");
  await screen.findByText("Votre commande n'a pas pu être annulée");
  expect(await button('Annuler ma commande')).toBeEnabled();
});
