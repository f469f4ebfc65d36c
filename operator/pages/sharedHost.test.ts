/*
 * Sends requests to a small Hono app whose routes lie under one host's folder, and reads what
 * sharedHost makes of the answers. The middleware is registered first, since Hono runs handlers in
 * that order and a route that answers ends the chain. It waits for the route, so the tests see the
 * fitted response.
 */
import { runInNewContext } from 'node:vm';

import { Hono } from 'hono';

import { sharedHost } from './sharedHost';

const folder = '/@sso.valmorin.example';
const app = new Hono()
  .use(`${folder}/*`, sharedHost('sso.valmorin.example'))
  .get(`${folder}/to`, (context) => context.redirect(context.req.query('address')!))
  .get(`${folder}/page`, (context) => {
    context.header('Set-Cookie', 'session=1; Path=/; HttpOnly; Secure', { append: true });
    // Without append, this cookie would replace the one before it.
    context.header('Set-Cookie', 'token=2; Domain=valmorin.example; Max-Age=60', { append: true });
    return context.html(
      '<!doctype html><html><head><script>first()</script></head><a href="/next"></a></html>',
    );
  });

const redirect = (address: string, framed = false) =>
  app.request(`${folder}/to?address=${encodeURIComponent(address)}`, {
    headers: framed ? { 'Sec-Fetch-Dest': 'iframe' } : {},
  });

// None of these requests comes from a frame, so even the last address stays a plain 302.
test.each([
  ['/login?a=b', '/@sso.valmorin.example/login?a=b'],
  ['https://www.valmorin.example/home', '/@www.valmorin.example/home'],
  ['zuvep://auth?code=1', 'zuvep://auth?code=1'],
])('a redirect to %s leads to %s', async (address, location) => {
  const { status, headers } = await redirect(address);
  expect([status, headers.get('Location')]).toEqual([302, location]);
});

test('a frame is told of an address outside the web, whatever stands in it', async () => {
  const response = await redirect('zuvep://auth?code=</script>', true);
  expect(response.status).toBe(200);
  const told = jest.fn();
  const script = /<script>(.*)<\/script>$/.exec(await response.text())![1]!;
  runInNewContext(script, { window: { frameElement: { leavePages: told } } });
  expect(told).toHaveBeenCalledWith('zuvep://auth?code=</script>');
});

test('a page announces itself before its own scripts; its links and cookies keep to its host or its domain', async () => {
  const response = await app.request(`${folder}/page`);
  const html = await response.text();
  expect(html).toMatch(/<head><script>.*beginPage.*<\/script><script>first/);
  expect(html).toContain('<a href="/@sso.valmorin.example/next">');
  // A path of "/" adds nothing to the folder, a Domain widens the path to "/", and Secure is
  // dropped.
  expect(response.headers.getSetCookie()).toEqual([
    'session=1; HttpOnly; Path=/@sso.valmorin.example',
    'token=2; Max-Age=60; Path=/',
  ]);
});
