import type { Page } from '@playwright/test';

import { changeVisit } from '../operator/features/technicianVisit/visits';
import type { Operator } from '../operator/operator';
import { customerNamed } from '../operator/people/customers';
import { tokensOf } from '../operator/signOn/Tokens';
import { expect, test } from './fixtures';
import { text, web, webPage } from './locators';
import { orderSendings } from './orderSendings';
import type { Phone } from './phone';
import { button, enter, signIn, signOut } from './signIn';

const cancellation = orderSendings.find(({ name }) => name === 'The cancellation of an order')!;
const accountLink = 'zuvep://infos-perso';
const later = 'Plus tard';

const press = (phone: Phone, link: string) =>
  phone.play('respondToCampaign', { notification: { extras: { tavex_deeplink: link } } });

const isAt = (page: Page, tab: string) => expect(button(page, tab)).toHaveAttribute('aria-current', 'page');

for (const { way, address, follow } of [
  { way: 'starts the application with a link', address: `/?link=${accountLink}` },
  { way: 'opens a link', follow: (phone: Phone) => phone.play('openLink', accountLink) },
  { way: 'presses a notice', follow: (phone: Phone) => press(phone, accountLink) },
]) {
  test(`Whoever ${way} signed out lands there after the sign-in`, async ({ page, phone }) => {
    await page.goto(address ?? '/');
    await expect(button(page, 'Accéder à mon espace client')).toBeVisible();
    const before = page.url();
    await follow?.(phone);
    await signIn(page, 'claire');
    await button(page, later).click();
    await isAt(page, 'Compte');
    expect(page.url()).toBe(before);
  });
}

test('A link to the creation of an account is followed signed out', async ({ page }) => {
  await page.goto('/?link=zuvep://interstitial/createAccount');
  await expect(page.getByRole('heading').filter({ visible: true }).first()).toHaveText(
    'Créer mon espace client',
  );
  await expect(button(page, 'Accéder à mon espace client')).toBeHidden();
});

test("A link that comes between two customers leads to the second one's invoices", async ({
  page,
  phone,
}) => {
  await enter(page, 'claire', later);
  await signOut(page);
  await expect(button(page, 'Accéder à mon espace client')).toBeVisible();
  await phone.play('openLink', 'zuvep://mes-factures');
  await signIn(page, 'hugo');
  await button(page, later).click();
  await expect(page.getByTestId('invoiceCard').first()).toContainText('06 39 98 02 01');
});

test('A signed-in customer follows links into the application, and out of it', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'claire', later);
  await press(phone, accountLink);
  await isAt(page, 'Compte');

  await phone.play('openLink', 'zuvep://mes-lignes/81001004');
  await isAt(page, 'Lignes');
  await expect(page.getByRole('radio', { name: '01 99 00 01 04' })).toBeChecked();
  // Somebody else's line.
  await phone.play('openLink', 'zuvep://home/81002001');
  await isAt(page, 'Accueil');
  await page.getByRole('button', { name: 'Lignes', exact: true }).click();
  await expect(page.getByRole('radio', { name: '01 99 00 01 04' })).toBeChecked();

  await phone.play('openLink', 'https://www.valmorin.example/boutique?titre=Nos%20offres');
  await expect(page.getByText('Nos offres')).toBeVisible();
  const shop = webPage(page);
  await expect(shop.getByRole('heading', { name: 'Boutique' })).toBeVisible();
  await keepPicture('link-to-web-page');
  await shop.getByRole('link', { name: 'Forfaits' }).click();
  await expect(shop.getByText('Étape 1 sur 3')).toBeVisible();
  await phone.pressBack();
  await expect(shop.getByRole('heading', { name: 'Boutique' })).toBeVisible();
  await button(page, 'Retour').click();
  await isAt(page, 'Lignes');

  await press(phone, 'tel:3900');
  const opened = async () => (await phone.calls('links')).map(({ details }) => details[0]);
  await expect.poll(opened).toContain('tel:3900');
});

test('Nobody is thanked for an order by a link, nor by a web page', async ({ page, phone }) => {
  const link = 'zuvep://mes-commandes?screen=PaymentConfirmation';
  const orders = page.getByRole('heading', { name: 'Mes commandes' }).filter({ visible: true });
  await enter(page, 'claire', later);
  await phone.play('openLink', link);
  await expect(orders).toBeVisible();
  await phone.pressBack();

  await phone.play('openLink', 'https://www.valmorin.example/boutique');
  const shop = page.frameLocator('iframe').getByRole('heading', { name: 'Boutique' });
  await shop.evaluate((_, address) => void (location.href = address), link);
  await expect(orders).toBeVisible();
  await expect(page.getByText('Merci Claire')).toHaveCount(0);
});

test('A web page opens inside the application before any sign-in', async ({ page }) => {
  await page.goto('/?link=https://www.valmorin.example/boutique');
  const web = page.frameLocator('[role=dialog] iframe');
  await expect(web.getByRole('heading', { name: 'Boutique' })).toBeInViewport();
});

test.describe('A session that is renewed late, or not at all', () => {
  // Among them what was sent with the old token, and is sent again with the new one.
  test.use({ expectedErrors: [/Failed to load resource/] });
  const token = 'sso.valmorin.example/token';
  const shopPage = 'https://www.valmorin.example/boutique';

  async function stayAway(page: Page, phone: Phone, operator: Operator) {
    await phone.play('toBackground');
    tokensOf(operator).endAccess();
    await page.clock.fastForward('01:01:00');
  }

  test('After an hour away, a web page still knows the customer', async ({ page, phone, operator }) => {
    const shop = page.frameLocator('iframe');
    const loading = page.getByLabel('Chargement en cours');
    const renewSlowly = () => operator.switches.turn({ on: token, do: 'slow', milliseconds: 1000 });
    await page.clock.install();
    await enter(page, 'claire', later);
    await stayAway(page, phone, operator);
    renewSlowly();
    // The phone hands a link over before it says that the application is in the foreground.
    await phone.play('openLink', shopPage);
    await phone.play('toForeground');
    await expect(shop.getByText('Claire Fontanel')).toBeVisible();

    await stayAway(page, phone, operator);
    renewSlowly();
    await phone.play('toForeground');
    await expect(loading).toBeVisible();
    await expect(loading).toBeHidden();
    await shop.getByRole('link', { name: 'Accessoires' }).click();
    await expect(shop.getByRole('heading', { name: 'Accessoires' })).toBeVisible();
    await expect(shop.getByText('Claire Fontanel')).toBeVisible();
  });

  test('After an hour away, orders open, and one press cancels one', async ({ page, phone, operator }) => {
    const renewSlowly = () => operator.switches.turn({ on: token, do: 'slow', milliseconds: 1500 });
    const failure = text(page, "Vos commandes n'ont pas pu être chargées");
    await page.clock.install();
    await enter(page, 'claire', later);
    await stayAway(page, phone, operator);
    renewSlowly();
    await phone.play('toForeground');
    await phone.play('openLink', 'zuvep://mes-commandes');
    await expect(
      text(page, /58100102/)
        .or(failure)
        .first(),
    ).toBeVisible();
    await expect(failure).toHaveCount(0);

    const { open, offer, accepted, refused } = cancellation;
    await open(page, phone);
    await expect(offer(page)).toBeEnabled();
    await stayAway(page, phone, operator);
    renewSlowly();
    await phone.play('toForeground');
    await offer(page).click();
    await expect(text(page, accepted).or(text(page, refused)).first()).toBeVisible();
    await expect(text(page, refused)).toHaveCount(0);
  });

  test('A web page says that it does not know the customer yet, and leaves them the choice', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    const shop = page.frameLocator('iframe');
    const isUnknown = page.getByRole('heading', {
      name: "Votre connexion à votre compte n'a pas encore abouti",
    });
    await page.clock.install();
    await enter(page, 'claire', later);
    await stayAway(page, phone, operator);
    operator.switches.turn({ on: token, do: 'failing' });
    await phone.play('openLink', shopPage);
    await phone.play('toForeground');
    await expect(isUnknown).toBeVisible();
    await keepPicture('link-without-session');
    operator.switches.reset();
    await button(page, 'Réessayer').click();
    await expect(shop.getByText('Claire Fontanel')).toBeVisible();
    await expect(isUnknown).toBeHidden();

    await stayAway(page, phone, operator);
    operator.switches.turn({ on: token, do: 'slow', milliseconds: 9000 });
    await phone.play('toForeground');
    await expect(isUnknown).toBeVisible({ timeout: 8000 });
    await button(page, 'Continuer quand même').click();
    await expect(shop.getByRole('link', { name: 'Accessoires' })).toBeVisible();
    await expect(isUnknown).toBeHidden();
  });
});

test('A customer who waits for a change of holder sees the web pages of links', async ({
  page,
  phone,
  keepPicture,
}) => {
  await page.goto('/');
  await signIn(page, 'lucie');
  await button(page, later).click();
  const waiting = page.getByRole('heading', { name: 'Votre ligne fixe change de titulaire' });
  await expect(waiting).toBeVisible();
  await phone.play('openLink', 'https://www.valmorin.example/boutique?titre=Boutique');
  await expect(web(page).getByRole('heading', { name: 'Boutique' })).toBeInViewport();
  await page.waitForTimeout(600);
  await keepPicture('link-while-holder-changes');
  await button(page, 'Retour').click();
  await expect(waiting).toBeInViewport();
});

test('A link waits until Thomas has chosen his login', async ({ page, phone }) => {
  await page.goto('/');
  await signIn(page, 'thomas');
  await button(page, later).click();
  const form = page.getByTestId('uniqueIDTitle');
  await expect(form).toBeVisible();
  await phone.play('openLink', 'zuvep://mes-factures');
  await page.getByLabel('Adresse e-mail', { exact: true }).fill('thomas@atelier.example');
  await page.getByLabel('Nouveau mot de passe', { exact: true }).fill('Grand-Large7');
  await page.getByLabel('Répétez le mot de passe', { exact: true }).fill('Grand-Large7');
  await button(page, '06 39 98 10 01').click();
  await button(page, 'Confirmer').click();
  await button(page, "Aller à l'accueil").click();
  await expect(page.getByTestId('invoiceCard').first()).toBeVisible();
});

test('A link that waited for Thomas leads nobody who comes after him', async ({ page, phone }) => {
  await page.goto('/');
  await signIn(page, 'thomas');
  await button(page, later).click();
  await expect(page.getByTestId('uniqueIDTitle')).toBeVisible();
  await phone.play('openLink', 'zuvep://mes-factures');
  await page.getByTestId('backButton').click();
  await signIn(page, 'hugo');
  await button(page, later).click();
  await expect(page.getByText(/^Bonjour Hugo/)).toBeVisible();
  await isAt(page, 'Accueil');
});

test('A dialog leaves with its screen when a link is followed, and comes back with it', async ({
  page,
  phone,
}) => {
  await enter(page, 'claire', later);
  await phone.play('openLink', 'zuvep://mes-factures');
  await page.getByText('Filtrer', { exact: true }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await phone.play('openLink', 'zuvep://parametres');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Paramètres' })).toBeVisible();
  await phone.pressBack();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('A link about another line leaves the screen below with its own', async ({
  page,
  phone,
  keepPicture,
}) => {
  const offer = (name: string) => page.getByText(name, { exact: true }).filter({ visible: true }).first();
  await enter(page, 'claire', later);
  await phone.play('openLink', 'zuvep://offres/81001001');
  await expect(offer('Forfait Pulsarine 150 Go 5G')).toBeVisible();
  await phone.play('openLink', 'https://www.valmorin.example/mon-compte/conso/81001004');
  await expect(page.getByText('Kubo Corandel').filter({ visible: true }).first()).toBeVisible();
  await phone.pressBack();
  await expect(offer('Forfait Pulsarine 150 Go 5G')).toBeVisible();

  // A line without a number yet, which the selector lists for as long as it is on view.
  const ordered = page.getByRole('radio', { name: 'Forfait N&VOX 20 Go' });
  await phone.play('openLink', 'zuvep://mes-lignes/81001001');
  await expect(page.getByRole('radio', { name: '06 39 98 01 01' })).toBeChecked();
  await expect(ordered).toHaveCount(0);
  await phone.play('openLink', 'zuvep://mes-lignes/81001007');
  await expect(ordered).toBeChecked();
  await expect(ordered).toBeInViewport({ ratio: 1 });

  // Where a link names no line, the one whose eSIM waits is meant.
  await phone.play('openLink', 'zuvep://esim-install');
  await expect(page.getByText('Ligne Marc au travail')).toBeVisible();
  await phone.pressBack();
  await expect(ordered).toBeChecked();
  await keepPicture('line-without-number');
});

test('A link finds the line that it names, however new that is', async ({ page, phone, operator }) => {
  const { person } = customerNamed(operator, 'claire');
  const newest = person.contratsSignes!.items!.shift()!;
  await enter(page, 'claire', later);
  person.contratsSignes!.items!.unshift(newest);
  await phone.play('openLink', `zuvep://ma-conso/${newest.id}`);
  await expect(text(page, 'Forfait Pulsarine 150 Go 5G').first()).toBeVisible();
  await phone.play('openLink', `zuvep://offres/${newest.id}`);
  await expect(text(page, 'Forfait Pulsarine 150 Go 5G').first()).toBeVisible();
});

test('A link waits for what it asks about, and moves nobody who has gone elsewhere meanwhile', async ({
  page,
  phone,
  operator,
}) => {
  const sofia = customerNamed(operator, 'sofia');
  sofia.notices = [];
  await enter(page, 'sofia', later);
  changeVisit(sofia, { statut: 'Delayed' });
  operator.switches.turn({ on: 'api.valmorin.example', do: 'slow', milliseconds: 1500 });
  // What follows links comes with the first one.
  await page.route(/\.js/, async (script) => {
    await page.waitForTimeout(800);
    await script.continue();
  });
  await phone.play('openLink', 'zuvep://uberisation');
  await button(page, 'Compte').click();
  await page.waitForTimeout(4000);
  await isAt(page, 'Compte');
  await page.unrouteAll();

  sofia.notices = [];
  await page.reload();
  await isAt(page, 'Accueil');
  await expect(page.getByText('Choisissez votre boutique').first()).toBeVisible();
  changeVisit(sofia, {});
  await phone.play('openLink', 'zuvep://uberisation');
  await expect(button(page, 'Maintenir le rendez-vous')).toBeVisible();
});

test('Only who goes back from a link about another line finds the line before it', async ({
  page,
  phone,
}) => {
  await enter(page, 'claire', later);
  await phone.play('openLink', 'zuvep://mes-lignes/81001002');
  const line = (name: string) => page.getByRole('radio', { name });
  await expect(line('Marc au travail')).toBeChecked();
  await phone.play('openLink', 'zuvep://renommer-ma-ligne/81001003');
  await page.getByLabel('Nom de la ligne').fill('Léonie');
  await button(page, 'Enregistrer').click();
  await button(page, 'Configurer le mode enfant').click();
  await expect(line('Léonie')).toBeInViewport();
  await expect(line('Léonie')).toBeChecked();
});

test('A link that loads slowly takes nobody away from what they opened meanwhile', async ({
  page,
  phone,
  operator,
}) => {
  const invoices = page.getByRole('heading', { name: 'Mes factures' }).filter({ visible: true });
  await enter(page, 'claire', later);
  operator.switches.turn({ on: 'RechercherDonsDeGiga', do: 'slow', milliseconds: 1500 });
  await phone.play('openLink', 'zuvep://don-giga-start');
  // A link that isn't followed yet gives way to the next one.
  await expect(page.getByRole('heading', { name: 'Don de gigas' })).toBeVisible();
  await phone.play('openLink', 'zuvep://mes-factures');
  await expect(invoices).toBeVisible();
  await page.waitForTimeout(2000);
  await expect(invoices).toBeVisible();
  await phone.pressBack();
  await expect(page.getByText('Nous boostons votre don')).toBeVisible();
});
