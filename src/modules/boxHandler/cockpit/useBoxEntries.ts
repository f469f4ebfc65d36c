import { when } from 'mobx';

import type { UriKey } from '@/core/config/tables/uri';
import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { BOX_ROUTES } from '../api/addresses';
import { wifiStatusOf } from '../reach';
import { lendSession } from '../remote/pageSession';
import { t } from './wording.fr';

const pageParams = {
  page: 'Home_Gestion_kubo',
  pageCategorie: 'Home',
  parcours: 'Gestion_Kubo',
  univers: 'Offre',
};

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
    const { boxLoginStore, signOuts, webviewStore } = stores;
    const isLasting = signOuts.watch();
    tagEntry('Interface_Kubo_web');
    const takeBack = await lendSession(stores);
    // A session that can't be renewed may have brought up the sign-in page meanwhile.
    if (!isLasting() || boxLoginStore.state) return takeBack();
    const site = BOX_ROUTES.WEB_URL(boxLoginStore.webUrl);
    webviewStore.setBoxAddress(site);
    await openPage({ params: { title, uri: site + (key ? getUrl({ key }).url : '') }, pageParams });
    // Closed, or replaced by another page.
    when(() => !webviewStore.params.uri.startsWith(site), takeBack);
  }

  return { sendTagAndGoToWebview, tagCustomize: () => tagEntry('Modifier_mdp_wifi') };
}
