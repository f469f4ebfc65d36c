/*
 * Shows the offer screen of one line at a time, with an `Operator` behind it, then presses buttons
 * or changes the stores and checks the texts, the page opened and the tags sent. The operator and
 * the tag spy are shared by the whole file and are reset before each test, so a test may alter a
 * customer freely. Such changes come before the line is shown, while changes to the stores come
 * after.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { navigateUnchecked, navigationRef } from '@/navigation/navigate';
import { tagManager } from '@/platform/tagManager';
import { openedPage, press, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

const [mobile, refused, box, box4G, key] = ['81001001', '81001002', '81001004', '81001005', '81001006'];
const operator = new Operator();
const sendTag = jest.spyOn(tagManager, 'send');

/**
 * Values of one field over the tags sent since the spy was last cleared, in order. A tag without
 * the field adds nothing, so a press without a click tag gives an empty list.
 */
const tagged = (field: string) => sendTag.mock.calls.flatMap(([tag]) => tag[field] ?? []);
/**
 * `void` drops what the action returns, so `act` gets no promise and stays synchronous.
 */
const change = (action: () => unknown) => act(() => void runInAction(action));
const route = () => navigationRef.getCurrentRoute();

/**
 * Resolves once the price is drawn, so tests don't start on the skeleton. The test with failing
 * prices waits for another text instead.
 */
async function show(contractId: string) {
  const stores = await showLine(operator, contractId, 'OfferScreen');
  await screen.findByText('Prix actuel');
  return stores;
}

beforeEach(() => {
  operator.reset();
  sendTag.mockClear();
});

test.each([
  [mobile, 'Changer de forfait', `/changer-forfait?contrat=${mobile}`, ['Changer_de_forfait_Mobile']],
  [key, 'Changer de forfait', `/changer-forfait-cle?contrat=${key}`, ['Changer_de_forfait_Cle_4G_5G']],
  [box, 'Passer à la fibre', `/changer-offre-box?contrat=${box}`, ['Passer_a_la_fibre']],
  [box, 'Déménager ma box', `/demenagement?contrat=${box}`, ['Declarer_mon_demenagement_Kubo']],
  [box, "Ajouter d'autres avantages", `/avantages-box?contrat=${box}`, ['Ajouter_plus_de_bonus_Kubo']],
  [mobile, 'Messagerie visuelle', `/options-mobile/12910?contrat=${mobile}`, []],
  [box4G, "Changer d'offre", `/changer-offre-box-4g?contrat=${box4G}`, []],
  [box4G, 'Contacter le service client', '/box-4g/contact', []],
])('on line %s, "%s" opens %s', async (contractId, text, page, clicks) => {
  const stores = await show(contractId);
  // With `enable-mobile-migration` on, a phone's plan would change inside the application, as a
  // test below shows, and no web page would open.
  change(() => (stores.distantConfigStore.distantToggles = {}));
  // The home screen, on the way here, has had its own tags.
  sendTag.mockClear();
  await press(text);
  expect(await openedPage(stores)).toContain(page);
  expect(tagged('nomclic')).toEqual(clicks);
});

test('a line without number leads to its own management', async () => {
  const stores = await show('81001007');
  expect(screen.getByText('Forfait N&VOX 20 Go')).toBeOnTheScreen();
  await press('Gérer ma ligne');
  await press("Je n'ai plus besoin de ma ligne");
  expect(await openedPage(stores)).toContain('81001007');
});

test('where plans are changed in the application, a phone’s is and a key’s is not', async () => {
  const stores = await show(key);
  change(() => (stores.distantConfigStore.distantToggles = { 'enable-mobile-migration': { enabled: true } }));
  await press('Changer de forfait');
  expect(await openedPage(stores)).toContain('/changer-forfait-cle');

  // The toggle stays on and the screen stays open; only the line differs, so the line alone
  // accounts for the other destination.
  change(() => (stores.lineSelectoreStore.currentContractId = mobile));
  await press('Changer de forfait');
  await screen.findByText('Mon forfait actuel');
  expect(route()?.name).toBe('ChangeMyOfferScreen');
});

test('a plan that can’t be changed says why, and a change under way can be followed', async () => {
  await show(refused);
  expect(screen.getByRole('button', { name: 'Changer de forfait' })).toBeDisabled();
  expect(screen.getByText('Réglez votre facture pour pouvoir changer de forfait.')).toBeOnTheScreen();
  await press('Suivre mon changement de forfait');
  await screen.findByText('Annuler ma commande');
  expect(route()?.name).toBe('OrderDetailsScreen');
});

test('a reason that nobody knows reads as no answer', async () => {
  const { myLinesStore } = await show(mobile);
  // Put straight into the store, past the check that the request makes. The answer is well formed,
  // and only its code is unknown.
  const answer = {
    consulterEligibiliteMaintenanceOffres: { eligible: false, messages: [{ code: 'AUTRE' }] },
  };
  act(() => myLinesStore.details.packageChangeEligibility.at(mobile).set(answer));
  expect(screen.getByText('Changement de forfait indisponible')).toBeOnTheScreen();
});

test('a restricted user of a box may say that they move, and not change its offer', async () => {
  const malik = customerNamed(operator, 'malik');
  // Each contract that he uses gets the restricted profile before `show`, since the line is read
  // with it.
  for (const contract of malik.person.contratsUtilises?.items ?? [])
    contract.utilisateur = { profilDroits: '3' };
  await show('81004002');
  expect(screen.getByText('Déménager ma box')).toBeOnTheScreen();
  // One pattern covers both labels under which a box's offer can be changed, so neither may
  // appear.
  expect(screen.queryByText(/Changer d'offre|Passer à la fibre/)).toBeNull();
});

test('another line is another page', async () => {
  const { lineSelectoreStore } = await show(mobile);
  change(() => (lineSelectoreStore.currentContractId = box));
  expect(screen.getByText('Location de la box comprise. Remise de 5€00 déjà déduite.')).toBeOnTheScreen();
  // Only the last two pages count, because the way to this screen sends tags of its own. The wait
  // leaves time for the second tag after the line changes.
  await waitFor(() =>
    expect(tagged('page').slice(-2)).toEqual(['Offre_mon_forfait_mobile', 'Offre_mon_forfait_fai']),
  );
});

const offers = 'consulterPersonne.contratsSignes.items';

// Each row makes one field fail, from a whole block of the subscription down to a single amount
// within it. The last row is the phone's reconstructed price, which comes from a query of its own.
test.each([
  [box, `${offers}.abonnement.detailsAbonnement`],
  [box, `${offers}.abonnement.detailsAbonnement.montantPaye`],
  [box, `${offers}.abonnement.detailsAbonnement.options.montantTTC`],
  [box, `${offers}.options.items.montantTTC`],
  [mobile, 'calculerDonneesReconstituees.offrePrincipale.montantReconstitue'],
])(
  'line %s has no price in the cockpit nor with its offer while %s fails, and says so',
  async (id, field) => {
    // Has to precede `showLine`, or the line would be read before the field fails.
    const claire = customerNamed(operator, 'claire');
    claire.failing.push(field);
    await showLine(operator, id, 'OfferScreen');
    await screen.findByText('Voir le détail du prix');
    // The offer screen comes first and the cockpit second, over the same stores, so both have to
    // show the failure.
    for (const route of ['OfferScreen', 'MyLinesNewNavigator']) {
      await act(async () => navigateUnchecked(route));
      expect(await screen.findByText('Réessayer')).toBeOnTheScreen();
      // Labels of prices end like "37€98 / mois", so an empty list means that no price is left on
      // the screen.
      expect(screen.queryAllByLabelText(/ mois$/)).toEqual([]);
    }
  },
);

test('a box whose options are missing shows no price that is too low, until they come', async () => {
  const { myLinesStore } = await show(box);
  // `null` stands for options that didn't come, unlike an empty list, which would mean that there
  // are none.
  const items = myLinesStore.contracts.map((contract) => ({ ...contract, options: null }));
  act(() => myLinesStore.lines.set({ contratsSignes: { items } }));
  expect(screen.queryByText('Prix actuel')).toBeNull();
  // Asking again reads the lines from the operator, whose options are intact, and this replaces
  // the contracts altered above.
  await press('Réessayer');
  expect(await screen.findByLabelText('37€98 / mois')).toBeOnTheScreen();
});
