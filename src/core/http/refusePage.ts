import { ResponseError } from '@/core/gateway/httpLink';

/**
 * Until somebody has signed in there, a public Wi-Fi answers every request with its own page and status 200. Whoever
 * does ask for a page, or for XML, says so in the `Accept` header.
 */
export function refusePage(body: unknown, status: number, accept = ''): void {
  const isPage = typeof body === 'string' && /^\s*</.test(body);
  if (isPage && !/html|xml/.test(accept))
    throw new ResponseError('A web page came in place of the response', status);
}
