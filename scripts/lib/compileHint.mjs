import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const hint = '//# allFunctionsCalledOnLoad\n';

/**
 * Nearly everything in a site's first code runs before its first screen shows. Browsers that are told so
 * compile it while it arrives, beside the thread that draws.
 */
export function hintFirstCode(site) {
  const folder = join(site, '_expo/static/js/web');
  for (const name of readdirSync(folder)) {
    if (!/^index-.*\.js$/.test(name)) continue;
    const file = join(folder, name);
    writeFileSync(file, hint + readFileSync(file, 'utf8'));
  }
}
