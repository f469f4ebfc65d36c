import { randomUUID } from 'node:crypto';

import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';

import type { Operator } from '../operator';
import { signInPage } from '../pages/signInPage';
import type { Customer } from '../people/Customer';
import { knownAs } from '../people/identifiers';

/** The browser stays signed in on every host of the operator. */
const cookie = 'CORLANE';
const scope = { domain: 'valmorin.example', path: '/' };

const noSessions = () => new Map<string, Customer>();

const sessionOf = (operator: Operator, context: Context) =>
  operator.remember(noSessions).get(getCookie(context, cookie) ?? '');

function beginSession(operator: Operator, context: Context, customer: Customer): void {
  const id = randomUUID();
  operator.remember(noSessions).set(id, customer);
  setCookie(context, cookie, id, { ...scope, httpOnly: true, secure: true, sameSite: 'Lax' });
}

export function endSession(operator: Operator, context: Context): void {
  operator.remember(noSessions).delete(getCookie(context, cookie) ?? '');
  deleteCookie(context, cookie, scope);
}

/** Asks whoever isn't signed in yet in their browser to do so, then goes on. */
export const signInFirst =
  (operator: Operator, goOn: (context: Context, customer: Customer) => Response | Promise<Response>) =>
  async (context: Context): Promise<Response> => {
    const hints = context.req.query('tmpl_hints')?.split(',') ?? [];
    if (context.req.method === 'GET') {
      const known = sessionOf(operator, context);
      return known ? goOn(context, known) : context.html(signInPage({ hints }));
    }
    const { identifiant, motDePasse } = await context.req.parseBody<Record<string, string>>();
    // Whoever has no password yet is nobody to sign in as.
    const customer =
      motDePasse && knownAs(operator, identifiant).find(({ password }) => password === motDePasse);
    if (!customer) return context.html(signInPage({ hints, refusedLogin: identifiant ?? '' }));
    beginSession(operator, context, customer);
    return goOn(context, customer);
  };
