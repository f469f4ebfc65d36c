import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { heading, web } from './locators';
import { button, enter, signIn, signOut, useFinger } from './signIn';

const server = 'api.valmorin.example/search';
const entry = "Chercher de l'aide";
const link = (page: Page, name: string) => page.getByRole('link', { name, exact: true });
const box = (page: Page) => page.getByPlaceholder(entry).filter({ visible: true });

test.use({ expectedErrors: [/status of 500/] });

test('The help is searched, paged and filtered', async ({ page, phone, operator, keepPicture }) => {
  await enter(page, 'claire');
  await button(page, 'Aide').click();
  await expect(heading(page, 'Box Internet')).toBeVisible();
  await keepPicture('help-hub');

  await button(page, entry).click();
  await expect(page.getByText('Recherches fréquentes')).toBeVisible();
  await expect(box(page)).toBeFocused();
  await keepPicture('help-search');
  await box(page).fill('factur');
  await expect(button(page, 'Modifier mon adresse de facturation')).toBeVisible();
  for (const title of ['Outils', 'Liens utiles', 'Questions fréquentes']) {
    await expect(page.getByText(title, { exact: true })).toBeVisible();
  }
  await keepPicture('help-search-typed');

  await box(page).press('Enter');
  await expect(page.getByText(/^11 résultats pour «\sfactur\s»$/)).toBeVisible();
  await keepPicture('help-results');
  await button(page, 'Voir plus').click();
  await expect(button(page, 'Voir plus')).toBeHidden();
  await link(page, 'Contester une facture').click();
  await expect(web(page).getByText('seule la part non contestée')).toBeVisible();
  await phone.pressBack();

  await link(page, 'Filtrer').click();
  await page.getByRole('checkbox', { name: 'Ma clé 4G' }).click();
  await keepPicture('help-filters');
  await button(page, 'Filtrer').click();
  await expect(page.getByText('Aucun résultat')).toBeVisible();
  await link(page, 'Filtrer').click();
  await button(page, 'Réinitialiser').click();
  await page.getByRole('checkbox', { name: 'Questions fréquentes' }).click();
  await button(page, 'Filtrer').click();
  await expect(page.getByText(/^7 résultats/)).toBeVisible();

  await box(page).fill('factures');
  await expect(page.getByText(/«\sfactures\s»$/)).toBeVisible();
  await link(page, 'Filtrer').click();
  await expect(page.getByRole('checkbox', { name: 'Liens utiles' })).toBeVisible();
  await phone.pressBack();

  operator.switches.turn({ on: server, do: 'failing' });
  await box(page).fill('technicien');
  await expect(page.getByText('Les résultats sont indisponibles')).toBeVisible();
  await keepPicture('help-results-failed');
  operator.switches.reset();
  await page.getByText('Réessayer', { exact: true }).click();
  await expect(link(page, 'Préparer la visite du technicien')).toBeVisible();

  await button(page, 'Effacer').click();
  await expect(heading(page, 'Résultats')).toBeHidden();
  await expect(page.getByText('Recherches récentes')).toBeVisible();
  await box(page).fill('5');
  await box(page).press('Enter');
  await box(page).fill('5G');
  await box(page).press('Enter');
  await expect(page.getByText(/«\s5G\s»$/)).toBeVisible();
  await keepPicture('help-results-short');
  await box(page).fill('TV');
  await page.waitForTimeout(500);
  await expect(page.getByText(/«\s5G\s»$/)).toBeVisible();
  await box(page).press('Enter');
  await expect(page.getByText(/«\sTV\s»$/)).toBeVisible();
  await phone.pressBack();
  await expect(page.getByText('Recherches récentes')).toBeVisible();
  expect((await phone.kept('meiliSearchStore'))._historyHits).toEqual(['TV', '5G']);
  await box(page).fill('conso');
  await box(page).press('Enter');
  await expect(button(page, 'Voir ma consommation')).toBeVisible();
  await button(page, 'Retour').click();
  await expect(heading(page, 'Box Internet')).toBeVisible();

  await phone.play('openLink', 'zuvep://assistance/Kubo');
  await expect(heading(page, 'Aide pour ma box')).toBeVisible();
  await page.setViewportSize({ width: 320, height: 844 });
  await keepPicture('help-topic-box');
  await button(page, 'Retour').click();
  await expect(button(page, 'Accueil')).toHaveAttribute('aria-current', 'page');
});

test('One kind of line opens on its topic, whose searches are the customer’s own', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'hugo');
  await button(page, 'Aide').click();
  await expect(heading(page, 'Aide pour mon mobile')).toBeVisible();
  await expect(button(page, 'Retour')).toBeHidden();
  await keepPicture('help-topic');
  await button(page, entry).click();
  await box(page).fill('puk');
  await box(page).press('Enter');
  await expect(page.getByText(/^1 résultat/)).toBeVisible();

  await page.reload();
  await button(page, 'Aide').click();
  await button(page, entry).click();
  await expect(button(page, 'Puk')).toBeVisible();
  await link(page, 'Annuler').click();

  await button(page, 'Discuter avec Tevrin').click();
  await expect(heading(page, 'Ne manquez aucune réponse')).toBeVisible();
  await keepPicture('help-chat-notices');
  await button(page, 'Continuer sans les activer').click();
  await expect(heading(page, 'Aide pour mon mobile')).toBeHidden();
  await phone.play('openLink', 'zuvep://home');

  await signOut(page);
  await link(page, "Changer d'utilisateur").click();
  await signIn(page, 'yanis');
  await button(page, useFinger).click();
  await button(page, 'Aide').click();
  await button(page, entry).click();
  await expect(page.getByText('Recherches fréquentes')).toBeVisible();
  await expect(button(page, 'Puk')).toBeHidden();
});
