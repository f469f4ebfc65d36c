import { useState } from 'react';

import { useStores } from '@/core/stores';
import { removeSpaces } from '@/core/utils/texts';
import { esim } from '@/platform/esim';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { canInstallInApplication, setUpRequestOf } from './rules';
import { t } from './wording.fr';

const failures: Record<string, string> = {
  0: "Feature pas disponible sur l'OS",
  1: "L'appareil ne prend pas en charge un plan cellulaire",
  2: "Erreur lors de l'ajout du plan cellulaire",
};

/** Only the error's code is kept: the system's own message may quote the activation code. */
function describeFailure(error: unknown): Error {
  const code = String((error as { code?: string | number } | null)?.code);
  return new Error(`${failures[code] ?? 'Erreur inconnue'} => Error Code : ${code}`);
}

/** What can be done with the current line's eSIM. */
export function useEsim() {
  const { kaleon, myLinesStore } = useStores();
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
    const request = isAble && setUpRequestOf(myLinesStore.currentSimListItem);
    if (!request) {
      void goToEsimWebview();
      return { success: false };
    }
    setLoading(true);
    const success = await esim.setUp(request).catch(fail);
    setLoading(false);
    return { success };
  }

  return { goToEsimWebview, handleEsim, loading };
}
