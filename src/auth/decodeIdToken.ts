import { isRecord } from '@/core/persistence/readRecord';
import { readBase64 } from '@/core/utils/base64';

export interface IdTokenClaims {
  id_personne?: string;
  login?: string;
  id_identite?: string;
  [claim: string]: unknown;
}

/** What an id token says of its person. Throws for a text that is no token. */
export function decodeIdToken(token: string): IdTokenClaims {
  const [, payload = ''] = token.split('.');
  const claims: unknown = JSON.parse(new TextDecoder().decode(readBase64(payload)));
  if (!isRecord(claims)) throw new Error('The token holds no claims');
  return claims;
}
