import { ActionClic, TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import { useTags } from '@/screenHelpers/tags/useTags';

/** Reports presses on a page about lines that lead somewhere else: `sendClick('Mes_lignes_offre', name)`. */
export function useClickTag(pageParams: TagFields) {
  const { sendTags } = useTags();
  return (categorieclic: string, nomclic: string) =>
    void sendTags(TagCoType.CLIC, { actionclic: ActionClic.REDIRECTION, categorieclic, nomclic }, pageParams);
}
