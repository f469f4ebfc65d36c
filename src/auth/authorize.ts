import { sha256 } from '@noble/hashes/sha2.js';

import { getConfigParameter } from '@/core/config/appConfig';
import { getURI } from '@/core/config/environments';
import { base64url } from '@/core/utils/base64';
import { random } from '@/platform/random';

/** Proves to the sign-on that whoever brings back a code is who asked for it. */
export interface PkcePair {
  /** The secret, which stays with the attempt until its code is exchanged. */
  codeVerifier: string;
  codeChallenge: string;
}

export function generatePair(): PkcePair {
  const codeVerifier = base64url(random.bytes(32));
  return { codeVerifier, codeChallenge: base64url(sha256(new TextEncoder().encode(codeVerifier))) };
}

/** The address of the sign-on's page for one attempt, and the verifier that its code is exchanged with. */
export function generateAuthorizeUrl(): { codeVerifier: string; url: string } {
  const { codeVerifier, codeChallenge } = generatePair();
  const query = new URLSearchParams([
    ['client_id', getConfigParameter('inappbrowser_authorize_client_id') ?? ''],
    ['code_challenge', codeChallenge],
    ['code_challenge_method', getConfigParameter('inappbrowser_authorize_code_challenge_method') ?? ''],
    ['redirect_uri', getConfigParameter('inappbrowser_authorize_redirect_uri') ?? ''],
    ['response_type', getConfigParameter('inappbrowser_authorize_response_type') ?? ''],
    ['tmpl', getConfigParameter('inappbrowser_authorize_tmpl') ?? ''],
    ['tmpl_hints', getConfigParameter('inappbrowser_authorize_tmpl_hint') ?? ''],
  ]);
  return { codeVerifier, url: `${getURI('OAUTH2')}/authorize?${query.toString()}` };
}
