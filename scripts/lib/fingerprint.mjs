import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { inProject } from './project.mjs';

const isTest = (path) => /\.test\.tsx?$/.test(path);

function filesUnder(path) {
  if (!existsSync(inProject(path))) return [];
  if (statSync(inProject(path)).isFile()) return isTest(path) ? [] : [path];
  return readdirSync(inProject(path)).flatMap((name) => filesUnder(join(path, name)));
}

/** One text that stands for the content of these files and folders, and for the settings of the build. */
export function fingerprint(paths) {
  const hash = createHash('sha256');
  for (const path of paths.flatMap(filesUnder).sort())
    hash.update(`${path}\0`).update(readFileSync(inProject(path)));
  for (const name of Object.keys(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}\0`);
  }
  return hash.digest('hex');
}

export function isUpToDate(markFile, mark) {
  return existsSync(inProject(markFile)) && readFileSync(inProject(markFile), 'utf8') === mark;
}
