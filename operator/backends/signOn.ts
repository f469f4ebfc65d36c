import { Hono } from 'hono';
import type { Context } from 'hono';
import { z } from 'zod';

import type { Operator } from '../operator';
import { faultPage } from '../pages/faultPage';
import type { Customer } from '../people/Customer';
import { customersOf } from '../people/customers';
import { bearerOf } from '../signOn/bearer';
import { client } from '../signOn/client';
import { codesOf } from '../signOn/Codes';
import { identityToken, publicKeys } from '../signOn/identityToken';
import { signInFirst } from '../signOn/signInFirst';
import { lifetime, tokensOf } from '../signOn/Tokens';

const authorization = z.strictObject({
  client_id: z.literal(client.id),
  code_challenge: z.string().regex(/^[\w-]{43}$/),
  code_challenge_method: z.literal('S256'),
  redirect_uri: z.literal(client.redirectUri),
  response_type: z.literal('code'),
  tmpl: z.literal(client.template),
  tmpl_hints: z.string(),
});

const grant = z.discriminatedUnion('grant_type', [
  z.object({
    grant_type: z.literal('authorization_code'),
    client_id: z.literal(client.id),
    redirect_uri: z.literal(client.redirectUri),
    code: z.string(),
    code_verifier: z.string(),
  }),
  z.object({
    grant_type: z.literal('refresh_token'),
    client_id: z.literal(client.id),
    refresh_token: z.string(),
  }),
]);

type Asked = z.infer<typeof grant>;

const spentBy = (asked: Asked) => (asked.grant_type === 'refresh_token' ? asked.refresh_token : undefined);

/** Whom a request for tokens stands for. */
function granteeOf(operator: Operator, asked: Asked): Customer | undefined {
  const idPersonne =
    asked.grant_type === 'refresh_token'
      ? tokensOf(operator).holderOf(asked.refresh_token)
      : codesOf(operator).redeem(asked.code, asked.code_verifier);
  return customersOf(operator).find((customer) => customer.idPersonne === idPersonne);
}

const refuse = (context: Context, error: string, description: string) =>
  context.json({ error, error_status: error, error_description: description }, 400);

/** The OAuth2 server by which the application lets people in. */
export const signOn = (operator: Operator) => {
  const sendCode = signInFirst(operator, (context, { idPersonne }) => {
    const code = codesOf(operator).issue(idPersonne, context.req.query('code_challenge')!);
    return context.redirect(`${client.redirectUri}?code=${code}`);
  });

  return new Hono()
    .on(['GET', 'POST'], '/authorize', (context) => {
      const { error } = authorization.safeParse(context.req.query());
      return error ? context.html(faultPage(z.prettifyError(error)), 400) : sendCode(context);
    })
    .post('/token', async (context) => {
      const isForm = context.req.header('Content-Type')?.startsWith('application/x-www-form-urlencoded');
      const { data, error } = grant.safeParse(isForm ? await context.req.parseBody() : {});
      if (error) return refuse(context, 'invalid_request', z.prettifyError(error));

      const behaviour = context.get('behaviour');
      const customer = behaviour === 'refusing' ? undefined : granteeOf(operator, data);
      if (!customer) return refuse(context, 'invalid_grant', 'Code ou jeton inconnu, expiré ou déjà utilisé');
      const { accessToken, refreshToken } = tokensOf(operator).issue(customer.idPersonne, spentBy(data));
      return context.json({
        token_type: 'Bearer',
        access_token: accessToken,
        refresh_token: refreshToken,
        id_token: behaviour === 'partial' ? 'illisible' : await identityToken(customer),
        expires_in: lifetime,
      });
    })
    .post('/userinfo', (context) => {
      const customer = bearerOf(operator, context);
      if (!customer) return context.json({ error: 'invalid_token' }, 401);
      return context.json({ id_identite: customer.idIdentite, id_personne: customer.idPersonne });
    })
    .get('/jwks', (context) => context.json(publicKeys));
};
