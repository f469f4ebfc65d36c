import type { Locator, Page } from '@playwright/test';
import jsQR from 'jsqr';

import type { Scheduler } from '../operator/features/box/Box';
import { homesOf } from '../operator/features/box/homes';
import { enterAsAdministrator, enterRemotely, expectBoxHome } from './box';
import { expect, test } from './fixtures';
import { tab, text } from './locators';
import { button } from './signIn';

const refusal = "Votre Kubo n'a pas confirmé cette modification";

const chip = (page: Page, name: string) => page.getByRole('radio', { name });
const goBack = (page: Page) => button(page, 'Retour').last().click();
const pausesOf = ({ rules }: Scheduler) =>
  rules.map(({ start, end }) => `${start.day} ${start.hour}-${end.hour}`);

/** Presses a button of the dialog, once that has come to rest. */
const answer = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name }).click();
const leftOf = async (control: Locator) => (await control.boundingBox())?.x;
const settle = (control: Locator) => control.click({ trial: true });

/** Reads a QR code from the pixels on the screen, as another phone would. */
async function scan(code: Locator): Promise<string | undefined> {
  const png = (await code.screenshot()).toString('base64');
  const { pixels, width, height } = await code.page().evaluate(async (base64) => {
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    const image = await createImageBitmap(new Blob([bytes]));
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    canvas.drawImage(image, 0, 0);
    const { data } = canvas.getImageData(0, 0, image.width, image.height);
    return {
      pixels: btoa(Array.from(data, (byte) => String.fromCharCode(byte)).join('')),
      width: image.width,
      height: image.height,
    };
  }, png);
  return jsQR(new Uint8ClampedArray(Buffer.from(pixels, 'base64')), width, height)?.data;
}

// The browser reports every refusal of the box.
test.use({ expectedErrors: [/status of 500/] });

test('One band’s name and key, then all, and a QR code that a decoder reads', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const { box } = homesOf(operator);
  const networks = () =>
    [box.networks[24], box.networks[5], box.networks[6]].map(
      ({ id, security }) => `${id} ${security.passphrase}`,
    );
  const [, ...otherBands] = networks();
  async function validate(choice: string) {
    await button(page, 'Valider').click();
    await answer(page, 'Valider');
    await settle(button(page, choice));
    await keepPicture('box-wifi-proposal');
    await answer(page, choice);
  }
  await enterAsAdministrator(page, phone);
  await phone.play('openLink', 'zuvep://modifier-mdp-wifi');
  await expect(page.getByLabel('Nom du Wi-Fi')).toHaveValue(box.networks[24].id);
  // The labels and the gauge move into place.
  await page.waitForTimeout(1200);
  await keepPicture('box-wifi-form');
  await page.getByLabel('Nom du Wi-Fi').fill('Salon');
  await page.getByLabel('Mot de passe du Wi-Fi').fill('jardin2026');

  box.refusesNextWrite = true;
  await validate('Cette fréquence seulement');
  await expect(text(page, refusal)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await keepPicture('box-wifi-refused');
  await validate('Cette fréquence seulement');
  await expectBoxHome(page);
  expect(networks()).toEqual(['Salon jardin2026', ...otherBands]);

  // From the tab of a band whose name ends in its own suffix.
  await page.getByRole('tab', { name: /^5\sGHz/ }).click();
  await button(page, 'Modifier le mot de passe').click();
  await expect(page.getByLabel('Nom du Wi-Fi')).toHaveValue(/-5Ghz$/);
  await page.getByLabel('Mot de passe du Wi-Fi').fill('Ete;2026 & co');
  await page.getByLabel('Nom du Wi-Fi').fill('Chez Claire, au bout du jardin');
  await button(page, 'Valider').click();
  await answer(page, 'Valider');
  await expect(button(page, 'Toutes les fréquences')).toBeDisabled();
  await settle(button(page, 'Cette fréquence seulement'));
  await keepPicture('box-wifi-long-name');
  await phone.pressBack();
  await page.getByLabel('Nom du Wi-Fi').fill('Salon-5Ghz');
  await validate('Toutes les fréquences');
  await expectBoxHome(page);
  expect(networks()).toEqual(['Salon', 'Salon-5Ghz', 'Salon-6Ghz'].map((name) => `${name} Ete;2026 & co`));

  await phone.play('openLink', 'zuvep://gerer-les-pauses');
  await tab(page, 'Wi-Fi').click();
  await expect(text(page, 'Mes pauses du Wi-Fi')).toBeVisible();
  await keepPicture('box-pauses-wifi');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, 'Partager mon Wi-Fi').click();
  await answer(page, 'Copier le mot de passe');
  await expect(text(page, 'Mot de passe copié')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Ete;2026 & co');
  await keepPicture('box-wifi-share');
  expect(await scan(page.getByRole('img', { name: 'QR code' }))).toBe(
    'WIFI:S:Salon;T:WPA2;P:Ete\\;2026 & co;H:false',
  );
  await answer(page, 'Partager le mot de passe');
  await expect(page.getByText('Nom du Wi-Fi: Salon Mot de passe: Ete;2026 & co')).toBeVisible();
});

test('The devices as a list and as maps, their sheets, and a restart', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const { box } = homesOf(operator);
  const footer = page.getByTestId('wifiViewFooter');
  await enterAsAdministrator(page, phone);
  await phone.play('openLink', 'zuvep://voir-mes-equipements');
  await expect(text(page, 'Tablette de Léo')).toBeVisible();
  await expect(text(page, 'Liseuse')).toBeHidden();
  await button(page, "Répéteur de l'étage").click();
  await expect(text(page, 'Liseuse')).toBeVisible();
  await settle(button(page, 'Ethernet'));
  await keepPicture('box-devices');
  await button(page, 'Ethernet').click();
  await expect(page.getByRole('img', { name: /^Port/ })).toHaveCount(5);

  await tab(page, 'Ethernet').click();
  await keepPicture('box-map-ethernet');
  await tab(page, 'Wi-Fi').click();
  await expect(chip(page, 'Kubo')).toBeInViewport({ ratio: 1 });
  await keepPicture('box-map-wifi');
  const centre = await leftOf(chip(page, 'Kubo'));
  await chip(page, "Répéteur de l'étage").click();
  await expect(footer).toContainText(/2\sappareils/);
  await expect.poll(() => leftOf(chip(page, "Répéteur de l'étage"))).toBe(centre);
  await chip(page, 'Liseuse').click();
  await keepPicture('box-map-repeater');
  await chip(page, 'Kubo').click();
  await chip(page, 'Tablette de Léo, accès restreint').click();
  await footer.click();
  await expect(text(page, "L'accès de cet appareil est restreint")).toBeVisible();
  await keepPicture('box-device-sheet');
  await goBack(page);

  await chip(page, 'Kubo').click();
  await footer.click();
  await expect(text(page, 'Décodeur TV connecté')).toBeVisible();
  await keepPicture('box-sheet');
  box.refusesNextWrite = true;
  await button(page, 'Redémarrer ma Kubo').click();
  await answer(page, 'Confirmer');
  await expect(text(page, "n'a pas confirmé le redémarrage")).toBeVisible();
  await keepPicture('box-restart-refused');
  expect(box.isRestarting).toBe(false);
  await answer(page, 'Confirmer');
  await expect(text(page, 'Votre Kubo redémarre')).toBeVisible();
  expect(box.isRestarting).toBe(true);
});

test('Remotely, on a small phone: the box’s sheet has no restart, and a pause is saved', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  homesOf(operator).isAtHome = false;
  await enterRemotely(page, phone);
  await page.setViewportSize({ width: 320, height: 640 });
  await phone.play('openLink', 'zuvep://voir-mes-equipements');
  await tab(page, 'Ethernet').click();
  await keepPicture('box-small-ethernet');
  await tab(page, 'Wi-Fi').click();
  await expect(chip(page, 'Kubo')).toBeInViewport({ ratio: 1 });
  await keepPicture('box-small-map');
  await chip(page, 'Décodeur TV').scrollIntoViewIfNeeded();
  await expect(chip(page, 'Décodeur TV')).toBeInViewport({ ratio: 0.99 });
  await page.getByTestId('wifiViewFooter').click();
  await expect(text(page, 'Non connecté au Wi-Fi de ma Kubo')).toBeVisible();
  await expect(button(page, 'Redémarrer ma Kubo')).toBeHidden();

  await phone.play('openLink', 'zuvep://gerer-les-pauses');
  await button(page, 'Pause 1').click();
  await page.getByRole('checkbox', { name: 'mardi' }).click();
  await keepPicture('box-small-pause');
  await button(page, 'Enregistrer').click();
  await expect(text(page, 'est enregistrée')).toBeVisible();
  expect(pausesOf(homesOf(operator).box.boxPauses)).toEqual(['Monday 21-23', 'Thursday 21-23']);
});

test('A pause is created, given its devices, changed and deleted', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const { box } = homesOf(operator);
  const nightly = pausesOf(box.boxPauses);
  const day = (name: string) => page.getByRole('checkbox', { name });
  await enterAsAdministrator(page, phone);
  await phone.play('openLink', 'zuvep://gerer-les-pauses');
  await button(page, 'Ajouter une pause').click();
  await day('vendredi').click();
  await day('lundi').click();
  await page.getByLabel('Heure de début').selectOption('08h');
  await expect(button(page, 'Créer la pause')).toBeDisabled();
  await expect(text(page, 'Une pause se termine le jour même')).toBeVisible();
  await keepPicture('box-pause-overnight');
  await page.getByLabel('Heure de fin').selectOption('10h');
  await keepPicture('box-pause-form');

  box.refusesNextWrite = true;
  await button(page, 'Créer la pause').click();
  await expect(text(page, refusal)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(pausesOf(box.boxPauses)).toEqual(nightly);
  await button(page, 'Créer la pause').click();
  await settle(button(page, 'Choisir les appareils'));
  await keepPicture('box-pause-created');
  expect(pausesOf(box.boxPauses)).toEqual([...nightly, 'Monday 8-10', 'Friday 8-10']);
  await answer(page, 'Choisir les appareils');

  const laptop = page.getByRole('switch', { name: 'Ordinateur portable' });
  await laptop.click();
  await expect(laptop).toBeChecked();
  expect(box.hosts[1]?.parentalcontrol?.enable).toBe(1);
  await keepPicture('box-pause-devices');
  await goBack(page);
  await expect(button(page, 'Choisir les appareils')).toContainText(/3\sappareils restreints/);
  await expect(button(page, 'Pause 2')).toContainText(/Lundi, vendredi\s?De 8h à 10h/);
  await keepPicture('box-pauses');

  await button(page, 'Pause 2').click();
  await expect(button(page, 'Enregistrer')).toBeDisabled();
  await day('vendredi').click();
  await day('dimanche').click();
  await button(page, 'Enregistrer').click();
  await answer(page, 'Choisir les appareils');
  await expect(laptop).toBeChecked();
  expect(pausesOf(box.boxPauses)).toEqual([...nightly, 'Monday 8-10', 'Sunday 8-10']);
  await goBack(page);

  await button(page, 'Pause 2').click();
  await button(page, 'Supprimer la pause').click();
  await answer(page, 'Supprimer');
  await expect(button(page, 'Pause 1')).toBeVisible();
  await expect(button(page, 'Pause 2')).toBeHidden();
  expect(pausesOf(box.boxPauses)).toEqual(nightly);

  const allPauses = page.getByRole('switch', { name: 'Activer les pauses de la Kubo' });
  box.refusesNextWrite = true;
  await allPauses.click();
  await expect(text(page, refusal)).toBeVisible();
  await expect(allPauses).toBeChecked();
  await allPauses.click();
  await expect(text(page, 'Les pauses sont désactivées')).toBeVisible();
  expect(box.boxPauses.enable).toBe(0);
});
