import { expect, test } from './fixtures';
import { button, enter } from './signIn';

test.use({ expectedErrors: [/Failed to load resource/] });

test('The consumption has its side sections, and a boost that failed at first shows in the counters', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const consumption = page.getByTestId('consumptionScreenScrollView');
  await enter(page, 'claire', 'Plus tard');
  await phone.play('openLink', 'zuvep://ma-conso/81001001');
  await expect(consumption.getByText('Pass Maghreb')).toBeVisible();
  await button(page, 'Consulter mes factures').scrollIntoViewIfNeeded();
  await keepPicture('sections-passes');
  await consumption.getByText("Tarifs à l'étranger").scrollIntoViewIfNeeded();
  await keepPicture('sections-links');
  await consumption.getByText('Comprendre ce chiffre').click();
  await expect(page.getByText(/en voiture/)).toBeVisible();
  await keepPicture('sections-carbon');
  await button(page, "J'ai compris").click();
  await phone.pressBack();

  await phone.play('openLink', 'zuvep://mes-lignes/81001001');
  for (let visit = 2; visit <= 3; visit++) {
    await page.getByTestId('mobileConsumption').getByText('Ma conso Internet').click();
    await expect(consumption).toBeVisible();
    if (visit === 2) await phone.pressBack();
  }
  await button(page, 'Activer les notifications').hover();
  await keepPicture('sections-invitation');
  await button(page, 'Pas maintenant').click();
  await expect(button(page, 'Pas maintenant')).toBeHidden();
  await phone.pressBack();

  await page.getByText(/Activez 5\sGo de plus/).click();
  await expect(page.getByText(/Comment ça marche/)).toBeVisible();
  await keepPicture('boost-first');
  await page.getByRole('button', { name: /Activer mes 5/ }).click();
  await expect(page.getByText(/06.39.98.01.01/).last()).toBeVisible();
  await button(page, 'Confirmer').hover();
  await keepPicture('boost-confirmation');
  operator.switches.turn({ on: 'creerCommande', do: 'refusing' });
  await button(page, 'Confirmer').click();
  await expect(page.getByText("Votre boost n'a pas été confirmé")).toBeVisible();
  await expect(button(page, 'Confirmer')).toBeHidden();
  await keepPicture('boost-failure');

  operator.switches.turn({ on: 'creerCommande', do: 'slow', milliseconds: 800 });
  await button(page, 'Réessayer').dblclick();
  await expect(page.getByText('Votre boost est activé')).toBeVisible();
  await expect(button(page, 'Retour')).toBeHidden();
  await keepPicture('boost-success');
  expect(operator.asked('creerCommande')).toHaveLength(2);

  await phone.pressBack();
  const counter = page.getByTestId('mobileConsumption').getByText(/Boost 5\sGo/);
  await counter.scrollIntoViewIfNeeded();
  await expect(counter).toBeVisible();
  await keepPicture('boost-counter');
});
