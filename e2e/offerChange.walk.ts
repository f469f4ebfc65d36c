import type { Page } from '@playwright/test';

import { remoteConfiguration } from '../operator/backends/configuration';
import type { Operator } from '../operator/operator';
import { accountOf } from '../operator/people/billing';
import { customerNamed } from '../operator/people/customers';
import { expect, test } from './fixtures';
import { bottomTab, link, text } from './locators';
import { button, enter, enterByToken } from './signIn';

const total = (page: Page) => page.getByTestId('basket-total');
const confirm = (page: Page) => button(page, 'Confirmer ma commande');
const sent = (operator: Operator, name: string) =>
  operator.journal.filter(({ operation }) => operation === name);

const option = (page: Page, id: string, action: string) =>
  page.getByTestId(`option-${id}`).getByRole('button', { name: action }).click();
const choose = (page: Page, id: string) => page.getByTestId(`offer-${id}`).getByRole('button').click();

async function openOffer(page: Page) {
  await bottomTab(page, 'Ligne').click();
  await page.getByRole('button', { name: /^Mon forfait/ }).click();
}

/** Waits until the dialog has slid in, and returns it. */
async function sheet(page: Page) {
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Fermer' }).click({ trial: true });
  return dialog;
}

test('A plan is chosen with options, ordered once, followed and cancelled', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  test.slow();
  await enter(page, 'claire', 'Plus tard');
  await openOffer(page);
  operator.switches.turn({ on: 'SimulateImpactOffer', do: 'slow', milliseconds: 2000 });
  await button(page, 'Changer de forfait').click();
  await expect(page.getByRole('heading', { name: 'Changer de forfait' })).toBeVisible();
  await keepPicture('offer-change-loading');
  await expect(text(page, 'Mon forfait actuel')).toBeVisible();
  operator.switches.reset();
  await expect(page.getByTestId('offer-15025').getByText('Avantage famille')).toBeVisible();
  await keepPicture('offer-change-offers');

  await page.getByTestId('offer-15025').getByRole('link').click();
  await expect(text(page, 'Pour toutes vos lignes')).toBeVisible();
  await keepPicture('offer-change-price');
  await page.getByRole('tab', { name: "Inclus dans l'offre" }).click();
  await expect(text(page, /^250\sGo en France/)).toBeVisible();
  await keepPicture('offer-change-included');
  await phone.pressBack();

  await button(page, 'Voir plus de forfaits').click();
  await keepPicture('offer-change-families');
  await choose(page, '15012');
  const impacts = await sheet(page);
  await expect(impacts).toContainText(/facturé 48,00\s€/);
  await expect(impacts).toContainText(/Perte de Remise box et mobile sur le 01\s99/);
  await keepPicture('offer-change-impacts');
  await button(page, 'Être rappelé').scrollIntoViewIfNeeded();
  await keepPicture('offer-change-impacts-end');
  await impacts.getByRole('button', { name: 'Choisir ce forfait' }).click();

  await expect(total(page)).toHaveAccessibleName('14€99 / mois');
  await expect(page.getByTestId('option-12850')).toBeVisible();
  await keepPicture('offer-change-cart');
  await option(page, '12850', 'Ajouter');
  await expect(total(page)).toHaveAccessibleName('20€98 / mois');
  await option(page, '12851', 'Ajouter');
  await expect(await sheet(page)).toContainText(/Perte de 40\sGo en plus/);
  await button(page, 'Choisir cette option').click();
  await expect(total(page)).toHaveAccessibleName('24€98 / mois');
  await page.getByTestId('option-12852').getByRole('link').click();
  await expect(await sheet(page)).toContainText('Sans engagement');
  await keepPicture('offer-change-option');
  await button(page, 'Ajouter cette option').click();
  await expect(total(page)).toHaveAccessibleName('30€98 / mois');
  await page.getByRole('tab', { name: 'Voyages' }).click();
  await option(page, '12856', 'Ajouter');
  await expect(text(page, /^Le Pass monde pourra être ajouté/)).toBeVisible();
  await expect(text(page, /^Le Pass monde pourra être ajouté/)).not.toBeInViewport();
  await page.getByTestId('options').click();
  await expect(text(page, /^6,00\s€\/mois$/)).toBeVisible();
  await expect(text(page, /^6,00\s€\/mois pendant 3\smois, puis 10,00\s€\/mois$/)).toBeVisible();
  await page.setViewportSize({ width: 320, height: 844 });
  await page.getByRole('button', { name: /^Retirer Week-ends/ }).click({ trial: true });
  await keepPicture('offer-change-basket-narrow');
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByRole('button', { name: /^Retirer 100\sGo/ }).click();
  await expect(total(page)).toHaveAccessibleName('20€99 / mois');

  await button(page, 'Valider mon panier').click();
  await expect(confirm(page)).toBeDisabled();
  await page.getByRole('checkbox').click();
  await keepPicture('offer-change-conditions');
  operator.switches.turn({ on: 'SendOrder', do: 'slow', milliseconds: 1000 });
  await confirm(page).click({ clickCount: 3 });
  await expect(text(page, 'Votre changement de forfait est enregistré')).toBeVisible();
  await keepPicture('offer-change-confirmation');
  expect(sent(operator, 'SendOrder')).toHaveLength(1);
  const attached = sent(operator, 'AttachProductListToTheCourse').map(({ body }) => body);
  expect(attached).toEqual([
    expect.stringContaining('[{"gencode":"15012"},{"gencode":"12830"},{"gencode":"12852"}]'),
  ]);

  // The back key ends the journey, but not from a screen above it.
  await phone.play('openLink', 'zuvep://parametres');
  await expect(page.getByRole('heading', { name: 'Paramètres' })).toBeVisible();
  await phone.pressBack();
  await expect(text(page, 'Votre changement de forfait est enregistré')).toBeVisible();
  await button(page, 'Terminer').click();
  await openOffer(page);
  await link(page, 'Suivre mon changement de forfait').click({ timeout: 20_000 });
  await expect(page.getByTestId('order-total')).toHaveAccessibleName('20€99');
  await expect(text(page, 'Sans engagement')).toBeVisible();
  await keepPicture('offer-change-order');
  await link(page, 'Avenant à mon contrat').scrollIntoViewIfNeeded();
  await keepPicture('offer-change-documents');
  await link(page, 'Avenant à mon contrat').click();
  await expect.poll(async () => JSON.stringify(await phone.calls('links'))).toContain('/telechargements/');

  await button(page, 'Annuler ma commande').click();
  await sheet(page);
  await keepPicture('offer-change-cancel');
  await button(page, "Confirmer l'annulation").click();
  await expect(text(page, 'Votre commande est annulée')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Changer de forfait')).toBeVisible();
  await keepPicture('offer-change-cancelled');
  await expect(button(page, 'Changer de forfait')).toBeEnabled({ timeout: 20_000 });
  await expect(link(page, 'Suivre mon changement de forfait')).toBeHidden();
});

test('A link leads to the right line, a failed order keeps its basket, and a tablet shows the fee', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://changement-forfaits/81001002');
  await expect(link(page, 'Suivre mon changement de forfait')).toBeVisible();
  await expect(button(page, 'Changer de forfait')).toBeDisabled();

  operator.switches.turn({ on: 'SimulateImpactOffer', do: 'refusing' });
  await phone.play('openLink', 'zuvep://changement-forfaits/81001003/OrderDetailsScreen');
  await expect(text(page, 'Aucun changement de forfait sur cette ligne')).toBeVisible();
  await keepPicture('offer-change-no-order');
  await phone.play('openLink', 'zuvep://changement-forfaits/81001003');
  await expect(text(page, 'Les forfaits sont indisponibles')).toBeVisible();
  await keepPicture('offer-change-failed');
  operator.switches.reset();
  await button(page, 'Réessayer').click();
  await expect(text(page, /déjà le meilleur forfait/)).toBeVisible();
  await keepPicture('offer-change-best');

  await page.setViewportSize({ width: 820, height: 1100 });
  await phone.play('openLink', 'zuvep://changement-forfaits/81001001');
  await expect(text(page, 'RECOMMANDÉ POUR VOUS')).toBeVisible();
  await keepPicture('offer-change-tablet-offers');
  await choose(page, '15015');
  await (await sheet(page)).getByRole('button', { name: 'Choisir ce forfait' }).click();
  await option(page, '12850', 'Ajouter');
  await expect(total(page)).toHaveAccessibleName('23€98 / mois');
  await expect(text(page, /^48,00\s€$/)).toBeVisible();
  await expect(text(page, 'Dates clés')).toBeVisible();
  await keepPicture('offer-change-tablet-cart');

  const failure = text(page, /^Votre commande n'a pas pu être confirmée/);
  operator.switches.turn({ on: 'AttachProductListToTheCourse', do: 'refusing' });
  await button(page, 'Valider mon panier').click();
  await page.getByRole('checkbox').click();
  await confirm(page).click();
  await expect.poll(() => sent(operator, 'AttachProductListToTheCourse')).toHaveLength(2);
  await expect(failure).toBeVisible();
  await keepPicture('offer-change-tablet-failed');
  expect(sent(operator, 'SendOrder')).toEqual([]);

  operator.switches.reset();
  operator.switches.turn({ on: 'SendOrder', do: 'refusing' });
  await confirm(page).click();
  await expect.poll(() => sent(operator, 'SendOrder')).toHaveLength(1);
  await expect(failure).toBeVisible();
  await button(page, 'Modifier mon panier').click();
  await expect(total(page)).toHaveAccessibleName('23€98 / mois');

  operator.switches.reset();
  await button(page, 'Valider mon panier').click();
  await page.getByRole('checkbox').click();
  await confirm(page).click();
  await expect(text(page, 'Votre changement de forfait est enregistré')).toBeVisible();
  await keepPicture('offer-change-tablet-confirmation');
  await phone.pressBack();
  await expect(button(page, 'Accueil')).toBeVisible();
  await expect(button(page, 'Valider mon panier')).toBeHidden();
});

test('A dropped plan empties the basket, and somebody who has left hears that their order went through', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await enter(page, 'hugo', 'Plus tard');
  await openOffer(page);
  await button(page, 'Changer de forfait').click();
  await link(page, 'Voir le détail du prix').click();
  await expect(text(page, 'Mon forfait actuel')).toBeHidden();
  await phone.pressBack();

  await choose(page, '15012');
  await option(page, '12850', 'Ajouter');
  await page.getByTestId('offer').click();
  await link(page, 'Voir le détail').click();
  await expect(button(page, 'Choisir un autre forfait')).toBeVisible();
  await phone.pressBack();
  await page.getByRole('button', { name: /^Retirer Forfait/ }).click();
  await choose(page, '15012');
  await expect(total(page)).toHaveAccessibleName('14€99 / mois');

  await button(page, 'Valider mon panier').click();
  await link(page, 'Récapitulatif contractuel').click();
  await expect.poll(async () => JSON.stringify(await phone.calls('links'))).toContain('/telechargements/');
  await page.getByRole('checkbox').click();
  operator.switches.turn({ on: 'SendOrder', do: 'slow', milliseconds: 2000 });
  await confirm(page).click();
  for (let step = 0; step < 3; step += 1) await phone.pressBack();
  await expect(button(page, 'Changer de forfait')).toBeVisible();
  await expect(text(page, 'Votre changement de forfait est enregistré')).toBeVisible();
  await keepPicture('offer-change-news');
  await expect(button(page, 'Changer de forfait')).toBeDisabled();
  await expect(link(page, 'Suivre mon changement de forfait')).toBeVisible();
});

test.describe('While responses get lost', () => {
  test.use({ expectedErrors: [/Failed to load resource/] });

  test('A choice that was given up opens nothing, and an order that may stand is ordered once', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    test.slow();
    await enter(page, 'hugo', 'Plus tard');
    await phone.play('openLink', 'zuvep://changement-forfaits/81002001');
    await page.getByTestId('offer-15012').getByRole('link').click();
    operator.switches.turn({ on: 'ValidateImpactOffers', do: 'slow', milliseconds: 2000 });
    await button(page, 'Choisir ce forfait').click();
    await phone.pressBack();
    await expect.poll(() => sent(operator, 'ValidateImpactOffers').at(-1)?.status).toBe(200);
    await expect(button(page, 'Valider mon panier')).toBeHidden();
    operator.switches.reset();

    await choose(page, '15012');
    await button(page, 'Valider mon panier').click();
    await page.getByRole('checkbox').click();
    // The operator's response is lost, and what it does shows after a while.
    operator.switches.turn({ on: 'SendOrder', do: 'losing' });
    await confirm(page).click();
    await expect(text(page, /^Un changement de forfait est déjà enregistré/)).toBeVisible();
    await keepPicture('offer-change-may-stand');
    await expect(confirm(page)).toBeDisabled();
    expect(sent(operator, 'SendOrder')).toHaveLength(1);
    await button(page, 'Voir mon offre').click();
    await expect(link(page, 'Suivre mon changement de forfait')).toBeVisible();
  });
});

test('A debt that comes up before the order is told as what it is, and so are other lines that nobody could check', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await enterByToken(page, operator, 'hugo');
  operator.switches.turn({ on: 'ConsultOperatorContext', do: 'refusing' });
  await phone.play('openLink', 'zuvep://changement-forfaits/81002001');
  await choose(page, '15012');
  const impacts = await sheet(page);
  await expect(impacts).toContainText("Vos autres lignes n'ont pas pu être vérifiées");
  await keepPicture('offer-change-unknown-lines');
  await impacts.getByRole('button', { name: 'Choisir ce forfait' }).click();

  await button(page, 'Valider mon panier').click();
  await page.getByRole('checkbox').click();
  const { billing } = customerNamed(operator, 'hugo');
  const { lines, sums } = accountOf(billing, '81002001')!;
  Object.assign(sums[0]!, { statutClient: 'IMPAYE', montantOuvert: sums[0]!.montantInitial });
  lines[0]!.contract.record.planChangeReasons = ['IMPAYE'];
  await confirm(page).click();
  await expect(text(page, /^Cette ligne ne peut pas changer de forfait/)).toBeVisible();
  await keepPicture('offer-change-debt');
  await button(page, 'Voir mon offre').click();
  await expect(text(page, 'Facture impayée')).toBeVisible();
});

test('With the toggles off and on a narrow phone, somebody who has stepped back hears that the order failed', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  test.slow();
  const toggles = {
    'enable-solvanta-migration': false,
    'enable-ombrel': false,
    'enable-cost-migration': false,
  };
  Object.assign(operator.remember(remoteConfiguration).toggles, toggles);
  await page.setViewportSize({ width: 320, height: 844 });
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://changement-forfaits/81001001');
  await expect(text(page, 'RECOMMANDÉ POUR VOUS')).toBeVisible();
  await keepPicture('offer-change-narrow-offers');
  await page.getByTestId('offer-15025').getByRole('link').click();
  await expect(page.getByRole('tab', { name: "Inclus dans l'offre" })).toBeVisible();
  await keepPicture('offer-change-narrow-price');
  await phone.pressBack();
  await button(page, 'Voir plus de forfaits').click();
  await choose(page, '15012');
  const impacts = await sheet(page);
  await expect(impacts).toContainText('Perte de Remise box et mobile sur Kubo Corandel');
  await keepPicture('offer-change-narrow-impacts');
  await impacts.getByRole('button', { name: 'Choisir ce forfait' }).click();

  await button(page, 'Valider mon panier').click();
  await page.getByRole('checkbox').click();
  await keepPicture('offer-change-narrow-conditions');
  let release = () => {};
  const hasLeft = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/graphql*', async (route) => hasLeft.then(() => route.continue()), { times: 1 });
  operator.switches.turn({ on: 'SendOrder', do: 'refusing' });
  await confirm(page).click();
  await phone.pressBack();
  await expect(confirm(page)).toBeHidden();
  release();
  const news = text(page, "Votre changement de forfait n'a pas pu être enregistré");
  await expect(news).toBeInViewport({ ratio: 1 });
  await keepPicture('offer-change-narrow-failed');

  operator.switches.reset();
  await button(page, 'Valider mon panier').click();
  await page.getByRole('checkbox').click();
  await confirm(page).click();
  await expect(text(page, 'Votre changement de forfait est enregistré')).toBeVisible();
  await expect(news).not.toBeInViewport();
  await keepPicture('offer-change-narrow-confirmation');
  await button(page, 'Terminer').click();
  await phone.play('openLink', 'zuvep://changement-forfaits/81001001/OrderDetailsScreen');
  await expect(page.getByTestId('order-total')).toHaveAccessibleName('14€99');
  await keepPicture('offer-change-narrow-order');

  // An order that is only just initialised lists no products yet.
  await page.route('**/graphql*', async (route) => {
    if (!route.request().postData()?.includes('OrderDetailsOrder')) return route.continue();
    const response = await route.fetch();
    const { data } = (await response.json()) as { data: object };
    await route.fulfill({ response, json: { data: { ...data, products: null } } });
  });
  await phone.play('openLink', 'zuvep://changement-forfaits/81001002/OrderDetailsScreen');
  await expect(text(page, 'Enregistrée')).toBeVisible();
  await expect(page.getByTestId('order-total')).toBeHidden();
  await keepPicture('offer-change-narrow-initialised');
});
