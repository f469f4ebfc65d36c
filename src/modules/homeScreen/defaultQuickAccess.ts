import { getFeatureFlag } from '@/core/config/appConfig';
import { flag } from '@/core/config/tables/flag';
import type { UriKey } from '@/core/config/tables/uri';
import { ContractType, DraggableList, OpenURL } from '@/core/enums';
import { isIOS, isQtvAvalaible } from '@/core/utils/device';
import { openQtvApp } from '@/core/utils/openQtvApp';
import { IconName } from '@/design/icons/iconNames';
import { TesseraColor } from '@/design/theme';
import { RootScreens } from '@/navigation/routeNames';

import type { QuickAccessEntry, Redirection } from './quickAccess';
import { t } from './wording.fr';

/** Pages are titled like the shortcuts that lead to them. */
type Lead = (title: string) => Redirection;

const toScreen =
  (uriKey: string): Lead =>
  () => ({ openUrl: OpenURL.NAVIGATE, nativeRoute: { uriKey } });

const toPage =
  (uriKey: UriKey): Lead =>
  (title) => ({ openUrl: OpenURL.WEBVIEW, urlParams: { title, uriKey } });

/** A page of the customer area that is about no line in particular. */
const toPageOfLines =
  (uriKey: UriKey): Lead =>
  (title) => ({ openUrl: OpenURL.WEBVIEW, urlParams: { title, uriKey, uriParams: { id: '' } } });

const toStore =
  (android: UriKey, ios: UriKey): Lead =>
  (title) => ({ openUrl: OpenURL.OUTSIDE, urlParams: { title, uriKey: isIOS ? ios : android } });

const toApplication =
  (uri: string): Lead =>
  (title) => ({ openUrl: OpenURL.DEEPLINK, urlParams: { title, uri } });

const toOrderScreen = toScreen(RootScreens.ORDER_TRACKING_SCREEN);

const toOrderPage: Lead = (title) => ({
  ...toPage('myOrders')(title),
  optional: { ...toOrderScreen(title), toggleName: flag.ENABLE_ORDER_TRACKING },
});

function shortcut(
  key: number,
  contractType: ContractType,
  iconName: IconName,
  tag: string,
  title: string,
  lead: Lead,
): QuickAccessEntry {
  const icon = {
    color: TesseraColor.INFO,
    iconName,
    tag: { name: `Encart_Raccourcis_${tag}` },
    title,
  };
  return { key, contractType, icon, redirection: lead(title) };
}

/** The TV application itself if the phone has it, else where to get it. */
async function tvShortcut(): Promise<QuickAccessEntry> {
  const { canOpen, uri } = await openQtvApp();
  const lead = canOpen ? toApplication(uri) : toStore('qtvAndroid', 'qtvIos');
  return shortcut(3, ContractType.BOTH, IconName.QTV, 'Application_Q.TV', t('common.appQTV'), lead);
}

/** Every shortcut that there is. Customers' lists name them by their keys, so a key never changes. */
export async function defaultQuickAccess(): Promise<QuickAccessEntry[]> {
  const { BOTH, BOX, MOBILE } = ContractType;
  const toOrders = getFeatureFlag('order-tracking') ? toOrderScreen : toOrderPage;
  const toVoicemail = toStore('vocalAppAndroid', 'vocalAppIos');
  return [
    shortcut(0, BOTH, IconName.PARCEL, 'Commandes', t('common.order'), toOrders),
    shortcut(
      1,
      MOBILE,
      IconName.SAMPLES,
      'Options_mobile',
      t('common.mobileOptions'),
      toPageOfLines('mobileOptions'),
    ),
    { key: 2, contractType: BOTH, type: DraggableList.SEPARATOR },
    ...(isQtvAvalaible() ? [await tvShortcut()] : []),
    shortcut(4, MOBILE, IconName.FILE_LIST, 'Mode_d_emploi', t('common.notice'), toPage('notice')),
    shortcut(5, BOTH, IconName.STORE, 'Magasin', t('common.store'), toPage('store')),
    shortcut(6, BOX, IconName.VOICEMAIL, 'Messagerie_Vocale', t('common.vocalMessage'), toVoicemail),
    shortcut(7, BOX, IconName.SAMPLES, 'Options_Box', t('common.boxOptions'), toPageOfLines('faiOptions')),
    shortcut(8, BOX, IconName.ENVELOPE, 'Mail_Box', t('common.boxMail'), toPage('kuboMail')),
    shortcut(
      9,
      MOBILE,
      IconName.NETWORK,
      'Gestion_Reseau_Mobile',
      t('common.networkTest'),
      toScreen('MobileNetwork'),
    ),
  ];
}
