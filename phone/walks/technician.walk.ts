import { changeVisit, slotOf } from '../../operator/features/technicianVisit/visits';
import { customersOf } from '../../operator/people/customers';
import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('A visit is saved in the calendar, followed on the map, and rated', async ({ phone, operator }) => {
  async function openAs(statut: string, notice: RegExp) {
    for (const customer of customersOf(operator)) changeVisit(customer, { statut });
    await phone.restart();
    await phone.press(notice);
  }

  await enter(phone, 'sofia');
  await phone.press(/Votre technicien passe/);
  await phone.press('Ajouter à mon agenda');
  await phone.wait(1000);
  const startDate = new Date(slotOf({ day: 0, hour: 14 }).starts).toISOString();
  expect(phone.modules.calendar.events).toMatchObject([{ calendarId: '1', startDate }]);

  await openAs('Delayed', /Votre technicien a du retard/);
  await phone.press('Maintenir le rendez-vous');
  await phone.press('Suivre mon technicien');
  await phone.wait(25_000);
  await phone.see('Créneau prévu');

  await openAs('Canceled', /Votre technicien ne passera pas/);
  await phone.wait(3000);

  await openAs('Completed', /Donnez votre avis/);
  await phone.press('5 sur 5');
  await phone.press('Envoyer mon avis');
  await phone.hear(/^Merci pour votre avis/);
});

test('A push about a visit finds it, though one response of the start has failed', async ({
  phone,
  operator,
}) => {
  await enter(phone, 'sofia', 'Plus tard');
  await phone.sweepAway();
  operator.journal.length = 0;
  operator.switches.turn({ on: 'Global', do: 'failing' });
  phone.android.openActivity({ link: 'zuvep://uberisation' });
  await phone.until('the failure', () => operator.asked('Global').some(({ status }) => status === 500));
  operator.switches.reset();
  await phone.see('Mon rendez-vous');
});
