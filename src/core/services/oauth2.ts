import { isRecord } from '@/core/persistence/readRecord';

export interface OAuth2Answer {
  access_token: string;
  refresh_token?: string;
  id_token?: string;
  /** In seconds. */
  expires_in?: number;
  [field: string]: unknown;
}

/** An empty one would let somebody in who then could ask for nothing. */
const isToken = (value: unknown) => typeof value === 'string' && value !== '';

/**
 * Whether the sign-on server's answer brings tokens; an error answer doesn't. Checked by hand, since the
 * sign-in at start is no time to load the library that checks pushes.
 */
export const oauth2 = (answer: unknown): answer is OAuth2Answer =>
  isRecord(answer) &&
  isToken(answer.access_token) &&
  [answer.refresh_token, answer.id_token].every((token) => token === undefined || isToken(token)) &&
  ['undefined', 'number'].includes(typeof answer.expires_in);
