import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const firstScript = /<script src="([^"]*\/index-[^"]*)\.js" defer><\/script>/;
const hint = '//# allFunctionsCalledOnLoad\n';
/** In characters. A piece ends with the module that fills it. */
const pieceSize = 300_000;

/** Whole modules, a few to a piece; the last piece starts the application. */
function cut(code) {
  const start = code.search(/^__r\(/m);
  if (start < 0) throw new Error('The first code does not end as Metro writes it');
  const pieces = [''];
  for (const module of code.slice(0, start).split(/^(?=__d\(function\()/m)) {
    if (pieces.at(-1).length > pieceSize) pieces.push('');
    pieces[pieces.length - 1] += module;
  }
  return [...pieces, code.slice(start)];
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
