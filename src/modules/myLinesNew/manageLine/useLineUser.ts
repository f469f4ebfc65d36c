import { useStores } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { manageText } from './wording.fr';

/** Who uses the current line, and the way to the page where its holder changes that. */
export function useLineUser() {
  const { currentContract, getCurrentUsername } = useStores().lineSelectoreStore;
  const openPage = useWebView();
  const tagClick = useClickTag();

  function changeUser(): void {
    tagClick({ categorieclic: 'Gerer_ma_ligne', nomclic: 'Changer_d_utilisateur' });
    const uriParams = { id: currentContract?.id };
    void openPage({
      params: { uriKey: 'changeUserLine', uriParams, title: manageText('LineUser.changeUserCTA') },
    });
  }

  return {
    userName: getCurrentUsername(currentContract?.numeroTel),
    isLineMobile: isMobile(currentContract),
    changeUser,
  };
}
