/*
 * Sends the click tag for a pressed banner link and opens that link. Each render builds a handler
 * over the current stores and page variables, a ref carries the newest one, and callers hold a
 * single wrapper that reads the ref at the time of the press.
 */
import { useCallback, useLayoutEffect, useRef } from 'react';

import { openJsonmlLink } from '@/core/deepLinks/openJsonmlLink';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import { isScriptAddress } from '@/core/utils/remoteContent';
import type { LinkAnalytics } from '@/core/utils/replaceUrlsByNavigation';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { tagFieldsOf } from './rules';

/** What a press on a banner's link does. The function stays the same, and tags the page as it is then. */
export function useBannerLinks(analyticsName: string, pageParams?: TagFields) {
  const { distantConfigStore, kaleon, lineSelectoreStore } = useStores();
  const { sendTags } = useTags();
  const openPage = useWebView();

  function follow(link: string, analytics: LinkAnalytics) {
    if (isScriptAddress(link)) return;
    void sendTags(TagCoType.AUTOPROMO_CLIC, tagFieldsOf(analytics, analyticsName), pageParams);
    void openJsonmlLink(link, lineSelectoreStore, distantConfigStore, openPage, kaleon);
  }

  const latest = useRef(follow);
  // It has no dependencies, so it runs after every commit and the wrapper doesn't call the handler
  // of an older render.
  useLayoutEffect(() => {
    latest.current = follow;
  });
  // useInteractionStudio lists this function among the dependencies of its drawing effect, so a
  // new identity would draw the banner again.
  return useCallback<typeof follow>((link, analytics) => latest.current(link, analytics), []);
}
