import { IconName } from '@/design/app';

import { useSitePage } from '../helpers/useSitePage';
import { t } from '../wording.fr';
import { PageRow } from './PageRow';

export function ShopVisitInterstitial() {
  const openPage = useSitePage();
  const label = t('modules.interstitial.btnOnlineStore');
  const discoverOffers = () =>
    openPage(
      { uriKey: 'onlineStore', title: t('common.storeOnline') },
      { categorieclic: 'Visite_boutique_non_connecte', label },
    );
  return <PageRow iconName={IconName.SHOPPING_BAG} label={label} onClick={discoverOffers} />;
}
