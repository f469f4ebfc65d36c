import { test } from '../fixtures';
import { enter } from '../signIn';

test('The shop shows its banners, and details the refund of an accessory', async ({ phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://shopping-tab');
  await phone.see('La fibre est arrivée chez vous');
  await phone.press('Détail du prix de Solvel Enceinte Galet');
  await phone.press('Télécharger le coupon');
  await phone.see('Prix après remboursement');
});
