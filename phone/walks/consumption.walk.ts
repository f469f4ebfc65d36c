import { test } from '../fixtures';
import { enter } from '../signIn';

test('A boost is started, data is given, and the network is measured', async ({ phone }) => {
  await enter(phone, 'claire');
  await phone.openLink('zuvep://boost-data');
  await phone.press(/Activer mes 5/);
  await phone.press('Confirmer');
  await phone.hear(/^Votre boost est activé/);
  await phone.press('Voir ma ligne');
  await phone.see(/Boost 5\sGo/);

  await phone.openLink('zuvep://don-giga');
  await phone.press('Fermer');
  await phone.wait(1000);
  await phone.press('Faire un don');
  await phone.press(/^Toit et réseau/);
  await phone.press('Continuer');
  await phone.press('Continuer');
  await phone.press('Confirmer mon don');
  await phone.hear(/Votre don est enregistré/);

  await phone.openLink('zuvep://test-debit-mobile');
  await phone.see(/Vous êtes en Wi-Fi/);
  phone.modules.netInfo.leaveWifi();
  await phone.wait(5000);
  await phone.press('Lancer le test');
  await phone.see(/^Latence/);
  await phone.see("La force du signal n'a pas pu être mesurée");
});
