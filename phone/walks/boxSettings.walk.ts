import { firstPassword } from '../../operator/features/box/Box';
import { homesOf } from '../../operator/features/box/homes';
import { expect, test } from '../fixtures';
import type { Phone } from '../Phone';
import { enter } from '../signIn';

async function enterBox(phone: Phone) {
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://gestion-kubo');
  await phone.press('Je me connecte');
  await phone.fill('Mot de passe', firstPassword);
  await phone.press('Valider');
  await phone.see('Décodeur TV');
}

test('The administrator sees the maps, changes the Wi-Fi and a pause, and shows the QR code', async ({
  operator,
  phone,
}) => {
  const { box } = homesOf(operator);
  // A section of the list has the same name.
  const openWifiTab = () =>
    phone.press(phone.shown().find(({ props }) => props.accessibilityLabel === 'Wi-Fi')!);
  await enterBox(phone);

  await phone.openLink('zuvep://voir-mes-equipements');
  await phone.see('Tablette de Léo');
  await openWifiTab();
  await phone.press(/^Répéteur de l'étage/);
  await phone.press('Liseuse');
  await phone.press('192.168.1.27');
  await phone.see('Adresse MAC');

  await phone.openLink('zuvep://modifier-mdp-wifi');
  await phone.fill('Nom du Wi-Fi', 'Été');
  await phone.press('Valider');
  await phone.see('Annuler');
  await phone.press('Valider');
  await phone.press('Toutes les fréquences');
  await phone.see('Décodeur TV');
  await phone.hear(/^Votre Wi-Fi est modifié/);
  expect(box.networks[5].id).toBe('Été-5Ghz');

  await phone.openLink('zuvep://gerer-les-pauses');
  await phone.press(/^Pause\s1/);
  await phone.press('mardi');
  await phone.press('Enregistrer');
  await phone.press('Choisir les appareils');
  await phone.see('Tablette de Léo');
  expect(box.boxPauses.rules).toHaveLength(2);
  await phone.back();

  await openWifiTab();
  await phone.see('Mes pauses du Wi-Fi');
  await phone.press('Partager mon Wi-Fi');
  await phone.press('Copier le mot de passe');
  await phone.see('Mot de passe copié');
  await phone.see(/^QR code/);

  // The phone has yet to find the box when a link starts the application.
  await phone.quit();
  await phone.openLink('zuvep://modifier-mdp-wifi');
  await phone.see('Nom du Wi-Fi');
});

test('A new Wi-Fi that the application cannot join is joined in the settings', async ({
  operator,
  phone,
}) => {
  const homes = homesOf(operator);
  for (const { security } of Object.values(homes.box.networks)) security.protocol = 'WPA3';
  await enterBox(phone);

  homes.box.expect('wifi');
  await phone.openLink('zuvep://modifier-mdp-wifi');
  await phone.fill('Nom du Wi-Fi', 'Salon');
  await phone.press('Valider');
  await phone.see('Annuler');
  await phone.press('Valider');
  await phone.press('Toutes les fréquences');
  await phone.press('Me reconnecter');
  await phone.press('Ouvrir les réglages Wi-Fi');
  homes.isAtHome = true;
  await phone.open();
  await phone.until('the form', () => !phone.shows('Ouvrir les réglages Wi-Fi') && phone.shows('Valider'));
});
