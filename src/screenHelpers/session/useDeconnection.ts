import { openLogoutPage } from '@/auth/openLogoutPage';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { currentEnvType } from '@/core/config/environments';
import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';

import { useTags } from '../tags/useTags';

const click = { actionclic: ActionClic.REDIRECTION, categorieclic: 'Mon_compte', nomclic: 'Se_deconnecter' };
const page = {
  page: 'Homepage',
  pageCategorie: 'Information',
  parcours: 'Home_Solvanta',
  univers: 'Homepage',
};

/** `const { onDisconnectClick } = useDeconnection()` signs the customer out; `signOut` does so without the click's tag. */
export function useDeconnection(): { onDisconnectClick(): Promise<void>; signOut(): Promise<void> } {
  const stores = useStores();
  const { reset } = useAppFlow();
  const { sendTags } = useTags();
  const { appFlowStore, biometryStore, resetUserInfo } = stores;

  async function forget(): Promise<void> {
    await resetUserInfo();
    biometryStore.reset();
    reset();
  }

  async function signOut(): Promise<void> {
    // First of all: what follows takes its time, and an application that is closed meanwhile lets nobody in again.
    appFlowStore.setUserState(userState.disconnected);
    stores.boxLoginStore.resetDistantConnexion();
    if (currentEnvType === 'LOCAL') await forget();
    // The keychain keeps what greets the customer and, by their finger or face, lets them in again.
    else if (biometryStore.isRmeStrong || biometryStore.isRtkStrong) await resetUserInfo();
    else {
      // Whether the page ends well, or opens at all: a browser that has not forgotten does so at the next sign-in.
      void openLogoutPage(stores);
      await forget();
    }
  }

  function onDisconnectClick(): Promise<void> {
    void sendTags(TagCoType.CLIC, click, page);
    return signOut();
  }

  return { onDisconnectClick, signOut };
}
