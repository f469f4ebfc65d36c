/** Nothing calls this client yet. The sign-in is in `securing/`, with `authorize.ts` and `tokenRequests.ts`. */

import { base64url } from '@/core/utils/base64';
import { reachable } from '@/platform/addresses';
import { random } from '@/platform/random';

import type { PkcePair } from './authorize';

/** A client of any OAuth2 server that also checks a nonce and a state. */
interface OauthClient {
  nonce: string;
  state: string;
  clientId: string;
}

interface OauthSettings {
  /** Ends with "/". */
  baseUri: string;
  redirectUrl: string;
  tmpl?: string;
  prompt?: string;
}

interface OauthToken {
  accessToken: string;
  /** In seconds. */
  expiresIn: number;
  tokenType: 'Bearer';
  idToken?: string;
  refreshToken?: string;
  refreshTokenTtl?: number;
  /** How often the token can still be renewed. */
  refreshCredit?: number;
}

/** Why the server's answer can't be used. */
class OauthRefusal extends Error {
  constructor(
    readonly reason: string,
    readonly context: unknown,
  ) {
    super(reason);
  }
}

type Answer = Record<string, unknown>;

const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
const randomText = () => base64url(random.bytes(24));

async function ask(url: string, init: RequestInit, reason: string, failure?: string): Promise<Answer> {
  try {
    const response = await fetch(reachable(url), init);
    if (!response.ok) throw new Error(failure ?? response.statusText);
    return (await response.json()) as Answer;
  } catch (error) {
    throw new OauthRefusal(reason, error);
  }
}

const post = (url: string, fields: Record<string, string>, reason: string) =>
  ask(url, { method: 'POST', headers: form, body: new URLSearchParams(fields).toString() }, reason);

const hasAll = (answer: Answer, ...names: string[]) =>
  names.every((name) => answer[name] != null) && answer.token_type === 'Bearer';

export const initClient = (clientId: string): OauthClient => ({
  nonce: randomText(),
  state: randomText(),
  clientId,
});

export function getAuthorizeURL(
  { clientId, nonce, state }: OauthClient,
  { codeChallenge }: PkcePair,
  { baseUri, redirectUrl, tmpl, prompt }: OauthSettings,
): string {
  const query = new URLSearchParams([
    ...(tmpl ? [['tmpl', tmpl]] : []),
    ...(prompt ? [['prompt', prompt]] : []),
    ['redirect_uri', redirectUrl],
    ['nonce', nonce],
    ['state', state],
    ['client_id', clientId],
    ['code_challenge_method', 'S256'],
    ['response_type', 'code'],
    ['code_challenge', codeChallenge],
  ]);
  return `${baseUri}authorize?${query.toString()}`;
}

/** Exchanges a code for tokens. Rejects with an `OauthRefusal`, as the operations below do. */
export async function getFirstTokenResponse(
  { clientId }: OauthClient,
  { codeVerifier }: PkcePair,
  { baseUri, redirectUrl }: OauthSettings,
  code: string,
): Promise<OauthToken> {
  const fields = {
    grant_type: 'authorization_code',
    code,
    client_id: clientId,
    redirect_uri: redirectUrl,
    code_verifier: codeVerifier,
  };
  const answer = await post(`${baseUri}token`, fields, 'Token Response is KO');
  if (!hasAll(answer, 'access_token', 'expires_in')) throw new OauthRefusal('wrong token info', answer);
  return {
    accessToken: answer.access_token,
    expiresIn: answer.expires_in,
    tokenType: 'Bearer',
    idToken: answer.id_token,
    ...(answer.refresh_token
      ? {
          refreshToken: answer.refresh_token,
          refreshTokenTtl: answer.refresh_token_ttl,
          refreshCredit: answer.refresh_credit,
        }
      : {}),
  } as OauthToken;
}

/** Renews a token, which is changed in place. */
export async function refreshTokenResponse(
  { clientId }: OauthClient,
  token: OauthToken,
  { baseUri }: OauthSettings,
): Promise<OauthToken> {
  const { refreshToken, refreshCredit } = token;
  if (!refreshToken || refreshCredit == null) throw new OauthRefusal('Token has no refresh infos', token);
  const fields = { grant_type: 'refresh_token', client_id: clientId, refresh_token: refreshToken };
  const answer = await post(`${baseUri}token`, fields, 'Refresh token response is KO');
  if (!hasAll(answer, 'access_token', 'expires_in', 'refresh_credit'))
    throw new OauthRefusal('Wrong refresh token info', answer);
  return Object.assign(token, {
    accessToken: answer.access_token,
    expiresIn: answer.expires_in,
    refreshCredit: answer.refresh_credit,
  });
}

/** What the server knows of the token's owner. */
export async function getPayloadResponse(
  { clientId }: OauthClient,
  { baseUri }: OauthSettings,
  accessToken: string,
): Promise<Answer> {
  // The token stays out of the address, which servers write into their logs.
  const url = `${baseUri}userinfo?${new URLSearchParams({ client_id: clientId }).toString()}`;
  const headers = { ...form, Authorization: `Bearer ${accessToken}` };
  const payload = await ask(url, { headers }, 'Payload Response is KO', 'UserInfo Response is KO');
  if (['nonce', 'azp', 'sub'].every((name) => payload[name] != null)) return payload;
  throw new OauthRefusal('wrong payload info', payload);
}
