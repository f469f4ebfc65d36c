import { useStores } from '@/core/stores';
import { useRedirectToRenameMyLine } from '@/modules/customizeMyLines';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

/** Returns what tags a press and opens the form of the current line, which leads back to the cockpit. */
export function useRenameCurrentLine(categorieclic: string, nomclic: string): () => void {
  const { lineSelectoreStore } = useStores();
  const { handleRedirectToRenameMyLine } = useRedirectToRenameMyLine();
  const tagClick = useClickTag();
  return () => {
    tagClick({ categorieclic, nomclic });
    handleRedirectToRenameMyLine(lineSelectoreStore.currentContractId ?? '', 'MylinesBottomNavigator');
  };
}
