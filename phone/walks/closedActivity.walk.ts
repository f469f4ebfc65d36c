import { giverOf } from '../../operator/features/dataGifts';
import { customerNamed } from '../../operator/people/customers';
import { expect, test } from '../fixtures';
import type { Phone } from '../Phone';
import { enter, openSignInPage, startNew, typeCredentials } from '../signIn';

/** Android may close the activity, and with it all screens, while the process goes on. */

const invoices = 'zuvep://mes-factures';
const payment = 'Paiement par carte';

async function openPayment(phone: Phone) {
  await phone.openLink(invoices);
  await phone.press('Voir le détail');
  await phone.press(/^Payer .* par carte/);
  await phone.see(payment);
}

const seeInvoices = (phone: Phone) =>
  phone.until('the invoices', () => phone.shows('Mes factures') && !phone.shows('Accueil'));

test('Whoever makes the texts larger stays on the page where they pay', async ({ phone }) => {
  await enter(phone, 'claire');
  await openPayment(phone);
  phone.modules.reactNative.setFontScale(1.5);
  await phone.wait(2000);
  expect(phone.shows(payment)).toBe(true);
});

test('Screens that open anew lead on, and ask for no finger', async ({ phone }) => {
  const { finger } = phone.modules.keychain;
  await enter(phone, 'claire');
  await openPayment(phone);
  finger.timesAsked = 0;
  phone.android.changeSetting('density');
  await phone.see('Bonjour Claire');
  await openPayment(phone);
  expect(finger.timesAsked).toBe(0);
});

test('Screens that open anew read again what was loaded once', async ({ operator, phone }) => {
  const gift = 'zuvep://don-giga-start';
  const [line] = giverOf(customerNamed(operator, 'malik'))!.lines;
  line!.monthly = 0;
  await enter(phone, 'malik', 'Plus tard');
  await phone.openLink(gift);
  await phone.see('Don déjà effectué');
  phone.android.closeActivity();
  // Another month has begun.
  line!.monthly = 1;
  await phone.open();
  await phone.openLink(gift);
  await phone.see('Faire un don');
});

test('Whoever was being asked for their finger is asked again', async ({ phone }) => {
  const { finger } = phone.modules.keychain;
  await enter(phone, 'claire');
  finger.isThere = false;
  await phone.restart();
  phone.android.changeSetting('density');
  finger.isThere = true;
  await phone.see('Bonjour Claire');
});

test('Whoever was being asked whether to allow notices can be asked again', async ({ phone }) => {
  phone.modules.storage.records.delete('onboardingStore');
  await startNew(phone);
  await phone.press('Accéder à mon espace client');
  await typeCredentials(phone, 'claire');
  await phone.press('Plus tard');
  const { person } = phone.modules.permissions;
  person.answer = 'none';
  await phone.press('Commencer');
  await phone.press('Activer les notifications');
  phone.android.changeSetting('density');
  person.answer = 'granted';
  await phone.press('Commencer');
  await phone.press('Activer les notifications');
  await phone.see('Voyez ce qui vous entoure');
});

test('A sign-in goes on when the screens behind the browser are gone', async ({ phone }) => {
  await startNew(phone);
  await openSignInPage(phone);
  phone.android.closeActivity();
  await typeCredentials(phone, 'claire');
  await phone.press('Plus tard');
  await phone.see('Bonjour Claire');
});

test('Links and notices are followed when the screens are gone, and only once', async ({ phone }) => {
  const { notifications } = phone.modules;
  await enter(phone, 'hugo');
  phone.android.closeActivity();
  await phone.openLink(invoices);
  await seeInvoices(phone);

  phone.android.closeActivity();
  await phone.open();
  await phone.see('Bonjour Hugo');

  phone.android.closeActivity();
  notifications.showForPushService('Votre facture', { tavex_deeplink: invoices });
  notifications.press('Votre facture');
  await seeInvoices(phone);

  phone.android.closeActivity();
  await phone.open();
  await phone.see('Bonjour Hugo');
});

test('The back key closes what a link has started, and the icon opens it anew', async ({ phone }) => {
  await enter(phone, 'hugo');
  await phone.sweepAway();
  await phone.openLink(invoices);
  await seeInvoices(phone);
  await phone.back();
  await phone.back();
  expect(phone.android.hasActivity).toBe(false);
  await phone.open();
  await phone.see('Bonjour Hugo');
  await phone.openLink(invoices);
  await seeInvoices(phone);
});
