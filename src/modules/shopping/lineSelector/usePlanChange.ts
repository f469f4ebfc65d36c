/*
 * Chooses, for a given contract, between the application's migration screen and a web page.
 */
import { useStores } from '@/core/stores';
import { is4Gor5GKey } from '@/core/utils/lineTypes';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

/**
 * Returns the function that begins a line's change of plan: in the application where it can, else on the operator's
 * site.
 */
export function usePlanChange(): (contractId: string) => void {
  const { myLinesStore } = useStores();
  const { isMobileMigrationEnabled } = useFlag('ENABLE_MOBILE_MIGRATION');
  const openPage = useWebView();

  return (contractId) => {
    // Looked up at the time of the call, so the answer follows the store's current lines.
    const isKey = is4Gor5GKey(myLinesStore.getRawContractFromContractId(contractId));
    // A 4G or 5G key goes to the web page whatever the flag says; another line goes there only
    // when the flag is off.
    if (!isKey && isMobileMigrationEnabled) {
      navigate(RootScreens.MOBILE_MIGRATION_SCREEN, { contractId, fromPath: 'HomeShopScreen' });
      return;
    }
    const title = t('modules.consumption.btnCTAAdaptPackage');
    const uriKey = isKey ? 'changePackageKey4Gor5G' : 'changePackageMobile';
    void openPage({ params: { title, uriKey, uriParams: { id: contractId } } });
  };
}
