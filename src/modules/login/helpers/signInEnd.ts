import { getConfigParameter } from '@/core/config/appConfig';
import type { ConfigParameters } from '@/core/config/tables/parameters';

/** What a customer went to do when they left the sign-on's page without signing in. */
export type SignInExit = 'forgottenPwd' | 'firstLogin' | 'findId';

/** Each exit has two addresses. */
const exits: [SignInExit, (keyof ConfigParameters)[]][] = [
  ['forgottenPwd', ['inappbrowser_authorize_tmpl_hints_forgotten_password_uri', 'forgotten_password_uri']],
  ['firstLogin', ['inappbrowser_authorize_tmpl_hints_first_login_uri', 'first_connection_uri']],
  ['findId', ['inappbrowser_authorize_tmpl_hints_forgotten_login_uri', 'find_id_uri']],
];

/** What the address says that ended a sign-in in the browser: a code comes before everything else. */
export function signInEnd(url: string): { code?: string; exit?: SignInExit; error?: string } {
  const { searchParams } = new URL(url);
  const codes = searchParams.getAll('code');
  if (codes.length > 0) return { code: codes.join(',') };
  const error = searchParams.get('error');
  if (error) return { error };
  return { exit: exits.find(([, names]) => names.some((name) => getConfigParameter(name) === url))?.[0] };
}
