import { mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { prepareFirstCode } from './firstCode.mjs';
import { fingerprint, isUpToDate } from './fingerprint.mjs';
import { galleryInstead } from './gallery.mjs';
import { inProject } from './project.mjs';
import { program, run } from './run.mjs';
import { postponeSharedCode } from './sharedCode.mjs';

const sources = [
  'index.ts',
  'src',
  'public',
  'scripts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'package-lock.json',
  '.env',
];

/** Builds a site into a folder of the project, if the sources changed since the last time. */
async function buildInto(folder, name, env = {}) {
  const mark = fingerprint(sources);
  if (isUpToDate(join(folder, '.sources'), mark)) return { passed: true, output: '' };

  console.log(`Building ${name}…`);
  // Whoever uses the last build keeps a whole one until the new one is.
  const site = inProject(folder);
  const next = inProject('build', `next-${process.pid}-${folder.replace('/', '-')}`);
  const last = `${next}-last`;
  const built = await run([...program('expo'), 'export', '--platform', 'web', '--output-dir', next], { env });
  if (built.passed) {
    prepareFirstCode(next);
    postponeSharedCode(next);
    writeFileSync(join(next, '.sources'), mark);
    mkdirSync(site, { recursive: true });
    renameSync(site, last);
    renameSync(next, site);
  }
  rmSync(next, { recursive: true, force: true });
  rmSync(last, { recursive: true, force: true });
  return built;
}

/** Builds the application for browsers. */
export const build = () => buildInto('dist', 'the application');

/** Builds the pages that show every component of the design system. */
export const buildGallery = () => buildInto('build/gallery', 'the gallery of components', galleryInstead);

/** Builds the application as developers get it, with their tools. */
export const buildForDevelopers = () =>
  buildInto('build/developer', 'the application for developers', { EXPO_PUBLIC_DEVELOPER_MODE: 'on' });
