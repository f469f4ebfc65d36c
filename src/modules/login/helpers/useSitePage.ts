import { ActionClic, TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useWebView } from '@/screenHelpers/webPages/useWebView';
import type { PageParams } from '@/screenHelpers/webPages/PageRequest';

import { clickName } from './clickName';
import { pageParams as ownPage } from './pageParams';

/**
 * Opens one of the operator's pages from a screen before the sign-in, and reports the press of its `label`.
 * When the page closes, statistics hear of the screen again.
 */
export function useSitePage(pageParams: TagFields = ownPage) {
  const { sendTags } = useTags();
  const openPage = useWebView();

  return (params: PageParams, click?: { categorieclic: string; label: string }): void => {
    if (click) {
      const { categorieclic, label } = click;
      const fields = { actionclic: ActionClic.REDIRECTION, categorieclic, nomclic: clickName(label) };
      void sendTags(TagCoType.CLIC, fields, pageParams);
    }
    void openPage({ params, pageParams });
  };
}
