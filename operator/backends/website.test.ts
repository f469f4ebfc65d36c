import { createApp } from '../app';
import { Operator } from '../operator';
import { pdf } from '../pages/pdf';
import { picture } from '../pages/picture';
import { titleOf } from '../pages/titleOf';
import { boxes, phones, pictureOf } from '../people/devices';
import { allOptions, partnerServices } from '../people/options';
import { tokensOf } from '../signOn/Tokens';

const operator = new Operator();
const app = createApp(operator);

const open = (address: string, accessToken = '') =>
  app.request(`/@${address}`, { headers: { Cookie: `AUTHORIZE_ID=${accessToken}` } });

test.each([
  ['/mon-compte/lignes/code-d-acces', "Code d'accès"],
  ['/boutique/options/12782', 'Options'],
  ['/', 'Accueil'],
])('%s is called "%s"', (path, title) => {
  expect(titleOf(path)).toBe(title);
});

test('any page names itself, what it was told and who is signed in', async () => {
  const address = 'www.valmorin.example/parcours/changer-forfait?contrat=<81001001>';
  const { accessToken } = tokensOf(operator).issue('810010');
  const html = await (await open(address, accessToken)).text();
  for (const part of ['<h1>Changer forfait</h1>', '&lt;81001001&gt;', 'Claire Fontanel']) {
    expect(html).toContain(part);
  }
  expect(await (await open(address)).text()).not.toContain('Claire');
});

test.each([
  ['a holder', '810010', 200, 200],
  ['a delegated user', '810040', 200, 403],
  ['a restricted user', '810050', 403, 403],
])('%s orders options and gives lines away, as their access allows', async (_, idPerson, ...expected) => {
  const { accessToken } = tokensOf(operator).issue(idPerson);
  const statusOf = async (path: string) =>
    (await open(`www.valmorin.example/mon-compte/${path}`, accessToken)).status;
  expect([await statusOf('options-mobile'), await statusOf('lignes/ceder')]).toEqual(expected);
});

test('the help site lets customers in and leads nowhere else', async () => {
  const entry = 'help.valmorin.example/services/auth/sso/Valmorin?startURL=';
  const { accessToken } = tokensOf(operator).issue('810010');
  const { headers } = await open(`${entry}/box/depannage?contrat=1%253Fappli%253Dtrue`, accessToken);
  expect(headers.get('Location')).toBe('/@help.valmorin.example/box/depannage?contrat=1&appli=true');
  expect(headers.get('Set-Cookie')).toContain('idccsrf');

  const stranger = await open(`${entry}//elsewhere.example/page`);
  expect(stranger.headers.get('Location')).toBe('/@help.valmorin.example/page');
  expect(stranger.headers.get('Set-Cookie')).toBeNull();
});

test('a document’s table leads to its parts', () => {
  const file = Buffer.from(pdf('Été (2)', 'Valmorin')).toString('latin1');
  const places = [...file.matchAll(/^(\d{10}) 00000 n/gm)].map(([, place]) => Number(place));
  expect(places.map((place) => file.slice(place, place + 7))).toEqual(
    [1, 2, 3, 4, 5].map((number) => `${number} 0 obj`),
  );
});

test('whatever the catalogue sells has a picture', async () => {
  const addresses = [
    ...Object.values(phones).map((phone) => pictureOf(phone.picture)),
    ...Object.values(boxes).map(({ photo }) => photo.href),
    ...allOptions.map(({ idOffre }) => pictureOf(`option-${idOffre}`)),
    ...Object.values(partnerServices).map(({ sku }) => pictureOf(`option-${sku}`)),
  ];
  const drawn = await Promise.all(addresses.map((address) => picture(new URL(address).pathname)));
  expect(addresses.filter((_, index) => !drawn[index])).toEqual([]);
});
