import { existsSync, readFileSync } from 'node:fs';

import { inProject } from './project.mjs';
import { giveUp, run } from './run.mjs';

const oldest = [20, 19, 4];

function checkNode() {
  const version = process.versions.node.split('.').map(Number);
  const different = oldest.findIndex((part, place) => part !== version[place]);
  if (different >= 0 && version[different] < oldest[different]) {
    giveUp(`Node.js ${oldest.join('.')} or later is needed; this is ${process.versions.node}.`);
  }
}

const packagesOf = (lock) => JSON.parse(readFileSync(inProject(lock), 'utf8')).packages;

/** Whether every package that the lock file names is there in its version; some are for other systems. */
function isInstalled() {
  if (!existsSync(inProject('node_modules/.package-lock.json'))) return false;
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional }]) => !path || optional || installed[path]?.version === version,
  );
}

/** Installs the packages that the project is built with, if one is missing or out of date. */
export async function install() {
  checkNode();
  if (isInstalled()) return;
  console.log('Installing packages…');
  const npm = process.env.npm_execpath ? [process.execPath, process.env.npm_execpath] : ['npm'];
  const { passed } = await run([...npm, 'ci', '--include=dev'], { show: true });
  if (!passed) giveUp('The packages could not be installed.');
}
