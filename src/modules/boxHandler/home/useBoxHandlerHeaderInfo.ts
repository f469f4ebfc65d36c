import { useStores } from '@/core/stores';
import { IconColor, IconName, TagVariant } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { isActive, toInteger } from '../hosts';
import { t } from './wording.fr';

export enum CARD_TYPE {
  DECODEUR = 'DECODEUR',
  WIFI = 'WIFI',
}

export interface CardInfos {
  iconColor: IconColor;
  iconName: string;
  tagTitle: string;
  tagVariant: keyof typeof TagVariant;
  hideTag?: boolean;
}

const texts = 'modules.boxHandler.newScreen';

const getTvCardInfos = (connected: boolean): CardInfos => ({
  iconColor: connected ? IconColor.SUCCESS : IconColor.ERROR,
  iconName: connected ? IconName.CHECK_CIRCLE : IconName.EXCLAMATION_CIRCLE,
  tagTitle: t(`${texts}.isConnected.${connected ? 'connected' : 'disconnected'}`),
  tagVariant: connected ? TagVariant.SUCCESS : TagVariant.ERROR,
});

const getBoxCardInfos = (connected: boolean): CardInfos => ({
  ...getTvCardInfos(connected),
  iconColor: IconColor.MAIN,
  hideTag: true,
});

function helpPageOf(type: CARD_TYPE, connected: boolean) {
  if (type === CARD_TYPE.WIFI)
    return { uriKey: 'troubleShootingWifi', title: t(`${texts}.card.titleBox`) } as const;
  return connected
    ? ({ uriKey: 'tvFeatures', title: t(`${texts}.card.titleTvConnected`) } as const)
    : ({ uriKey: 'depanningInstallation', title: t(`${texts}.card.titleTvDisconnected`) } as const);
}

/** What the cards of the box's home show and open. For an observer. */
export function useBoxHandlerHeaderInfo() {
  const { dataStore } = useStores();
  const openPage = useWebView();
  return {
    connectedDevicesLength: dataStore.hostsList.filter(
      (host) => isActive(host) && toInteger(host.lastseen) === 0,
    ).length,
    hasDecodeurTv: dataStore.stbList.length > 0,
    isConnectedToBox: dataStore.isBoxAccessible,
    getBoxCardInfos,
    getTvCardInfos,
    handleGoToWebview: (type: CARD_TYPE, connected: boolean) =>
      void openPage({ params: helpPageOf(type, connected) }),
  };
}
