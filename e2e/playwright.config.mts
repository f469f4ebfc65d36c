import { defineConfig, devices } from '@playwright/test';

import { chromium } from '../scripts/lib/chromium.mjs';

const phone = devices['Pixel 7'];
/** A page lives for seconds: optimizing its code costs the processor more than it saves. */
const args = ['--js-flags=--no-opt,--no-maglev'];
/** These go through the build for developers. */
const toolWalks = ['developer.walk.ts', 'developerMenu.walk.ts', 'blockedCalls.walk.ts'];

/**
 * A whole browser opens documents in a viewer of its own, which the quicker shell lacks. `npm test -- --all` has both
 * go through these.
 */
const wholeBrowser = process.env.WHOLE_CHROMIUM_PATH;
const walksThroughPages =
  /(account|browser|equipmentReturn|invoices|links|offerChange|orders|shop|webPages)\.walk\.ts/;
const inWholeBrowser = {
  name: 'whole browser',
  testMatch: walksThroughPages,
  dependencies: ['build'],
  use: { launchOptions: { executablePath: wholeBrowser, args } },
};

export default defineConfig({
  testDir: '.',
  // A site is built only if one of the chosen walks goes through it.
  projects: [
    { name: 'build', testMatch: 'build.mts', grep: /application/ },
    { name: 'build gallery', testMatch: 'build.mts', grep: /components/ },
    { name: 'build tools', testMatch: 'build.mts', grep: /developers/ },
    {
      name: 'application',
      testMatch: '*.walk.ts',
      testIgnore: ['gallery*.walk.ts', ...toolWalks],
      dependencies: ['build'],
    },
    { name: 'gallery', testMatch: 'gallery*.walk.ts', dependencies: ['build gallery'] },
    { name: 'tools', testMatch: toolWalks, dependencies: ['build', 'build tools'] },
    ...(wholeBrowser && wholeBrowser !== chromium() ? [inWholeBrowser] : []),
  ],
  outputDir: '../build/walks',
  fullyParallel: true,
  // A walk may wait, for a response that is late or for a toast, but six of eight leave the processor idle.
  workers: '100%',
  forbidOnly: Boolean(process.env.CI),
  // A walk that passes only the second time is reported as flaky, with its first failure.
  retries: 1,
  // Other checks may use the same processor.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    ...phone,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 1,
    locale: 'fr-FR',
    timezoneId: 'Europe/Paris',
    launchOptions: { executablePath: chromium(), args },
    // Tracing nearly doubles what a walk costs. `--trace on` records a first run too.
    trace: 'on-first-retry',
  },
});
