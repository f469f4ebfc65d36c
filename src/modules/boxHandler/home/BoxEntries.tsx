import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { BoxHandle } from '@/components/layout/BoxHandle';
import type { UriKey } from '@/core/config/tables/uri';
import { useStores } from '@/core/stores';
import { isBox } from '@/core/utils/lineTypes';
import { IconName } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { useBoxEntries } from '../cockpit/useBoxEntries';
import { t } from './wording.fr';

interface Entry {
  name: string;
  iconName: string;
  /** Without it, the start page of the box. */
  url?: UriKey;
  /** The page is the operator's, and not the box's. */
  isOfOperator?: boolean;
  /** The key of the page's title, where it isn't the entry's own. */
  pageTitle?: string;
}

const listObjects: Entry[] = [
  { name: 'share', iconName: IconName.SCAN_QR, url: 'veskWifiWebview' },
  { name: 'customize', iconName: IconName.WIFI, url: 'veskWirelessWebview' },
  {
    name: 'schedule',
    iconName: IconName.PAUSE,
    url: 'veskWebview',
    pageTitle: 'modules.boxHandler.manageMyKubo.accessControl',
  },
  { name: 'activate', iconName: IconName.LOCK_CHECK_CIRCLE, url: 'boxEntryActivate', isOfOperator: true },
  { name: 'accessAdmin', iconName: IconName.COGS, pageTitle: 'modules.boxHandler.myKuboInterface' },
  {
    name: 'troubleShoot',
    iconName: IconName.QUESTION_CIRCLE,
    url: 'boxEntryTroubleShoot',
    isOfOperator: true,
  },
];

const textOf = ({ name }: Entry, part: string) => t(`modules.boxHandler.newScreen.entries.${name}.${part}`);

export const BoxEntries = observer(function BoxEntries() {
  const { lineSelectoreStore } = useStores();
  const { sendTagAndGoToWebview } = useBoxEntries();
  const openPage = useWebView();

  function open(entry: Entry) {
    const title = entry.pageTitle ? t(entry.pageTitle) : textOf(entry, 'title');
    if (!entry.isOfOperator) return sendTagAndGoToWebview(entry.url, title);
    // A link may have led here while a mobile line is the current one.
    const { currentContract, faiContractId } = lineSelectoreStore;
    const contractId = isBox(currentContract) ? currentContract?.id : faiContractId;
    return openPage({ params: { title, uriKey: entry.url, uriParams: { contractId } } });
  }

  return (
    <View>
      {listObjects.map((entry) => (
        <BoxHandle
          key={entry.name}
          icon={entry.iconName}
          title={textOf(entry, 'title')}
          description={textOf(entry, 'description')}
          onClick={() => void open(entry)}
        />
      ))}
    </View>
  );
});
