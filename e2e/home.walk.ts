import type { Page } from '@playwright/test';

import { remoteConfiguration } from '../operator/backends/configuration';
import { customerNamed, customersOf } from '../operator/people/customers';
import { fleet } from '../operator/people/fleet';
import { expect, test } from './fixtures';
import type { Phone } from './phone';
import { button, enter } from './signIn';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const cards = (page: Page) => page.getByTestId(/^homeCardBox-/);
const card = (page: Page, name: string) => page.getByTestId(`homeCardBox-${name}`);

const scrollTo = (page: Page, top: number) =>
  page.getByTestId('homeList').evaluate((list, y) => (list.scrollTop = y), top);

/** Cards are drawn as they come near, so the end moves away a few times. */
const scrollToEnd = (page: Page, lastCard: string) =>
  expect(async () => {
    await scrollTo(page, 100_000);
    await expect(card(page, lastCard)).toBeAttached({ timeout: 300 });
  }).toPass({ intervals: [100] });

/** How many tags were sent that hold all these words. */
const tagsWith = async (phone: Phone, ...words: string[]) =>
  (await phone.calls('tagManager'))
    .map(({ details }) => JSON.stringify(details))
    .filter((tag) => words.every((word) => tag.includes(word))).length;

test('A holder sees each line with what needs attention, and a card opens its cockpit', async ({
  page,
  keepPicture,
}) => {
  await enter(page, 'claire');
  await expect(heading(page, 'Bonjour Claire')).toBeVisible();
  await expect(button(page, 'Notifications, du nouveau')).toBeVisible();
  await expect(page.getByText('Régler ma facture')).toBeVisible();
  await expect(card(page, '0639980101')).toContainText(/Dernière facture.:.\d+,\d\d.€.le.\d\d\/\d\d/);
  await expect(card(page, '0639980101')).toContainText('Facture impayée');
  await expect(card(page, '0639980101').getByRole('progressbar')).toContainText('Go');
  await keepPicture('home');

  await scrollToEnd(page, '0639980106');
  await expect(cards(page)).toHaveCount(6);
  await expect(card(page, 'Léo')).toContainText('Ligne enfant');
  await expect(card(page, '0199000104')).toContainText('Un incident est en cours de résolution');
  await expect(card(page, '0199000104').getByRole('progressbar')).toHaveCount(0);
  const marc = card(page, 'Marcautravail');
  await expect(marc).toContainText('Avantage famille');
  await marc.evaluate((element) => element.scrollIntoView());
  await keepPicture('home-lines');

  await marc.click();
  await expect(button(page, 'Lignes').first()).toHaveAttribute('aria-current', 'page');
  await expect(heading(page, 'Marc au travail')).toBeVisible();
  await button(page, 'Accueil').click();
  await expect(heading(page, 'Bonjour Claire')).toBeInViewport();
});

test('The total of the discounts leads to their details, and help to the kind of line', async ({
  page,
  keepPicture,
}) => {
  await enter(page, 'claire');
  await scrollToEnd(page, '0639980106');
  const total = page.getByTestId('myDiscounts');
  await expect(total.getByLabel('7€ / mois')).toBeVisible();
  await total.evaluate((element) => element.parentElement?.scrollIntoView());
  await expect(page.getByTestId('addingPackage')).toContainText(/Jusqu'à.10,00.€\/mois de.remises/);
  await keepPicture('home-discounts');

  await button(page, 'Voir le détail').click();
  await expect(page.getByTestId('discountCard-81001002')).toContainText(
    /deuxième forfaitSans limite de durée/,
  );
  await expect(page.getByText('Autres remises')).toBeVisible();
  await expect(page.getByTestId(/^discountCard-/)).toHaveCount(2);
  await keepPicture('home-discount-details');
  await button(page, 'Retour').click();

  await scrollToEnd(page, '0639980106');
  await button(page, 'Ajouter un forfait mobile').click();
  await expect(heading(page, 'Ajouter un forfait mobile')).toBeVisible();
  await page.getByTestId('modal-close').click();
  await expect(page.getByTestId(/^needHelp/)).toHaveCount(4);
  await page.getByTestId('needHelpMobile').click();
  await expect(heading(page, 'Aide pour mon mobile')).toBeVisible();
});

test('Whoever waits for their first line finds it everywhere, and its order', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'jeanne');
  await expect(cards(page)).toContainText('Votre ligne arrive');
  await keepPicture('home-ordered-line');
  await page.getByRole('link', { name: 'Suivre ma commande', exact: true }).click();
  await expect(page.getByText('Nouvelle ligne mobile')).toBeVisible();
  await phone.pressBack();
  await button(page, 'Lignes').click();
  await expect(page.getByRole('radio', { name: 'Forfait N&VOX 20 Go' })).toBeChecked();
  await phone.play('openLink', 'zuvep://ma-conso');
  await expect(heading(page, 'Ma conso')).toBeVisible();
  await expect(page.getByText("Cette ligne n'est pas encore en service").last()).toBeVisible();
});

test('A delegated user sees one card, and what their profile allows', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'malik');
  await expect(cards(page)).toHaveCount(1);
  await expect(cards(page)).toContainText('Dernière facture');
  await expect(page.getByTestId('addingPackage')).toHaveCount(0);
  await keepPicture('home-delegated');
  await button(page, 'Accès délégué').click();
  await expect(page.getByRole('listitem')).toHaveCount(6);
  await expect(page.getByText('Odile Ferrand')).toBeInViewport();
  await button(page, "J'ai compris").click({ trial: true });
  await keepPicture('home-profile');
  await button(page, "J'ai compris").click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // A link can show another line, which takes the first one away only until the next visit.
  await phone.play('openLink', 'zuvep://home/81004002');
  await expect(card(page, '0199000402')).toBeVisible();
  await button(page, 'Boutique').click();
  await phone.play('openLink', 'zuvep://home/81004002');
  await expect(card(page, '0199000402')).toBeVisible();
  await phone.play('openLink', 'zuvep://mes-lignes/81004002');
  await expect(heading(page, '01 99 00 04 02')).toBeVisible();
  await button(page, 'Accueil').click();
  await expect(card(page, '0639980401')).toBeVisible();
});

test.describe(() => {
  test.use({ hasSeenTour: false });

  test('The tour of the discounts is shown once', async ({ page, keepPicture }) => {
    await enter(page, 'claire');
    await expect(heading(page, 'Bonne nouvelle Claire')).toBeVisible();
    await button(page, 'Découvrir').click({ trial: true });
    await keepPicture('home-tour');
    for (const name of ['Découvrir', 'Suivant', 'Suivant', "C'est parti"]) await button(page, name).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);

    await page.reload();
    await expect(page.getByTestId('myDiscounts')).toBeAttached();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});

test('The third start asks for a rating, ten seconds later', async ({ page, phone, keepPicture }) => {
  const question = heading(page, 'Votre avis compte');
  await page.clock.install();
  await enter(page, 'hugo');
  for (const start of [1, 2]) {
    await expect.poll(() => phone.kept('homeStorePersistv2')).toMatchObject({ nbOfLaunch: start });
    await page.clock.fastForward(11_000);
    await expect(question).toHaveCount(0);
    await page.reload();
  }
  await expect.poll(() => phone.kept('homeStorePersistv2')).toMatchObject({ nbOfLaunch: 3 });
  await page.clock.fastForward(10_000);
  await button(page, 'Beaucoup').click({ trial: true });
  await keepPicture('home-rating');
  await button(page, 'Beaucoup').click();
  await expect(question).toHaveCount(0);
  expect(await phone.calls('storeReview')).toMatchObject([{ call: 'openPage' }]);
});

test('A banner is counted once per visit, when it comes into view', async ({ page, phone, keepPicture }) => {
  const seen = (place: string) => tagsWith(phone, 'autopromo_impression', place);
  await enter(page, 'claire');
  await phone.play('giveConsent', { PRIVACY_VEN_33: '1', PRIVACY_VEN_102: '1' });
  await expect.poll(() => seen('App_home_haut')).toBe(1);
  await keepPicture('home-banner');
  expect(await seen('App_home_bas')).toBe(0);

  await scrollToEnd(page, '0639980106');
  await page.getByText('Estimer mon mobile').scrollIntoViewIfNeeded();
  await expect.poll(() => seen('App_home_bas')).toBe(1);
  await scrollTo(page, 100_000);
  await keepPicture('home-foot');
  await scrollTo(page, 0);
  await expect(page.getByText('Parrainez un proche')).toBeInViewport();
  await button(page, 'Aide').click();
  expect(await seen('App_home_haut')).toBe(1);

  await button(page, 'Accueil').click();
  await expect.poll(() => seen('App_home_haut')).toBe(2);
  expect(await seen('App_home_bas')).toBe(1);
});

/** From the next start on, the page notes the text of everything that moves up or down. */
const noteMoves = (page: Page) =>
  page.addInitScript(() => {
    type Source = { node: Node | null; previousRect: DOMRect; currentRect: DOMRect };
    const moves: string[] = [];
    Object.assign(window, { moves });
    new PerformanceObserver((shifts) => {
      const sources = shifts
        .getEntries()
        .flatMap((shift) => (shift as unknown as { sources: Source[] }).sources);
      for (const { node, previousRect, currentRect } of sources) {
        const distance = currentRect.y - previousRect.y;
        if (Math.abs(distance) > 1) moves.push(`${node?.textContent?.slice(0, 30)}: ${distance}`);
      }
    }).observe({ type: 'layout-shift' });
  });

for (const { who, late, last } of [
  { who: 'claire', late: 'alerts and banner', last: 'Un incident est en cours de résolution' },
  { who: 'hugo', late: 'invitation', last: 'Ajouter une box' },
  { who: 'malik', late: 'notices', last: 'Choisissez votre boutique' },
  { who: 'sofia', late: "technician's visit", last: 'Votre technicien passe' },
]) {
  test(`A start draws what was kept of ${who} before any data, and nothing moves for the ${late}`, async ({
    page,
    operator,
    phone,
    keepPicture,
  }) => {
    const filled = async () => {
      await expect(page.getByText(last)).toBeVisible();
      await expect(page.getByTestId('addingPackageSkeleton')).toHaveCount(0);
      // Places are measured, and moves are told, a moment after they are drawn.
      await page.waitForTimeout(1000);
    };
    // A tall phone: what lies below the screen would move unnoticed.
    await page.setViewportSize({ width: 390, height: 1100 });
    await enter(page, who);
    await phone.play('giveConsent', { PRIVACY_VEN_33: '1', PRIVACY_VEN_102: '1' });
    await expect(page.getByText('Parrainez un proche')).toBeVisible();
    await filled();

    await noteMoves(page);
    operator.switches.turn({ on: 'Global', do: 'slow', milliseconds: 4000 });
    await page.reload();
    await expect(cards(page).first()).toContainText('Dernière facture');
    expect(
      await page
        .getByText(last)
        .or(page.getByText(/reste(nt)? .*à régler/))
        .count(),
    ).toBe(0);
    await keepPicture(`home-kept-${who}`);
    await filled();
    await keepPicture(`home-filled-${who}`);
    expect(await page.evaluate('window.moves')).toEqual([]);
  });
}

test('The place of an alert is given up once the invoice is paid', async ({ page, operator, phone }) => {
  const places = async () => Object.keys((await phone.kept('homeStorePersistv2')).keptHeights ?? {});
  await enter(page, 'yanis');
  await expect.poll(places).toEqual(expect.arrayContaining(['alert', 'alert-81012001']));

  customerNamed(operator, 'yanis').notices = [];
  await page.reload();
  await expect.poll(places).toEqual(['discounts']);
  await expect(page.getByText(/reste(nt)? .*à régler/)).toHaveCount(0);
});

test('Of fifty lines, only those near the screen are drawn', async ({ page, operator }) => {
  customersOf(operator).push(fleet(50));
  await enter(page, 'fleet50');
  await expect(cards(page).first()).toContainText('Dernière facture');
  expect(await cards(page).count()).toBeLessThan(25);
  await scrollToEnd(page, '0639985050');
  await expect(card(page, '0639985015')).toHaveCount(0);
});

test('A newer version is offered until the customer closes its card', async ({
  page,
  operator,
  phone,
  keepPicture,
}) => {
  operator.remember(remoteConfiguration).versions = { minVersionApp: '0.0.1', majVersionApp: '99.0.0' };
  await enter(page, 'hugo');
  await button(page, 'Mettre à jour').click();
  await expect.poll(async () => JSON.stringify(await phone.calls('links'))).toContain('android');
  await keepPicture('home-update');
  await button(page, 'Fermer ce message').click();
  await expect(button(page, 'Mettre à jour')).toHaveCount(0);
});

test('A phone that is too old leads to the page for changing it', async ({ page, operator }) => {
  const versions = { minVersionApp: '0.0.1', majVersionApp: '0.0.2', minVersionAnd: 99 };
  operator.remember(remoteConfiguration).versions = versions;
  await enter(page, 'hugo');
  await button(page, 'Changer de mobile').click();
  await expect(page.frameLocator('iframe').getByText('81002001')).toBeAttached();
});

test("The operator's toggles bring the test banner, and a banner in place of the invitation", async ({
  page,
  operator,
  phone,
}) => {
  const { toggles } = operator.remember(remoteConfiguration);
  Object.assign(toggles, { 'enable-test-flag-prod': true, 'enable-convergent-is-banner': true });
  await enter(page, 'hugo');
  await expect(button(page, 'Flag test production')).toBeVisible();
  await expect(page.getByTestId('addingPackage')).toBeVisible();
  await phone.play('giveConsent', { PRIVACY_VEN_33: '1', PRIVACY_VEN_102: '1' });
  await expect(page.getByText('Box et mobile, ensemble')).toBeVisible();
  await expect(page.getByTestId('addingPackage')).toHaveCount(0);
});
