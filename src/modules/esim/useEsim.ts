import { useStores } from '@/core/stores';
import { removeSpaces } from '@/core/utils/texts';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from './wording.fr';

/** What can be done with the current line's eSIM. */
export function useEsim() {
  const { myLinesStore } = useStores();
  const openPage = useWebView();
  return {
    /** Opens the operator's page, which shows the profile's QR code. */
    goToEsimWebview: (): Promise<void> =>
      openPage({
        params: {
          title: t('modules.myLines.offer.eSIM.boxContent.webviewTitle'),
          uriKey: 'eSim',
          uriParams: {
            iccid: myLinesStore.currentIccid ?? '',
            msisdn: removeSpaces(myLinesStore.currentContract.phoneNumber),
          },
        },
      }),
  };
}
