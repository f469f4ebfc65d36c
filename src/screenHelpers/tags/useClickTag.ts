import { ActionClic, TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';

import { useTags } from './useTags';

interface Click extends TagFields {
  categorieclic: string;
  nomclic: string;
}

/**
 * Returns what sends a click tag: `tagClick({ categorieclic, nomclic })`. It is a redirection unless `actionclic` says
 * otherwise, and belongs to `page` or, without one, to the last page that was tagged.
 */
export function useClickTag(page?: TagFields): (click: Click) => void {
  const { sendTags } = useTags();
  return (click) => void sendTags(TagCoType.CLIC, { actionclic: ActionClic.REDIRECTION, ...click }, page);
}
