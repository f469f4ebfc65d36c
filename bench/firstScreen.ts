import { resolve } from 'node:path';
import { gzipSync } from 'node:zlib';

import { chromium } from '@playwright/test';
import type { Browser, Request } from '@playwright/test';

import { startOperator } from '../operator/server';
import { fail, loads, median, phone, seconds, slowedBy, slowPage, timeUntil } from './measuring';

const mostTimesPlain = 2;
const mostKilobytes = 330;

interface Load {
  /** When the first text was on the screen, in milliseconds. */
  text: number;
  /** The compressed size of the code that was loaded until then, in bytes. */
  code: number;
}

async function compressedSize(request: Request): Promise<number> {
  const response = await request.response();
  return response ? gzipSync(await response.body()).length : 0;
}

/** Loads a page as a new visitor on a slow phone does. */
async function load(browser: Browser, address: string): Promise<Load> {
  const context = await browser.newContext(phone);
  const page = await slowPage(context);
  const scripts: Request[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script') scripts.push(request);
  });
  const text = await timeUntil(page, address, '#root');
  const sizes = await Promise.all(scripts.map(compressedSize));
  const result = { text, code: sizes.reduce((sum, size) => sum + size, 0) };
  await context.close();
  return result;
}

const summary = (all: Load[]): Load => ({
  text: median(all.map(({ text }) => text)),
  code: median(all.map(({ code }) => code)),
});

/** The limit is against "Plain", a blank application as Expo exports it; "Blank" is the same, prepared like ours. */
const sites = { Ardex: 'dist', Blank: 'build/blank', Plain: 'build/blank-plain' };

async function measure() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const runs = await Promise.all(
    Object.entries(sites).map(async ([name, folder]) => {
      const server = await startOperator({ port: 0, site: resolve(folder) });
      return { name, server, results: [] as Load[] };
    }),
  );
  // Turn and turn about, so that whatever else this machine does weighs on all.
  for (let turn = 0; turn < loads; turn += 1) {
    for (const { server, results } of runs) results.push(await load(browser, server.address));
  }
  await Promise.all([browser.close(), ...runs.map(({ server }) => server.close())]);

  const rows = runs.map(({ name, results }) => ({ name, ...summary(results) }));
  const [ours = NaN, , plain = NaN] = rows.map(({ text }) => text);
  const [ourCode = NaN] = rows.map(({ code }) => code);
  console.log(`First text on the screen, processor slowed ${slowedBy} times; compressed code until then`);
  for (const { name, text, code } of rows) {
    const ratio = name === 'Ardex' ? '' : `   Ardex takes ${(ours / text).toFixed(2)} times as long`;
    console.log(`${name.padEnd(8)}${seconds(text)}${(code / 1000).toFixed(0).padStart(7)} kB${ratio}`);
  }
  if (ours / plain > mostTimesPlain)
    fail(`The first screen takes more than ${mostTimesPlain} times as long as "Plain".`);
  if (ourCode / 1000 > mostKilobytes) fail(`The first code is larger than ${mostKilobytes} kB.`);
}

void measure();
