import { reachable } from '@/platform/addresses';

import type { Cookie } from './types';

/** The moment at which a cookie ends; an unreadable one counts as none. */
export function expiryOf({ expires }: Cookie): Date | undefined {
  const date = new Date(expires?.replace(/GMT(?=[+-])/, '').replace(/GMT$/, 'Z') ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export const pathOf = (address: string) => address.replace(/^https?:\/\/[^/]+|[?#].*/g, '');

/**
 * Where a cookie belongs. The hosts of the local operator are folders of one host, so there a cookie keeps to
 * its host's folder, and one for a whole domain goes to all of them.
 */
export function placeOf(address: string, { path = '/', domain }: Cookie) {
  const reached = reachable(address);
  if (reached === address) return { address, path, domain };
  const folder = pathOf(reached).split('/')[1]!;
  return {
    address: reached,
    path: domain ? '/' : `/${folder}${path === '/' ? '' : path}`,
    domain: undefined,
  };
}
