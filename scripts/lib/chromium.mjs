import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { giveUp } from './run.mjs';

/** The shell has no window of its own to build for each walk, which saves four tenths of the processor time. */
const shell = 'chromium-headless-shell';
const wholeBrowsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];
const usualPlaces = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

function findChromium(names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...onPath, ...usualPlaces].find((path) => path && existsSync(path));
}

function installOnDebian(browser) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log('Installing Chromium…');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const aptGet = (...args) => execFileSync('apt-get', args, { env, stdio: ['ignore', 'ignore', 'inherit'] });
  try {
    aptGet('update');
    aptGet('install', '--yes', '--no-install-recommends', browser);
  } catch {
    // The message that follows says what a person can do.
  }
}

/** The path of a Chromium on this machine: the shell if there is one, unless a `whole` browser is preferred. */
export function chromium({ whole = false } = {}) {
  const names = whole ? [...wholeBrowsers, shell] : [shell, ...wholeBrowsers];
  if (!findChromium(whole ? wholeBrowsers : names)) installOnDebian(whole ? 'chromium' : shell);
  return (
    findChromium(names) ??
    giveUp(`
The application is tested in Chromium, and none was found.
Install it (Debian, Ubuntu: apt-get install chromium; macOS: brew install --cask chromium),
or set CHROMIUM_PATH to the path of a Chromium or Chrome that you have.`)
  );
}
