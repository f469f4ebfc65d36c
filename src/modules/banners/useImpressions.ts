import { useRef } from 'react';

import { useInView } from '@/components/inView/InViewProvider';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import type { LinkAnalytics } from '@/core/utils/replaceUrlsByNavigation';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';

import type { keyBanner } from './keyBanner';
import { tagFieldsOf } from './rules';

/** Counts each link of a banner once per visit of its screen, when the banner can be seen. */
export function useImpressions(
  bannerKey: keyBanner,
  links: LinkAnalytics[],
  analyticsName: string,
  pageParams?: TagFields,
): void {
  const { deepLinkStore } = useStores();
  const { sendTags } = useTags();
  // On the way to a link's screen, nobody looks at a banner.
  const isSeen = useInView().isInView(bannerKey) && !deepLinkStore.isInteractionStudioHomeBannerDisabled;
  const isCounted = useRef(false);

  useFocusEffect(() => void (isCounted.current = false), []);
  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !isSeen || isCounted.current || links.length === 0) return;
      isCounted.current = true;
      for (const link of links)
        void sendTags(TagCoType.AUTOPROMO_IMP, tagFieldsOf(link, analyticsName), pageParams);
    },
    [isSeen, links],
  );
}
