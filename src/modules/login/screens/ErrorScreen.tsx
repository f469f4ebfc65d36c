import { useEffect } from 'react';

import { MessageLayout } from '@/components/layout/MessageLayout';
import { castUriType, getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import { isAndroid } from '@/core/utils/device';
import { Button, Text } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { links } from '@/platform/links';

import { t } from '../wording.fr';

const testId = 'buttonGoBack';

/** The phone has no browser to sign in with: the customer can install one. */
export function ErrorScreen() {
  const { appFlowStore, kaleon } = useStores();

  useEffect(() => {
    // The next failure must be heard of again.
    appFlowStore.isInappbrowserError = false;
  }, [appFlowStore]);

  async function handleDownloadNewNavigator() {
    const { url } = getUrl({ key: castUriType(isAndroid ? 'storeAndroid' : 'storeIos') });
    try {
      if (await links.canOpen(url)) await links.open(url);
    } catch (error) {
      kaleon.traceError(error, "Impossible d'ouvrir les stores");
    }
  }

  return (
    <MessageLayout
      title={t('modules.interstitial.inappbrowserError.title')}
      titleLevel="FOUR"
      buttons={
        <>
          <Button variant="PRIMARY" testId={testId} onClick={() => void handleDownloadNewNavigator()}>
            {t('modules.interstitial.inappbrowserError.buttonInstallNewNavigator')}
          </Button>
          <Button variant="SECONDARY" testId={testId} onClick={goBack}>
            {t('modules.interstitial.inappbrowserError.buttonGoBack')}
          </Button>
        </>
      }
    >
      <Text level="ONE" typo="has-text-centered">
        {t('modules.interstitial.inappbrowserError.subtitle')}
      </Text>
    </MessageLayout>
  );
}
