import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { cookies } from '@/platform/cookies';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { BOX_ROUTES } from '../api/addresses';
import { refreshSession } from '../api/remoteSession';
import { wifiStatusOf } from '../reach';
import { t } from './wording.fr';

const pageParams = {
  page: 'Home_Gestion_kubo',
  pageCategorie: 'Home',
  parcours: 'Gestion_Kubo',
  univers: 'Offre',
};

/** Gives the web view the session that the application holds: the remote one, or else the one at home. */
async function lendSession(stores: RootStore): Promise<void> {
  const { boxLoginStore: login } = stores;
  if (login.identityFederationToken && (login.isJWTExpiredOrNull() || login.shouldRefreshSession)) {
    await refreshSession(stores);
  }
  const [, name, value = ''] = /^([^=]+)=([^;]*)/.exec(login.cookie) ?? [];
  if (login.jsonWebToken) {
    await cookies.set(login.webUrl, {
      name: 'X-HALVANE-Authorization',
      value: login.jsonWebToken,
      path: '/',
    });
  } else if (name) {
    await cookies.set(BOX_ROUTES.WEB_URL(), { name, value, path: '/' });
  }
}

/** Opens the pages of the box's own web interface, and tags the ways to its settings. For an observer. */
export function useBoxEntries() {
  const stores = useStores();
  const openPage = useWebView();
  const tagClick = useClickTag({
    ...pageParams,
    pageVariante: `[gestionKuboStatutWifi=${wifiStatusOf(stores)}]`,
  });

  const tagEntry = (nomclic: string) => tagClick({ categorieclic: 'Gestion_Kubo', nomclic });

  async function sendTagAndGoToWebview(key?: UriKey, title = t('modules.boxHandler.myKuboInterface')) {
    const { boxLoginStore, kaleon, signOuts, webviewStore } = stores;
    const isLasting = signOuts.watch();
    tagEntry('Interface_Kubo_web');
    await lendSession(stores).catch((error: unknown) => kaleon.traceError(error, 'useBoxEntries'));
    // A session that can't be renewed may have brought up the sign-in page meanwhile.
    if (!isLasting() || boxLoginStore.state) return;
    const site = BOX_ROUTES.WEB_URL(boxLoginStore.webUrl);
    webviewStore.setBoxAddress(site);
    await openPage({ params: { title, uri: site + (key ? getUrl({ key }).url : '') }, pageParams });
  }

  return { sendTagAndGoToWebview, tagCustomize: () => tagEntry('Modifier_mdp_wifi') };
}
