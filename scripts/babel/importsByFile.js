/**
 * Screens import components from one file that lists them all: `import { Button } from '@/design/app'`. The
 * bundler would take everything that the file lists. This names the file of each import instead, so that
 * code carries only what it draws. In browsers, the same goes for the lists of the navigation library.
 */
const { readdirSync, readFileSync } = require('node:fs');
const { dirname, isAbsolute, join, posix, relative, sep } = require('node:path');

const { parse } = require('@babel/parser');

const sources = join(__dirname, '../../src');
/** Files that only list what others hold, by the name under which they are imported. */
const ownListings = [
  '@/design/app',
  '@/packages/shared-helpers/index',
  ...readdirSync(join(sources, 'design/editions'))
    .filter((file) => file.endsWith('.ts'))
    .map((file) => `@/design/editions/${file.slice(0, -3)}`),
];
const libraryListings = ['@react-navigation/native', '@react-navigation/core', '@react-navigation/routers'];
const allListings = [...ownListings, ...libraryListings];

const isLibrary = (listing) => libraryListings.includes(listing);
const fileOf = (listing) =>
  isLibrary(listing) ? require.resolve(listing) : join(sources, `${listing.slice(2)}.ts`);

/** A library's files have no names of their own: they go by their paths. */
function sourceIn(listing, source) {
  if (!source.startsWith('.')) return source;
  return isLibrary(listing) ? join(dirname(fileOf(listing)), source) : posix.join(dirname(listing), source);
}

/** Where each name of a listing comes from: `Button` → ['@/design/components/Button', 'Button']; '*' is a whole file. */
function readListing(listing) {
  const { program } = parse(readFileSync(fileOf(listing), 'utf8'), {
    sourceType: 'module',
    plugins: ['typescript'],
  });
  const inherited = [];
  const own = [];
  for (const { type, source, specifiers = [] } of program.body) {
    if (!source) continue;
    const origin = sourceIn(listing, source.value);
    if (type === 'ExportAllDeclaration' && allListings.includes(origin)) inherited.push(...originsOf(origin));
    for (const { type: kind, exported, local } of specifiers) {
      if (kind === 'ExportSpecifier') own.push([exported.name, [origin, local.name]]);
      if (kind === 'ImportNamespaceSpecifier') own.push([local.name, [origin, '*']]);
    }
  }
  return new Map([...inherited, ...own]);
}

const known = new Map();
const originsOf = (listing) => known.get(listing) ?? known.set(listing, readListing(listing)).get(listing);

const seenFrom = (file, origin) =>
  isAbsolute(origin) ? `./${relative(dirname(file), origin).replaceAll(sep, '/')}` : origin;

module.exports = ({ types: t, caller }) => {
  const listings = caller((builder) => builder?.platform) === 'web' ? allListings : ownListings;
  return {
    name: 'imports-by-file',
    visitor: {
      ImportDeclaration(path, { filename }) {
        const { source, specifiers, importKind } = path.node;
        const listing = listings.find((name) => name === source.value || name === `${source.value}/index`);
        if (!listing || importKind === 'type') return;
        const origins = originsOf(listing);
        if (!specifiers.every((one) => t.isImportSpecifier(one) && origins.has(one.imported.name))) return;
        path.replaceWithMultiple(
          specifiers.map((one) => {
            const [origin, name] = origins.get(one.imported.name);
            const specifier =
              name === '*'
                ? t.importNamespaceSpecifier(one.local)
                : t.importSpecifier(one.local, t.identifier(name));
            specifier.importKind = one.importKind;
            return t.importDeclaration([specifier], t.stringLiteral(seenFrom(filename, origin)));
          }),
        );
      },
    },
  };
};

const textOf = (files) => files.map((file) => readFileSync(file, 'utf8')).join('\n');

/** What all prepared code depends on besides its own text. */
module.exports.fingerprint = () => textOf([__filename, ...libraryListings.map(fileOf)]);

/** What code depends on as well, if it names one of our listings. */
module.exports.ownFingerprint = () => textOf(ownListings.map(fileOf));
module.exports.namesOwnListing = (source) =>
  ownListings.some((listing) => source.includes(listing.replace(/\/index$/, '')));
