import type { SendTags } from '@/core/tags/createTagSender';
import { ActionClic, TagCoType } from '@/core/tags/enums';

import type { PageRequest } from './PageRequest';

/** Reports the press that opens a page, if the screen names it. The page doesn't wait for that. */
export function sendClick(
  { nomclic, categorieclic }: PageRequest['tagParams'] = {},
  sendTags: SendTags,
  trace: (error: unknown) => void,
): void {
  if (!nomclic || !categorieclic) return;
  const fields = { actionclic: ActionClic.REDIRECTION, categorieclic, nomclic };
  sendTags(TagCoType.CLIC, fields).catch(trace);
}
