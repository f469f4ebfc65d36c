import { mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';

import { fingerprint, isUpToDate } from './fingerprint.mjs';
import { inProject } from './project.mjs';
import { program, run } from './run.mjs';

/** Where the browser's version of the application stands once it is built. */
export const site = inProject('dist');

const sources = [
  'index.ts',
  'src',
  'public',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'package-lock.json',
  '.env',
];

/** Builds the browser's version if its sources changed since the last time. */
export async function build() {
  const mark = fingerprint(sources);
  if (isUpToDate('dist/.sources', mark))
    return { passed: true, output: 'Nothing changed since the last build.\n' };

  console.log('Building the application…');
  // Whoever uses the last build keeps a whole one until the new one is.
  const next = inProject('build', `next-${process.pid}`);
  const last = inProject('build', `last-${process.pid}`);
  const built = await run([...program('expo'), 'export', '--platform', 'web', '--output-dir', next]);
  if (built.passed) {
    writeFileSync(`${next}/.sources`, mark);
    mkdirSync(site, { recursive: true });
    renameSync(site, last);
    renameSync(next, site);
  }
  rmSync(next, { recursive: true, force: true });
  rmSync(last, { recursive: true, force: true });
  return built;
}
