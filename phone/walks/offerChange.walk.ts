import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('A plan is ordered with an option, and its order is read and cancelled', async ({ phone, operator }) => {
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://changement-forfaits/81001001');
  await phone.press(/^Choisir/);
  await phone.see('Avant de changer de forfait');
  await phone.press('Choisir ce forfait');
  await phone.press(/^Ajouter/);
  await phone.press('Valider mon panier');
  await phone.press("J'ai lu et j'accepte les conditions");
  await phone.press('Confirmer ma commande');
  await phone.hear(/^Votre changement de forfait est enregistré/);
  expect(operator.journal.filter(({ operation }) => operation === 'SendOrder')).toHaveLength(1);
  await phone.back();
  await phone.see('Accueil');

  await phone.openLink('zuvep://changement-forfaits/81001001/OrderDetailsScreen');
  await phone.press('Annuler ma commande');
  await phone.press("Confirmer l'annulation");
  await phone.hear(/^Votre commande est annulée/);
});
