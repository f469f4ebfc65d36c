import { defineConfig } from '@playwright/test';

process.env.TZ = 'Europe/Paris';

/** Playwright only runs the walks here: there is no browser. The phone's time is played, so nothing is tried twice. */
export default defineConfig({
  testDir: 'walks',
  testMatch: '*.walk.ts',
  globalSetup: './build.mts',
  outputDir: '../build/phone-walks',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Other checks may use the same processor.
  timeout: 180_000,
});
