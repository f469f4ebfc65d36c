import { resolve } from 'node:path';

import { expect, test as base } from '@playwright/test';
import type { BrowserContext } from '@playwright/test';

import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import { expectAccessible } from './accessibility';
import { endedOnboarding } from './firstLaunch';
import { listenForMissingKeys } from './missingKeys';
import { Phone } from './phone';
import { keepFromStart } from './records';

interface Fixtures {
  /** The local operator, as new for each walk. */
  operator: RunningOperator['operator'];
  phone: Phone;
  /** False for somebody who is still to be asked for their consent, over the first screen. */
  hasChosenConsents: boolean;
  /** False for somebody whose home screen may still open the tour of the discounts. */
  hasSeenTour: boolean;
  /** False for somebody who is led through the steps of the first launch. */
  hasEndedOnboarding: boolean;
  /** Messages that a walk expects in the browser's console; any other error there fails it. */
  expectedErrors: RegExp[];
  /** Keeps a picture of the page in `e2e/pictures/`, and fails the walk if not everybody can use that page. */
  keepPicture: (name: string) => Promise<void>;
}

/** Collects what the pages of a context complain about. */
function listenForErrors(context: BrowserContext): string[] {
  const errors: string[] = [];
  context.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  context.on('weberror', (error) => errors.push(String(error.error().stack ?? error.error())));
  return errors;
}

export const test = base.extend<Fixtures, { running: RunningOperator }>({
  running: [
    async ({}, use) => {
      const running = await startOperator({ port: 0, site: resolve(__dirname, '../dist') });
      await use(running);
      await running.close();
    },
    { scope: 'worker' },
  ],

  operator: [
    async ({ running }, use) => {
      running.operator.reset();
      await use(running.operator);
    },
    { auto: true },
  ],

  baseURL: ({ running }, use) => use(running.address),

  // The output is all that is left of a failure on another machine.
  page: async ({ page }, use, walk) => {
    await use(page);
    if (walk.status === walk.expectedStatus) return;
    const shown = await page.locator('body').ariaSnapshot({ timeout: 2000 }).catch(String);
    console.log(`"${walk.title}" failed on this page:\n${shown}`);
  },

  phone: ({ page }, use) => use(new Phone(page)),

  hasChosenConsents: [true, { option: true }],
  hasSeenTour: [true, { option: true }],
  hasEndedOnboarding: [true, { option: true }],
  expectedErrors: [[], { option: true }],

  context: async ({ context, expectedErrors, hasChosenConsents, hasEndedOnboarding, hasSeenTour }, use) => {
    await keepFromStart(context, {
      ...(hasEndedOnboarding && endedOnboarding),
      ...(hasChosenConsents && { tagCoPrivacyStore: { needToDisplayRgpdModal: false } }),
      ...(hasSeenTour && { homeStorePersistv2: { hasSeenProductTour: true } }),
    });
    const errors = listenForErrors(context);
    const missingKeys = await listenForMissingKeys(context);
    await use(context);
    const unexpected = errors.filter((error) => !expectedErrors.some((expected) => expected.test(error)));
    expect(unexpected, 'errors in the browser').toEqual([]);
    expect([...missingKeys], 'keys without a text or an address').toEqual([]);
  },

  keepPicture: ({ page }, use) =>
    use(async (name) => {
      await page.evaluate(() => document.fonts.ready);
      await page.screenshot({ path: resolve(__dirname, 'pictures', `${name}.png`), animations: 'disabled' });
      await expectAccessible(page, name);
    }),
});

export { expect };
