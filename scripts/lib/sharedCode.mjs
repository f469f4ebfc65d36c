import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const sharedScript = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;

/**
 * Expo puts whatever two late parts of a site share into one file, and has the page load it first: it would grow
 * with every feature. The page only names it instead, and `scripts/metro/lateImport.js` fetches it with the first late part.
 */
export function postponeSharedCode(site) {
  const page = join(site, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [script, address] = sharedScript.exec(html) ?? [];
  if (!script) return;
  const named = `<meta name="shared-code" content="${address}" /></head>`;
  writeFileSync(page, html.replace(script, '').replace('</head>', named));
}
