import { test } from '../fixtures';
import { enter } from '../signIn';

test('A return goes from the map of relay points to the label of a pickup', async ({ phone }) => {
  await enter(phone, 'claire');
  await phone.openLink('zuvep://restitution-equipement/81001004');
  await phone.press('Continuer');
  await phone.see('Presse du Marché');
  await phone.press('Carte');
  await phone.press(/Depuis chez moi/);
  await phone.see('La collecte est possible à cette adresse');
  await phone.press('Continuer');
  await phone.see('Confirmer la collecte');
  await phone.back();
  await phone.press(/Depuis chez moi/);
  await phone.press('Continuer');
  await phone.press('Confirmer la collecte');
  await phone.wait(3000);
  await phone.hear(/^Merci Claire/);
  await phone.press('Télécharger mon étiquette');
});
