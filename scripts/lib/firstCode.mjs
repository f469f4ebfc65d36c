import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const firstScript = /<script src="([^"]*\/index-[^"]*)\.js" defer><\/script>/;
const hint = '//# allFunctionsCalledOnLoad\n';
/** A browser fetches six files at a time from one host. Metro's own code and two fonts are the others. */
const pieceCount = 3;

/** Whole modules, in pieces of about the same size. The end of the last one starts the application. */
function cut(code) {
  const pieces = [''];
  for (const module of code.split(/^(?=__d\(function\()/m)) {
    if (pieces.at(-1).length > code.length / pieceCount) pieces.push('');
    pieces[pieces.length - 1] += module;
  }
  return pieces;
}

/**
 * Nearly everything in a site's first code runs before its first screen shows. Browsers that are told so compile it
 * while it arrives, beside the thread that draws, and they compile several files side by side.
 */
export function prepareFirstCode(site) {
  const page = join(site, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [script, name] = firstScript.exec(html);
  const whole = join(site, `${name}.js`);
  const scripts = cut(readFileSync(whole, 'utf8')).map((piece, place) => {
    const address = `${name}-${place}.js`;
    writeFileSync(join(site, address), hint + piece);
    return `<script src="${address}" defer></script>`;
  });
  rmSync(whole);
  writeFileSync(page, html.replace(script, scripts.join('')));
}
