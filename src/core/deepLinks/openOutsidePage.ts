import { buildSettings } from '@/core/config/buildSettings';
import { isOperatorPage, parseWebAddress } from '@/core/webview/operatorPages';
import { links } from '@/platform/links';

/**
 * The rule for a page whose address comes from outside: a link, a push, a banner, a chat message. The web view
 * shows no address, so it gets the operator's own pages alone. Every other web address goes to the system's
 * browser as it came, without our parameters or the ticket; any other scheme is dropped.
 *
 *     await openOutsidePage(uri, () => openPage({ params: { uri, title } }));
 *
 * Resolves to what `showInWebView` gives, if it was called. Rejects when the phone has no browser.
 */
export async function openOutsidePage<Result>(
  address: string,
  showInWebView: () => Result | Promise<Result>,
): Promise<Result | undefined> {
  if (isOperatorPage(address)) return showInWebView();
  const url = parseWebAddress(address);
  // The system would hand an address of the application's own host back to it, for ever.
  if (url && url.origin !== `https://${buildSettings.LINK_HOST}`) await links.open(address);
  return undefined;
}
