import { RedirectRouteType } from '@/core/deepLinks/identifyRoute';
import type { RedirectRoute } from '@/core/deepLinks/identifyRoute';
import { openLink } from '@/core/deepLinks/openLink';
import { isUseWebviewParams } from '@/core/utils/isUseWebviewParams';

import { useWebView } from '../webPages/useWebView';

/**
 * Goes where `identifyRoute` says that a notice or a card leads: to a web page, which is given the title, or by
 * the system to anything else, which is told the screen to come back to.
 */
export function useRedirectToRoute() {
  const openPage = useWebView();

  return ({ type, url }: RedirectRoute, title?: string, parentScreen?: string): Promise<void> =>
    type === RedirectRouteType.Webview
      ? openPage({ params: { ...(isUseWebviewParams(url) ? url : { uri: url }), title } })
      : openLink(url, undefined, parentScreen);
}
