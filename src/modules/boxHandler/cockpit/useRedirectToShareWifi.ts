import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';

import { isBoxExpected } from '../reach';
import { openBoxManager } from '../remote/useIHM';
import { boxFeaturesCta } from '../types';
import { useBoxEntries } from './useBoxEntries';
import { t } from './wording.fr';

/** Carries out a wish to share the Wi-Fi, once the remote sign-in is over. For an observer. */
export function useRedirectToShareWifi(): void {
  const stores = useStores();
  const { boxLoginStore: login } = stores;
  const { sendTagAndGoToWebview } = useBoxEntries();
  const isDue =
    login.redirectToWebView === boxFeaturesCta.SHARE_WIFI && !login.state && !login.isIdentityFederationError;

  const share = useEffectEvent(() => {
    const isReachable = isBoxExpected(stores);
    login.update({ redirectToWebView: '', isIdentityFederationError: !isReachable });
    if (isReachable)
      void sendTagAndGoToWebview('veskWifiWebview', t('modules.boxHandler.newScreen.entries.share.title'));
    else openBoxManager();
  });

  useEffect(() => {
    if (isDue) share();
  }, [isDue]);
}
