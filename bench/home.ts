import { resolve } from 'node:path';

import { chromium } from '@playwright/test';
import type { Browser, BrowserContext } from '@playwright/test';

import { enter } from '../e2e/signIn';
import { customersOf } from '../operator/people/customers';
import { fleet } from '../operator/people/fleet';
import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import { loads, median, phone, seconds, slowedBy, slowPage, timeUntil } from './measuring';

const [few, many] = [2, 50];
const mostTimesFew = 1.5;
const lineCard = '[data-testid^="homeCardBox-"]';

/** The phone of a customer with so many lines, who has signed in and seen all their data before. */
async function phoneOf(browser: Browser, { address, operator }: RunningOperator, lines: number) {
  const customer = fleet(lines);
  customersOf(operator).push(customer);
  const context = await browser.newContext({ ...phone, baseURL: address });
  const page = await context.newPage();
  await page.addInitScript(() => {
    if (location.protocol === 'http:') localStorage.tagCoPrivacyStore ??= '{"needToDisplayRgpdModal":false}';
  });
  // Without a finger, whose time would hide what the lines cost.
  await enter(page, customer.scope, 'Plus tard');
  await page.getByText('Dernière facture').first().waitFor();
  await page.close();
  return context;
}

async function start(context: BrowserContext, address: string, awaited: string): Promise<number> {
  const page = await slowPage(context);
  const time = await timeUntil(page, address, awaited);
  await page.close();
  return time;
}

async function measure() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const ours = await startOperator({ port: 0, site: resolve('dist') });
  const blank = await startOperator({ port: 0, site: resolve('build/blank') });
  const runs = [
    { name: 'Blank', context: await browser.newContext(phone), at: blank, awaited: '#root' },
    { name: `${few} lines`, context: await phoneOf(browser, ours, few), at: ours, awaited: lineCard },
    { name: `${many} lines`, context: await phoneOf(browser, ours, many), at: ours, awaited: lineCard },
  ].map((run) => ({ ...run, times: [] as number[] }));
  // Turn and turn about, so that whatever else this machine does weighs on all.
  for (let turn = 0; turn < loads; turn += 1) {
    for (const { context, at, awaited, times } of runs) times.push(await start(context, at.address, awaited));
  }
  await Promise.all([browser.close(), ours.close(), blank.close()]);

  const [bare = NaN, withFew = NaN, withMany = NaN] = runs.map(({ times }) => median(times));
  console.log(
    `\nFrom a signed-in start to the home screen's cards, processor slowed ${slowedBy} times; times blank`,
  );
  for (const { name, times } of runs) {
    console.log(
      `${name.padEnd(8)}${seconds(median(times))}${(median(times) / bare).toFixed(2).padStart(10)}`,
    );
  }
  const ratio = withMany / withFew;
  console.log(`Ratio   ${ratio.toFixed(2).padStart(6)}`);
  if (ratio > mostTimesFew) {
    console.log(`${many} lines take more than ${mostTimesFew} times as long as ${few}.`);
    process.exitCode = 1;
  }
}

void measure();
