import { getConfigParameter } from '@/core/config/appConfig';
import { getURI } from '@/core/config/environments';
import { isRecord } from '@/core/persistence/readRecord';
import type { StoredRecord } from '@/core/persistence/readRecord';
import { isInternetMissing } from '@/core/services/isNetwork';
import { sleep } from '@/core/utils/sleep';
import { TimeIsOver, withTimeLimit } from '@/core/utils/withTimeLimit';
import { reachable } from '@/platform/addresses';

/** In milliseconds. */
const longestWait = 30_000;
const longestWaitInDoubt = 8000;
const pause = 500;

const clientId = () => getConfigParameter('inappbrowser_authorize_client_id') ?? '';

/** A request of its own: the application's HTTP client has no business with tokens. */
async function ask(fields: Record<string, string>): Promise<StoredRecord> {
  const limit = (await isInternetMissing()) ? longestWaitInDoubt : longestWait;
  return withTimeLimit(limit, async (signal) => {
    const response = await fetch(reachable(encodeURI(`${getURI('OAUTH2')}/token`)), {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams(fields).toString(),
      signal,
    });
    if (response.status >= 500) throw new Error(`The sign-on failed with status ${response.status}`);
    // A refusal says why in the same form.
    const answer: unknown = await response.json();
    return isRecord(answer) ? answer : {};
  });
}

export const exchangeCode = (code: string, codeVerifier: string): Promise<StoredRecord> =>
  ask({
    client_id: clientId(),
    code,
    code_verifier: codeVerifier,
    grant_type: 'authorization_code',
    redirect_uri: getConfigParameter('inappbrowser_authorize_redirect_uri') ?? '',
  });

/** A sign-on that stumbles is asked once more. One that says nothing was waited for long enough. */
export async function renewTokens(refreshToken: string): Promise<StoredRecord> {
  const fields = { client_id: clientId(), grant_type: 'refresh_token', refresh_token: refreshToken };
  try {
    return await ask(fields);
  } catch (error) {
    if (error instanceof TimeIsOver) throw error;
    await sleep(pause);
    return ask(fields);
  }
}

/** The sign-on knows the token no longer. Its other errors are its own, and pass. */
export const isRefusal = ({ error }: StoredRecord): boolean => error === 'invalid_grant';

const tokenNames = ['access_token', 'refresh_token', 'id_token'];

/** An answer as text that may be traced. */
export const withoutTokens = (answer: object): string =>
  JSON.stringify(answer, (name, value: unknown) => (tokenNames.includes(name) ? undefined : value));
