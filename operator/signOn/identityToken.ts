import { generateKeyPairSync } from 'node:crypto';

import { sign } from 'hono/jwt';

import type { Customer } from '../people/Customer';
import { client } from './client';
import { lifetime } from './Tokens';

const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
const name = { kid: 'sign-on', alg: 'ES256' } as const;

/** What anybody can check the tokens by. */
export const publicKeys = { keys: [{ ...publicKey.export({ format: 'jwk' }), ...name, use: 'sig' }] };

/** Says who signed in. */
export function identityToken({ idPersonne, idIdentite, login }: Customer): Promise<string> {
  const now = Math.floor(Date.now() / 1000);
  return sign(
    {
      iss: 'https://sso.valmorin.example',
      aud: client.id,
      sub: idIdentite,
      iat: now,
      exp: now + lifetime,
      id_personne: idPersonne,
      id_identite: idIdentite,
      login,
    },
    { ...privateKey.export({ format: 'jwk' }), ...name },
    name.alg,
  );
}
