import type { Page } from '@playwright/test';

import { customerNamed } from '../operator/people/customers';
import { expect, test } from './fixtures';
import type { Phone } from './phone';
import { button, enter } from './signIn';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const card = (page: Page, name: string) => page.getByRole('link', { name });
const center = (page: Page, name: string) =>
  card(page, name).evaluate((element) => element.scrollIntoView({ block: 'center', inline: 'center' }));

async function openShop(page: Page, who: string) {
  await enter(page, who, 'Plus tard');
  await button(page, 'Boutique').last().click();
  await expect(shown(page, 'Que cherchez-vous')).toBeVisible();
}

async function expectPageAndClose(page: Page, name: string) {
  await expect(page.frameLocator('iframe').getByRole('heading', { name })).toBeVisible();
  await button(page, 'Retour').last().click();
  await expect(page.locator('iframe')).toBeHidden();
}

const tags = async (phone: Phone, kind: string, campaign: string) =>
  (await phone.calls('tagManager'))
    .map(({ details }) => JSON.stringify(details))
    .filter((tag) => tag.includes(kind) && tag.includes(campaign)).length;

test('The offers are read again at the visit after a renewal of the session', async ({ page, operator }) => {
  const asked = () =>
    ['ConsulterCatalogueContextualiseAvecPanier', 'CatalogueConsulterOptions'].map(
      (name) => operator.journal.filter(({ operation }) => operation === name).length,
    );
  await page.clock.install();
  await openShop(page, 'claire');
  await expect.poll(asked).toEqual([1, 1]);
  await button(page, 'Accueil').last().click();
  await page.clock.fastForward('15:01');
  await button(page, 'Boutique').last().click();
  await expect.poll(asked).toEqual([2, 2]);
  await expect(card(page, 'Casque Onde')).toBeAttached();
  // Whoever comes back to the open shop sees today's, too.
  await page.clock.fastForward('15:01');
  await expect.poll(asked).toEqual([3, 3]);
});

test.describe(() => {
  test.use({ expectedErrors: [/Failed to load resource/] });

  test('Banners, an option, an accessory and its coupon', async ({ page, phone, operator, keepPicture }) => {
    await openShop(page, 'claire');
    await expect.poll(() => tags(phone, 'autopromo_impression', 'boutique-fibre')).toBe(1);
    await expect(card(page, 'Un nouveau téléphone')).toBeVisible();
    expect(await tags(phone, 'autopromo_impression', 'boutique-telephone')).toBe(0);
    await keepPicture('shop-top');
    await center(page, 'Un nouveau téléphone');
    await expect.poll(() => tags(phone, 'autopromo_impression', 'boutique-telephone')).toBe(1);
    await keepPicture('shop-second-banner');
    await center(page, 'Casque Onde');
    await keepPicture('shop-products');

    await card(page, 'La fibre est arrivée').click();
    expect(await tags(phone, 'autopromo_impression', 'boutique-fibre')).toBe(1);
    await expectPageAndClose(page, 'Fibre');
    expect(await tags(phone, 'autopromo_click', 'boutique-fibre')).toBe(1);

    await button(page, 'Options').click();
    await expectPageAndClose(page, 'Options box');
    await card(page, 'Appels vers').click();
    await expectPageAndClose(page, 'Appels vers');
    await card(page, 'Casque Onde').click();
    await expectPageAndClose(page, 'Solvel Casque Onde');

    await button(page, 'Détail du prix de Solvel Enceinte Galet').click();
    await expect(shown(page, /=\s39,99\s€/)).toBeVisible();
    operator.switches.turn({ on: 'www.valmorin.example/coupons', do: 'failing' });
    await shown(page, 'Télécharger le coupon').click();
    await expect(shown(page, "Le coupon n'a pas pu être ouvert")).toBeVisible();
    await keepPicture('shop-refund');
    operator.switches.reset();
    await shown(page, 'Télécharger le coupon').click();
    await expect.poll(async () => (await phone.calls('files')).map(({ call }) => call)).toContain('openPdf');
    await expect(page.getByText("Le coupon n'a pas pu être ouvert")).toBeHidden();
  });

  test('A section that fails takes no other with it', async ({ page, operator, keepPicture }) => {
    operator.switches.turn({ on: 'CatalogueConsulterOptions', do: 'failing' });
    operator.switches.turn({ on: 'content.valmorin.example/bannieres', do: 'failing' });
    await openShop(page, 'hugo');
    await expect(shown(page, "Les options n'ont pas pu être chargées")).toBeVisible();
    await expect(shown(page, "Les offres du moment n'ont pas pu être chargées")).toBeVisible();
    await expect(card(page, 'Casque Onde')).toBeVisible();
    await keepPicture('shop-failures');

    operator.switches.reset();
    await button(page, 'Accueil').click();
    await button(page, 'Boutique').last().click();
    await expect(card(page, 'Voir toutes les options')).toBeVisible();
    await expect(card(page, 'Internet à la maison')).toBeVisible();
    await expect(page.getByText('Réessayer')).toHaveCount(0);
  });
});

for (const { who, entry, banners, hasOptions } of [
  { who: 'hugo', entry: 'Offres box', banners: ['Internet à la maison', 'Comme neuf'], hasOptions: true },
  { who: 'lucie', entry: 'Bouquets TV', banners: ['Ajoutez un mobile', 'Vos soirées'], hasOptions: false },
  { who: 'sofia', entry: 'Offres box', banners: ['dans vos locaux', 'Vos soirées'], hasOptions: false },
]) {
  test(`The shop fits the account of ${who}, on a small phone`, async ({ page, operator, keepPicture }) => {
    // A change of holder would show Lucie nothing else.
    customerNamed(operator, who).person.changementProprietaireFixeEncours = false;
    await page.setViewportSize({ width: 320, height: 844 });
    await openShop(page, who);
    await expect(button(page, entry)).toBeVisible();
    for (const [index, banner] of banners.entries()) {
      await center(page, banner);
      await keepPicture(`shop-${who}-${index + 1}`);
    }
    await center(page, 'Casque Onde');
    await expect(card(page, 'Voir toutes les options')).toHaveCount(hasOptions ? 1 : 0);
    if (hasOptions) await keepPicture('shop-products-small');
  });
}

test('A line is chosen for another plan, and another says why it cannot be', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://shopping');
  await expect(card(page, 'La fibre est arrivée')).toBeVisible();
  await keepPicture('shop-by-link');

  await phone.play('openLink', 'zuvep://selecteur-ligne-migration-mobile');
  await expect(shown(page, 'Un changement de forfait est en cours')).toBeVisible();
  await expect(button(page, 'Continuer')).toBeDisabled();
  await page.getByRole('radio', { name: /Pulsarine/ }).click();
  await keepPicture('shop-line-selector');
  await button(page, 'Continuer').click();
  await expect(page.getByRole('radio', { name: /clé 4G/ })).toBeHidden();
  await expect(shown(page, 'Mon forfait actuel')).toBeVisible();
});

test('A line with an unpaid invoice keeps its plan until that is paid', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'yanis', 'Plus tard');
  await phone.play('openLink', 'zuvep://selecteur-ligne-migration-mobile');
  await expect(shown(page, 'Réglez votre facture pour pouvoir changer de forfait')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await keepPicture('shop-line-unpaid');
});
