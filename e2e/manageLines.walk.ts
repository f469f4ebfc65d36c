import type { Page } from '@playwright/test';

import { customerNamed } from '../operator/people/customers';
import { expect, test } from './fixtures';
import { bottomTab, choose, goBack, heading, link, text, webPage } from './locators';
import { button, enter } from './signIn';

const [mobile, child, box, box4G, key] = [
  '06 39 98 01 01',
  'Léo',
  '01 99 00 01 04',
  '01 99 00 01 05',
  '06 39 98 01 06',
];

const cards = (page: Page) => page.getByTestId('boxCardLines');

const openTab = (page: Page, name: string) => bottomTab(page, name).click();
const manage = (page: Page) => page.getByTestId('boxManageLine').filter({ visible: true }).click();
const scrollHomeToEnd = (page: Page) =>
  expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 2000);
    await expect(page.getByTestId('customizeMyLinesBox')).toBeVisible({ timeout: 500 });
  }).toPass();

async function closePage(page: Page) {
  await page.getByRole('dialog').getByRole('button', { name: 'Retour' }).click();
  await expect(page.locator('iframe')).not.toBeInViewport();
}

async function openLines(page: Page, who: string) {
  await enter(page, who, 'Plus tard');
  await openTab(page, 'Ligne');
}

async function changeUser(page: Page, firstName: string) {
  await webPage(page).getByLabel('Prénom').fill(firstName);
  await webPage(page).getByLabel('Nom', { exact: true }).fill('Roux');
  await webPage(page).getByRole('button', { name: 'Valider' }).click();
  await expect(webPage(page).getByText(`${firstName} Roux utilise`)).toBeVisible();
  await closePage(page);
}

const expectChildSectionOnTop = (page: Page) =>
  expect
    .poll(async () => Math.abs((await heading(page, 'Maîtriser ses usages').boundingBox())!.y - 115))
    .toBeLessThan(35);

async function dragUp(page: Page, index: number) {
  const [top, card] = [await cards(page).first().boundingBox(), await cards(page).nth(index).boundingBox()];
  await page.mouse.move(150, card!.y + 30);
  await page.mouse.down();
  await page.mouse.move(150, top!.y + 20, { steps: 8 });
}

/** Holds a line at the lower edge of a list that doesn't fit, which then scrolls by itself. */
async function dragBeyondEnd(page: Page, line: string) {
  const grip = await page.getByRole('slider', { name: `Déplacer ${line}` }).boundingBox();
  await page.mouse.move(grip!.x + 20, grip!.y + 20);
  await page.mouse.down();
  await page.mouse.move(grip!.x + 20, 420, { steps: 8 });
}

test('A holder reads the price and the package, and manages a line of each kind', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await openLines(page, 'claire');
  await page.getByRole('button', { name: /^Mon forfait/ }).click();
  await text(page, 'Voir le détail du prix').click();
  await expect(text(page, /^Total$/)).toBeInViewport();
  await keepPicture('manage-price');
  await page.getByRole('tab', { name: 'Contenu' }).click();
  await expect(text(page, 'Appels illimités en France et en Europe').last()).toBeVisible();
  await expect(text(page, /^Total$/)).toBeHidden();
  await keepPicture('manage-package');
  await phone.pressBack();
  await goBack(page);

  await manage(page);
  await expect(text(page, 'Fontanel Claire')).toBeVisible();
  await keepPicture('manage-mobile');
  await link(page, 'Comprendre les profils').click();
  await button(page, "J'ai compris").click({ trial: true });
  await keepPicture('manage-profiles');
  await button(page, "J'ai compris").click();
  await button(page, "Changer d'utilisateur").click();
  await changeUser(page, 'Jade');
  await expect(text(page, 'Roux Jade')).toBeVisible();
  await goBack(page);

  for (const [line, town, blocks] of [
    [box, /69003 Lyon/, ['Ma ligne fixe', 'Ma télévision', 'Ma messagerie']],
    [key, undefined, ['Ma ligne Internet', 'Ma carte SIM ou eSIM', 'Ma clé Internet']],
    [box4G, /74000 Annecy/, ['Ma box 4G', 'Ma carte SIM ou eSIM', 'Ma télévision']],
  ] as const) {
    await choose(page, line);
    await manage(page);
    for (const block of blocks) await expect(heading(page, block)).toBeVisible();
    await expect(text(page, /\s\d{5} \w+$/)).toHaveText(town ? [town] : []);
    await keepPicture(`manage-${line.slice(-2)}`);
    if (line !== box4G) await goBack(page);
  }
  await button(page, 'Déménager ma box').click();
  await button(page, "J'ai compris").click({ trial: true });
  await keepPicture('manage-move');
  await button(page, "J'ai compris").click();
  await goBack(page);

  await phone.play('openLink', 'zuvep://mes-lignes/81001001/gestion-ligne');
  await expect(text(page, 'Jade Roux')).toBeInViewport();
  await keepPicture('manage-setup');
  operator.switches.turn({ on: 'RefreshLineUser', do: 'refusing' });
  await link(page, "Changer d'utilisateur").click();
  await changeUser(page, 'Lou');
  await expect(text(page, /n'a pas pu être actualisé/)).toBeVisible();
  await expect(text(page, 'Jade Roux')).toBeVisible();
  operator.switches.reset();
  await link(page, 'Réessayer').click();
  await expect(text(page, 'Lou Roux')).toBeVisible();
});

for (const [who, right, allowed, refused] of [
  ['malik', 'délégué', 'Voir mes mandats SEPA', 'Céder ma ligne'],
  ['ines', 'restreint', 'Obtenir mon code PUK', 'Bloquer ma carte SIM'],
] as const) {
  test(`A user who is ${right} learns whom to ask for what they may not do`, async ({
    page,
    keepPicture,
  }) => {
    await openLines(page, who);
    await expect(page.getByTestId('boxManageLine')).toBeVisible();
    await expect(page.getByTestId('boxRenameLine')).toBeHidden();
    await manage(page);
    await button(page, refused).click();
    await expect(page.getByRole('dialog')).toContainText(new RegExp(`${right}.*Odile Ferrand`));
    await button(page, "J'ai compris").click({ trial: true });
    await keepPicture(`manage-refused-${who}`);
    await button(page, "J'ai compris").click();
    await expect(button(page, "Changer d'utilisateur")).toBeHidden();
    await button(page, allowed).click();
    await expect(webPage(page).getByText('Étape 1 sur 3')).toBeVisible();
  });
}

for (const [what, entry, submit, end] of [
  ['ends', 'noNeedMyLine', 'Résilier cette ligne', 'Vous nous manquez déjà'],
  ['gives away', 'giveMyLine', 'Céder cette ligne', "Aucun contrat n'est encore rattaché à votre compte"],
] as const) {
  test(`Whoever ${what} their only line sees nothing of it any more`, async ({ page }) => {
    await openLines(page, 'hugo');
    await manage(page);
    await page.getByTestId(entry).click();
    await webPage(page).getByRole('button', { name: submit }).click();
    await expect(text(page, end)).toBeVisible();
    await expect(heading(page, 'Gérer ma ligne')).toBeHidden();
  });
}

test('A line that was withdrawn leaves with the next renewal', async ({ page, operator }) => {
  await page.clock.install();
  await openLines(page, 'ines');
  await expect(page.getByTestId('boxManageLine')).toBeVisible();
  customerNamed(operator, 'ines').person.contratsUtilises = { items: [] };
  await page.clock.fastForward('15:01');
  await expect(text(page, "Aucun contrat n'est encore rattaché à votre compte")).toBeVisible();
  await button(page, "Revenir à l'accueil").click();
  await expect(button(page, 'Accéder à mon espace client')).toBeVisible();
});

test("A line is named and declared a child's; such a line is explained once", async ({
  page,
  keepPicture,
}) => {
  await openLines(page, 'claire');
  await expect(text(page, /^Qui utilise cette ligne/)).toBeVisible();
  await keepPicture('names-invitation');
  await page.getByTestId('boxRenameLine').scrollIntoViewIfNeeded();
  await keepPicture('names-cockpit-end');
  await page.getByTestId('boxRenameLine').click();
  await expect(button(page, 'Enregistrer')).toBeDisabled();
  await page.getByLabel('Nom de la ligne').fill('Zoé');
  await page.getByRole('switch').click();
  await keepPicture('names-form');
  await page.setViewportSize({ width: 320, height: 640 });
  await keepPicture('names-form-narrow');
  await page.setViewportSize({ width: 390, height: 844 });
  await button(page, 'Enregistrer').click();
  await expect(text(page, /^C'est enregistré/)).toBeVisible();
  await keepPicture('names-saved');
  await button(page, 'Configurer le mode enfant').click();
  await expectChildSectionOnTop(page);
  await expect(text(page, /^Premier mobile/)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await choose(page, child);
  await button(page, 'Configurer le mode enfant').click({ trial: true });
  await keepPicture('child-modal');
  await button(page, 'Configurer le mode enfant').click();
  await expectChildSectionOnTop(page);
  await keepPicture('child-section');
  await link(page, "Lire l'article").first().click();
  await expect(webPage(page).getByText('Étape 1 sur 3')).toBeVisible();
  await closePage(page);
  await button(page, 'Voir le détail des options').click();
  await expect(heading(page, 'Choisissez ce qui convient à votre enfant')).toBeVisible();
  await expect(text(page, 'Gérer ses achats')).toBeVisible();
  await keepPicture('child-options');

  await page.goto('/');
  await expect(text(page, 'Zoé')).toBeVisible();
  await openTab(page, 'Ligne');
  await choose(page, child);
  await expect(heading(page, child)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Ligne enfant').click();
  await expect(heading(page, 'Le mode enfant')).toBeVisible();
});

test('Lines are ordered by mouse, finger and keyboard; a refused order is put back', async ({
  page,
  context,
  operator,
  keepPicture,
}) => {
  const save = button(page, 'Enregistrer cet ordre');
  const order = button(page, "Modifier l'ordre des lignes");
  await enter(page, 'claire', 'Plus tard');
  await scrollHomeToEnd(page);
  await page.getByTestId('customizeMyLinesBox').click();
  await expect(cards(page).first()).toContainText('Marc au travail');
  await keepPicture('names-list');

  operator.switches.turn({ on: 'ModifierPreferencesUtilisateur', do: 'refusing' });
  await order.click();
  await expect(save).toBeDisabled();
  await dragUp(page, 2);
  await keepPicture('names-dragging');
  await page.mouse.up();
  await expect(cards(page).first()).toContainText(mobile);
  await save.click();
  await expect(text(page, "Le nouvel ordre n'a pas été enregistré")).toBeVisible();
  await expect(cards(page).first()).toContainText('Marc au travail');
  await page.setViewportSize({ width: 320, height: 640 });
  await keepPicture('names-refused-narrow');
  await page.setViewportSize({ width: 320, height: 560 });
  await order.click();
  await dragBeyondEnd(page, 'Marc au travail');
  await expect(cards(page).last()).toBeInViewport({ ratio: 0.9 });
  await page.mouse.up();
  await expect(cards(page).last()).toContainText('Marc au travail');
  await button(page, 'Annuler').click();
  await expect(cards(page).first()).toContainText('Marc au travail');
  await page.setViewportSize({ width: 390, height: 844 });

  operator.switches.reset();
  await order.click();
  const screen = await context.newCDPSession(page);
  const { y, height } = (await cards(page).first().boundingBox())!;
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 150, y: y + 20 }] });
  for (const moved of [40, height + 40]) {
    await screen.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: [{ x: 150, y: y + moved }],
    });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(cards(page).first()).toContainText(box);
  await page.getByRole('slider', { name: 'Déplacer Marc au travail' }).focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await expect(cards(page).nth(3)).toContainText('Marc au travail');
  await save.click();
  await expect(order).toBeVisible();
  await expect(cards(page).first()).toContainText(box);

  await cards(page).first().click();
  await page.getByLabel('Nom de la ligne').fill('Maison');
  await button(page, 'Enregistrer').click();
  await button(page, "Revenir à l'accueil").click();
  await openTab(page, 'Ligne');
  await expect(page.getByRole('radio').first()).toContainText('Maison');
  await expect(heading(page, 'Maison')).toBeVisible();
});

test('A line is attached from the lines tab and from the home, and the way leads back', async ({
  page,
  keepPicture,
}) => {
  async function attach(entry: string) {
    await button(page, entry).click();
    await page.getByRole('radio', { name: /^Rattacher/ }).click();
    await button(page, 'Continuer').click();
  }

  await openLines(page, 'claire');
  await attach('Ajouter une ligne');
  await page.getByTestId('attachLineRadioOwner').click();
  await keepPicture('attach-holder');
  await button(page, 'Me faire rappeler').click();
  await expect(webPage(page).getByText('Étape 1 sur 3')).toBeVisible();
  await closePage(page);
  await page.getByTestId('attachLineRadioNotOwner').click();
  await expect(text(page, /^Étape \d$/)).toHaveCount(3);
  await expect(button(page, 'Me faire rappeler')).toBeHidden();
  await keepPicture('attach-other');
  await button(page, 'Revenir à mes lignes').click();
  await expect(heading(page, 'Mes lignes')).toBeVisible();

  await openTab(page, 'Accueil');
  await scrollHomeToEnd(page);
  await attach('Ajouter un forfait mobile');
  await button(page, "Revenir à l'accueil").click();
  await expect(page.getByTestId('customizeMyLinesBox')).toBeVisible();
});
