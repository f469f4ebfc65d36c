/*
 * Draws a card for each entry of the about-us table and runs the action that the entry names. The
 * table gives the id, icon and texts, while the `actions` object below gives the behaviour, so an
 * `actionType` added to the table needs a key of the same name here. Presses go through `attempt`.
 */
import { Screen } from '@/components/screen/Screen';
import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import { isIOS } from '@/core/utils/device';
import { getEloquantParams } from '@/core/utils/survey';
import { useRatingApp } from '@/modules/homeScreen';
import { links } from '@/platform/links';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { LinkCard } from '../components/Card';
import { useAttempt } from '../useAttempt';
import { t } from '../wording.fr';
import { aboutUsCardsData } from './cards';

export function AboutUsScreen() {
  const { authStore, configStore } = useStores();
  const { ratingDirection } = useRatingApp();
  const openPage = useWebView();
  const attempt = useAttempt();

  // The pressed card's label is passed to whichever action is looked up; `report` uses it as the
  // page title, `devStore` takes no argument.
  const actions = {
    async report(title: string) {
      // Awaited first because the page needs these parameters; if this rejects, no page opens.
      const uriParams = await getEloquantParams(authStore.idPerson, configStore.connexionState);
      await openPage({ params: { uriKey: 'report', uriParams, title, noExtra: true } });
    },
    devStore: () =>
      links.open(getUrl({ key: isIOS ? 'valmorinDevStoreIos' : 'valmorinDevStoreAndroid' }).url),
    rateApp: ratingDirection,
  };

  return (
    <Screen title={t('modules.myAccount.aboutUs')} backTestID="aboutUs" scroll={{ id: 'aboutUsScrollView' }}>
      {aboutUsCardsData().map(({ id, actionType, ...card }) => (
        <LinkCard
          key={id}
          testId={id}
          {...card}
          onClick={() => attempt(() => actions[actionType](card.label))}
        />
      ))}
    </Screen>
  );
}
