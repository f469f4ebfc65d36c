/*
 * Decides whether the customer sees a notice about versions, and carries out its two actions. The
 * notice is computed from the current line and the remote configuration, then withheld once the
 * flag in homeStore is false. Following it sends a click tag and opens the address in the way that
 * suits the notice and the phone; closing it sends another tag and lowers the flag.
 */
import { runInAction } from 'mobx';
import { useMemo } from 'react';

import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { useExternalLink } from '@/screenHelpers/webPages/useExternalLink';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useWebView } from '@/screenHelpers/webPages/useWebView';
import { homePage as pageParams } from '@/core/tags/homePage';

import { createNotifForUpadate } from '../createNotifForUpadate';
import type { VersionNotice } from '../createNotifForUpadate';
import { t } from '../wording.fr';

/**
 * Needs a current line and both application versions. If either version is missing there is no
 * notice at all, not even the one about an old phone.
 */
function useNotice(): VersionNotice | undefined {
  const { distantConfigStore, lineSelectoreStore } = useStores();
  const contractId = lineSelectoreStore.currentContract?.id;
  // Versions that arrive later wait for the next line or start: no card appears under the customer's finger.
  return useMemo(() => {
    const { versionConfig } = distantConfigStore;
    if (!contractId || !versionConfig?.majVersionApp || !versionConfig.minVersionApp) return undefined;
    return createNotifForUpadate(contractId, versionConfig);
  }, [contractId, distantConfigStore]);
}

/** The notice about versions, unless the customer closed it, and what can be done with it. */
export function useUpdateNotification() {
  const { homeStore, kaleon } = useStores();
  const { sendTags } = useTags();
  const openInBrowser = useExternalLink();
  const openPage = useWebView();
  const notice = useNotice();

  const sendClick = (actionclic: ActionClic, nomclic: string) =>
    void sendTags(TagCoType.CLIC, { actionclic, categorieclic: 'Home', nomclic }, pageParams);

  // An update goes to the store through links. A change of phone opens in the browser on iOS and
  // in the application's web page elsewhere.
  function open({ isToUpdateNotification, urlCta }: VersionNotice): Promise<void> {
    if (isToUpdateNotification) return links.open(urlCta);
    if (device.os() === 'ios') return openInBrowser(urlCta);
    return openPage({
      params: { uri: urlCta, title: t('common.updateAppNotification.webviewTitle') },
      pageParams,
    });
  }

  return {
    notice: homeStore.needDisplayUpdateNotification ? notice : undefined,
    // Takes the notice that was drawn, so the tag and the address match what the customer pressed.
    // A rejected opening is traced and shows nothing here.
    follow(shown: VersionNotice): void {
      const name = shown.isToUpdateNotification ? 'Mettre_a_jour_app' : 'Telephone_obsolete_changer_mobile';
      sendClick(ActionClic.REDIRECTION, name);
      open(shown).catch((error: unknown) => kaleon.traceError(error, 'UpdateNotification'));
    },
    // The flag isn't tied to a line: while it is false, a notice computed for another line stays
    // hidden too. runInAction is there because MobX expects observable state to change inside an
    // action.
    close(): void {
      sendClick(ActionClic.AFFICHAGE, 'Mettre_a_jour_app_fermer');
      runInAction(() => (homeStore.needDisplayUpdateNotification = false));
    },
  };
}
