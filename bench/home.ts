import { resolve } from 'node:path';

import { chromium } from '@playwright/test';
import type { Browser, BrowserContext } from '@playwright/test';

import { endedOnboarding } from '../e2e/firstLaunch';
import { keepFromStart } from '../e2e/records';
import { enter } from '../e2e/signIn';
import { customersOf } from '../operator/people/customers';
import { fleet } from '../operator/people/fleet';
import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import {
  fail,
  loads,
  median,
  phone,
  seconds,
  slowedBy,
  slowPage,
  timeAfterPress,
  timeUntil,
} from './measuring';

const [few, many] = [2, 50];
const mostTimesFew = 1.5;
const mostTimesPlain = 3.3;
/** What each request takes on a poor mobile network, in milliseconds. */
const poorLatency = 300;
const lineCard = '[data-testid^="homeCardBox-"]';
const linePrice = '[aria-label$="/ mois"]';

/** The phone of a customer with so many lines, who has signed in and seen all their data before. */
async function phoneOf(browser: Browser, { address, operator }: RunningOperator, lines: number) {
  const customer = fleet(lines);
  customersOf(operator).push(customer);
  const context = await browser.newContext({ ...phone, baseURL: address });
  const page = await context.newPage();
  await keepFromStart(page, { ...endedOnboarding, tagCoPrivacyStore: { needToDisplayRgpdModal: false } });
  // Without a finger, whose time would hide what the lines cost.
  await enter(page, customer.scope, 'Plus tard');
  await page.getByText('Dernière facture').first().waitFor();
  await page.close();
  return context;
}

interface Run {
  name: string;
  context: BrowserContext;
  at: RunningOperator;
  awaited: string;
  latency?: number;
}

async function start({ context, at, awaited, latency }: Run): Promise<number> {
  const page = await slowPage(context, latency);
  const time = await timeUntil(page, at.address, awaited);
  await page.close();
  return time;
}

/** Presses "Lignes" right after the first card, with nothing kept of the lines, and waits for what the plan costs. */
async function openLines({ context, at }: Pick<Run, 'context' | 'at'>): Promise<number> {
  const page = await slowPage(context);
  await page.addInitScript(() => localStorage.removeItem('myLinesModuleStore'));
  await timeUntil(page, at.address, lineCard);
  const time = await timeAfterPress(page, 'Lignes', linePrice);
  await page.close();
  return time;
}

async function measure() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const ours = await startOperator({ port: 0, site: resolve('dist') });
  const plain = await startOperator({ port: 0, site: resolve('build/blank-plain') });
  const withLines = async (lines: number) => ({
    context: await phoneOf(browser, ours, lines),
    at: ours,
    awaited: lineCard,
  });
  const phoneWithFew = await withLines(few);
  const phoneWithMany = await withLines(many);
  const openings = [phoneWithFew, phoneWithMany].map((each) => ({ ...each, times: [] as number[] }));
  const runs = [
    { name: 'Plain', context: await browser.newContext(phone), at: plain, awaited: '#root' },
    { name: `${few} lines`, ...phoneWithFew },
    { name: `${many} lines`, ...phoneWithMany },
    { name: `${few} lines, ${poorLatency} ms a request`, ...phoneWithFew, latency: poorLatency },
  ].map((run) => ({ ...run, times: [] as number[] }));
  // Turn and turn about, so that whatever else this machine does weighs on all.
  for (let turn = 0; turn < loads; turn += 1) {
    for (const run of runs) run.times.push(await start(run));
    for (const opening of openings) opening.times.push(await openLines(opening));
  }
  await Promise.all([browser.close(), ours.close(), plain.close()]);

  const [bare = NaN, withFew = NaN, withMany = NaN] = runs.map(({ times }) => median(times));
  console.log(
    `\nFrom a signed-in start to the home screen's cards, processor slowed ${slowedBy} times; times "Plain"`,
  );
  for (const { name, times } of runs) {
    console.log(
      `${name.padEnd(28)}${seconds(median(times))}${(median(times) / bare).toFixed(2).padStart(10)}`,
    );
  }
  console.log(`${many} lines take ${(withMany / withFew).toFixed(2)} times as long as ${few}.`);
  if (withMany / withFew > mostTimesFew) fail(`That is more than ${mostTimesFew} times.`);
  const [openedWithFew = NaN, openedWithMany = NaN] = openings.map(({ times }) => median(times));
  console.log(
    `"Lignes" opens in ${seconds(openedWithFew).trim()} with ${few} lines, and with ${many} it takes ` +
      `${(openedWithMany / openedWithFew).toFixed(2)} times as long.`,
  );
  if (openedWithMany / openedWithFew > mostTimesFew) fail(`That is more than ${mostTimesFew} times.`);
  if (withFew / bare > mostTimesPlain)
    fail(`The signed-in start takes more than ${mostTimesPlain} times as long as "Plain".`);
}

void measure();
