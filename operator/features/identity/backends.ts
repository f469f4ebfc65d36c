import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import type { Context } from 'hono';

import type { Operator } from '../../operator';
import type { Customer } from '../../people/Customer';
import { customersOf } from '../../people/customers';
import { coordinatesOf, knownAs } from '../../people/identifiers';
import { tokensOf } from '../../signOn/Tokens';
import { accountOf } from './accounts';
import { challengeOf, redeemCode, sendCode } from './challenges';

const clientCredentials = `Basic ${btoa('ardex:local-otp')}`;

/** People with an order under way, and what they get all the same. */
const withOrder: Record<string, 'a code' | 'no code' | 'a refusal'> = {
  lucie: 'a code',
  yanis: 'no code',
  elodie: 'a refusal',
};

const plain = (name: string) => name.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase();

const isNamed = ({ person }: Customer, name = '') =>
  [person.nom, person.raisonSociale].some((own) => own && plain(own) === plain(name));

function identify(operator: Operator, { email, telephone, nom }: Record<string, string>) {
  const customer = knownAs(operator, email ?? telephone).find((one) => isNamed(one, nom));
  if (!customer) return { statut: false, messages: [[{ code: 'PERSONNE_INCONNUE' }]] };
  const messages = customer.scope in withOrder ? [[{ code: 'COMMANDES_EN_COURS' }]] : [];
  if (withOrder[customer.scope] === 'a refusal') return { statut: false, messages };
  if (withOrder[customer.scope] === 'no code') return { statut: true, messages };

  const { SMS, EMAIL } = coordinatesOf(customer);
  const means = SMS && !(email && EMAIL) ? 'SMS' : 'EMAIL';
  sendCode(operator, customer, means);
  return {
    statut: true,
    messages,
    typeAction: accountOf(customer).typeAction,
    typeSupportEnvoiOTP: means,
    // Whoever asks has proved nothing yet.
    coordonneesValidation: [
      { noTel: SMS?.replace(/^(..).*(..)$/, '$1••••••$2'), email: EMAIL?.replace(/^(.).*@/, '$1•••@') },
    ],
    _actions: { regenererOtp: { action: `/otp/renvoi/${challengeOf(customer).id}` } },
  };
}

function grant(operator: Operator, context: Context, identifier?: string, code?: string) {
  const customer = knownAs(operator, identifier).find((one) => redeemCode(one, code));
  if (!customer) return context.json({ error: 'invalid_grant' }, 400);
  const { accessToken } = tokensOf(operator).issue(customer.idPersonne);
  return context.json({ access_token: accessToken, tgt_id: randomUUID() });
}

/** Finds a person by an identifier and their name, sends them codes, and checks these. */
export const identities = (operator: Operator) =>
  new Hono()
    .get('/identites/recherche', (context) => context.json(identify(operator, context.req.query())))
    .get('/otp/renvoi/:id', (context) => {
      const customer = customersOf(operator).find((one) => challengeOf(one).id === context.req.param('id'));
      const means = context.req.query('support') === 'SMS' ? 'SMS' : 'EMAIL';
      if (!customer || !coordinatesOf(customer)[means])
        return context.json({ message: 'Envoi impossible' }, 400);
      sendCode(operator, customer, means);
      return context.json({ statut: true });
    })
    .post('/otp/verification', (context) =>
      context.req.header('Authorization') === clientCredentials
        ? grant(operator, context, context.req.query('identifiant'), context.req.query('otp'))
        : context.json({ error: 'invalid_client' }, 401),
    );

/** The sign-on's own check of a code. */
export const otpGrant = (operator: Operator) =>
  new Hono().post('/token/otp', async (context) => {
    const { grant_type, username, otp } = await context.req.parseBody<Record<string, string>>();
    if (grant_type !== 'otp') return context.json({ error: 'unsupported_grant_type' }, 400);
    return grant(operator, context, username, otp);
  });
