import { getURI } from '@/core/config/environments';
import { isCorrectDate } from '@/core/utils/dates';
import { cookies } from '@/platform/cookies';
import type { Cookie } from '@/platform/cookies/types';

import type { CookieSet } from './CookieSet';

/** A moment in the form `COOKIE_DATE_FORMAT`, empty for none. */
const cookieDate = (date: Date | string): string =>
  isCorrectDate(date) ? new Date(date).toISOString().replace('Z', 'GMT+00:00') : '';

export const inAnHour = (): string => cookieDate(new Date(Date.now() + 3_600_000));

/** Reads a cookie as the sign-on writes it. One whose value holds "=" gets no name. */
function readCookie(text: string): Cookie {
  const cookie: Cookie = { name: '', value: '' };
  text.split(';').forEach((segment, position) => {
    const [name = '', value = '', ...others] = segment.split('=').map((part) => part.trim());
    if (!segment.includes('=') || others.length > 0) return;
    if (position === 0) Object.assign(cookie, { name, value });
    else if (name === 'Path') cookie.path = value;
    else if (name === 'Domain') cookie.domain = value;
    else if (name === 'Expires') cookie.expires = cookieDate(value);
  });
  return { ...cookie, expires: cookie.expires || inAnHour() };
}

export const createCorlaneCookieManagerList = ({ CORLANE_COOKIES = [] }: CookieSet): Cookie[] =>
  CORLANE_COOKIES.map(readCookie);

/**
 * Makes these the only cookies of the web view, unless `keepsOthers`: a page that is open, such as a payment's, needs
 * its own. Of two calls, the later one's cookies remain.
 */
export async function setWebViewCookie(cookieSet: CookieSet, keepsOthers = false): Promise<void> {
  const { ATK } = cookieSet;
  const ofSignOn = createCorlaneCookieManagerList(cookieSet).filter(({ name, value }) => name && value);
  // All are asked for at once, so that nothing of another call comes in between.
  await Promise.all([
    !keepsOthers && cookies.clear(),
    ...ofSignOn.map((cookie) => cookies.set(getURI('CORLANE'), cookie)),
    ATK && cookies.set(`https://${getURI('AUTH_COOKIE')}`, ATK),
  ]);
}

/** Web pages no longer know anybody. */
export const resetWebViewCookie = (): Promise<void> => cookies.clear();
