import type { Page } from '@playwright/test';

import { customerNamed } from '../operator/people/customers';
import { expect, test } from './fixtures';
import { retryLink, web } from './locators';
import type { Phone } from './phone';
import { button, enter, signIn } from './signIn';

const later = 'Plus tard';
const traveller = '81001001';
const child = '81001003';

const screenOf = (page: Page) => page.getByTestId('consumptionScreenScrollView');
const gauge = (page: Page, figures: string) => screenOf(page).getByRole('progressbar', { name: figures });
const openLine = (phone: Phone, id: string) => phone.play('openLink', `zuvep://ma-conso/${id}`);

/** Turns the wheel upwards at the top of the screen, which is a pull. */
async function pull(page: Page) {
  await screenOf(page).hover();
  await page.mouse.wheel(0, -800);
}

test('A link leads from the sign-in to all that a line has used, and another line shows its own', async ({
  page,
  phone,
  keepPicture,
}) => {
  await page.goto(`/?link=zuvep://ma-conso/${traveller}`);
  await signIn(page, 'claire');
  await button(page, later).click();
  await expect(screenOf(page).getByText("Internet bloqué hors d'Europe")).toBeVisible();
  await expect(screenOf(page).getByText('Achats sur facture suspendus')).toBeVisible();
  await keepPicture('consumption-alerts');

  await expect(gauge(page, '92,4 Go')).toBeVisible();
  await expect(screenOf(page).getByText('8,2 Go en Europe/ Outre-mer')).toBeVisible();
  await expect(gauge(page, '1,5 Go / 5 Go')).toBeVisible();
  await expect(gauge(page, '3,1 Go / 20 Go')).toBeVisible();
  await button(page, 'Mes autres recharges').click();
  await gauge(page, '0 Mo / 10 Go').scrollIntoViewIfNeeded();
  await keepPicture('consumption-data');

  await screenOf(page).getByText('Appels', { exact: true }).click();
  await expect(gauge(page, '3h34 / illimité')).toBeVisible();

  await openLine(phone, child);
  await expect(gauge(page, '86 Mo')).toBeVisible();
  await expect(screenOf(page).getByText("Internet bloqué hors d'Europe")).toBeHidden();
  await expect(button(page, 'Voir le détail')).toBeHidden();
  await screenOf(page).getByText('Appels', { exact: true }).click();
  await expect(screenOf(page).getByText('Il vous reste 1h30 de report')).toBeVisible();
  await keepPicture('consumption-calls');
});

test('An alert explains itself, and leads to the page that lifts the block', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire', later);
  await openLine(phone, traveller);
  await screenOf(page).getByRole('link', { name: 'En savoir plus' }).click();
  await expect(page.getByText('Vous avez utilisé 5 Mo hors forfait')).toBeVisible();
  await expect(button(page, "J'ai compris")).toBeInViewport({ ratio: 1 });
  await keepPicture('consumption-alert');
  await button(page, 'Débloquer Internet').click();
  const lastPage = () => JSON.stringify(operator.journal.filter(({ path }) => path.includes('conso')).at(-1));
  await expect.poll(lastPage).toMatch(new RegExp(`deblocage-international.*${traveller}`));
});

test('What is bought on a page that was slow, and closed before its end, shows by itself', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire', later);
  await openLine(phone, traveller);
  await button(page, 'Mes autres recharges').click();
  await expect(gauge(page, '0 Mo / 10 Go')).toHaveCount(1);
  await button(page, 'Recharger mon Internet').click();
  operator.switches.turn({ on: 'POST www.valmorin.example/parcours', do: 'slow', milliseconds: 3000 });
  await web(page).getByRole('button', { name: 'Acheter 10 Go pour 10 €' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(gauge(page, '0 Mo / 10 Go')).toHaveCount(2, { timeout: 15_000 });
  await gauge(page, '0 Mo / 10 Go').last().scrollIntoViewIfNeeded();
  await keepPicture('consumption-bought');
});

test('An unlimited plan has a gauge of its own for what is used abroad', async ({
  page,
  phone,
  keepPicture,
}) => {
  await enter(page, 'yanis', later);
  await openLine(phone, '81012001');
  await expect(gauge(page, '/ 50 Go')).toBeVisible();
  await expect(button(page, 'Gérer mon Internet')).toHaveCount(1);
  await keepPicture('consumption-unlimited');
});

test('Of two pulls, the first asks for new figures and the second is told why not', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const asked = () => operator.asked('MobileAndLandlineConsumption').length;
  await page.clock.install();
  await enter(page, 'hugo', later);
  await openLine(phone, '81002001');
  await expect(gauge(page, 'Go')).toBeVisible();
  expect(asked()).toBe(0);

  await page.clock.fastForward('02:05');
  await pull(page);
  await expect(page.getByText('Actualisation de votre conso lancée.')).toBeVisible();
  await expect.poll(asked).toBe(1);

  await page.clock.fastForward('00:10');
  await pull(page);
  await expect(page.getByText('au plus toutes les 2 minutes')).toBeVisible();
  await keepPicture('consumption-refused');
  expect(asked()).toBe(1);
});

test('When the operator has no figures, the last ones stand after a restart, with their day and gaps', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const claire = customerNamed(operator, 'claire');
  claire.failing.push('consulterPersonne.contratsSignes.items.suiviConsoMobile.horsForfait');
  await enter(page, 'claire', later);
  await expect.poll(async () => (await phone.kept('consoModuleStore'))._data).toHaveLength(7);
  for (const on of ['Global', 'MobileAndLandlineConsumption']) operator.switches.turn({ on, do: 'refusing' });

  await page.goto(`/?link=zuvep://ma-conso/${traveller}`);
  await expect(gauge(page, '92,4 Go')).toBeVisible();
  await expect(screenOf(page).getByText(/^Dernier relevé le \d\d\/\d\d\/\d{4}$/)).toBeVisible();
  await expect(screenOf(page).getByText(/^(–|0,00\s€)$/)).toHaveText('–');
  await keepPicture('consumption-kept');
});

test('Without any figures, the screen says so until they come', async ({ page, phone, operator }) => {
  for (const on of ['Global', 'MobileAndLandlineConsumption']) operator.switches.turn({ on, do: 'refusing' });
  await enter(page, 'hugo', later);
  await openLine(phone, '81002001');
  await expect(retryLink(page).last()).toBeVisible();
  operator.switches.reset();
  await phone.play('toBackground');
  await phone.play('toForeground');
  await expect(gauge(page, ' Go').first()).toBeVisible();
  await expect(retryLink(page)).toHaveCount(0);
});
