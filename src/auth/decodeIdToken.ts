import { isRecord } from '@/core/persistence/readRecord';

export interface IdTokenClaims {
  id_personne?: string;
  login?: string;
  id_identite?: string;
  [claim: string]: unknown;
}

/** What an id token says of its person. Throws for a text that is no token. */
export function decodeIdToken(token: string): IdTokenClaims {
  const [, payload = ''] = token.split('.');
  const binary = atob(payload.replaceAll('-', '+').replaceAll('_', '/'));
  const bytes = Uint8Array.from(binary, (character) => character.charCodeAt(0));
  const claims: unknown = JSON.parse(new TextDecoder().decode(bytes));
  if (!isRecord(claims)) throw new Error('The token holds no claims');
  return claims;
}
