import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import { isAndroid } from '@/core/utils/device';
import { deviceOf } from '@/core/utils/lineTypes';
import { openQtvApp } from '@/core/utils/openQtvApp';
import { IconName } from '@/design/app';
import { applications } from '@/platform/applications';
import { links } from '@/platform/links';
import { deviceIcons } from '@/screenHelpers/lineSelector/looks';
import { useMailsRedirection } from '@/screenHelpers/webPages/useMailsRedirection';

import { boxFeaturesCta } from '../types';
import { useBoxHandler } from './useBoxHandler';
import { t } from './wording.fr';

export interface BoxFeature {
  cta: boxFeaturesCta;
  iconLeft: string;
  id: string;
  title: string;
}

const feature = (cta: boxFeaturesCta, iconLeft: string, id: string, text: string): BoxFeature => ({
  cta,
  iconLeft,
  id,
  title: t(`modules.myLinesNew.solvantaCockpit.boxFeatures.${text}`),
});

/** The TV application, or the page that offers it. */
async function openTelevision(): Promise<void> {
  const { canOpen, uri } = await openQtvApp();
  await (canOpen
    ? applications.openApp(uri)
    : links.open(getUrl({ key: isAndroid ? 'qtvAndroid' : 'qtvIos' }).url));
}

/** The entries of the cockpit's card about the box. For an observer. */
export function useBoxFeatures() {
  const { kaleon, lineSelectoreStore, myLinesStore } = useStores();
  const goToBoxHandler = useBoxHandler();
  const { handleMailsRedirection } = useMailsRedirection();
  const boxIcon = lineSelectoreStore.boxInfo.isZolv ? IconName.BOX_ZOLV : IconName.BOX;

  const actions: Record<boxFeaturesCta, () => Promise<void>> = {
    [boxFeaturesCta.HANDLE_BOX]: () => goToBoxHandler(),
    [boxFeaturesCta.SHARE_WIFI]: () => goToBoxHandler(boxFeaturesCta.SHARE_WIFI),
    [boxFeaturesCta.MAILS]: handleMailsRedirection,
    [boxFeaturesCta.OPEN_QTV]: () =>
      openTelevision().catch((error: unknown) => kaleon.traceError(error, 'Error opening QTV app:')),
  };

  return {
    boxFeaturesSection: [
      feature(boxFeaturesCta.HANDLE_BOX, boxIcon, 'handleMyKubo', 'firstSection'),
      feature(boxFeaturesCta.SHARE_WIFI, IconName.WIFI, 'shareWifi', 'secondSection'),
      feature(boxFeaturesCta.MAILS, IconName.ENVELOPE, 'openMails', 'thirdSection'),
      feature(boxFeaturesCta.OPEN_QTV, IconName.QTV, 'openQtv', 'fourthSection'),
    ],
    handleClick: (cta: boxFeaturesCta) => void actions[cta](),
    placeholder: deviceIcons[deviceOf(myLinesStore.equipment.typeLine)],
  };
}
