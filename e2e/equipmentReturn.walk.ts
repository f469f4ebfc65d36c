import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { choose, text } from './locators';
import { button, enter } from './signIn';

const link = 'zuvep://restitution-equipement';
const see = (page: Page, words: string | RegExp) => expect(text(page, words).first()).toBeVisible();
const next = (page: Page) => button(page, 'Continuer').click();

test.use({ expectedErrors: [/Failed to load resource/] });

test('Claire looks at every way back, has her parcel collected, and finds her label again', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  test.slow();
  const opened = async () => (await phone.calls('files')).filter(({ call }) => call === 'openPdf').length;
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://journal-activite');
  await text(page, 'Votre ancienne box est à nous rendre').last().click();
  await see(page, /^À rendre avant le \d\d\/\d\d\/\d{4}$/);
  await expect(text(page, /^N° de série/)).toHaveCount(3);
  await see(page, /et sa télécommande$/);
  await keepPicture('return-equipment');

  await next(page);
  await see(page, 'Presse du Marché');
  await keepPicture('return-relays');
  const tags = (await phone.calls('tagManager')).map(({ details }) => details[0]);
  expect(tags).toContainEqual(
    expect.objectContaining({ page: 'Choix_mode_restitution', pageVariante: '{"messageNonEligible":true}' }),
  );
  await button(page, "Horaires d'ouverture").first().click();
  await see(page, '09h00 - 13h00');
  await button(page, "Modifier l'adresse").click();
  await page.getByPlaceholder('Adresse ou ville').fill('Nantes');
  await button(page, 'Rechercher').click();
  await see(page, /14 place du Marché, 44000 Nantes/);
  await page.getByRole('tab', { name: 'Carte' }).click();
  await button(page, 'Épicerie des Tilleuls').click();
  await see(page, /3 avenue des Tilleuls/);
  await keepPicture('return-relay-map');

  await next(page);
  await button(page, 'Télécharger mon QR code').click();
  await expect.poll(opened).toBe(1);
  await keepPicture('return-relay-confirmed');
  await button(page, 'Changer de mode').click();
  await choose(page, 'En boutique');
  await see(page, 'Trouver une boutique');
  await keepPicture('return-shop');
  await next(page);
  await see(page, 'Nous vous attendons dans la boutique');
  await keepPicture('return-shop-confirmed');

  await button(page, 'Changer de mode').click();
  await choose(page, 'Depuis chez moi');
  await see(page, 'La collecte est possible à cette adresse');
  await keepPicture('return-home');
  for (const [address, verdict] of [
    ['4 chemin du Lac Annecy', "La collecte n'est pas proposée"],
    ['27 quai des Tanneurs Nantes', 'La collecte est possible'],
  ] as const) {
    await button(page, "Modifier l'adresse").click();
    await page.getByPlaceholder('Numéro, rue et ville').fill(address);
    await button(page, 'Valider cette adresse').click();
    await see(page, verdict);
    await keepPicture(`return-home-${address.split(' ').at(-1)}`);
  }
  await button(page, "Modifier l'adresse").click();
  await page.getByPlaceholder('Numéro, rue et ville').fill('8 rue du Four Rennes');
  await keepPicture('return-home-form');
  await next(page);
  await see(page, /8 rue du Four/);
  await phone.pressBack();
  await choose(page, 'Depuis chez moi');
  await button(page, "Modifier l'adresse").click();
  await page.getByPlaceholder('Numéro, rue et ville').fill('27 quai des Tanneurs Nantes');
  await next(page);
  await see(page, /^Ce retour vous sera facturé 4,90\s€/);
  await keepPicture('return-preparation');
  await button(page, 'Confirmer la collecte').dblclick();
  await see(page, /^Merci Claire/);
  await see(page, '27 quai des Tanneurs 44000 Nantes');
  expect(operator.asked('CreateReturnLabel')).toHaveLength(1);
  await keepPicture('return-home-confirmed');

  operator.switches.turn({ on: 'api.valmorin.example/retours', do: 'failing' });
  await button(page, 'Télécharger mon étiquette').click();
  await expect(text(page, 'Le téléchargement a échoué')).toBeInViewport({ ratio: 0.999 });
  await keepPicture('return-download-failed');
  operator.switches.reset();
  await button(page, 'Télécharger mon étiquette').click();
  await expect.poll(opened).toBe(2);

  await button(page, "Revenir à l'accueil").click();
  await expect(page.getByTestId('homeList')).toBeVisible();
  await phone.play('openLink', link);
  await see(page, 'Que souhaitez-vous rendre');
  await keepPicture('return-choice');
  await page.getByRole('link', { name: 'Décodeur TV' }).click();
  await see(page, /^Merci Claire/);
  await expect(button(page, 'Changer de mode')).toHaveCount(1);
});

test('After a pickup that failed, Sofia chooses another way, on a narrow phone', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await page.setViewportSize({ width: 320, height: 844 });
  await enter(page, 'sofia', 'Plus tard');
  operator.switches.turn({ on: 'GetFolderId', do: 'failing' });
  await phone.play('openLink', link);
  await see(page, 'Un problème est survenu');
  await keepPicture('return-failed');
  operator.switches.reset();
  await page.getByRole('link', { name: 'Réessayer' }).click();
  await see(page, /En point relais \(gratuit\)/);
  await keepPicture('return-pickup-failed');
  await button(page, 'Choisir un autre mode de retour').click();
  await see(page, 'Presse du Marché');
  await keepPicture('return-modes-narrow');
  await choose(page, 'Depuis chez moi');
  await see(page, "Le facteur n'a pas pu prendre votre colis");
  await keepPicture('return-home-failed');
  await next(page);
  await see(page, 'Votre retour est prêt');
  await keepPicture('return-post-point');
  await button(page, 'Changer de mode').click();
  await see(page, 'Presse du Marché');
  await next(page);
  await see(page, 'Télécharger mon QR code');
  await see(page, 'Vous avez déjà une étiquette de retour');
  await keepPicture('return-relay-narrow');
});

test('Hugo has nothing to return, and lands on the notices, also on a tablet', async ({ page, phone }) => {
  await page.setViewportSize({ width: 1024, height: 768 });
  await enter(page, 'hugo', 'Plus tard');
  await phone.play('openLink', link);
  await expect(page.getByRole('heading', { name: 'Notifications', exact: true })).toBeVisible();
  await button(page, 'Retour').click();
  await expect(page.getByTestId('homeList')).toBeVisible();
});
