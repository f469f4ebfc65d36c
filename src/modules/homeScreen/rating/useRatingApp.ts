/*
 * Carries out what follows an answer to the rating question: the modal closes through the home
 * store, the click is reported, and the store's page or a survey may open. The rating components
 * take these actions from the hook, so pauses, tags and destinations stay together here.
 */
import { getConfigParameter } from '@/core/config/appConfig';
import { getUrl } from '@/core/config/urls';
import { RatingModalFrequency } from '@/core/enums';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { getEloquantParams } from '@/core/utils/survey';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { storeReview } from '@/platform/storeReview';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { ratingBoxClick } from './enums';
import { clickPage } from './pages';
import { t } from './wording.fr';

async function openStorePage(): Promise<void> {
  const appleId = getConfigParameter('apple_app_id');
  const androidPackage = getConfigParameter('google_package_name');
  // Both identifiers must be configured, whichever the system; without either of them nothing
  // opens.
  if (!appleId || !androidPackage) return;
  if (device.os() === 'ios') await links.open(getUrl({ key: 'reviewValmorinStoreIos' }).url);
  else await storeReview.openPage({ androidPackage, appleId });
}

/** What the answers to the question about the application do. */
export function useRatingApp() {
  const { authStore, configStore, homeStore, kaleon } = useStores();
  const { sendTags } = useTags();
  const openPage = useWebView();

  const sendTagClic = (actionclic: ActionClic, nomclic: string): void =>
    void sendTags(TagCoType.CLIC, { actionclic, categorieclic: 'Home', nomclic }, clickPage);

  // Failures end in a trace here, because the handler below drops the promise and would leave a
  // rejection uncaught.
  const ratingDirection = (): Promise<void> =>
    openStorePage().catch((error: unknown) =>
      kaleon.traceError(error, 'Error while trying to open rating modal'),
    );

  async function goToEloquent(): Promise<void> {
    // Awaited before the page opens, since its parameters include these.
    const uriParams = await getEloquantParams(authStore.idPerson, configStore.connexionState);
    const title = t('modules.myAccount.reportTitleWebView');
    await openPage({ params: { uriKey: 'report', uriParams, title, noExtra: true }, pageParams: clickPage });
  }

  return {
    goToEloquent,
    ratingDirection,
    sendTagClic,
    handleCloseOpenRatingModalWithTags(
      pause: RatingModalFrequency,
      name: string,
      next: ratingBoxClick,
    ): void {
      // Closing comes first, so the modal does not wait for the store or the survey. For LIKE with
      // 3 configured, the question would return after three months.
      homeStore.closeOpenRatingModal(pause);
      sendTagClic(ActionClic.REDIRECTION, name);
      void (next === ratingBoxClick.LINKING ? ratingDirection() : goToEloquent());
    },
    // Serves the neutral answer as well as the modal's own closing, and opens nothing afterwards.
    onCloseHandle(): void {
      homeStore.closeOpenRatingModal(RatingModalFrequency.CLOSE);
      sendTagClic(ActionClic.AFFICHAGE, 'Notation_app_fermer');
    },
  };
}
