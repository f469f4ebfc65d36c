import { expect, test } from '../fixtures';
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

test('A payment whose page Android has killed is posted again only from the order', async ({
  operator,
  phone,
}) => {
  const posted = () => operator.journal.filter(({ host }) => host === 'pay.provider.example').length;
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://mes-commandes');
  await phone.press(/58100102/);
  await phone.press('Payer ma commande');
  await phone.press(/^Payer \d/);
  await phone.see('Paiement commande');
  await phone.wait(2000);
  expect(posted()).toBe(1);

  phone.modules.webView.killRenderer();
  await phone.hear(/^La page ne s'affiche pas/);
  expect(phone.shows('Réessayer')).toBe(false);
  await phone.back();
  await phone.press(/^Payer \d/);
  await phone.wait(2000);
  expect(posted()).toBe(2);
});
