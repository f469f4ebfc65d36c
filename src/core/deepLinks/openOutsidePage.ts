import { buildSettings } from '@/core/config/buildSettings';
import { isOperatorPage, parseWebAddress } from '@/core/webview/operatorPages';
import { links } from '@/platform/links';
import { ownSchemes } from '@/platform/links/types';

/** A call and an e-mail are only prepared; the application's own links come back to it as links from outside. */
const isForSystem = (address: string) =>
  /^(tel|mailto):/i.test(address) || ownSchemes.some((scheme) => address.startsWith(scheme));

/**
 * The rule for an address that comes from outside: in a link, a push, a banner, a chat message. The web view shows no
 * address, so it gets the operator's own pages alone. Every other web address goes to the system's browser as it
 * came, without our parameters or the ticket. The system also gets phone numbers, e-mail addresses and the
 * application's own links; any other scheme is dropped.
 *
 *     await openOutsidePage(uri, () => openPage({ params: { uri, title } }));
 *
 * Resolves to what `showInWebView` gives, if it was called. Rejects when the phone has nothing that opens it.
 */
export async function openOutsidePage<Result>(
  address: string,
  showInWebView: () => Result | Promise<Result>,
): Promise<Result | undefined> {
  if (isOperatorPage(address)) return showInWebView();
  if (isForSystem(address)) return void (await links.open(address));
  const url = parseWebAddress(address);
  // The system would hand an address of the application's own host back to it, for ever.
  if (url && url.origin !== `https://${buildSettings.LINK_HOST}`) await links.open(address);
  return undefined;
}
