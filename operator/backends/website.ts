import { Hono } from 'hono';
import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';

import type { Operator } from '../operator';
import { knownPages } from '../pages/knownPages';
import { page } from '../pages/page';
import { pdf } from '../pages/pdf';
import { picture } from '../pages/picture';
import { stepPage } from '../pages/stepPage';
import { titleOf } from '../pages/titleOf';
import { nameOf } from '../people/customers';
import { customerBehind } from '../signOn/bearer';

/** The application's web view shows by this cookie who is signed in. */
export const visitorOf = (operator: Operator, context: Context) =>
  customerBehind(operator, getCookie(context, 'AUTHORIZE_ID'));

/** One of the operator's web sites: every address on it has a page. */
export const website = (operator: Operator, host: string) =>
  new Hono().all('*', async (context) => {
    const path = context.req.path.replace(`/@${host}`, '') || '/';
    if (path.endsWith('.pdf')) {
      const file = pdf(titleOf(path.replace(/\.pdf$/, '')), 'Valmorin Telecom');
      return context.body(file, 200, { 'Content-Type': 'application/pdf' });
    }
    if (path.endsWith('.png')) {
      const drawn = await picture(path);
      return drawn ? context.body(drawn, 200, { 'Content-Type': 'image/webp' }) : context.notFound();
    }
    const visitor = visitorOf(operator, context);
    const told = { ...context.req.query(), ...(await context.req.parseBody<Record<string, string>>()) };
    const known = knownPages[host + path] ?? stepPage(path, told);
    return context.html(page({ ...known, visitor: visitor && nameOf(visitor) }));
  });

/** The help site's way in for customers: it makes a session of its own, then shows the page that was asked for. */
export const helpSignOn = (operator: Operator) =>
  new Hono().get('/services/auth/sso/:name', (context) => {
    if (visitorOf(operator, context)) setCookie(context, 'idccsrf', 'help', { path: '/' });
    // Whoever adds parameters to a page encodes them once more, whether it has some already or not.
    const [page = '/', ...parameters] = decodeURIComponent(context.req.query('startURL') ?? '/').split(
      /[?&]/,
    );
    const { pathname, search } = new URL(`${page}?${parameters.join('&')}`, 'https://help.valmorin.example');
    return context.redirect(pathname + search);
  });
