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
  'version.json',
  'package-lock.json',
  '.env',
];

const forBrowsers = {
  options: ['--platform', 'web'],
  finish(folder) {
    prepareFirstCode(folder);
    postponeSharedCode(folder);
  },
};

/** As plain JavaScript, which Node.js can run and a stack trace can name. */
const forAndroid = { options: ['--platform', 'android', '--no-bytecode', '--no-minify'], finish() {} };

/** Builds into a folder of the project, if the sources changed since the last time. */
async function buildInto(folder, name, env = {}, target = forBrowsers) {
  const mark = fingerprint(sources);
  if (isUpToDate(join(folder, '.sources'), mark)) return { passed: true, output: '' };

  console.log(`Building ${name}…`);
  // Whoever uses the last build keeps a whole one until the new one is.
  const site = inProject(folder);
  const next = inProject('build', `next-${process.pid}-${folder.replace('/', '-')}`);
  const last = `${next}-last`;
  const built = await run([...program('expo'), 'export', ...target.options, '--output-dir', next], { env });
  if (built.passed) {
    target.finish(next);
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

/** Builds the bundle for Android that the simulated phone runs. It reaches the operator as an emulator would. */
export const buildForPhone = () =>
  buildInto(
    'build/phone',
    'the bundle for Android',
    { EXPO_PUBLIC_LOCAL_OPERATOR: 'http://10.0.2.2:8790' },
    forAndroid,
  );
