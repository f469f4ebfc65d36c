const localHost = /^https:\/\/([a-z0-9.-]+\.example)(?=[/?#]|$)/i;

/** Whether an address is no web page's, but the application's own or another one's. */
export const leavesBrowser = (address: string) => /^(?!https?:)[a-z][a-z0-9+.-]*:/i.test(address);

/** Where a back end's redirect leads when every host is a folder of one. */
export function placeOf(address: string, host: string): string {
  if (address.startsWith('/') && !address.startsWith('/@')) return `/@${host}${address}`;
  return address.replace(localHost, (_, other: string) => `/@${other}`);
}

/**
 * Leads a frame of the application to an address that no web page has. A browser drops a plain redirect
 * there without a word, so this page tells the frame instead.
 */
export const leavingPage = (address: string) => `<!doctype html>
<title>Redirection</title>
<script>window.frameElement?.leavePages?.(${JSON.stringify(address).replaceAll('<', '\\u003c')})</script>`;
