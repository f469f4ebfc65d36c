import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import type { Phone } from './phone';
import { button, enter, inBrowser, signIn, signOut } from './signIn';

const service = 'chat.valmorin.example/botconnector';
const welcome = 'Bonjour, je suis Tevrin';

const input = (page: Page) => page.getByPlaceholder('Écrivez votre message');
const bubbles = (page: Page, text: string) => page.getByTestId('chat-bubble').filter({ hasText: text });
const send = (page: Page) => page.getByRole('button', { name: /^Envoyer/ }).click();
const goBack = (page: Page) => button(page, 'Retour').last().click();

async function write(page: Page, text: string) {
  await input(page).fill(text);
  await send(page);
}

async function permitNotices(page: Page, phone: Phone) {
  await phone.play('permit', 'notifications', 'granted');
  await page.evaluate(() => localStorage.setItem('permissionNotif', 'true'));
}

async function pushFromAdviser(phone: Phone) {
  const payload = JSON.stringify({ idClient: 'SFDC' });
  await phone.play('pushInBackground', { data: { title: 'Nora', message: 'Bonjour', payload } });
}

const shownNotices = async (phone: Phone) =>
  (await phone.calls('notices')).filter(({ call }) => call === 'display').map(({ details }) => details[0]);

async function openChat(page: Page, phone: Phone, link = 'zuvep://chat') {
  await phone.play('openLink', link);
  await expect(input(page)).toBeVisible();
}

test('The assistant’s replies lead to every kind of answer', async ({ page, phone, keepPicture }) => {
  test.slow();
  const choose = (name: string) => button(page, name).and(page.locator(':enabled')).last().click();
  async function see(text: string | RegExp, picture: string) {
    await expect(page.getByText(text).last()).toBeInViewport();
    // The list scrolls smoothly to its end.
    await page.waitForTimeout(600);
    await keepPicture(`chat-${picture}`);
  }

  await enter(page, 'claire', 'Plus tard');
  await openChat(page, phone);
  await expect(button(page, 'Ma facture')).toBeDisabled();
  await expect(input(page)).toBeEditable();
  await see('Un conseiller', 'welcome');
  await choose("J'ai compris");

  await choose('Ma facture');
  await see('Comprendre ma facture', 'rich-text');
  await expect(button(page, 'Ma box')).toBeHidden();
  await button(page, 'Image de la conversation').click();
  await expect(
    page.getByRole('dialog').getByRole('button', { name: 'Image de la conversation' }),
  ).toBeVisible();
  await page.waitForTimeout(600);
  await keepPicture('chat-enlarged');
  await phone.pressBack();
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.getByRole('link', { name: 'Comprendre ma facture' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Factures' })).toBeVisible();
  await phone.pressBack();
  await expect(page.locator('iframe')).toBeHidden();
  await page.getByRole('link', { name: 'Voir mes factures' }).click();
  await expect(page.getByRole('heading', { name: 'Mes factures' })).toBeVisible();
  await phone.pressBack();

  await write(page, 'Comment vous joindre ?');
  await see('Écrire un e-mail', 'contact');
  for (const name of ['Appeler le 39 00', 'Écrire un e-mail']) await page.getByRole('link', { name }).click();
  const opened = (await phone.calls('links')).map(({ details }) => details[0]);
  expect(opened.slice(-2)).toEqual(['tel:3900', 'mailto:aide@valmorin.example']);

  await write(page, 'Ma box ne marche plus');
  await see("Ouvrir l'aide", 'buttons');
  await choose('Comprendre les voyants');
  await see('Voir le tutoriel', 'card');
  await expect(button(page, 'La redémarrer')).toBeDisabled();
  await expect(button(page, "Ouvrir l'aide")).toBeEnabled();
  await choose('Les voir en vidéo');
  await see('Le voyant clignote', 'video');
  await expect(page.locator('video')).toBeVisible();
  await page.locator('video').evaluate((video: HTMLVideoElement) => video.play());
  await write(page, 'tutoriel');
  await expect(page.frameLocator('iframe:visible').locator('video')).toBeVisible();
  await see('Sur notre chaîne', 'embedded');
  await write(page, 'photo');
  await see('Non merci', 'picture');

  await page.setViewportSize({ width: 320, height: 640 });
  await choose('Autre chose');
  await see('Un conseiller', 'narrow');
  await choose('Les téléphones');
  await see('Simples et endurants.', 'carousel');
  await page.setViewportSize({ width: 390, height: 844 });
  await write(page, 'options');
  await choose('Voyages');
  await see('Appelez et naviguez', 'list');
  await write(page, 'redémarrer');
  await expect(page.getByRole('timer')).toHaveText(/0m2\ds/);
  await see('Débranchez votre box', 'countdown');
  // An earlier answer opens where it stands.
  const insurance = button(page, 'Assurance');
  await insurance.scrollIntoViewIfNeeded();
  await insurance.click();
  await page.waitForTimeout(600);
  await expect(insurance).toBeInViewport();
  await keepPicture('chat-earlier');

  await write(page, 'tester');
  await see('je teste votre ligne', 'loader');
  await expect(page.getByRole('timer')).toBeHidden();
  await expect(page.getByText('votre ligne fonctionne')).toBeVisible();
  await expect(input(page)).toBeEditable();
  await expect(bubbles(page, 'Autre chose').filter({ hasNotText: 'Puis-je' })).toHaveCount(1);
});

test('An adviser’s answer is there when its notice leads back to it', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const texts = () => page.getByTestId('chat-bubble').allInnerTexts();

  await enter(page, 'claire', 'Plus tard');
  await permitNotices(page, phone);
  operator.switches.turn({ on: `${service}/conversationsv2`, do: 'slow' });
  await openChat(page, phone);
  await button(page, "J'ai compris").click();
  await write(page, 'Un conseiller');
  await expect(bubbles(page, 'Un conseiller')).toBeVisible();
  await keepPicture('chat-starting');
  operator.switches.reset();
  await expect(page.getByText('Bonjour Claire, je suis Nora')).toBeVisible();
  await write(page, 'Ma ligne est coupée');
  await expect(bubbles(page, 'Ma ligne est coupée')).toBeVisible();
  await phone.pressBack();
  await expect(button(page, 'Accueil')).toBeVisible();

  await pushFromAdviser(phone);
  await phone.play('pressNotice', (await shownNotices(phone))[0]);
  await expect(bubbles(page, "C'est noté")).toBeInViewport();
  await expect(page.getByText(welcome)).toBeHidden();
  const history = ['Un conseiller', expect.stringContaining('je suis Nora'), 'Ma ligne est coupée'];
  expect(await texts()).toEqual([...history, expect.stringContaining("C'est noté")]);
  await keepPicture('chat-history');

  await input(page).fill('Depuis hi');
  await button(page, 'Menu').click();
  await goBack(page);
  await expect(input(page)).toHaveValue('Depuis hi');
  expect(await texts()).toHaveLength(4);
  await write(page, 'Depuis hier');
  await expect(bubbles(page, "C'est noté")).toHaveCount(2);
  expect(await texts()).toHaveLength(6);
});

test.describe(() => {
  test.use({ expectedErrors: [/Failed to load resource/] });

  test('Whoever reads an older answer stays there until a new message comes', async ({ page, phone }) => {
    const option = button(page, 'Voyages');
    const placeOfOption = async () => (await option.boundingBox())?.y;
    let loseMessage = () => {};
    const isLost = new Promise<void>((resolve) => (loseMessage = resolve));

    await page.setViewportSize({ width: 390, height: 500 });
    await enter(page, 'claire', 'Plus tard');
    await openChat(page, phone);
    await button(page, "J'ai compris").click();
    await write(page, 'options');
    await write(page, 'Un conseiller');
    await expect(page.getByText('je suis Nora')).toBeInViewport();
    await page.route('**/messagesrecive/**', async (route) => {
      await isLost;
      await route.abort();
    });
    await write(page, 'Ma ligne est coupée');
    await expect(bubbles(page, 'Ma ligne est coupée')).toBeInViewport();
    // The list scrolls smoothly to its end.
    await page.waitForTimeout(600);

    await option.evaluate((row) => row.scrollIntoView({ block: 'start' }));
    await page.waitForTimeout(200);
    const place = await placeOfOption();
    await option.click();
    await expect(page.getByText('Appelez et naviguez')).toBeVisible();
    loseMessage();
    await expect(page.getByText('Message non envoyé.')).toBeAttached();
    await page.waitForTimeout(600);
    expect(await placeOfOption()).toBe(place);

    await page.unroute('**/messagesrecive/**');
    await write(page, 'Depuis hier');
    await expect(bubbles(page, "C'est noté")).toBeInViewport();
  });
});

test.describe(() => {
  test.use({ expectedErrors: [/Failed to load resource/] });

  test('A conversation outlasts failures and the menu, but no sign-out', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    test.slow();
    const turn = (path: string, behaviour: 'failing' | 'normal') =>
      operator.switches.turn({ on: `${service}/${path}`, do: behaviour });
    const requests = (part: string) => operator.journal.filter(({ path }) => path.includes(part));
    async function pushAndCountNotices() {
      await pushFromAdviser(phone);
      return (await shownNotices(phone)).length;
    }

    await enter(page, 'claire', 'Plus tard');
    await permitNotices(page, phone);
    turn('conversationsv2', 'failing');
    await openChat(page, phone, 'zuvep://IM');
    await button(page, "J'ai compris").click();
    await button(page, 'Un conseiller').click();
    await expect(page.getByText('Ce que vous avez écrit sera envoyé')).toBeVisible();
    await keepPicture('chat-not-created');
    turn('conversationsv2', 'normal');
    await page.getByRole('link', { name: 'Réessayer' }).click();
    await expect(page.getByText('Bonjour Claire, je suis Nora')).toBeVisible();
    await expect(page.getByText(welcome)).toBeVisible();

    turn('messagesrecive', 'failing');
    await write(page, 'Ma ligne est coupée');
    await expect(page.getByText('Message non envoyé.')).toBeVisible();
    turn('messagesrecive', 'normal');
    turn('messages/', 'failing');
    await write(page, 'Depuis hier');
    await expect(bubbles(page, 'Depuis hier')).toBeVisible();
    await expect(page.getByText("Les nouveaux messages n'ont pas pu")).toBeVisible();
    await keepPicture('chat-failures');
    turn('messages/', 'normal');
    await expect(bubbles(page, "C'est noté")).toHaveCount(1, { timeout: 20_000 });
    await expect(page.getByText('Réessayer')).toBeHidden();

    await page.getByRole('button', { name: /menu/i }).click();
    await keepPicture('chat-menu');
    await page.getByRole('link', { name: 'Données personnelles' }).click();
    await keepPicture('chat-personal-data');
    await phone.pressBack();
    await goBack(page);
    await page.getByRole('link', { name: 'Renvoyer' }).click();
    await expect(bubbles(page, "C'est noté")).toHaveCount(2);
    await expect(bubbles(page, 'Ma ligne est coupée')).toHaveCount(1);
    expect(requests('conversationsv2').filter(({ status }) => status === 200)).toHaveLength(1);

    expect(await pushAndCountNotices()).toBe(0);
    await phone.pressBack();
    await expect(button(page, 'Accueil')).toBeVisible();
    await expect.poll(pushAndCountNotices).toBe(1);
    const polls = requests('/poll').length;
    await page.waitForTimeout(2500);
    expect(requests('/poll')).toHaveLength(polls);

    // Whoever is not recognised by the forgotten password's form is offered the chat.
    await signOut(page);
    await button(page, 'Accéder à mon espace client').click();
    await inBrowser(page).getByText('Mot de passe oublié').click();
    await page.getByLabel('Numéro de ligne ou e-mail', { exact: true }).fill('hugo@mail.example');
    await page.getByLabel('Nom du titulaire', { exact: true }).fill('Dupont');
    await button(page, 'Valider').click();
    await button(page, 'conversation').click();
    await button(page, "J'ai compris").click();
    await write(page, 'Un conseiller, vite');
    await expect(page.getByText('Bonjour, je suis Nora')).toBeVisible();
    await expect(page.getByText('Ma ligne est coupée')).toBeHidden();

    await goBack(page);
    await button(page, 'conversation').click();
    await expect(bubbles(page, 'Un conseiller, vite')).toHaveCount(1);
    await expect(page.getByText(welcome)).toBeHidden();

    // What a link leads to waits for the sign-in.
    await write(page, 'Merci');
    await expect(page.getByText('Nora a quitté')).toBeVisible();
    await write(page, 'Ma facture');
    await page.getByRole('link', { name: 'Voir mes factures' }).click();
    await signIn(page, 'claire');
    await button(page, 'Plus tard').click();
    await expect(page.getByRole('heading', { name: 'Mes factures' })).toBeVisible();
  });
});
