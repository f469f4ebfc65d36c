import { cookies } from '@/platform/cookies';

const www = 'https://www.valmorin.example';
const help = 'https://help.valmorin.example/aide';
const inAnHour = () => new Date(Date.now() + 3_600_000).toISOString();

test('a cookie is known on its own host, one of a domain on each, and a spent one nowhere', async () => {
  await cookies.set(www, { name: 'own', value: 'a=b', path: '/' });
  await cookies.set(www, { name: 'all', value: '2', domain: '.valmorin.example', expires: inAnHour() });
  await cookies.set(www, { name: 'spent', value: '3', expires: '2026-01-01T00:00:00.000GMT+01:00' });
  await expect(cookies.read(`${www}/home`)).resolves.toEqual({ own: 'a=b', all: '2' });
  await expect(cookies.read(help)).resolves.toEqual({ all: '2' });
});

test('of two that replace all cookies at once, the later one wins', async () => {
  const replaceBy = (...names: string[]) => [
    cookies.clear(),
    ...names.map((name) => cookies.set(www, { name, value: '1' })),
  ];
  await Promise.all([...replaceBy('first', 'both'), ...replaceBy('both', 'second')]);
  await expect(cookies.read(www)).resolves.toEqual({ both: '1', second: '1' });
});
