import { IconName } from '@/design/app';

import { t } from '../wording.fr';
import { PageRow } from './PageRow';

export function ShopVisitInterstitial() {
  return (
    <PageRow
      iconName={IconName.SHOPPING_BAG}
      label={t('modules.interstitial.btnOnlineStore')}
      onClick={() => {}}
    />
  );
}
