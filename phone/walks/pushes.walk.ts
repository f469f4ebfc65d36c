import { changeVisit } from '../../operator/features/technicianVisit/visits';
import type { Visit } from '../../operator/features/technicianVisit/visits';
import { customersOf } from '../../operator/people/customers';
import { expect, test } from '../fixtures';
import type { Phone } from '../Phone';
import { enter, signOut } from '../signIn';

const title = 'Votre facture';
const invoices = 'zuvep://mes-factures';
const invoicePush = {
  title,
  message: 'Votre facture est prête',
  payload: JSON.stringify({ deepLink_url: invoices }),
};

async function deliver(phone: Phone) {
  phone.modules.messaging.deliver(invoicePush);
  await phone.wait(2000);
}

/** The screen of notices records what Android allows. */
async function enterAndOptIn(phone: Phone) {
  await enter(phone, 'hugo');
  await phone.openLink('zuvep://journal-activite');
  await phone.back();
}

const whereabouts = {
  'is in front': async () => {},
  'is in the background': (phone: Phone) => phone.leave(),
  'is not running': (phone: Phone) => phone.quit(),
};

for (const [state, getThere] of Object.entries(whereabouts)) {
  test(`A push shows once and its press leads to its screen, while the application ${state}`, async ({
    phone,
  }) => {
    const { notifications } = phone.modules;
    await enterAndOptIn(phone);
    await getThere(phone);
    await deliver(phone);
    expect(notifications.titles()).toEqual([title]);

    notifications.press(title);
    await phone.until('the invoices', () => phone.shows('Mes factures') && !phone.shows('Accueil'));
  });
}

test("A campaign's notice starts the application on its screen", async ({ phone }) => {
  const { notifications } = phone.modules;
  await enter(phone, 'hugo');
  await phone.sweepAway();
  notifications.showForPushService(title, { tavex_deeplink: invoices });
  notifications.press(title);
  await phone.until('the invoices', () => phone.shows('Mes factures') && !phone.shows('Accueil'));
  await phone.restart();
  await phone.see('Bonjour Hugo');
});

test('A sign-out takes away the notices that nobody pressed', async ({ phone }) => {
  const { notifications } = phone.modules;
  await enterAndOptIn(phone);
  await deliver(phone);
  notifications.showForPushService('Votre offre', {});
  expect(notifications.titles()).toEqual([title, 'Votre offre']);
  await signOut(phone);
  await phone.until('an empty notice bar', () => notifications.titles().length === 0);
  // One that was on its way tells nobody of the person's invoice either.
  await deliver(phone);
  expect(notifications.titles()).toEqual([]);
});

test('Whoever has not opted in is shown no push', async ({ phone }) => {
  await deliver(phone);
  expect(phone.modules.notifications.titles()).toEqual([]);
});

test('A build without a messaging project works, without pushes', async ({ phone }) => {
  phone.modules.messaging.build.hasProject = false;
  await enter(phone, 'hugo');
  await phone.see('Bonjour Hugo');
});

test("A push about a technician's visit finds it, also when it starts the application, and shows it as it is now", async ({
  phone,
  operator,
}) => {
  const { notifications } = phone.modules;
  async function tell(notice: string, change: Partial<Visit>) {
    for (const customer of customersOf(operator)) changeVisit(customer, change);
    notifications.showForPushService(notice, { tavex_deeplink: 'zuvep://uberisation' });
    notifications.press(notice);
  }
  const retard = 'Votre technicien a du retard';
  await enter(phone, 'sofia');
  await phone.quit();
  await tell('Votre technicien est en route', { statut: 'AssistantOnTheWay' });
  await phone.until('the visit', () => phone.shows('Créneau prévu'));
  await tell(retard, { statut: 'Delayed' });
  await phone.until('the choice', () => phone.shows('Maintenir le rendez-vous'));
});
