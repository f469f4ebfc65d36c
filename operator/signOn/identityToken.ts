import { createPrivateKey, createPublicKey, generateKeyPairSync } from 'node:crypto';

import { sign } from 'hono/jwt';

import type { Customer } from '../people/Customer';
import { client } from './client';
import { lifetime } from './Tokens';

const pair = generateKeyPairSync('ec', {
  namedCurve: 'P-256',
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  publicKeyEncoding: { type: 'spki', format: 'pem' },
});
// Read anew: Node.js 20 may hang for ever where a pair's own key is exported as JWK.
const privateKey = createPrivateKey(pair.privateKey).export({ format: 'jwk' });
const publicKey = createPublicKey(pair.publicKey).export({ format: 'jwk' });
const name = { kid: 'sign-on', alg: 'ES256' } as const;

/** What anybody can check the tokens by. */
export const publicKeys = { keys: [{ ...publicKey, ...name, use: 'sig' }] };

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
    { ...privateKey, ...name },
    name.alg,
  );
}
