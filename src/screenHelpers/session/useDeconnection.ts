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
  const { biometryStore, resetUserInfo } = stores;

  async function signOut(): Promise<void> {
    const isLocal = currentEnvType === 'LOCAL';
    const staysKnown = !isLocal && biometryStore.isProtected;
    const forgotten = resetUserInfo({ isForGood: isLocal });
    // Whether the page ends well, or opens at all: a browser that has not forgotten does so at the next sign-in.
    if (!staysKnown && !isLocal) void openLogoutPage(stores);
    await forgotten;
    if (!staysKnown) reset();
  }

  function onDisconnectClick(): Promise<void> {
    void sendTags(TagCoType.CLIC, click, page);
    return signOut();
  }

  return { onDisconnectClick, signOut };
}
