import { openLogoutPage } from '@/auth/openLogoutPage';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { currentEnvType } from '@/core/config/environments';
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
  const { biometryStore, kaleon, resetUserInfo } = stores;

  async function forget(): Promise<void> {
    await resetUserInfo();
    biometryStore.reset();
    reset();
  }

  async function signOut(): Promise<void> {
    stores.boxLoginStore.resetDistantConnexion();
    if (currentEnvType === 'LOCAL') await forget();
    // The keychain keeps what greets the customer and, by their finger or face, lets them in again.
    else if (biometryStore.isRmeStrong || biometryStore.isRtkStrong) await resetUserInfo();
    else {
      // However the page ends, or if it never opens: a browser that has not forgotten does so at the next sign-in.
      openLogoutPage(stores)
        .then(forget)
        .catch((error: unknown) => kaleon.traceError(error, 'useDeconnection'));
    }
  }

  function onDisconnectClick(): Promise<void> {
    void sendTags(TagCoType.CLIC, click, page);
    return signOut();
  }

  return { onDisconnectClick, signOut };
}
