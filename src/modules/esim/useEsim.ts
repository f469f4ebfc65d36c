import { useState } from 'react';

import { useStores } from '@/core/stores';
import { removeSpaces } from '@/core/utils/texts';
import { esim } from '@/platform/esim';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { describeFailure, installProfile } from './installProfile';
import { canInstallInApplication, setUpRequestOf } from './rules';
import { t } from './wording.fr';

/** What can be done with the current line's eSIM. */
export function useEsim() {
  const stores = useStores();
  const { kaleon, myLinesStore } = stores;
  const openPage = useWebView();
  const [loading, setLoading] = useState(false);

  /** Opens the operator's page, which shows the profile's QR code. */
  const goToEsimWebview = (): Promise<void> =>
    openPage({
      params: {
        title: t('modules.myLines.offer.eSIM.boxContent.webviewTitle'),
        uriKey: 'eSim',
        uriParams: {
          iccid: myLinesStore.currentIccid ?? '',
          msisdn: removeSpaces(myLinesStore.currentContract.phoneNumber),
        },
      },
    });

  function fail(error: unknown): false {
    kaleon.traceError(describeFailure(error), 'useEsim');
    return false;
  }

  /** Puts the profile on this phone; where that can't be tried, opens the page instead. Never rejects. */
  async function handleEsim(): Promise<{ success: boolean }> {
    const isAble = canInstallInApplication() && (await esim.isSupported().catch(fail));
    const { currentSimListItem, rawContract } = myLinesStore;
    const request = isAble && setUpRequestOf(currentSimListItem);
    if (!request || !rawContract) {
      void goToEsimWebview();
      return { success: false };
    }
    setLoading(true);
    const success = await installProfile(stores, rawContract, request);
    setLoading(false);
    return { success };
  }

  return { goToEsimWebview, handleEsim, loading };
}
