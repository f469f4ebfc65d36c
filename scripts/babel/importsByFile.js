/**
 * Screens import components from one file that lists them all: `import { Button } from '@/design/app'`. The
 * bundler would take everything that the file lists. This names the file of each import instead, so that
 * code carries only what it draws.
 */
const { readdirSync, readFileSync } = require('node:fs');
const { dirname, join, posix } = require('node:path');

const { parse } = require('@babel/parser');

const sources = join(__dirname, '../../src');
/** Files that only list what others hold, by the name under which they are imported. */
const listings = [
  '@/design/app',
  '@/packages/shared-helpers/index',
  ...readdirSync(join(sources, 'design/editions'))
    .filter((file) => file.endsWith('.ts'))
    .map((file) => `@/design/editions/${file.slice(0, -3)}`),
];

const fileOf = (listing) => join(sources, `${listing.slice(2)}.ts`);

/** Where each name of a listing comes from: `Button` → ['@/design/components/Button', 'Button']. */
function readListing(listing) {
  const { program } = parse(readFileSync(fileOf(listing), 'utf8'), {
    sourceType: 'module',
    plugins: ['typescript'],
  });
  const inherited = [];
  const own = [];
  for (const { type, source, specifiers = [] } of program.body) {
    if (!source || type === 'ImportDeclaration') continue;
    const origin = source.value.startsWith('.') ? posix.join(dirname(listing), source.value) : source.value;
    if (type === 'ExportAllDeclaration') inherited.push(...originsOf(origin));
    for (const { exported, local } of specifiers) own.push([exported.name, [origin, local.name]]);
  }
  return new Map([...inherited, ...own]);
}

const known = new Map();
const originsOf = (listing) => known.get(listing) ?? known.set(listing, readListing(listing)).get(listing);

module.exports = ({ types: t }) => ({
  name: 'imports-by-file',
  visitor: {
    ImportDeclaration(path) {
      const listing = listings.find(
        (name) => name === path.node.source.value || name === `${path.node.source.value}/index`,
      );
      if (!listing || path.node.importKind === 'type') return;
      const origins = originsOf(listing);
      if (!path.node.specifiers.every((one) => t.isImportSpecifier(one) && origins.has(one.imported.name)))
        return;
      path.replaceWithMultiple(
        path.node.specifiers.map((one) => {
          const [origin, name] = origins.get(one.imported.name);
          const specifier = t.importSpecifier(one.local, t.identifier(name));
          specifier.importKind = one.importKind;
          return t.importDeclaration([specifier], t.stringLiteral(origin));
        }),
      );
    },
  },
});

/** What prepared code depends on besides its own text. */
module.exports.fingerprint = () =>
  listings.map((listing) => readFileSync(fileOf(listing), 'utf8')).join('\n');
