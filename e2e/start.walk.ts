import type { Page } from '@playwright/test';

import type { EventRecord } from '../operator/backends/eventLog';
import type { Operator } from '../operator/operator';
import { expect, test } from './fixtures';
import { button, signIn } from './signIn';

const welcome = (page: Page) => page.getByRole('heading', { name: 'Bienvenue dans votre espace client' });

/** Every screen that the event log was sent, as often as it was sent. */
const tracedScreens = (operator: Operator) =>
  operator.journal
    .filter(({ host }) => host === 'log.valmorin.example')
    .flatMap(({ body }) => (JSON.parse(body) as { records: EventRecord[] }).records)
    .filter(({ details }) => details.type === 'SCREEN');

/** The records that wait on the phone. */
const waitingRecords = (page: Page) =>
  page.evaluate(() =>
    Object.entries<string>(localStorage).flatMap(([key, record]) =>
      key.startsWith('kaleonLogger') ? [record] : [],
    ),
  );

test('The first screen is drawn in the fonts and colours of the brand', async ({ page }) => {
  await page.goto('/');
  await expect(welcome(page)).toHaveCSS('font-family', 'valmorin_read_semibold');
  await expect(welcome(page)).toHaveCSS('color', 'rgb(37, 70, 95)');
  await expect(page.getByText('Vos lignes')).toHaveCSS('font-family', 'valmorin_read_regular');

  const { used, preloaded, readable } = await page.evaluate(async () => {
    const faces = [...(await document.fonts.ready)];
    const used = faces.filter(({ status }) => status === 'loaded').map(({ family }) => family);
    const links = [...document.querySelectorAll<HTMLLinkElement>('link[rel=preload][as=font]')];
    return {
      used,
      preloaded: links.map(({ href }) => /(\w+)\.woff2$/.exec(href)?.[1]),
      readable: await Promise.all(faces.map(async (face) => (await face.load()).family)),
    };
  });
  expect(preloaded, 'the fonts that come beside the code').toEqual(used);
  expect(readable).toEqual([
    'valmorin_read_regular',
    'valmorin_read_medium',
    'valmorin_read_semibold',
    'valmorin_speak_bold',
  ]);
});

test('The event log hears once of each screen but the first', async ({ page, operator }) => {
  await page.goto('/');
  await button(page, 'Créer mon espace client').click();
  await expect.poll(() => tracedScreens(operator)).toHaveLength(2);
  await expect.poll(() => waitingRecords(page)).toEqual([]);
  expect(tracedScreens(operator)).toMatchObject([
    { st: 'Ardex', message: 'PwdForgotten', details: { screen: 'PwdForgotten', label: 'navigation' } },
    { message: 'Identification' },
  ]);
});

test('A trace that was still waiting is sent once after a restart', async ({ page, operator }) => {
  await page.clock.install();
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  // Nothing is sent while the time stands still.
  await page.clock.pauseAt(Date.now() + 60_000);
  await button(page, 'Créer mon espace client').dispatchEvent('click');
  await expect.poll(async () => (await waitingRecords(page)).join()).toContain('"SCREEN"');
  await page.reload();
  expect(tracedScreens(operator)).toEqual([]);

  await page.clock.resume();
  await expect(welcome(page)).toBeVisible();
  await expect.poll(() => waitingRecords(page)).toEqual([]);
  expect(tracedScreens(operator).filter(({ message }) => message === 'PwdForgotten')).toHaveLength(1);
});

test('A push that is pressed before any screen is followed after the sign-in', async ({ page }) => {
  await page.addInitScript(() => {
    if (window !== top) return;
    Object.defineProperty(window, 'device', {
      configurable: true,
      set(device: { respondToCampaign(event: object): void }) {
        Object.defineProperty(window, 'device', { value: device });
        // As soon as the application's first code has run.
        queueMicrotask(() => {
          if (document.getElementById('root')?.textContent) throw new Error('A screen came first');
          device.respondToCampaign({ notification: { extras: { tavex_deeplink: 'zuvep://infos-perso' } } });
        });
      },
    });
  });
  await page.goto('/');
  await signIn(page, 'claire');
  await button(page, 'Plus tard').click();
  await expect(button(page, 'Compte')).toHaveAttribute('aria-current', 'page');
});

test('The application starts while no back end answers', async ({ page, phone, operator }) => {
  operator.switches.turn({ on: '*', do: 'silent' });
  await page.goto('/');
  await expect(welcome(page)).toBeVisible();
  await expect.poll(() => phone.calls('splash')).toHaveLength(1);
  await expect.poll(() => operator.journal.length).toBeGreaterThan(0);
  expect(operator.journal.filter(({ status }) => status)).toEqual([]);
});

test.describe('On a connection that loses files', () => {
  test.use({ expectedErrors: [/ERR_FAILED/] });

  test('the code that the application starts with is asked for until it comes', async ({
    page,
    phone,
    operator,
  }) => {
    const lost = new Map<string, number>();
    await page.route(/(axiosClient|startUp|__common)-.*\.js/, (route) => {
      const count = lost.get(route.request().url()) ?? 0;
      lost.set(route.request().url(), count + 1);
      return count < 2 ? route.abort() : route.continue();
    });
    await page.goto('/');
    await expect.poll(() => Math.min(...lost.values())).toBeGreaterThan(1);
    await signIn(page, 'claire');
    await expect(button(page, 'Plus tard')).toBeVisible();
    await expect.poll(() => operator.journal.some(({ path }) => path.includes('toggles'))).toBe(true);
    await expect
      .poll(async () => (await phone.calls('tagManager')).length, { timeout: 30_000 })
      .toBeGreaterThan(0);
  });
});
