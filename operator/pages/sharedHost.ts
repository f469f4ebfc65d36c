import type { Context, Next } from 'hono';

import { leavesBrowser, leavingPage, placeOf } from './redirect';

/** A cookie belongs to its host's folder; one for a whole domain belongs to all of them. */
function placeCookie(cookie: string, host: string): string {
  const [pair, ...attributes] = cookie.split(/;\s*/);
  const path = attributes.find((attribute) => /^path=/i.test(attribute))?.slice('path='.length) ?? '/';
  const place = attributes.some((attribute) => /^domain=/i.test(attribute))
    ? '/'
    : `/@${host}${path === '/' ? '' : path}`;
  const others = attributes.filter((attribute) => !/^(path|domain|secure|samesite)\b/i.test(attribute));
  return [pair, ...others, `Path=${place}`].join('; ');
}

/** Links of a page lead to hosts too. */
const placeLinks = (html: string, host: string) =>
  html.replace(/(?<=\s(?:href|action)=")[^"]+/g, (address) => placeOf(address, host));

/** Lets the application's frame know that a page begins, before anything of the page itself. */
function announce(html: string): string {
  const start = /<head(\s[^>]*)?>/i.exec(html) ?? /<!doctype[^>]*>/i.exec(html);
  const place = start ? start.index + start[0].length : 0;
  const script = '<script>window.frameElement?.beginPage?.(window)</script>';
  return html.slice(0, place) + script + html.slice(place);
}

async function fit(response: Response, host: string, isInFrame: boolean): Promise<Response> {
  const headers = new Headers(response.headers);
  headers.delete('Set-Cookie');
  for (const cookie of response.headers.getSetCookie())
    headers.append('Set-Cookie', placeCookie(cookie, host));

  const address = headers.get('Location');
  if (address && isInFrame && leavesBrowser(address)) {
    headers.delete('Location');
    headers.set('Content-Type', 'text/html; charset=utf-8');
    return new Response(leavingPage(address), { headers });
  }
  if (address) headers.set('Location', placeOf(address, host));
  const isPage = headers.get('Content-Type')?.startsWith('text/html');
  return new Response(isPage ? announce(placeLinks(await response.text(), host)) : response.body, {
    status: response.status,
    headers,
  });
}

/**
 * Back ends answer as if they had a host of their own. This fits their pages, redirects and cookies to the
 * one host that they share here, and to the frames in which the application shows them in a browser.
 */
export const sharedHost = (host: string) => async (context: Context, next: Next) => {
  await next();
  const fitted = await fit(context.res, host, context.req.header('Sec-Fetch-Dest') === 'iframe');
  // Hono would add the old headers to the new answer.
  context.res = undefined;
  context.res = fitted;
};
