import { giverOf } from '../operator/features/dataGifts';
import { customerNamed } from '../operator/people/customers';
import { expect, test } from './fixtures';
import { button, enter } from './signIn';

test.use({ expectedErrors: [/Failed to load resource/] });

test('Data is given to an association, and the operator holds exactly that gift', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire', 'Plus tard');
  operator.switches.turn({ on: 'RechercherDonsDeGiga', do: 'refusing' });
  await phone.play('openLink', 'zuvep://don-giga');
  await expect(button(page, 'Réessayer')).toBeVisible();
  await keepPicture('gift-error');
  operator.switches.reset();
  await button(page, 'Retour').click();

  await phone.play('openLink', 'zuvep://ma-conso/81001001');
  const entry = page.getByText('Offrez des gigas à une association');
  await entry.scrollIntoViewIfNeeded();
  await keepPicture('gift-entry');
  await entry.click();
  await expect(page.getByText('Nous boostons votre don')).toBeVisible();
  await button(page, 'Fermer').last().click();
  await expect(page.getByText('Nous boostons votre don')).toBeHidden();
  await expect(page.getByText(/^6,6\sGo par mois$/)).toBeVisible();
  await keepPicture('gift-home');
  await button(page, 'Faire un don').click();

  await expect(button(page, 'Continuer')).toBeDisabled();
  await keepPicture('gift-associations');
  await page.getByRole('link', { name: 'En savoir plus, Toit et réseau' }).click();
  await button(page, 'Choisir cette association').click();
  await expect(button(page, 'Choisir cette association')).toBeHidden();
  await keepPicture('gift-lines');
  await page.getByRole('checkbox', { name: /01.02/ }).click();
  await button(page, 'Continuer').click();
  await expect(page.getByRole('radio', { name: /3.mois/ })).toBeChecked();
  await phone.pressBack();
  await expect(page.getByRole('checkbox', { name: /01.02/ })).not.toBeChecked();
  await button(page, 'Continuer').click();
  await page.getByRole('radio', { name: /6.mois/ }).click();
  await keepPicture('gift-duration');
  await button(page, 'Confirmer mon don').click();
  await expect(page.getByText(/^32\sGo$/)).toBeVisible();
  await expect(page.getByText(/^À partir du 01\//)).toBeVisible();
  await keepPicture('gift-end');

  const claire = customerNamed(operator, 'claire');
  const [first, second] = giverOf(claire)!.lines;
  expect(first?.gifts).toMatchObject([
    { type: 'STANDARD', volume: 30, libelleAssociation: 'Toit et réseau' },
    { type: 'CAMPAGNE_BOOST', volume: 2, idAssociation: '3' },
  ]);
  expect(second?.gifts).toEqual([]);

  await phone.pressBack();
  await expect(page.getByTestId('homeList')).toBeVisible();
  await phone.play('openLink', 'zuvep://don-giga-start');
  await expect(page.getByText(/Vous avez déjà donné 33\sGo/)).toBeVisible();
});
