import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test("A line gets a name, and a child's line leads to its options", async ({ phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://renommer-ma-ligne/81001003');
  await phone.fill('Nom de la ligne', 'Léonie');
  await phone.press('Enregistrer');
  await phone.hear(/^C'est enregistré/);
  await phone.press('Configurer le mode enfant');
  await phone.see('Maîtriser ses usages');
  await phone.wait(1000);
  expect(phone.shows('Léonie')).toBe(true);
  await phone.press('Voir le détail des options');
  await phone.see('Choisissez ce qui convient à votre enfant');
});

test('The price and the package of a line open over its offer', async ({ phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://offres/81001001');
  await phone.press('Voir le détail du prix');
  await phone.press('Contenu');
  await phone.see('Les plus de votre offre');
});
