/*
 * Stands for the operator's side of remote access. A customer agrees on the authorize page and
 * gets a code, the application exchanges it for an access token, and with that token it starts and
 * refreshes a session. Past that point the API needs both the token and a running session, and
 * hands requests to the box of that access, with the same settings routes as at home. The web
 * pages use the session's jwt from a cookie instead. A box that can't be reached gives a 504.
 */
import { Hono } from 'hono';
import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { z } from 'zod';

import type { Backend } from '../../backends';
import { contractsOf } from '../../gateway/RootField';
import type { Operator } from '../../operator';
import { page } from '../../pages/page';
import { nameOf } from '../../people/customers';
import { customerBehind } from '../../signOn/bearer';
import { federationOf, hasSession } from './Federation';
import type { Access } from './Federation';
import { homesOf } from './homes';
import { bearerIn, readForm, refuse } from './http';
import { sufferLoss } from './losses';
import { openApi, settingsApi } from './settingsApi';
import type { WithBox } from './settingsApi';
import { tokenReport } from './signInApi';
import { webPages } from './webPages';

const redirectUri = 'zuvep://gestion-kubo';
/**
 * The fallback also applies when the variable is set but empty.
 */
const clientAuthorization =
  process.env.EXPO_PUBLIC_IDENTITY_FEDERATION_AUTHORIZATION || `Basic ${btoa('ardex:local-federation')}`;

/**
 * Strict: a missing or additional field, or another redirect address, is refused with a 400 before
 * the code is looked at.
 */
const exchangeForm = z.strictObject({
  grant_type: z.literal('authorization_code'),
  code: z.string(),
  redirect_uri: z.literal(redirectUri),
  state: z.string(),
  pfiNoCompte: z.string(),
});

const refusalPage = (text: string) =>
  page({ title: 'Accès refusé', content: html`<p class="error">${text}</p>` });

/** The page on which a customer agrees to reach their own box, and nobody else's. */
function authorize(operator: Operator, context: Context) {
  const federation = federationOf(operator);
  const { redirect_uri, pfiNoCompte: pfsId = '', state } = context.req.query();
  const visitor = customerBehind(operator, getCookie(context, 'AUTHORIZE_ID'));
  // Ownership is checked on GET and POST alike, since both pass here, so posting directly doesn't
  // get round the page.
  const isOwner = !!visitor && contractsOf(visitor).some((contract) => contract?.idPfs === pfsId);
  // Every reason gives the same page, so the visitor doesn't learn which condition failed.
  if (!isOwner || !state || redirect_uri !== redirectUri || federation.refusesSignIn) {
    return context.html(refusalPage('Vous ne pouvez pas accéder à cette box.'), 403);
  }
  if (context.req.method === 'POST') {
    // The application knows its state, and gives it back together with the code.
    const code = federation.grant({ pfsId, state });
    return context.redirect(`${redirectUri}?${String(new URLSearchParams({ code }))}`, 303);
  }
  const content = html`<p>Gérez votre Kubo où que vous soyez, avec votre compte Valmorin.</p>
    <form method="post"><button>Accéder à ma Kubo</button></form>`;
  return context.html(page({ title: 'Connexion à ma Kubo', content, visitor: nameOf(visitor) }));
}

async function exchangeCode(operator: Operator, context: Context) {
  const federation = federationOf(operator);
  // Checked before the form is read, so a wrong client doesn't use up a code.
  if (context.req.header('Authorization') !== clientAuthorization) refuse(401, 'invalid_client');
  const { code, state, pfiNoCompte: pfsId } = await readForm(context, exchangeForm);
  // A code that is unknown, already used, or meant for another box or state gives the same answer.
  const token = federation.exchange(code, { pfsId, state }) ?? refuse(400, 'invalid_grant');
  return context.json({ access_token: token, expires_in: federation.tokenLife });
}

/** The operator's way to a box: the sign-in, the sessions, and the box's API and pages behind them. */
export const remoteBox: Backend = (operator, host) => {
  const accessOf = (context: Context) => federationOf(operator).accessOf(bearerIn(context));

  function reachBox({ pfsId }: Access) {
    const box = homesOf(operator).boxes.get(pfsId);
    // An account without a box, a box without Internet and a restarting box all end here. The
    // operator answers in the box's place, whereas at home the request would hang.
    return box?.hasInternet && !box.isRestarting ? box : refuse(504, 'The box does not respond');
  }

  // The federation and session routes come before the session check, since they hand out what it
  // asks for.
  const api = new Hono<WithBox>()
    .on(['GET', 'POST'], '/federation/authorize', (context) => authorize(operator, context))
    .post('/federation/token', (context) => exchangeCode(operator, context))
    .post('/session/:step{(?:start|refresh)}', (context) => {
      const access = accessOf(context) ?? refuse(401, 'invalid_token');
      // Starting needs only the token; refreshing needs a session that was started before, though
      // it may have run out.
      if (context.req.param('step') === 'refresh' && !access.session) refuse(401, 'No session');
      const { jwt, end } = federationOf(operator).renewSession(access);
      // The end is kept in milliseconds and reported in whole seconds, rounded down so as not to
      // promise too much.
      return context.json({ jwt, url: `https://${host}`, jwtExpiration: Math.floor(end / 1000) });
    })
    .use((context, next) => {
      const access = accessOf(context);
      // The session is checked first, so without one the caller learns nothing about the state of
      // the box.
      const box = hasSession(access) ? reachBox(access) : refuse(401, 'No session');
      const isWrite = context.req.method !== 'GET';
      // Every write needs a btoken here, where the box at home asks for it on a few paths only.
      if (isWrite && box.rightOfToken(context.req.query('btoken')) !== 'admin') refuse(403, 'Invalid btoken');
      context.set('box', box);
      return next();
    })
    .get('/token', (context) => context.json(tokenReport(context.var.box, 'admin')))
    .use(
      sufferLoss(() => ({
        // Ends the sessions of all accesses, not just this one. The access tokens stay valid, so
        // the application can recover with a refresh. In the case of a lost response, the 504
        // comes after the write was done.
        endSession: () => federationOf(operator).expireSessions(),
        lose: () => refuse(504, 'The box does not respond'),
      })),
    )
    .route('/', openApi())
    .route('/', settingsApi())
    .all('*', () => refuse(404, 'Unknown path'));

  // The API is mounted before the cookie check, and its last route answers whatever is left under
  // /api, so API requests never need the cookie.
  const site = new Hono<WithBox>()
    .route('/api', api)
    .use(async (context, next) => {
      // accessOfJwt doesn't look at the end, hence the hasSession check that follows.
      const access = federationOf(operator).accessOfJwt(getCookie(context, 'X-HALVANE-Authorization'));
      if (!hasSession(access)) return context.html(refusalPage('Votre session a expiré.'), 401);
      context.set('box', reachBox(access));
      return next();
    })
    .route('/', webPages());
  return new Hono().route('/', site);
};
