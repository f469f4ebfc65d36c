import type { Page } from '@playwright/test';

import { ordersOf } from '../operator/features/orderTracking/cases';
import { customerNamed } from '../operator/people/customers';
import { daysFromNow } from '../operator/people/dates';
import { expect, test } from './fixtures';
import { choose, link, text, webPage } from './locators';
import { enter, enterByToken } from './signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const back = (page: Page) => page.getByRole('banner').getByRole('button', { name: 'Retour' }).click();

/** Pages and sheets slide out, and can still be pressed meanwhile. */
async function closed(page: Page) {
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.locator('iframe')).not.toBeInViewport();
}

async function closeWebPage(page: Page) {
  await page.getByRole('dialog').getByRole('button', { name: 'Retour' }).click();
  await closed(page);
}

async function closeSheet(page: Page) {
  await page.getByTestId('modal-close').click();
  await closed(page);
}

async function openOrders(page: Page, who: string) {
  await enter(page, who);
  await button(page, 'Compte').click();
  await text(page, 'Mes commandes').click();
}

test('An order is followed to its parcel, its document and its price, and its line is activated', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  operator.switches.turn({ on: 'GetOrders', do: 'refusing' });
  await openOrders(page, 'claire');
  await expect(text(page, "Vos commandes n'ont pas pu être chargées")).toBeVisible();
  await keepPicture('orders-failed');
  operator.switches.turn({ on: 'GetOrders', do: 'slow', milliseconds: 1500 });
  await link(page, 'Réessayer').click();
  await keepPicture('orders-loading');
  await expect(text(page, 'Anciennes commandes')).toBeAttached();
  operator.switches.reset();
  await keepPicture('orders');

  await link(page, /58100101/).click();
  await link(page, 'Bon de commande').click();
  await expect.poll(async () => JSON.stringify(await phone.calls('links'))).toContain('/telechargements/');
  await keepPicture('orders-detail-end');
  await link(page, /Détail du paiement/).click();
  await expect(text(page, 'Sur votre première facture')).toBeVisible();
  await keepPicture('orders-payment-detail');
  await back(page);
  await link(page, /Forfait N&VOX/).click();
  await keepPicture('orders-offer');
  await link(page, 'Suivre mon colis').click();
  await expect(webPage(page).getByText('Colis 6A581001011')).toBeVisible();
  await closeWebPage(page);
  await back(page);

  await page.setViewportSize({ width: 320, height: 844 });
  await button(page, 'Activer ma ligne').scrollIntoViewIfNeeded();
  await keepPicture('orders-detail-narrow');
  await button(page, 'Activer ma ligne').click();
  await expect(button(page, "Confirmer l'activation")).toBeInViewport({ ratio: 1 });
  await keepPicture('orders-activation');
  await button(page, "Confirmer l'activation").click();
  await expect(text(page, /Étape en cours\s: Activation/)).toBeVisible();
});

test('A parcel that comes later says so at the visit after a renewal of the session', async ({
  page,
  operator,
}) => {
  await page.clock.install();
  await openOrders(page, 'claire');
  const delivery = text(page, /^Livraison estimée/).first();
  const announced = await delivery.innerText();
  await back(page);

  for (const order of ordersOf(customerNamed(operator, 'claire'))) order.date = daysFromNow(3);
  await page.clock.fastForward('15:01');
  await text(page, 'Mes commandes').click();
  await expect(delivery).toContainText(/\d/);
  await expect(delivery).not.toHaveText(announced);
});

test('Somebody without orders is told so', async ({ page, phone, keepPicture }) => {
  await enter(page, 'hugo');
  await phone.play('openLink', 'zuvep://mes-commandes');
  await expect(text(page, "Vous n'avez aucune commande")).toBeVisible();
  await keepPicture('orders-empty');
});

test('A visit goes into the calendar and is moved, and a cancelled one is booked again', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await openOrders(page, 'claire');
  await link(page, /58100102/).click();
  await link(page, /Kubo Zolv Fibre/).click();
  await link(page, 'Voir mon rendez-vous').click();
  await keepPicture('orders-installation');
  await phone.play('permit', 'calendar', 'granted');
  await link(page, 'Ajouter à mon agenda').click();
  await expect
    .poll(async () => JSON.stringify(await phone.calls('calendar')))
    .toContain('Installation de ma box');
  await button(page, 'Fermer').click();

  await button(page, 'Déplacer le rendez-vous').click();
  await choose(page, /13h00 et 17h00/);
  await keepPicture('orders-slots');
  operator.switches.turn({ on: 'modifyAppointment', do: 'refusing' });
  await button(page, 'Confirmer le rendez-vous').click();
  await expect(text(page, "Le rendez-vous n'a pas pu être confirmé")).toBeVisible();
  await keepPicture('orders-slots-failed');
  operator.switches.reset();
  await button(page, 'Confirmer le rendez-vous').click();
  await expect(button(page, 'Déplacer le rendez-vous')).toBeVisible();
  await expect(text(page, /13h00 et 17h00/)).toBeVisible();

  for (let screen = 0; screen < 3; screen++) await back(page);
  await link(page, /58100103/).click();
  await link(page, /Kubo Zolv Fibre/).click();
  await link(page, 'Voir mon rendez-vous').click();
  await keepPicture('orders-installation-cancelled');
  await button(page, 'Reprendre rendez-vous').click();
  await choose(page, /8h00 et 12h00/);
  await button(page, 'Confirmer le rendez-vous').click();
  await expect(button(page, 'Déplacer le rendez-vous')).toBeVisible();

  for (let screen = 0; screen < 2; screen++) await back(page);
  await button(page, 'Annuler ma commande').click();
  await choose(page, "J'ai changé d'avis");
  await keepPicture('orders-cancel');
  await button(page, "Confirmer l'annulation").click();
  await expect(text(page, 'Votre commande est annulée')).toBeVisible();
  await keepPicture('orders-cancelled');
  await button(page, 'Voir mes commandes').click();
  await expect(link(page, /Annulée.*58100103/)).toBeAttached();
});

test('An order is due until the provider accepts its payment', async ({ page, keepPicture }) => {
  await openOrders(page, 'claire');
  await link(page, /58100102/).click();
  await keepPicture('orders-detail-due');
  await button(page, 'Payer ma commande').click();
  const pay = () => button(page, /^Payer 67,00/).click();
  await expect(text(page, 'Votre crédit')).toBeVisible();
  await keepPicture('orders-pay');

  await pay();
  await expect(webPage(page).getByText(/Montant : 67,00/)).toBeVisible();
  // Whoever steps back from the form has done nothing.
  await closeWebPage(page);
  await expect(button(page, /^Payer 67,00/)).toBeEnabled();
  await expect(text(page, "Votre paiement n'est pas confirmé")).toHaveCount(0);
  for (const [choice, message] of [
    ['Refuser', 'Votre paiement a été refusé'],
    ['Annuler', 'Vous avez annulé le paiement'],
  ] as const) {
    await pay();
    await webPage(page).getByRole('link', { name: choice }).click();
    await expect(text(page, message)).toBeVisible();
    await closed(page);
    await keepPicture(`orders-pay-${choice}`);
  }
  await pay();
  await webPage(page).getByRole('link', { name: 'Accepter' }).click();
  await expect(text(page, /^Merci Claire/)).toBeVisible();
  await expect(text(page, 'Votre avantage multi-lignes')).toBeVisible();
  await closed(page);
  await keepPicture('orders-paid');
  await button(page, 'Voir mes commandes').click();
  await link(page, /En cours.*58100102/).click();
  await expect(text(page, 'Suivre ma commande')).toBeVisible();
  await expect(button(page, 'Payer ma commande')).toBeHidden();
});

test('An order is not paid twice without asking, also when the application was ended meanwhile', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const open = async () => {
    await phone.play('openLink', 'zuvep://mes-commandes');
    await link(page, /58100102/).click();
    await button(page, 'Payer ma commande').click();
  };
  await enterByToken(page, operator, 'claire');
  await open();
  operator.switches.turn({ on: 'pay.provider.example/paiement/', do: 'late', milliseconds: 60_000 });
  operator.switches.turn({ on: 'www.valmorin.example/retour-application', do: 'silent' });
  await button(page, /^Payer 67,00/).click();
  await webPage(page).getByRole('link', { name: 'Accepter' }).click({ noWaitAfter: true });
  const sentForms = () => phone.kept('orderPaymentsStore');
  await expect.poll(sentForms).toMatchObject({ sentForms: [{ orderId: '58100102' }] });

  // The bank's own application came to the front, and Android ended ours.
  await page.reload();
  await expect(button(page, 'Accueil')).toBeVisible();
  await open();
  await expect(text(page, "Votre paiement n'est pas confirmé")).toBeVisible();
  await keepPicture('orders-pay-unsettled');
  await button(page, /^Payer 67,00/).click();
  const question = page.getByRole('dialog', { name: 'Avez-vous déjà payé' });
  await expect(question.getByRole('button', { name: /^Payer 67,00/ })).toBeEnabled();
  await keepPicture('orders-pay-again');
  operator.switches.reset();
  await question.getByRole('button', { name: /^Payer 67,00/ }).click();
  await webPage(page).getByRole('link', { name: 'Accepter' }).click();
  await expect(text(page, /^Merci Claire/)).toBeVisible();
  await expect.poll(sentForms).toEqual({ sentForms: [] });
});

test('A new SIM card is ordered, readdressed and cancelled, and a phone is sent back', async ({
  page,
  keepPicture,
}) => {
  await openOrders(page, 'claire');
  await link(page, /58100101/).click();
  await link(page, /Forfait N&VOX/).click();
  await link(page, 'Recevoir une nouvelle carte SIM').scrollIntoViewIfNeeded();
  await keepPicture('orders-offer-end');
  await link(page, 'Recevoir une nouvelle carte SIM').click();
  await keepPicture('orders-sim-start');
  await button(page, 'Demander une nouvelle carte').click();
  await button(page, "Modifier l'adresse").click();
  await page.getByLabel('Rechercher une adresse').fill('quai des');
  await link(page, /27 quai des Tanneurs/).click();
  await keepPicture('orders-address');
  await button(page, "Enregistrer l'adresse").click();
  await expect(text(page, /Claire\s27 quai des Tanneurs\s44000 Nantes/)).toBeVisible();
  await closed(page);
  await keepPicture('orders-sim');
  await button(page, 'Annuler la demande').click();
  await expect(button(page, 'Oui, annuler la demande')).toBeInViewport({ ratio: 1 });
  await keepPicture('orders-sim-cancel');
  await button(page, 'Oui, annuler la demande').click();
  await expect(text(page, 'Votre demande est annulée')).toBeVisible();
  await closeSheet(page);
  await button(page, 'Terminer').click();

  await link(page, 'Retourner ou échanger un article').click();
  await page.getByRole('checkbox', { name: /Nova 8/ }).click();
  await choose(page, 'Article défectueux');
  await choose(page, 'Remplacement');
  await keepPicture('orders-exchange');
  await button(page, 'Continuer').click();
  await expect(button(page, 'Valider la demande')).toBeVisible();
  await keepPicture('orders-returns');
  await button(page, 'Valider la demande').click();
  await expect(text(page, 'Votre retour est enregistré')).toBeVisible();
  await closeSheet(page);
  await link(page, 'Voir le détail').last().click();
  await expect(text(page, /Motif\s: Article défectueux/)).toBeVisible();
  await expect(link(page, 'Suivre mon colis')).toBeVisible();
  await keepPicture('orders-return');
});

test('A parcel waits until its address is confirmed, and a phone may cost nothing today', async ({
  page,
  operator,
  keepPicture,
}) => {
  customerNamed(operator, 'lucie').person.changementProprietaireFixeEncours = false;
  await page.setViewportSize({ width: 320, height: 844 });
  await openOrders(page, 'lucie');
  await link(page, /58101101/).click();
  await expect(button(page, 'Confirmer cette adresse')).toBeEnabled();
  await keepPicture('orders-address-check');
  await button(page, 'Confirmer cette adresse').click();
  await expect(text(page, 'Vérifiez votre adresse')).toBeHidden();

  await back(page);
  await link(page, /58101103/).click();
  await link(page, /Détail du paiement/).click();
  await expect(text(page, 'Réglé en plusieurs fois').first()).toBeVisible();
  await keepPicture('orders-free-phone');
});
