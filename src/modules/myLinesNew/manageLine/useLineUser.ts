import { useState } from 'react';

import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { useRefreshLineUser } from '@/modules/myLines';
import { useLazyInit } from '@/screenHelpers/lineSelector/useLazyInit';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { manageText } from './wording.fr';

/** Who uses the current line, and the way to the page where its holder changes that. */
export function useLineUser() {
  const { authStore, kaleon, lineSelectoreStore } = useStores();
  const { currentContract } = lineSelectoreStore;
  const openPage = useWebView();
  const tagClick = useClickTag();
  const loadLines = useLazyInit({ idPerson: authStore.idPerson, shouldFetchData: false });
  const { refreshLineUser } = useRefreshLineUser();
  const [isLoading, setLoading] = useState(false);

  /** The line selector keeps a failure, which the screen shows. */
  async function readAgain(): Promise<void> {
    setLoading(true);
    void refreshLineUser();
    await loadLines().catch((error: unknown) => kaleon.traceError(error, 'useLineUser'));
    setLoading(false);
  }

  function changeUser(): void {
    tagClick({ categorieclic: 'Gerer_ma_ligne', nomclic: 'Changer_d_utilisateur' });
    const uri = getUrl({ key: 'changeUserLine', data: { id: currentContract?.id } }).url;
    void openPage({
      params: { uri, title: manageText('LineUser.changeUserCTA') },
      readAfter: readAgain,
    });
  }

  return {
    userName: lineSelectoreStore.getCurrentUsername(currentContract?.numeroTel),
    isLineMobile: isMobile(currentContract),
    isLoading,
    changeUser,
  };
}
