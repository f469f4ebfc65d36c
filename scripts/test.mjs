/** `npm test`: every check of the project. With `--android`, also the build for Android. */
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

import { chromium } from './lib/chromium.mjs';
import { install } from './lib/install.mjs';
import { inProject } from './lib/project.mjs';
import { program, run } from './lib/run.mjs';

const jestReport = 'build/jest.json';
const walksReport = 'build/walks.json';

/** The walks take longest, and wait for a browser that must keep up: the other checks let them go first. */
const check = (...commandLine) => run(commandLine, { yielding: true });

const checks = {
  Formatting: () => check(...program('prettier'), '--check', '.', '--log-level', 'warn'),
  Lint: () => check(...program('eslint'), '.', '--max-warnings', '0'),
  Types: () => check(...program('typescript', 'tsc'), '--noEmit'),
  Imports: () => check(...program('dependency-cruiser', 'depcruise'), 'src', 'operator'),
  Tests: () => check(...program('jest'), '--json', '--outputFile', jestReport),
  Walks: () => {
    const walks = ['test', '--config', 'e2e', '--reporter', 'list,json'];
    const env = { PLAYWRIGHT_JSON_OUTPUT_FILE: inProject(walksReport) };
    return run([...program('@playwright/test', 'playwright'), ...walks], { env });
  },
};

const buildForAndroid = () =>
  check(...program('expo'), 'export', '--platform', 'android', '--output-dir', 'build/android');

/** Runs a check and prints all that it said once it is over, so that no two mix. */
async function report([name, examine]) {
  const begun = Date.now();
  const { passed, output } = await examine();
  const seconds = Math.round((Date.now() - begun) / 1000);
  console.log(`\n${passed ? '✓' : '✗'} ${name} (${seconds} s)\n${output.trimEnd()}`);
  return passed;
}

const readReport = (path) =>
  existsSync(inProject(path)) ? JSON.parse(readFileSync(inProject(path), 'utf8')) : {};

function countTests() {
  const { numPassedTests = 0, numFailedTests = 0, numRuntimeErrorTestSuites = 0 } = readReport(jestReport);
  const { expected = 0, flaky = 0, unexpected = 0 } = readReport(walksReport).stats ?? {};
  return {
    passed: numPassedTests + expected + flaky,
    failed: numFailedTests + numRuntimeErrorTestSuites + unexpected,
    flaky,
  };
}

await install();
// Found, or installed, before anything runs: without it there is no whole test.
process.env.CHROMIUM_PATH = chromium();
mkdirSync(inProject('build'), { recursive: true });
for (const old of [jestReport, walksReport]) rmSync(inProject(old), { force: true });

const all = Object.entries(checks);
if (process.argv.includes('--android')) all.push(['Android', buildForAndroid]);
const results = await Promise.all(all.map(report));
const { passed, failed, flaky } = countTests();
if (flaky > 0) console.log(`\n${flaky} of the walks passed only the second time: see why above.`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(results.every(Boolean) ? 0 : 1);
