import { hasFailedField, hasFailedIn } from '@/core/gateway/failedItems';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';
import { isMobile } from '@/core/utils/lineTypes';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { manageText } from './wording.fr';

/** Whether the user of a number failed to come, as opposed to one without a name. */
function hasLostUser(person: Maybe<Person>, number: string): boolean {
  return (
    hasFailedIn(person, 'lignes', 'items') ||
    !!person?.lignes?.items?.some((line) => line.numeroTel === number && hasFailedField(line, 'utilisateur'))
  );
}

/** Who uses the current line, and the way to the page where its holder changes that. */
export function useLineUser() {
  const { currentContract, getCurrentUsername, person } = useStores().lineSelectoreStore;
  const number = currentContract?.numeroTel;
  const userName = getCurrentUsername(number);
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
    userName,
    hasLostName: !userName && !!number && hasLostUser(person, number),
    isLineMobile: isMobile(currentContract),
    changeUser,
  };
}
