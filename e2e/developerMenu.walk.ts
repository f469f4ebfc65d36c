import { resolve } from 'node:path';

import type { Page } from '@playwright/test';

import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import { expect, test } from './fixtures';
import { field } from './locators';
import { button, signIn } from './signIn';

let running: RunningOperator;
const back = (page: Page) => button(page, 'Retour').click();
const dialog = (page: Page) => page.getByRole('dialog').last();
const opener = (page: Page, title: string) => page.getByRole('button').and(page.getByTestId(title));

async function openMenu(page: Page) {
  await button(page, 'Compte').click();
  await page.getByRole('link', { name: 'Developer Mode' }).click();
  await button(page, 'Developer Screen').click();
}

async function enterMenu(page: Page) {
  await page.goto(running.address);
  await signIn(page, 'claire');
  await button(page, 'Plus tard').click();
  await openMenu(page);
}

test.beforeAll(async () => {
  running = await startOperator({ port: 0, site: resolve(__dirname, '../build/developer') });
});
test.afterAll(() => running?.close());
test.beforeEach(() => running.operator.reset());

test('A developer reads who is signed in, tries a content and reaches the features', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enterMenu(page);
  await button(page, 'User information').click();
  await expect(field(page, 'Token')).toHaveValue(/^•+$/);
  await expect(field(page, 'idPerson')).toHaveValue('810010');
  await expect(field(page, 'idContrat')).toHaveValue(/^810010\d+$/);
  await expect(field(page, 'Notification channelId')).toHaveValue(/^channel-/);
  await keepPicture('developer-user');
  await back(page);

  const lastPush = JSON.stringify({ title: 'Votre box', value: 'Votre offre évolue.' });
  await page.evaluate((kept) => localStorage.setItem('airshipNotifMessage', kept), lastPush);
  await button(page, 'Notification information').click();
  await expect(field(page, 'Notification object')).toHaveValue(lastPush);
  await keepPicture('developer-push');
  await back(page);

  await button(page, 'Open biometry Modal').click();
  await expect(dialog(page).getByText(/-> (false|extraData:.* secret:•*)$/)).toHaveCount(4);
  await keepPicture('developer-keychain');
  await phone.pressBack();
  await expect(dialog(page)).toBeHidden();
  await keepPicture('developer-menu-end');

  const firstTexts = {
    OrderTracking: 'Commandes récentes',
    EquipmentRestitution: /équipement/i,
    MobileMigration: /€/,
  };
  for (const [tile, text] of Object.entries(firstTexts)) {
    await button(page, tile).click();
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await keepPicture(`developer-${tile}`);
    await phone.pressBack();
  }

  await button(page, 'JsonML Validator').click();
  await field(page, 'Copy JsonML here').fill(
    '["Button", {"to": "zuvep://mes-factures"}, "Voir mes factures"]',
  );
  await button(page, 'Valider').click();
  await keepPicture('developer-jsonml');
  await button(page, 'Voir mes factures').click();
  await expect(page.getByRole('heading', { name: /factures/i }).first()).toBeVisible();
});

test("A developer brings about a technician's visit, and follows it to the door", async ({
  page,
  phone,
  keepPicture,
}) => {
  await page.clock.install();
  await enterMenu(page);
  await button(page, 'Uberization').click();
  await keepPicture('developer-visit');
  await page.getByRole('tab', { name: 'MOCK' }).click();
  await expect(field(page, 'Contract ID')).toBeHidden();
  await keepPicture('developer-visit-mock');
  await button(page, "Let's Hack!").click();
  await expect(page.getByRole('img', { name: 'Votre adresse' })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Votre technicien' })).toBeVisible();
  await keepPicture('developer-visit-on-the-way');
  const nextPoll = async () => {
    await page.clock.fastForward(3000);
    return (await phone.kept('uberizationModuleStore'))._data;
  };
  await expect.poll(nextPoll, { intervals: [20], timeout: 30_000 }).toMatchObject({ isStarted: true });
  await keepPicture('developer-visit-arrived');
  await back(page);

  await button(page, "Let's Go").click();
  await expect(page.getByRole('heading', { name: 'Bonjour Claire' })).toBeVisible();
  await keepPicture('developer-visit-notice');
  await page
    .getByText(/c’est bientôt/)
    .first()
    .click();
  await expect(page.getByText(/27 mars/).first()).toBeVisible();
  await keepPicture('developer-visit-scheduled');
  await back(page);

  await openMenu(page);
  await button(page, 'Open rating modal').click();
  await expect(dialog(page)).toBeVisible();
});

test('A developer watches a network test, and opens the real screen', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enterMenu(page);
  await button(page, 'Accept all Consents').click();
  await back(page);
  await page.getByRole('link', { name: 'TestingMobileNetwork' }).click();
  await phone.play('scriptNetworkTest', { pace: 10 });
  await button(page, 'Launch Test').click();
  await expect(page.getByText(/Latency: 30/)).toBeVisible();
  await expect(page.getByText('Upload: 100/100 - 20000000')).toBeVisible();
  await keepPicture('developer-network');
  await back(page);
  await keepPicture('developer-section-end');
  await button(page, 'Open real screen').click();
  await expect(page.getByRole('heading', { name: /réseau|débit/i }).first()).toBeVisible();
});

/** By section: the test id of each entry's button, and a text of its modal. */
const modals: Record<string, Record<string, string | RegExp>> = {
  'Notifications - Modal': { 'More details notification modal': 'En savoir plus' },
  'HomeScreen - modal': {
    'Understanding Profile Modal': 'Comprendre mon profil',
    'Deconnection Modal': 'Vous déconnecter',
    'Farnel Modal': 'Partager mon écran',
    'Product Tour solvanta Modal': 'Bonne nouvelle Claire',
    'Product Tour Shop Modal': 'Bienvenue dans la boutique',
    'Attach Line Modal': 'Ajouter une ligne',
  },
  'AccountForm - Modal': {
    'Confirmation Modal Account Form': 'Votre identifiant unique est prêt',
    'End Modal Account Form': 'Votre mot de passe est enregistré',
    'Selection Account Form Toast': 'Select an option',
    'OTP Modal Account Form': 'camille@mail.example',
  },
  'Interstitial - Modal': {
    'FaceId Modal': 'Connectez-vous plus simplement',
    'Biometry Modal': "Avec l'empreinte digitale",
  },
  'MyAccount - Modal': { 'Select Number modal': '06 39 98 00 02' },
  'Box Handler': {
    'BandsInfo Modal': 'Les fréquences du Wi-Fi',
    'Band Modal': 'émet sur 3 fréquences',
    onBoardingFooterButton: 'Quitter la configuration',
    'Boxhandler Confirmation Modal': 'Modifier votre Wi-Fi',
    'Boxhandler OnBoarding Login Modal': 'Vous êtes connecté à votre Kubo',
    'Propose Band Modal': 'Modifier aussi le Wi-Fi',
    'Configure Later Modal': 'Configurer votre Kubo plus tard',
    'Confirmation Rule Creation Modal': 'Lundi, vendredi',
    'Delete Rule Modal': 'Supprimer cette pause',
    'Reboot Box Modal': 'Redémarrer votre Kubo',
    'Destinations Modal': 'Destinations incluses',
  },
  'Impact Carbon': { 'Fix Impact Carbon Modal': 'depuis le 20/03/1999', 'Impact Carbon Modal': /2\s000\sg/ },
  Dravelle: { 'Dravelle Carbon Modal': 'Internet sera bloqué' },
  'Giga Don': { 'Giga Don Boost Modal': 'Votre don est en cours' },
};

test('Every documented modal opens and closes again', async ({ page, phone, keepPicture }) => {
  test.slow();
  await enterMenu(page);
  await keepPicture('developer-menu-start');
  await button(page, 'Modal Documentation').click();
  // From the last, so that no header moves under the finger while another section expands.
  for (const name of Object.keys(modals).reverse())
    await page.getByRole('button', { name, exact: true }).click();
  await button(page, 'Dravelle').hover();
  await keepPicture('developer-modals');
  for (const entries of Object.values(modals)) {
    for (const [title, text] of Object.entries(entries)) {
      await opener(page, title).click();
      await expect(dialog(page)).toContainText(text);
      // Hovering waits until it has slid in.
      await dialog(page).getByRole('button').last().hover();
      await keepPicture(`modal-${title.replaceAll(' ', '-')}`);
      // This question takes nothing but an answer.
      if (title === 'Boxhandler Confirmation Modal') await button(page, 'Annuler').click();
      else await phone.pressBack();
      await expect(dialog(page)).toBeHidden();
    }
  }

  await opener(page, 'Invalid Password Modal Account Form').click();
  await expect(page.getByText('Mot de passe non valide')).toBeInViewport({ ratio: 1 });
  await keepPicture('modal-toast-password');
  await opener(page, 'Change contact details Toast').click();
  await expect(page.getByText('Merci, vos coordonnées sont confirmées')).toBeInViewport({ ratio: 1 });
});
