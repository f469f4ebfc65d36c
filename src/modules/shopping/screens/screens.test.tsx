/*
 * Runs the shop and the line selector inside the application against a simulated operator, and
 * checks what the customer sees and where a press leads. The helpers open a screen for a given
 * contract and hand back the live stores, which several tests then change inside act to see the
 * screen follow. Failures are staged on the operator's side, by switches or by fields marked as
 * failing. The operator and the two spies are shared, so they are put back before each test.
 */
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import type { Maybe } from '@/core/types/Answered';
import { navigateUnchecked, navigationRef } from '@/navigation/navigate';
import { links } from '@/platform/links';
import { tagManager } from '@/platform/tagManager';
import { showApplication } from '@/testing/showApplication';
import { loadedStores, openedPage, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { keyBanner } from '../../banners';
import type { ShopBannerRecord } from '../banners/ShopBannerRecord';

const operator = new Operator();
/**
 * This spy records the tags and lets them through, whereas links.open below is replaced by a
 * function that resolves at once, so no link leaves the test.
 */
const sendTag = jest.spyOn(tagManager, 'send');
const openLink = jest.spyOn(links, 'open').mockResolvedValue();

const claire = () => customerNamed(operator, 'claire');
/**
 * Gathers one field from the tags sent since the last clearing. Tags without that field add
 * nothing, because flatMap drops the empty array.
 */
const tagged = (field: string) => sendTag.mock.calls.flatMap(([tag]) => tag[field] ?? []);
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));

/**
 * Waits for one product of the page, so that callers don't start from placeholders. Other sections
 * may still be loading, which is why tests await their own texts as well.
 */
async function showShop(contractId = '81001001') {
  const stores = await showLine(operator, contractId, 'ShopScreen');
  await screen.findByText('Solvel Casque Onde');
  return stores;
}

// Tests throw switches and edit the customer's data, hence the reset. mockClear forgets the calls
// but keeps the replacement of links.open, which is set up only once.
beforeEach(() => {
  operator.reset();
  sendTag.mockClear();
  openLink.mockClear();
});

describe('the shop', () => {
  // The contract in the address isn't always the line shown: from 81001001 the box options open
  // for 81001004, while the other two lines keep their own id.
  test.each([
    ['81001001', '/options-box?contrat=81001004', 'convergent_eligibleFTTH'],
    ['81002001', '/options-mobile?contrat=81002001', 'mobile_nonEligibleFTTH'],
    ['81003001', '/options-mobile?contrat=81003001', 'fai_nonEligibleFTTH'],
  ])('with line %s, the options are %s', async (contractId, page, variant) => {
    const stores = await showShop(contractId);
    // The underscore at the end demands a further target after these two, without fixing which
    // one.
    expect(JSON.stringify(sendTag.mock.calls)).toContain(`typeClient=${variant}_`);
    await userEvent.press(screen.getByRole('button', { name: 'Options' }));
    expect(await openedPage(stores)).toContain(page);
    expect(tagged('categorieclic')).toContain('Header_boutique');
  });

  test.each([
    ['Voir toutes les options', '/options-box?contrat=81001004'],
    ['Voir tous les accessoires', '/boutique/accessoires?'],
  ])('"%s" opens %s', async (text, page) => {
    const stores = await showShop();
    await press(text);
    expect(await openedPage(stores)).toContain(page);
  });

  test('without segments, the banners are those for everybody', async () => {
    // With this service failing the customer's segments don't come, and both banners below must
    // show all the same.
    operator.switches.turn({ on: 'content.valmorin.example/v1', do: 'failing' });
    await showShop();
    await screen.findByText('Passez à la 5G');
    await screen.findByText('Reprise de mobile');
  });

  test('an option without a price is free, unless its price failed', async () => {
    // Only the price fails, not the product, so the card is there but may show no amount. Showing
    // 0€ would promise something free.
    claire().failing.push('catalogue_consulterProduit.produits.final_price');
    const { shoppingStore } = await showShop();
    const card = (name: Maybe<string>) => within(screen.getByRole('link', { name: new RegExp(name!) }));
    await waitFor(() => expect(shoppingStore.recommandedOptions).not.toEqual([]));
    expect(card(shoppingStore.recommandedOptions[0]!.name).queryByLabelText(/€/)).toBeNull();
    // Here the price is merely absent and nothing has failed, which counts as free.
    act(() => shoppingStore.options.set([{ name: 'Messagerie' }]));
    expect(card('Messagerie').getByLabelText('0€ / mois')).toBeOnTheScreen();
  });

  test('a placeholder stands for a banner as long as it may come', async () => {
    const countAwaited = () => screen.queryAllByLabelText('Chargement en cours').length;
    // A silent service neither answers nor fails, so this one banner stays awaited while the
    // others settle, and the count comes down to exactly one.
    operator.switches.turn({ on: 'content.valmorin.example/bannieres/boutique-2', do: 'silent' });
    const { shoppingStore } = await showShop();
    await screen.findByText('La fibre est arrivée chez vous');
    await waitFor(() => expect(countAwaited()).toBe(1));
    // Nobody filled it in.
    act(() => shoppingStore.shopSecondLocation.set([{ id: 1 }]));
    // A record with nothing but an id is still an answer, so the placeholder goes although there
    // is no banner to draw.
    expect(countAwaited()).toBe(0);
  });

  // The second column is what links.open receives. Web and phone addresses pass unchanged, the
  // application's own link is checked by its scheme alone, and an intent or a missing address
  // opens nothing.
  test.each<[string | undefined, string[]]>([
    ['https://ailleurs.example/offre', ['https://ailleurs.example/offre']],
    ['zuvep://mes-factures', [expect.stringContaining('zuvep://')]],
    ['tel:3900', ['tel:3900']],
    ['intent://paiement#Intent;end', []],
    [undefined, []],
  ])('a banner to %s stays out of the web view, and its press is counted', async (cta_url, opened) => {
    const { shoppingStore, webviewStore } = await showShop();
    await screen.findByText('Un nouveau téléphone ?');
    const banner: ShopBannerRecord = { id: 1, title: 'Dehors', title_choice_icon: 'title_txt', cta_url };
    // Nobody filled in the one before it.
    act(() => shoppingStore.shopFirstLocation.set([{ id: 2 }, banner]));
    await press('Dehors');
    // The tag is awaited first. Otherwise the rows that expect no link could pass before the press
    // had been handled.
    await waitFor(() => expect(JSON.stringify(sendTag.mock.calls)).toContain('ardex-shopping-content-1'));
    expect(openLink.mock.calls.flat()).toEqual(opened);
    expect(webviewStore.params.uri).toBeFalsy();
  });

  test('the engagement vendor’s banner takes the first place while its toggle is on', async () => {
    const { distantConfigStore, tagCoPrivacyStore } = await showShop();
    await screen.findByText('La fibre est arrivée chez vous');
    // The vendor's privacy entry and the toggle are both set after the page has loaded, so the
    // banner has to replace one that is already on screen.
    act(() => tagCoPrivacyStore.setPrivacy({ PRIVACY_VEN_102: '1' }));
    act(() => distantConfigStore.setDistantToggles([{ name: 'enable-shop-is-banner', enabled: true }]));
    await screen.findByTestId(keyBanner.SHOP_BANNER);
    expect(screen.queryByText('La fibre est arrivée chez vous')).toBeNull();
  });
});

describe('the choice of a line', () => {
  const showSelector = () => showLine(operator, '81001001', 'MobileMigrationLineSelector');

  async function choose(offer: RegExp) {
    fireEvent.press(await screen.findByRole('radio', { name: offer }));
    await press('Continuer');
  }

  test('offers no box, and begins the change with a way back to the shop', async () => {
    await showSelector();
    await screen.findByText('Lignes non éligibles');
    expect(screen.queryByText(/Kubo/)).toBeNull();
    await choose(/Pulsarine/);
    // Takes the last route of the navigator nested in the first root route, which is the screen on
    // top.
    expect(navigationRef.getRootState()?.routes[0]?.state?.routes.at(-1)).toMatchObject({
      name: 'MobileMigrationScreen',
      params: { contractId: '81001001', fromPath: 'HomeShopScreen' },
    });
  });

  // The 4G key goes to the site even with the toggle on, while the phone line goes there when it
  // is off.
  test.each([
    [/clé 4G/, true, '/changer-forfait-cle?contrat=81001006'],
    [/Pulsarine/, false, '/changer-forfait?contrat=81001001'],
  ])('sends %s to the site, with the toggle at %s', async (offer, isOn, page) => {
    const stores = await showSelector();
    act(() =>
      runInAction(() =>
        stores.distantConfigStore.setDistantToggles([{ name: 'enable-mobile-migration', enabled: isOn }]),
      ),
    );
    await choose(offer);
    expect(await openedPage(stores)).toContain(page);
  });

  test('waits for no answer about a contract of another kind', async () => {
    // Changed before the screen is opened, so that the contract arrives with the other kind. If it
    // were still awaited, its skeleton would keep the loading label and the last wait would time
    // out.
    const contracts = claire().person.contratsSignes?.items;
    contracts!.find((contract) => contract?.id === '81001002')!.typeLigne = 'AUTRE';
    await showSelector();
    await screen.findByRole('radio', { name: /Pulsarine/ });
    await waitFor(() => expect(screen.queryByLabelText('Chargement en cours')).toBeNull());
  });

  test('leaves a line that somebody only consults to its holder', async () => {
    await showLine(operator, '81005001', 'MobileMigrationLineSelector');
    await screen.findByText(/demandez à son titulaire/);
    expect(screen.queryByRole('radio')).toBeNull();
  });

  test('does not call a line ineligible when its request failed', async () => {
    operator.switches.turn({ on: 'ConsulterEligibiliteMaintenanceOffres', do: 'refusing' });
    const stores = await loadedStores(operator, '810020');
    stores.homeStore.productTourStatus = true;
    await showApplication(stores, { isAuthent: true });
    await act(async () => navigateUnchecked('MobileMigrationLineSelector'));
    await screen.findByText('Réessayer');
    // Neither the heading of the ineligible lines nor the empty text may appear, since both would
    // state an answer that the operator never gave.
    expect(screen.queryByText(/non éligibles|Aucune de vos lignes/)).toBeNull();
  });
});
