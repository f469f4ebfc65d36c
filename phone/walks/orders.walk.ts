import { test } from '../fixtures';
import { enter } from '../signIn';

test('An order leads to its visit, whose slots are offered, and to its payment', async ({ phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://mes-commandes');
  await phone.press(/58100102/);
  await phone.press('Payer ma commande');
  await phone.see('Carte bancaire');
  await phone.back();
  await phone.press(/Kubo Zolv Fibre/);
  await phone.press('Voir mon rendez-vous');
  await phone.press('Déplacer le rendez-vous');
  await phone.press(/13h00 et 17h00/);
  await phone.press('Confirmer le rendez-vous');
  await phone.hear(/^Votre rendez-vous est confirmé/);
});
