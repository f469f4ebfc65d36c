import { biometryMode } from '@/core/enums';
import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import type { SendTags } from '@/core/tags/createTagSender';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { useTags } from '@/screenHelpers/tags/useTags';

function kindOf({ appFlowStore, biometryStore }: RootStore): string {
  if (appFlowStore.userState === userState.firstLaunch) return 'firstConnexion';
  if (appFlowStore.userState === userState.connected) return 'automaticConnection';
  return biometryStore.hasDataInKeychain ? 'disconnectedUser' : 'switchUserConnexion';
}

async function methodOf({ biometryStore }: RootStore, useKeychain: boolean): Promise<string> {
  if (!useKeychain || !biometryStore.isRtkStrong) return 'Classic';
  const { biometryType } = await biometryStore.biometryAvailableType();
  return biometryType === biometryMode.FACEID ? 'FaceID' : 'TouchID';
}

async function report(stores: RootStore, sendTags: SendTags, useKeychain: boolean): Promise<void> {
  const kind = kindOf(stores);
  if (kind === 'automaticConnection') return;
  const method = await methodOf(stores, useKeychain);
  await sendTags(TagCoType.CLIC, {
    actionclic: ActionClic.REDIRECTION,
    categorieclic: 'Authentification',
    nomclic: `Connexion_reussie_${kind}_${method}`,
  });
}

/** Reports that somebody signed in, unless the application did it for them. */
export function useSignInTag(): (useKeychain: boolean, useLoginPwd: boolean) => void {
  const stores = useStores();
  const { sendTags } = useTags();
  return (useKeychain, useLoginPwd) => {
    if (!useKeychain && !useLoginPwd) return;
    report(stores, sendTags, useKeychain).catch((error: unknown) =>
      stores.kaleon.traceError(error, 'useSignInTag'),
    );
  };
}
