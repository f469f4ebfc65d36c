/**
 * `npm test`: every check of the project, the quick ones first. With `--all`, also the build for Android, the walks on
 * the simulated phone, and those through documents and web pages a second time, in a whole browser.
 * `npm test -- <folder>…`: the formatting, lint and tests of these folders or files, and the types.
 */
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';

import { chromium } from './lib/chromium.mjs';
import { install } from './lib/install.mjs';
import { clearProgress, showProgress } from './lib/progress.mjs';
import { inProject, root } from './lib/project.mjs';
import { giveUp, program, run } from './lib/run.mjs';

const jestReport = 'build/jest.json';
const walksReport = 'build/walks.json';
const phoneReport = 'build/phone-walks.json';

const check = (...commandLine) => run(commandLine);

/** Leaves the processor to the checks beside it, which somebody waits for or which drive a browser. */
const yieldingCheck = (...commandLine) => run(commandLine, { yielding: true });

const asked = process.argv.slice(2).filter((argument) => argument !== '--all');
const folders = asked.filter((argument) => !argument.startsWith('-'));
// Everything takes a quarter of an hour: nobody should start that by a slip.
if (asked.length > folders.length)
  giveUp('Everything: npm test\nSome folders or files: npm test -- <folder>…');
const checked = folders.length > 0 ? folders : ['.'];

const prettierCache = ['--cache', '--cache-location', 'build/prettier.cache'];
const typesCache = ['--incremental', '--tsBuildInfoFile', 'build/types.tsbuildinfo'];
const jest = () => [...program('jest'), '--json', '--outputFile', jestReport];

const sourceChecks = {
  Formatting: () =>
    check(
      ...program('prettier'),
      '--check',
      ...checked,
      ...prettierCache,
      '--ignore-unknown',
      '--log-level',
      'warn',
    ),
  Lint: () =>
    check(
      ...program('oxlint'),
      ...checked,
      '--deny-warnings',
      '--report-unused-disable-directives',
      '--no-error-on-unmatched-pattern',
    ),
  // Always the whole project: a change in one folder breaks its callers in others.
  Types: () => check(...program('typescript-native', 'tsc'), '--noEmit', ...typesCache),
};

const escapeRegExp = (text) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** Jest takes patterns: `src/modules/line` must not choose `src/modules/lines` too. */
const patternOf = (folder) => `^${escapeRegExp(resolve(root, folder))}($|[\\\\/])`;

/** Several people may check their folders on one machine, so this takes two workers only. */
const folderChecks = {
  ...sourceChecks,
  Tests: () => {
    const tests = [...jest(), '--maxWorkers=2', '--passWithNoTests', ...folders.map(patternOf)];
    return run(tests, { env: { SECONDS_TO_APPEAR: '10' } });
  },
};

const playwright = (...options) => [...program('@playwright/test', 'playwright'), 'test', ...options];

function walk(folder, reportFile, options) {
  const env = { PLAYWRIGHT_JSON_OUTPUT_FILE: inProject(reportFile) };
  return run(playwright('--config', folder, '--reporter', 'list,json'), { env, ...options });
}

const quickChecks = {
  ...sourceChecks,
  Imports: () => check(...program('dependency-cruiser', 'depcruise'), 'src', 'operator'),
  Tests: () => check(...jest()),
  // The walks find their sites built.
  Builds: () => yieldingCheck(...playwright('--config', 'e2e', '--project', 'build*', '--reporter', 'list')),
};

const walks = { Walks: () => walk('e2e', walksReport, { onOutput: showProgress('Walks') }) };

const androidChecks = {
  Android: () =>
    yieldingCheck(...program('expo'), 'export', '--platform', 'android', '--output-dir', 'build/android'),
  // The simulated phone has its own time, so it can wait for the processor.
  Phone: () => walk('phone', phoneReport, { yielding: true }),
};

/** Runs a check and prints all that it said once it is over, so that no two mix. */
async function report([name, examine]) {
  const begun = Date.now();
  const { passed, output } = await examine();
  const seconds = Math.round((Date.now() - begun) / 1000);
  clearProgress();
  console.log(`\n${passed ? '✓' : '✗'} ${name} (${seconds} s)\n${output.trimEnd()}`);
  return passed;
}

const readReport = (path) =>
  existsSync(inProject(path)) ? JSON.parse(readFileSync(inProject(path), 'utf8')) : {};

function countTests() {
  const { numPassedTests = 0, numFailedTests = 0, numRuntimeErrorTestSuites = 0 } = readReport(jestReport);
  const { expected = 0, flaky = 0, unexpected = 0 } = readReport(walksReport).stats ?? {};
  const onPhone = readReport(phoneReport).stats ?? { expected: 0, unexpected: 0 };
  return {
    passed: numPassedTests + expected + flaky + onPhone.expected,
    failed: numFailedTests + numRuntimeErrorTestSuites + unexpected + onPhone.unexpected,
    flaky,
  };
}

for (const folder of folders) if (!existsSync(resolve(root, folder))) giveUp(`There is no ${folder}.`);
await install();
// Found, or installed, before anything runs: without it there is no whole test.
const isWhole = process.argv.includes('--all');
if (isWhole) process.env.WHOLE_CHROMIUM_PATH = chromium({ whole: true });
if (folders.length === 0) process.env.CHROMIUM_PATH = chromium();
mkdirSync(inProject('build'), { recursive: true });
for (const old of [jestReport, walksReport, phoneReport]) rmSync(inProject(old), { force: true });

const sideBySide = (checks) => Promise.all(Object.entries(checks).map(report));
const results = await sideBySide(folders.length > 0 ? folderChecks : quickChecks);
// The walks take longest, and a browser must keep up with them: beside them, Jest would take ten minutes.
if (folders.length === 0) results.push(...(await sideBySide({ ...walks, ...(isWhole && androidChecks) })));
const { passed, failed, flaky } = countTests();
if (flaky > 0) console.log(`\n${flaky} of the walks passed only the second time: see why above.`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(results.every(Boolean) ? 0 : 1);
