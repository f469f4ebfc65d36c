import { firstPassword, label } from '../../operator/features/box/Box';
import { homesOf } from '../../operator/features/box/homes';
import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('The label joins the Wi-Fi, the password outlives a restart, and leaving releases the network', async ({
  operator,
  phone,
}) => {
  const { camera, wifi } = phone.modules;
  const homes = homesOf(operator);
  homes.isAtHome = false;
  wifi.radio.join = (name, key) => {
    const isKnown = name === label.name && key === label.key;
    homes.isAtHome = isKnown && wifi.radio.isNameTold;
    return isKnown;
  };
  await enter(phone, 'claire', 'Plus tard');
  await phone.wait(20_000);

  await phone.openLink('zuvep://gestion-kubo');
  camera.take(true);
  await phone.press("Je scanne l'étiquette");
  await phone.see(/^L'appareil photo ne s'ouvre pas/);
  camera.take(false);
  await phone.wait(1000);
  expect(phone.shows(/^L'appareil photo ne s'ouvre pas/)).toBe(false);
  wifi.radio.isNameTold = false;
  camera.show(label.key, label.name);
  await phone.see(/^Clé du Wi-Fi lue/);
  camera.show(label.name);
  await phone.see('La connexion a échoué');
  expect(wifi.radio).toMatchObject({ isBound: false, isConnected: false });

  wifi.radio.isNameTold = true;
  await phone.press('Réessayer');
  await phone.wait(1000);
  camera.show(label.key);
  camera.show(label.name);
  await phone.press('Je me connecte');
  await phone.fill('Mot de passe', firstPassword);
  await phone.press('Valider');
  await phone.see('Décodeur TV');
  expect(wifi.radio.isBound).toBe(true);

  await phone.back();
  await phone.see('Accueil');
  expect(wifi.radio).toMatchObject({ isBound: false, isConnected: false });

  await phone.restart();
  await phone.see('Accueil');
  await phone.wait(4000);
  await phone.openLink('zuvep://gestion-kubo');
  await phone.see('Décodeur TV');
});

test('A refused camera is not asked for again when its question gives the activity back', async ({
  operator,
  phone,
}) => {
  homesOf(operator).isAtHome = false;
  await enter(phone, 'claire', 'Plus tard');
  await phone.wait(20_000);
  phone.modules.permissions.person.answer = 'denied';
  await phone.openLink('zuvep://gestion-kubo');
  await phone.press("Je scanne l'étiquette");
  await phone.see('Réessayer');

  phone.modules.permissions.person.answer = 'granted';
  await phone.wait(5000);
  expect(phone.android.grantedPermissions).not.toContain('android.permission.CAMERA');
  await phone.press('Réessayer');
  expect(phone.android.grantedPermissions).toContain('android.permission.CAMERA');
});

test('A question about the camera that was put away may be asked again, and one refused twice may not', async ({
  operator,
  phone,
}) => {
  const { person } = phone.modules.permissions;
  homesOf(operator).isAtHome = false;
  await enter(phone, 'claire', 'Plus tard');
  person.answer = 'putAway';
  await phone.openLink('zuvep://gestion-kubo');
  await phone.press("Je scanne l'étiquette");
  const retry = await phone.see('Réessayer');
  person.answer = 'denied';
  await phone.press(retry);
  await phone.wait(1000);
  await phone.press('Réessayer');
  await phone.see('Ouvrir les réglages');
});
