/*
 * Signs people in to the box over HTTP. A right password opens an administrator session, a
 * confirmed recovery opens one with the right 'recovery', and GET /token turns either session into
 * a token of the same right. Pairing opens no session: /oauth/authorize hands out a code, and
 * /oauth/token exchanges it for tokens once the button is pressed. The handlers keep no state of
 * their own; it sits on the Box. A recovery runs in order: /recovery, the button,
 * /recovery_verify, /token, then /reset_password with that token.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import type { Context } from 'hono';
import { z } from 'zod';

import { secondsUntil, tokenLife } from './Box';
import type { Box, Right } from './Box';
import { openSession, readForm, refuse, rightOfSession } from './http';
import type { WithBox } from './settingsApi';

const buttonGrant = z.literal('urn:valmorintelecom:params:oauth:grant-type:button');
/** What the application's settings hold, encrypted, unless a build is given others. */
const client = z.strictObject({
  client_id: z.literal('ardex'),
  client_secret: z.literal('local-box-client'),
  scope: z.literal('*'),
});
const authorizeForm = client.extend({ grant_type: buttonGrant, response_type: z.literal('code') });
/**
 * A refresh must bring the pairing code along with the refresh token, because grantTokens compares
 * the two.
 */
const tokenForm = z.discriminatedUnion('grant_type', [
  client.extend({ grant_type: buttonGrant, code: z.string() }),
  client.extend({ grant_type: z.literal('refresh_token'), refresh_token: z.string(), code: z.string() }),
]);

/**
 * tokenLife is in milliseconds: it is added to Date.now() here, and divided by 1000 for expires_in
 * in grantTokens.
 */
export const tokenReport = (box: Box, right: Right) => [
  { device: { token: box.issueToken(right), expires: new Date(Date.now() + tokenLife).toISOString() } },
];

async function login(context: Context<WithBox>) {
  const { box } = context.var;
  const { password } = await readForm(
    context,
    z.strictObject({ password: z.string(), remember: z.literal('1') }),
  );
  if (box.tryPassword(password)) {
    openSession(context, box, 'admin');
    return context.body(null, 200);
  }
  // The lock is read after the attempt, so a failure that starts one is answered with 429 at once.
  // This counts on refuse not returning.
  if (box.lockLeft === 0) refuse(401, 'Wrong password');
  return context.json({ exception: { reason: 'Too many attempts' } }, 429, {
    'Retry-After': String(box.lockLeft),
  });
}

/**
 * The answer is the time left whether or not the button was pressed. What a press changes is the
 * session, opened while the recovery is still open.
 */
function verifyRecovery(context: Context<WithBox>) {
  const { box } = context.var;
  if (box.recovery?.isOpen && box.recovery.isPressed) openSession(context, box, 'recovery');
  return context.json([{ expires: secondsUntil(box.recovery?.end ?? 0) }]);
}

async function resetPassword(context: Context<WithBox>) {
  const { box } = context.var;
  // The right must be exactly 'recovery', so an administrator's token is refused here too.
  if (box.rightOfToken(context.req.query('btoken')) !== 'recovery')
    refuse(401, 'Not the token of a recovery');
  const { password } = await readForm(context, z.strictObject({ password: z.string().min(1) }));
  box.changePassword(password);
  return context.body(null, 200);
}

async function authorize(context: Context<WithBox>) {
  const { box } = context.var;
  await readForm(context, authorizeForm);
  // A second request would otherwise replace the code that the first phone is waiting on. A
  // pairing that has run out doesn't block a new one.
  if (box.pairing?.isOpen) refuse(403, 'A pairing is pending');
  return context.json({ code: box.awaitButton('pairing').code });
}

/** The phone gets a token and no session: it brings the token along wherever the box asks who is there. */
async function grantTokens(context: Context<WithBox>) {
  const { box } = context.var;
  const form = await readForm(context, tokenForm);
  const access = () => ({ access_token: box.issueToken('admin'), expires_in: tokenLife / 1000 });
  if (form.grant_type === 'refresh_token') {
    // The map leads from refresh token to pairing code. An unknown token yields undefined, which
    // never equals the string that the form requires.
    if (box.refreshTokens.get(form.refresh_token) !== form.code) refuse(400, 'invalid_grant');
    return context.json(access());
  }
  // A wrong code is final, whereas a right code before the press gets 'authorization_pending', so
  // the phone can ask again with it.
  if (!box.pairing?.isOpen || box.pairing.code !== form.code) refuse(400, 'invalid_grant');
  if (!box.pairing.isPressed) refuse(400, 'authorization_pending');
  // Makes the code good for one exchange, and lets the next phone begin a pairing.
  box.pairing = undefined;
  const refresh_token = randomUUID();
  box.refreshTokens.set(refresh_token, form.code);
  return context.json({ ...access(), refresh_token });
}

/** The three ways to become the administrator at home: the password, its recovery, and pairing by the button. */
export const signInApi = () =>
  new Hono<WithBox>()
    .get('/session_info', (context) => context.body(null, context.var.box.password === null ? 204 : 200))
    .post('/login', login)
    .get('/token', (context) => {
      const right = rightOfSession(context, context.var.box) ?? refuse(401, 'No session');
      return context.json(tokenReport(context.var.box, right));
    })
    .post('/recovery', (context) => {
      context.var.box.awaitButton('recovery');
      return context.body(null, 200);
    })
    .get('/recovery_verify', verifyRecovery)
    .post('/reset_password', resetPassword)
    .post('/oauth/authorize', authorize)
    .post('/oauth/token', grantTokens);
