/*
 * Serves the box as it is seen from its own network: an API under /api and web pages behind a
 * password. A first step puts the current box in the context and lets nothing through while the
 * phone is away or the box restarts. API requests then pass the open reads, a possible loss of
 * connection, the sign-in, the administrator check and the settings, in that order. Other requests
 * go through the password page to the web pages.
 */
import { Hono } from 'hono';
import type { Context, Next } from 'hono';
import { html } from 'hono/html';

import type { Backend } from '../../backends';
import { page } from '../../pages/page';
import { homesOf } from './homes';
import { bearerIn, openSession, refuse, rightOfSession, silence } from './http';
import { sufferLoss } from './losses';
import { openApi, settingsApi } from './settingsApi';
import type { WithBox } from './settingsApi';
import { signInApi } from './signInApi';
import { webPages } from './webPages';

/** The writes that a session alone doesn't allow. */
const needsBtoken = /\/(reboot|wireless\/\d+|parent_control\/scheduler)$/;

function checkAdministrator(context: Context<WithBox>, next: Next) {
  const {
    req,
    var: { box },
  } = context;
  // Either proof will do: the session cookie or a bearer token. The "recovery" right isn't enough.
  if (rightOfSession(context, box) !== 'admin' && box.rightOfToken(bearerIn(context)) !== 'admin') {
    refuse(401, 'No session');
  }
  // A PUT to /wireless/5 also needs a btoken in its query, whereas /wireless_wifi_guest doesn't.
  const isGuarded = req.method !== 'GET' && needsBtoken.test(req.path);
  if (isGuarded && box.rightOfToken(req.query('btoken')) !== 'admin') refuse(401, 'Invalid btoken');
  return next();
}

const passwordPage = (isRefused: boolean) =>
  page({
    title: 'Interface de ma Kubo',
    content: html`${isRefused ? html`<p class="error">Ce mot de passe est refusé.</p>` : ''}
      <form method="post">
        <label>Mot de passe d'administration <input name="password" type="password" /></label>
        <button>Me connecter</button>
      </form>`,
  });

/** The web interface asks for the password, unless the visitor brings a session. */
const askForPassword = (host: string) => async (context: Context<WithBox>, next: Next) => {
  const {
    req,
    var: { box },
  } = context;
  if (rightOfSession(context, box) === 'admin') return next();
  const { password } = await req.parseBody<Record<string, string>>();
  // Without a password in the body the visitor has only opened the page, so tryPassword isn't
  // called and no mistake is counted. While the box is locked, even the right password is refused.
  if (password === undefined || !box.tryPassword(password))
    return context.html(passwordPage(password !== undefined));
  openSession(context, box, 'admin');
  // The 303 makes the browser fetch the page with GET, so a reload doesn't send the password
  // again. The host prefix is cut off first, and a path that is nothing but the prefix becomes /.
  return context.redirect(req.path.replace(`/@${host}`, '') || '/', 303);
};

/** The box on its own network. */
export const boxAtHome: Backend = (operator, host) => {
  // The order decides who gets in: routes above checkAdministrator answer without a session, those
  // below it don't. The sign-in stands below sufferLoss, so its writes can be hit by a loss as
  // well.
  const api = new Hono<WithBox>()
    .route('/', openApi())
    .use(
      sufferLoss(({ var: { box } }) => ({
        endSession: () => box.endSessions(),
        // The phone is off the Wi-Fi from then on, so later requests meet silence until it joins
        // again or is brought home.
        leaveWifi: () => (homesOf(operator).isAtHome = false),
        lose: silence,
      })),
    )
    .route('/', signInApi())
    .use(checkAdministrator)
    .route('/', settingsApi())
    .all('*', () => refuse(404, 'Unknown path'));
  const box = new Hono<WithBox>()
    .use((context, next) => {
      const homes = homesOf(operator);
      context.set('box', homes.box);
      // Stands before both the API and the pages, so neither answers while the box is out of
      // reach.
      return homes.isAtHome && !homes.box.isRestarting ? next() : silence();
    })
    .route('/api', api)
    .use(askForPassword(host))
    .route('/', webPages());
  return new Hono().route('/', box);
};
