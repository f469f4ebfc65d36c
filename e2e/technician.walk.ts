import type { Page } from '@playwright/test';

import { remoteConfiguration } from '../operator/backends/configuration';
import { changeVisit } from '../operator/features/technicianVisit/visits';
import { customerNamed } from '../operator/people/customers';
import { tokensOf } from '../operator/signOn/Tokens';
import { expect, test } from './fixtures';
import { web } from './locators';
import { button, enter } from './signIn';

const vendor = 'visits.valmorin.example';
const moveVisit = (page: Page, statut: string) =>
  page.request.post(`/@${vendor}/_visit`, { data: { statut } });

/** As a tester does it: moves the visit, starts the application again, and presses the notice. */
async function openVisit(page: Page, statut: string, notice: string) {
  await moveVisit(page, statut);
  await page.goto('/');
  await page.getByText(notice).click();
}

// The visit is in Paris, and told by the hour there.
test.use({ expectedErrors: [/status of 500/], timezoneId: 'Indian/Reunion' });

test('A booked visit goes into the calendar, and is moved on the operator’s page', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  operator.switches.turn({ on: vendor, do: 'failing' });
  await enter(page, 'sofia');
  await page.getByText('Votre technicien passe').click();
  await expect(page.getByText(/entre 14h00 et\s16h00/)).toBeVisible();
  operator.switches.reset();
  await keepPicture('visit-details');

  // Who takes a press back at once stays, and no page opens.
  await button(page, 'Vérifier la check-list').click();
  await phone.pressBack();
  await page.waitForTimeout(1000);
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Vérifier la check-list').click();
  await web(page).getByRole('link', { name: 'Terminer' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();

  const addToCalendar = () => page.getByText('Ajouter à mon agenda').click();
  await addToCalendar();
  await button(page, 'Refuser').click();
  await phone.play('permit', 'calendar', 'blocked');
  await addToCalendar();
  await expect(page.getByText('Accès à votre agenda')).toBeVisible();
  await button(page, 'Ouvrir les réglages').hover();
  await keepPicture('visit-calendar-refused');
  await button(page, 'Ouvrir les réglages').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await phone.calls('settings')).toHaveLength(1);
  expect(await phone.calls('calendar')).toEqual([]);
  await phone.play('permit', 'calendar', 'granted');
  await addToCalendar();
  // A calendar has the phone's hours, which are two or three later.
  await expect(page.getByText(/1[67]:00 – 1[89]:00/)).toBeVisible();
  await button(page, 'Fermer').click();

  await button(page, 'Modifier mon rendez-vous').click();
  await web(page).getByRole('button', { name: 'entre 8h et 10h' }).click();
  await web(page).getByRole('link', { name: 'Terminer' }).click();
  await expect(page.getByText(/entre 08h00 et\s10h00/)).toBeVisible();
  await page.getByRole('tab', { name: 'Mon offre' }).click();
  await expect(page.getByText('01 99 00 03 01').last()).toBeVisible();
});

test('An open visit follows what becomes of it', async ({ page, phone, operator }) => {
  const sofia = customerNamed(operator, 'sofia');
  await enter(page, 'sofia');
  await page.getByText('Votre technicien passe').click();
  await expect(page.getByText(/entre 14h00 et\s16h00/)).toBeVisible();

  // Somebody has moved it on the site.
  await phone.play('toBackground');
  changeVisit(sofia, { hour: 8 });
  await phone.play('toForeground');
  await expect(page.getByText(/entre 08h00 et\s10h00/)).toBeVisible();

  await phone.play('network', { type: 'none' });
  changeVisit(sofia, { statut: 'AssistantOnTheWay' });
  await phone.play('network', { type: 'cellular' });
  await expect(page.getByText('Créneau prévu')).toBeVisible();

  changeVisit(sofia, { statut: 'Delayed' });
  operator.switches.turn({ on: 'api.valmorin.example/personnes', do: 'failing' });
  await phone.play('respondToCampaign', {
    notification: { extras: { tavex_deeplink: 'zuvep://uberisation' } },
  });
  await expect(page.getByText("Votre rendez-vous n'a pas pu être actualisé")).toBeVisible();
  operator.switches.reset();
  await page.getByText('Réessayer', { exact: true }).click();
  await button(page, 'Maintenir le rendez-vous').click();
  await expect(button(page, 'Suivre mon technicien')).toBeVisible();
});

test('The car is followed; a late visit is kept or postponed; the next one is rated', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  // The home screen asks for an opinion at the third start.
  await page.addLocatorHandler(button(page, 'Ne plus me demander'), (never) => never.click());
  const polls = () =>
    operator.journal.filter(({ operation }) => operation === 'RecupererLocalisationTechnicien');
  const car = page.getByRole('img', { name: 'Votre technicien' });
  const failure = page.getByText("Votre choix n'a pas été enregistré");
  operator.remember(remoteConfiguration).application = {
    parameters: { limit_calls_technician_geolocation: 1 },
  };
  await moveVisit(page, 'AssistantOnTheWay');
  // The gateway knows where the car is, whether or not the vendor has the visit's record.
  operator.switches.turn({ on: `${vendor}/assistances/ordered`, do: 'failing' });
  await enter(page, 'sofia');
  await page.getByText('Votre technicien est en route').click();
  await expect(car).toBeVisible();
  await expect(page.getByRole('img', { name: 'Votre adresse' })).toBeVisible();
  const first = await car.boundingBox();
  await expect.poll(() => polls().length).toBeGreaterThan(2);
  await expect.poll(() => car.boundingBox()).not.toEqual(first);
  operator.switches.reset();
  await moveVisit(page, 'AssistantOnTheWay');
  await page.getByText('Réessayer', { exact: true }).click();
  await expect(page.getByText('Les informations sur votre technicien')).toBeHidden();
  await keepPicture('visit-on-the-way');
  operator.switches.turn({ on: 'RecupererLocalisationTechnicien', do: 'refusing' });
  await expect(page.getByText('Les positions sur la carte')).toBeVisible();
  await expect(car).toBeVisible();
  await keepPicture('visit-position-failed');
  operator.switches.reset();
  await page.getByText('Réessayer', { exact: true }).click();
  await expect(page.getByText('Les positions sur la carte')).toBeHidden();
  await phone.pressBack();
  await expect(car).toBeHidden();
  const pollsOnLeaving = polls().length;
  await page.waitForTimeout(2500);
  expect(polls()).toHaveLength(pollsOnLeaving);

  await openVisit(page, 'Delayed', 'Votre technicien a du retard');
  await expect(page.getByText('Karim a du retard')).toBeVisible();
  operator.switches.turn({ on: vendor, do: 'refusing' });
  await button(page, 'Maintenir le rendez-vous').click();
  await expect(failure).toBeVisible();
  await keepPicture('visit-late-refused');
  operator.switches.reset();
  await button(page, 'Maintenir le rendez-vous').click();
  await button(page, 'Suivre mon technicien').click();
  await expect(page.getByText('Créneau prévu')).toBeVisible();

  await openVisit(page, 'Delayed', 'Votre technicien a du retard');
  await button(page, 'Reporter le rendez-vous').click();
  operator.switches.turn({ on: `${vendor}/assistances/cancelMeeting`, do: 'failing' });
  await button(page, 'Oui, reporter').click();
  await expect(page.getByText("Nous n'avons pas reçu la confirmation de votre choix")).toBeVisible();
  await keepPicture('visit-postpone-failed');
  operator.switches.reset();
  await button(page, 'Oui, reporter').click();
  await expect(page.getByText('Votre rendez-vous est reporté')).toBeVisible();
  await expect(car).toBeHidden();
  await keepPicture('visit-postponed');
  await button(page, "Revenir à l'accueil").click();
  await expect(page.getByText('Votre technicien ne passera pas comme prévu')).toBeVisible();

  // Restarted, the application knows nothing of a postponement: somebody has cancelled.
  await openVisit(page, 'Canceled', 'Votre technicien ne passera pas comme prévu');
  await expect(page.getByText('Votre rendez-vous est annulé')).toBeVisible();
  await keepPicture('visit-cancelled');

  await openVisit(page, 'Completed', 'Donnez votre avis sur le passage');
  await expect(page.getByText('était votre technicien')).toBeVisible();
  await keepPicture('visit-rating');
  await page.setViewportSize({ width: 320, height: 844 });
  await page.getByRole('radio', { name: '4 sur 5' }).click();
  await page.getByRole('checkbox', { name: 'Travail bien réalisé' }).click();
  await page.getByRole('textbox').fill('Rapide et soigné');
  operator.switches.turn({ on: `${vendor}/reviews/answers`, do: 'failing' });
  await button(page, 'Envoyer mon avis').click();
  await expect(page.getByText("Votre avis n'a pas pu être envoyé")).toBeInViewport({ ratio: 1 });
  // It can be pointed at once it has come to rest.
  await page.getByText("Votre avis n'a pas pu être envoyé").hover();
  await keepPicture('visit-rating-failed');
  operator.switches.reset();
  await button(page, 'Envoyer mon avis').click();
  await expect(page.getByText('Merci pour votre avis')).toBeVisible();
  const sent = operator.journal.findLast(({ path }) => path === '/reviews/answers/');
  expect(JSON.parse(sent?.body ?? '')).toEqual({
    assistanceId: 9003,
    answers: [23, 24, 25, 26, 31, 32].map((id) => ({ id, answer: id === 24 })),
    comment: 'Rapide et soigné',
    rate: 4,
  });
  await button(page, "Revenir à l'accueil").click();
  await expect(button(page, 'Accueil')).toBeVisible();
  await button(page, 'Notifications').click();
  await expect(page.getByText('Choisissez votre boutique').last()).toBeVisible();
  await expect(page.getByText('Donnez votre avis sur le passage')).toHaveCount(0);
});

test.describe('After an hour without a response', () => {
  test.use({ expectedErrors: [/Failed to load resource/] });

  test('the visit and the home say that they may be out of date', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    const visit = page.getByText("Votre rendez-vous n'a pas pu être actualisé");
    const notices = page.getByText("Vos notifications n'ont pas pu être chargées");
    await page.clock.install();
    await enter(page, 'sofia');
    await page.getByText('Votre technicien passe').click();
    await expect(button(page, 'Vérifier la check-list')).toBeVisible();
    await phone.play('toBackground');
    tokensOf(operator).endAccess();
    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'failing' });
    await page.clock.fastForward('01:01:00');
    await phone.play('toForeground');
    await expect(visit).toBeVisible();
    await keepPicture('visit-outdated');
    await phone.pressBack();
    await expect(notices).toBeVisible();
    await keepPicture('home-outdated');
    operator.switches.reset();
    await page.getByText('Réessayer', { exact: true }).click();
    await expect(notices).toBeHidden();
  });
});
