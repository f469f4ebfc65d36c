import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

import { getConfigParameter } from '@/core/config/appConfig';
import { getUrl } from '@/core/config/urls';
import { decrypt } from '@/core/services/sdk/decrypt';
import type { RootStore } from '@/core/stores';
import { base64 } from '@/core/utils/base64';
import { rfc822CurrentDate } from '@/core/utils/dateTexts';

const headers = { Accept: 'application/xml', 'Content-Type': 'application/x-www-form-urlencoded' };

/** The ticket service expects the fields signed in the order of their names, and sent in their own. */
function sign(fields: Record<string, string>): string {
  const text = Object.keys(fields)
    .sort()
    .map((name) => name + fields[name])
    .join('');
  const key = getConfigParameter('tgtIdEncyptionKey') ?? '';
  return base64(hmac(sha1, utf8ToBytes(key), utf8ToBytes(text)));
}

const ticket =
  /<cas:authenticationSuccess\b[^]*<cas:attributes\b[^]*<cas:tgtId\b[^>]*>\s*([^<\s]+)\s*<\/cas:tgtId>/;

/** Asks for a new ticket for the customer whom the older sign-on remembers. Rejects when there is none. */
export async function requestTicket({ authStore, httpClient, kaleon }: RootStore): Promise<string> {
  const fields = {
    ssoId: authStore.rme,
    accessKeyId: await decrypt(getConfigParameter('tgtIdAccessKeyId') ?? '', kaleon),
    signatureVersion: String(getConfigParameter('tgtSignatureVersion') || 1),
    date: rfc822CurrentDate(),
  };
  const form = Object.entries({ ...fields, signature: sign(fields) })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  const { data } = await httpClient.post<string>(getUrl({ key: 'generateTgt' }).url, form, { headers });
  const [, id] = ticket.exec(data) ?? [];
  if (!id) throw new Error('The answer holds no ticket');
  return id;
}
