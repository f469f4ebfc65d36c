import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { goBack, text, web, webPage } from './locators';
import { button, enter, signOut } from './signIn';

const later = 'Plus tard';

const retry = (page: Page) => page.getByRole('link', { name: 'Réessayer' }).click();

async function openAccount(page: Page, who: string, row?: string) {
  await enter(page, who, later);
  await page.getByRole('button', { name: 'Compte', exact: true }).click();
  if (row) await button(page, row).click();
}

test.use({ expectedErrors: [/status of (400|404)/] });

for (const { who, name, category, isHolder, hasPreferences } of [
  { who: 'claire', name: 'Claire FONTANEL', category: 'Titulaire', isHolder: true, hasPreferences: true },
  { who: 'malik', name: 'Malik FERRAND', category: 'Accès délégué', isHolder: false, hasPreferences: true },
  { who: 'ines', name: 'Inès', category: 'Accès restreint', isHolder: false, hasPreferences: false },
]) {
  test(`${who} sees the rows of their right`, async ({ page, keepPicture }) => {
    await openAccount(page, who);
    await expect(page.getByRole('heading', { name })).toBeVisible();
    await expect(text(page, category)).toBeVisible();
    await expect(button(page, 'Mes moyens de paiement')).toHaveCount(Number(isHolder));
    await keepPicture(`account-${who}`);

    await button(page, 'Mes coordonnées').click();
    await expect(text(page, 'Mon numéro de contact')).toBeVisible();
    await expect(text(page, 'Mon identité')).toHaveCount(Number(isHolder));
    await expect(text(page, 'cours des Canuts')).toHaveCount(Number(isHolder));
    await expect(text(page, 'préférences de contact')).toHaveCount(Number(hasPreferences));
    await keepPicture(`account-details-${who}`);
  });
}

test('The identity page closes by itself, and the new identity shows', async ({
  page,
  operator,
  keepPicture,
}) => {
  await openAccount(page, 'sofia', 'Mes coordonnées');
  await button(page, 'Mme Sofia Marchetti').click();
  await web(page).getByLabel('Raison sociale').fill('Marchetti et fils');
  await web(page).getByLabel('Monsieur').check();
  await keepPicture('account-identity-page');
  operator.switches.turn({ on: 'Civility', do: 'refusing' });
  await web(page).getByRole('button', { name: 'Enregistrer' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(text(page, "Votre identité n'a pas pu être actualisée")).toBeVisible();
  await expect(button(page, 'Atelier Marchetti')).toBeVisible();

  operator.switches.reset();
  await retry(page);
  await expect(button(page, 'Marchetti et fils M. Sofia Marchetti')).toBeVisible();
});

test('Confirming the details leads home, and their notice goes', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const notice = text(page, 'Vérifiez que vos coordonnées sont à jour');
  const bell = page.getByRole('button', { name: /^Notifications/ });
  operator.switches.turn({ on: 'Address', do: 'refusing' });
  await enter(page, 'hugo', later);
  await bell.click();
  await notice.click();
  await expect(text(page, "Votre adresse de facturation n'a pas pu être chargée")).toBeVisible();
  await keepPicture('account-check-failed');
  operator.switches.reset();
  await retry(page);
  await expect(text(page, '8 rue du Four')).toBeVisible();
  await expect(text(page, /^M\. Hugo/)).toBeVisible();
  await keepPicture('account-check');

  await button(page, 'Elles sont à jour').click();
  await expect(text(page, 'Merci, vos coordonnées sont confirmées')).toBeVisible();
  await bell.click();
  await expect(text(page, 'Choisissez votre boutique favorite')).toBeVisible();
  await expect(notice).toBeHidden();

  await phone.play('openLink', 'zuvep://maj-coordonnees');
  await button(page, 'Les modifier').click();
  await expect(page.getByRole('heading', { name: 'Mes coordonnées', exact: true })).toBeVisible();
});

test('Lines stand by bank account; the card page takes its form and comes back', async ({
  page,
  operator,
  keepPicture,
}) => {
  operator.switches.turn({ on: 'MeansOfPayment', do: 'refusing' });
  await openAccount(page, 'claire', 'Mes moyens de paiement');
  await expect(text(page, "Vos moyens de paiement n'ont pas pu être chargés")).toBeVisible();
  operator.switches.turn({ on: 'CbWallet', do: 'refusing' });
  await button(page, 'Gérer mes cartes bancaires').click();
  await expect(text(page, 'Vos informations sont indisponibles')).toBeVisible();
  await keepPicture('account-payment-failed');

  operator.switches.reset();
  await retry(page);
  await expect(text(page, 'Passer au prélèvement automatique')).toHaveCount(1);
  await keepPicture('account-payment');
  await page.getByRole('button', { name: /01\s99\s00\s01\s04/ }).click();
  await expect(text(page, /01\s99\s00\s01\s05/)).toBeVisible();

  operator.switches.reset();
  await page.route('**/paiement', (route) => route.continue({ postData: 'transaction=spoilt' }), {
    times: 1,
  });
  await button(page, 'Gérer mes cartes bancaires').click();
  await page.getByRole('link', { name: 'Revenir et réessayer' }).click();

  await button(page, 'Gérer mes cartes bancaires').click();
  const accept = page.locator('iframe:visible').contentFrame().getByRole('link', { name: 'Accepter' });
  await expect(accept).toBeVisible();
  await keepPicture('account-wallet');
  await accept.click();
  await expect(button(page, 'Gérer mes cartes bancaires')).toBeVisible();
  await expect(text(page, 'Vos informations sont indisponibles')).toBeHidden();
});

test('A contract’s document opens, and one that fails says so', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const opened = async () =>
    (await phone.calls('files')).filter(({ call }) => call === 'openPdf').flatMap(({ details }) => details);
  operator.switches.turn({ on: 'GetContractDocuments', do: 'refusing' });
  await openAccount(page, 'claire', 'Mes contrats');
  await expect(text(page, "Vos contrats n'ont pas pu être chargés")).toBeVisible();
  await expect(text(page, 'aucun document')).toBeHidden();
  operator.switches.reset();
  await retry(page);
  await expect(button(page, 'Kubo Corandel')).toBeVisible();
  await keepPicture('account-contracts');

  await button(page, 'Kubo Corandel').click();
  await button(page, 'Conditions générales de service').click();
  await expect(text(page, "Ce document n'a pas pu être ouvert")).toBeVisible();
  await keepPicture('account-documents');
  expect(await opened()).toEqual([]);

  await goBack(page);
  await button(page, 'Contrat signé').click();
  await page.getByRole('button', { name: 'Contrat signé', exact: true }).click();
  await expect.poll(opened).toEqual(['file:///documents/ZadodevuZuvorar_Contrat signé_TKO_810010.pdf']);
});

test('The finger is turned on and off; a cancelled prompt changes nothing', async ({
  page,
  phone,
  keepPicture,
}) => {
  const finger = page.getByRole('switch', { name: 'Empreinte digitale' });
  await openAccount(page, 'claire', 'Paramètres');
  await expect(finger).not.toBeChecked();
  await keepPicture('account-settings');
  await finger.click();
  await expect(finger).toBeChecked();

  await phone.play('biometry', { prompt: 'cancelled' });
  await finger.click();
  await expect(text(page, "Ce réglage n'a pas été modifié")).toBeVisible();
  await expect(finger).toBeChecked();
  await phone.play('biometry', { prompt: 'answered' });
  await finger.click();
  await expect(finger).not.toBeChecked();

  await phone.play('permit', 'notifications', 'granted');
  await phone.play('toBackground');
  await phone.play('toForeground');
  await expect(page.getByRole('switch', { name: 'Notifications' })).toBeChecked();
  await expect(button(page, 'Activer les notifications')).toBeHidden();
});

test('Credentials, contact and about lead to their pages', async ({ page, phone, keepPicture }) => {
  await openAccount(page, 'hugo', 'Nous contacter');
  await button(page, 'Par téléphone').click();
  await expect
    .poll(() => phone.calls('links'))
    .toContainEqual(expect.objectContaining({ details: ['tel:3099'] }));
  await keepPicture('account-contact');
  await goBack(page);
  await button(page, 'À propos').click();
  await expect(button(page, 'Signaler un problème')).toBeVisible();
  await keepPicture('account-about');
  await goBack(page);
  await button(page, 'Mes identifiants').click();
  await expect(button(page, 'Modifier mon mot de passe')).toBeVisible();
  await keepPicture('account-credentials');
  await button(page, 'hugo@mail.example').click();
  await expect(web(page).getByRole('heading', { name: 'Identifiants' })).toBeVisible();
});

test('A shop is chosen near the billing address, changed on the map, and alone outlives the sign-out', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const shops = page.getByRole('radio');
  operator.switches.turn({ on: 'ListPointOfSale', do: 'refusing' });
  await openAccount(page, 'claire', 'Choisir ma boutique');
  await expect(button(page, 'Activer la localisation')).toBeInViewport({ ratio: 1 });
  await keepPicture('account-shop-offer');
  await button(page, later).click();
  await expect(text(page, "Les boutiques n'ont pas pu être chargées")).toBeVisible();
  operator.switches.reset();
  await retry(page);
  await expect(shops.first()).toContainText(/Presqu'île.*À\s2\skm/);
  await expect(text(page, 'Test Lyon')).toBeHidden();
  await shops.first().click();
  await expect(text(page, 'Boutique enregistrée')).toBeVisible();
  await keepPicture('account-shop-list');
  await goBack(page);

  const details = page.getByRole('link', { name: 'Voir le détail' });
  await expect(text(page, /À\s2\skm/)).toBeVisible();
  await button(page, 'Me déconnecter').scrollIntoViewIfNeeded();
  await keepPicture('account-shop-box');
  await details.click();
  await expect(button(page, 'Prendre rendez-vous')).toBeInViewport({ ratio: 1 });
  await keepPicture('account-shop-detail');
  await button(page, 'Changer de boutique').click();

  // The list has made its offer; the map has one of its own.
  await page.getByRole('tab', { name: 'Carte' }).click();
  await button(page, later).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Boutique Lyon Monplaisir')).toBeInViewport();
  await keepPicture('account-shop-map');
  await button(page, 'Boutique Lyon Monplaisir').click();
  await expect(page.getByRole('button', { name: 'Fermer' }).last()).toBeInViewport({ ratio: 1 });
  await keepPicture('account-shop-marker');
  await details.click();
  await button(page, 'Choisir cette boutique').click();
  // The toast slides in across the way back, while the dialog slides out.
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(text(page, 'Boutique enregistrée')).toBeInViewport({ ratio: 1 });
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'Boutique Lyon Monplaisir' })).toBeVisible();
  const listRequests = operator.asked('ListPointOfSale');
  expect(listRequests.map(({ headers }) => headers.authorization)).not.toContainEqual(expect.any(String));

  await signOut(page);
  await expect(button(page, 'Accéder à mon espace client')).toBeVisible();
  await expect.poll(() => phone.kept('accountModuleStore')).toEqual({});
  expect(await phone.kept('favoriteShopStore')).toMatchObject({
    _referencePosition: { lat: 48.8588336, lng: 2.2769956 },
    _favoriteShop: { 810010: { libelle: 'Lyon Monplaisir' } },
  });
});

test('With the location, the nearest shop comes first; a town that is typed comes before it', async ({
  page,
  phone,
  keepPicture,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openAccount(page, 'claire', 'Choisir ma boutique');
  await phone.play('moveTo', null);
  await button(page, 'Activer la localisation').click();
  await page.getByRole('button', { name: 'Autoriser', exact: true }).click();
  await expect(text(page, "Nous n'avons pas pu vous situer")).toBeVisible();
  await phone.play('moveTo', { latitude: 47.2184, longitude: -1.5536 });
  await retry(page);
  await expect(page.getByRole('radio').first()).toContainText('Nantes Commerce');
  await keepPicture('account-shop-narrow');

  await page.getByLabel('Rechercher une ville').fill('bordaux');
  await expect(page.getByRole('radio').first()).toContainText('Bordeaux Quais');
  await page.getByRole('tab', { name: 'Carte' }).click();
  await expect(button(page, 'Boutique Bordeaux Quais')).toBeInViewport();
  await page.getByLabel('Rechercher une ville').fill('');
  await expect(button(page, 'Boutique Nantes Commerce')).toBeInViewport();
});

test('What is changed on a page that a link opened shows when that is left', async ({ page, phone }) => {
  await openAccount(page, 'claire', 'Mes coordonnées');
  await expect(page.getByRole('button', { name: /01.01 Modifier$/ })).toBeVisible();
  await phone.play(
    'openLink',
    'https://www.valmorin.example/mon-compte/informations-personnelles/numero-de-contact?titre=Mon%20num%C3%A9ro',
  );
  await webPage(page).getByLabel('Nouveau numéro').fill('0639980102');
  await webPage(page).getByRole('button', { name: 'Enregistrer' }).click();
  await expect(webPage(page).getByText("C'est terminé")).toBeVisible();
  await button(page, 'Retour').click();
  await expect(page.getByRole('button', { name: /^06.39.98.01.02 Modifier$/ })).toBeVisible();
});

test('What is changed on a page of the operator shows as soon as that closes', async ({ page, phone }) => {
  const change = async (fields: Record<string, string>, submit: string) => {
    for (const [label, value] of Object.entries(fields)) await web(page).getByLabel(label).fill(value);
    await web(page).getByRole('button', { name: submit }).click();
    // The next page loads once this one has slid out.
    await expect(page.locator('[role=dialog]').filter({ visible: true })).toHaveCount(0);
  };
  await openAccount(page, 'claire', 'Mes coordonnées');
  await page.getByRole('button', { name: /01.01 Modifier$/ }).click();
  await change({ 'Nouveau numéro': '0639980102' }, 'Enregistrer');
  await expect(page.getByRole('button', { name: /^06.39.98.01.02 Modifier$/ })).toBeVisible();
  await button(page, 'cours des Canuts').click();
  await change(
    { Numéro: '7', Rue: 'rue des Tisseurs', 'Code postal': '69001', Ville: 'Lyon' },
    'Enregistrer',
  );
  await expect(text(page, '7 rue des Tisseurs').first()).toBeVisible();
  await expect(text(page, 'cours des Canuts')).toHaveCount(0);

  await phone.play('openLink', 'zuvep://mes-moyens-paiement');
  await expect(text(page, 'Passer au prélèvement')).toBeVisible();
  await text(page, 'Passer au prélèvement').click();
  await change({ IBAN: 'FR7699999000000000000000000' }, 'Payer par prélèvement');
  await expect(text(page, 'Passer au prélèvement')).toHaveCount(0);

  await phone.play('openLink', 'zuvep://options/81001001');
  await expect(text(page, 'Cinéma à la carte').first()).toBeVisible();
  await button(page, 'Ajouter des options').click();
  await change({}, 'Ajouter une deuxième carte SIM');
  await expect(text(page, 'Deuxième carte SIM').first()).toBeVisible();

  await phone.play('openLink', 'zuvep://ma-conso/81001002');
  await button(page, 'Recharger').first().click();
  await change({}, 'Acheter 10');
  await expect(text(page, 'Nouvelle recharge').first()).toBeVisible();
});
