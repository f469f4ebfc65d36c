/*
 * Pins down how address templates are filled and found: literal templates go straight to
 * `addParamsToUrl`, keys go through `getUrl` and the application config. The last test runs over
 * the real table, so a new entry there is checked without a case of its own.
 */
import { updateAppConfig } from './appConfig';
import { uri } from './tables/uri';
import { addParamsToUrl, castUriType, getUrl, isUriKey, isUriType } from './urls';

const help = 'https://help.valmorin.example';
/**
 * Ends in an open query parameter, so whatever follows the base address in a template becomes the
 * page to return to. It begins with `help`, but `help` doesn't begin with it, which is how a
 * straight address escapes the sign-on branch.
 */
const signOn = `${help}/services/auth/sso/Corlane_Valmorin_Tel?startURL=`;

// `replace` with a string changes one occurrence, so `/{id}/{id}` takes two rounds: `/a/{id}`,
// then `/a/a`. The pattern case needs the replacement to be a function: as a plain string, `$&`
// would put the matched `{id}` back.
test.each([
  ['a base address and data', '{MAGENTO}/p/{id}', { id: 12 }, 'https://www.valmorin.example/p/12'],
  ['the same name twice', '/{id}/{id}', { id: 'a' }, '/a/a'],
  ['missing and empty data', '/{id}/{name}/{otp}', { id: null, name: '' }, '///'],
  [
    'data called like a base address',
    '{API}',
    { API: 'https://elsewhere.example' },
    'https://api.valmorin.example',
  ],
  ['data that reads like a replacement pattern', '/{id}', { id: "$&$'" }, "/$&$'"],
  ['no data', '{UKTO}/{id}', undefined, 'https://www.valmorin.example/mon-compte/'],
])('fills a template with %s', (_, uri, data, url) => {
  expect(addParamsToUrl({ uri, data })).toEqual({ url, urlEncoded: '' });
});

// Only an explicit `false` encodes; leaving the option out keeps the sign-on address but not the
// encoding. `encodeURI` changes `é` and the space and leaves `/`, `?` and `=` alone.
test.each([
  ['straight', true, `${help}/été?a=b c`, ''],
  [
    'through the single sign-on, which gets the target encoded',
    false,
    `${signOn}/%C3%A9t%C3%A9?a=b%20c`,
    '/été?a=b c',
  ],
  ['as it stands', undefined, `${signOn}/été?a=b c`, ''],
])('leads to a help page %s', (_, skipAuthentSupport, url, urlEncoded) => {
  expect(addParamsToUrl({ uri: '{ASSISTANCE}/été?a=b c', skipAuthentSupport })).toEqual({ url, urlEncoded });
});

test('finds templates by key, remote ones included', () => {
  // Has to come before the update below, which makes this same key known.
  expect(getUrl({ key: castUriType('unheardOf') })).toEqual({ url: '' });
  // Every object inherits `constructor`, so a lookup that didn't insist on own properties would
  // take it for a template.
  expect(isUriType('constructor')).toBe(false);

  updateAppConfig({ uri: { unheardOf: '{YONDRA}/{id}' } });
  expect(isUriType('unheardOf')).toBe(true);
  expect(getUrl({ key: castUriType('unheardOf'), data: { id: 1 } }).url).toBe(
    'https://chat.valmorin.example/1',
  );
});

test('only eleven base addresses can stand in a template', () => {
  // Names must match in full: `QUARVELLE` is refused although `QUARVELLE_ARTICLES` is a base
  // address, and `id` is left to the caller's data.
  expect(['UKTO', 'YONDRA', 'API-AX', 'QUARVELLE', 'id'].filter(isUriKey)).toEqual(['UKTO', 'YONDRA']);
});

test('every template begins with an address and names only base addresses that exist', () => {
  // The pages of the box are paths: its address comes with the session.
  const keys = Object.keys(uri).filter((key) => !/^vesk\w*Webview$/.test(key));
  // No data is given, so the caller's placeholders come out empty; that doesn't matter, as only
  // the start of each address is examined.
  const filled = keys.map((key) => getUrl({ key: castUriType(key) }).url);
  // A template starting with an unknown base name would be filled with nothing there and begin
  // with `/`, which fails the pattern. `wss` is allowed for the chat's socket. Comparing with an
  // empty list makes a failure show the offending addresses.
  expect(filled.filter((url) => !/^(https|wss|market|itms-appss):\/\/\w/.test(url))).toEqual([]);

  // Also catches a wrong name in the middle of a template, which the check above can't see.
  // Lower-case names such as `{id}` are passed over as data, and `?? []` covers templates without
  // a match, for which `match` returns null.
  const baseNames = Object.values(uri).flatMap((template) => template.match(/(?<=\{)[A-Z_]+(?=\})/g) ?? []);
  expect(baseNames.filter((name) => !isUriKey(name))).toEqual([]);
});
