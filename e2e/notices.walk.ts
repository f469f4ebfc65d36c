import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { goBack, heading } from './locators';
import type { Phone } from './phone';
import { button, enter, signIn, signOut } from './signIn';

const later = 'Plus tard';
const outage = 'Une panne touche Internet';

const question = (page: Page) => page.getByText('Vos données, votre choix');
const bell = (page: Page) => page.getByRole('button', { name: /^Notifications/ });
const card = (page: Page, name: string) => page.getByRole('link', { name });

/** What was handed to one call of a facility, each time. */
const handed = async <Given>(phone: Phone, facility: string, name: string) =>
  (await phone.calls(facility)).filter(({ call }) => call === name).map(({ details }) => details[0] as Given);

const tags = (phone: Phone) => handed<Record<string, string>>(phone, 'tagManager', 'send');
const shownNotices = (phone: Phone) => handed<{ body: string }>(phone, 'notices', 'display');
const optIn = (page: Page) => page.evaluate(() => localStorage.getItem('permissionNotif'));

async function openJournal(page: Page) {
  await bell(page).click();
  await expect(heading(page, 'Notifications')).toBeVisible();
}

test.describe('At the first launch', () => {
  test.use({ hasChosenConsents: false });
  test.beforeEach(({ page }) => page.goto('/'));

  test('the question makes way for the privacy centre', async ({ page, phone, keepPicture }) => {
    await expect(button(page, 'Choisir')).toBeInViewport({ ratio: 1 });
    expect((await phone.calls('splash')).map(({ call }) => call)).toContain('hide');
    await keepPicture('notices-consent');

    await button(page, 'Choisir').click();
    const centre = page.getByRole('dialog', { name: 'Votre vie privée' });
    await expect(centre).toBeVisible();
    expect(await question(page).count()).toBe(0);
    for (const [purpose, answer] of [
      ['campagnes publicitaires', 'Accepter'],
      ['choisis pour vous', 'Refuser'],
      ['qualité du réseau', 'Accepter'],
    ] as const) {
      await centre.filter({ hasText: purpose }).getByRole('button', { name: answer }).click();
    }
    await expect
      .poll(() => phone.kept('tagCoPrivacyStore'))
      .toMatchObject({ data: { PRIVACY_VEN_101: '1', PRIVACY_VEN_33: '0', PRIVACY_VEN_102: '1' } });
  });

  test('the question stays until the consent service has kept the answer', async ({ page, phone }) => {
    // The service can't keep anything, so it tells of nothing.
    await page.evaluate(() => {
      const { setItem } = Object.getPrototypeOf(localStorage) as { setItem: Storage['setItem'] };
      Storage.prototype.setItem = function (key, value) {
        if (key !== 'consent') return setItem.call(this, key, value);
        Storage.prototype.setItem = setItem;
        throw new Error('No room');
      };
    });
    await button(page, 'Tout accepter').click();
    await page.waitForTimeout(1000);
    await expect(question(page)).toBeInViewport();
    expect(await handed(phone, 'attribution', 'setEnabled')).not.toContain(true);

    await button(page, 'Tout accepter').click();
    await expect(question(page)).toBeHidden();
    await expect.poll(() => handed(phone, 'attribution', 'setEnabled')).toContain(true);
    await page.reload();
    // Nobody is asked again, and banners are asked for from now on.
    await signIn(page, 'claire');
    await button(page, later).click();
    await expect.poll(() => handed(phone, 'engagement', 'send')).not.toEqual([]);
  });

  test('a refusal silences the vendors, and the operator’s own tags go on', async ({ page, phone }) => {
    await page.getByRole('link', { name: 'Continuer sans accepter' }).click();
    await signIn(page, 'claire');
    await button(page, later).click();
    await expect(card(page, outage)).toBeAttached();
    await openJournal(page);
    await button(page, 'Votre offre box passe').click();
    await expect(heading(page, 'Kubo Corandel')).toBeVisible();

    expect((await tags(phone)).slice(-4)).toMatchObject([
      { categorieclic: 'Home', nomclic: 'Notifications', page: 'Homepage' },
      { page: 'Journal_activites_liste', parcours: 'Journal_activites' },
      {
        categorieclic: 'Journal_activites',
        pagePrecedente: expect.stringContaining('/Journal_activites_liste/'),
      },
      { page: 'Offre_mon_forfait_fai', pageVariante: '[typeLigne=Kubo]' },
    ]);
    expect(new Set(await handed(phone, 'attribution', 'setEnabled'))).toEqual(new Set([false]));
    expect(new Set(await handed(phone, 'engagement', 'setOptOut'))).toEqual(new Set([true]));
    expect(new Set((await phone.calls('networkQuality')).map(({ call }) => call))).toEqual(new Set(['stop']));
    expect(await handed(phone, 'attribution', 'track')).toEqual([]);
    // Banners are asked for there.
    expect(await handed(phone, 'engagement', 'send')).toEqual([]);
  });
});

test('The bell leads to all notices, and each of them to what it is about', async ({ page, keepPicture }) => {
  await enter(page, 'claire', later);
  await expect(bell(page)).toHaveAccessibleName('Notifications, du nouveau');
  await keepPicture('notices-home');
  await openJournal(page);
  await keepPicture('notices-journal');

  const seventh = button(page, 'Donnez un nom à vos lignes');
  await expect(button(page, 'Votre offre box passe')).toBeVisible();
  await expect(seventh).toBeHidden();
  await button(page, 'Tout afficher').click();
  await expect(seventh).toBeVisible();
  await button(page, 'Afficher moins').click();
  await expect(seventh).toBeHidden();

  await button(page, 'Votre forfait passe de 150 à 200 Go').click();
  await expect(heading(page, 'Plus de données, au même prix')).toBeInViewport();
  await expect(button(page, 'En savoir plus')).toBeInViewport({ ratio: 1 });
  await keepPicture('notices-detail');
  await button(page, 'En savoir plus').click();
  await expect(heading(page, 'Forfait Pulsarine 150 Go 5G')).toBeVisible();
  await goBack(page);

  await button(page, 'Votre offre box passe').click();
  await expect(heading(page, 'Kubo Corandel')).toBeVisible();
  await goBack(page);
  await expect(heading(page, 'Notifications')).toBeVisible();
  await keepPicture('notices-journal-read');
  await goBack(page);
  await expect(bell(page)).toHaveAccessibleName('Notifications');
});

test('A card that was closed stays closed, also after a sign-out', async ({ page }) => {
  await enter(page, 'claire', later);
  const unpaid = card(page, 'Il vous reste 24,99 € à régler');
  await card(page, outage).getByRole('button', { name: 'Ne plus afficher' }).click();
  await expect(card(page, outage)).toBeHidden();
  await expect(unpaid.getByRole('button')).toHaveCount(0);

  await signOut(page);
  await expect(button(page, 'Accéder à mon espace client')).toBeVisible();
  await enter(page, 'claire', later);
  await expect(unpaid).toBeVisible();
  await expect(card(page, outage)).toBeHidden();
});

test('Pushes become notices as long as the phone allows them', async ({ page, phone }) => {
  const push = (message: string) =>
    phone.play('pushInBackground', {
      data: {
        title: 'Votre box',
        message,
        payload: JSON.stringify({ idClient: 'OFFRES', deepLink_url: 'zuvep://offres/81001004' }),
      },
    });
  await enter(page, 'claire', later);

  await phone.play('permit', 'notifications', 'granted');
  await openJournal(page);
  await expect.poll(() => optIn(page)).toBe('true');
  await expect(button(page, 'Activer les notifications')).toBeHidden();
  await goBack(page);

  await push('Votre offre évolue.');
  const [notice] = await shownNotices(phone);
  expect(notice).toMatchObject({ title: 'Votre box', body: 'Votre offre évolue.' });
  await phone.play('pressNotice', notice);
  await expect(heading(page, 'Kubo Corandel')).toBeVisible();
  await goBack(page);

  await phone.play('permit', 'notifications', 'blocked');
  await button(page, 'Accueil').click();
  await openJournal(page);
  await expect.poll(() => optIn(page)).toBe('false');
  await push('Personne ne le lira.');
  expect(await shownNotices(phone)).toHaveLength(1);

  await button(page, 'Activer les notifications').click();
  await expect.poll(() => phone.calls('settings')).toHaveLength(1);
});
