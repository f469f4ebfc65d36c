import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Tab, TabList, Tabs } from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';

import { getWifiGuestInfo } from '../api/guestWifi';
import { getWireless } from '../api/wireless';
import { useApiCall } from '../hooks/useApiCall';
import type { WifiBand } from '../wifiBands';
import { ShareModal } from './ShareModal';
import type { SharingProps } from './ShareModal';
import { accessOf } from './sharing';
import { t } from './wording.fr';

const openingPage = {
  page: 'Partage_wifi_confirmation',
  pageCategorie: 'Confirmation',
  parcours: 'Homepage',
  univers: 'Homepage',
};

/** Shares the main network. */
export const WifiModal = observer(function WifiModal({ openModal, onClose }: SharingProps) {
  const { bands, wifiUnified } = useStores().wirelessStore;
  const call = useApiCall(getWireless);
  const [chosenBand, setChosenBand] = useState<WifiBand>();
  const selected = bands.find(({ band }) => band === chosenBand) ?? bands[0];

  const { sendTags } = useTags();
  const tagOpening = useEffectEvent(() => void sendTags(TagCoType.PAGE, openingPage));
  useEffect(() => {
    if (openModal) tagOpening();
  }, [openModal]);

  return (
    <ShareModal {...{ openModal, onClose, call }} title={t('modules.boxHandler.shareWifi')} access={selected}>
      {wifiUnified && (
        <Tabs>
          <TabList>
            {bands.map(({ band }) => (
              <Tab
                key={band}
                label={band}
                active={band === selected?.band}
                onClick={() => setChosenBand(band)}
              />
            ))}
          </TabList>
        </Tabs>
      )}
    </ShareModal>
  );
});

export const WifiGuestModal = observer(function WifiGuestModal(props: SharingProps) {
  const { wifiGuestData } = useStores().wirelessStore;
  const call = useApiCall(getWifiGuestInfo);
  const access = wifiGuestData.id ? accessOf(wifiGuestData) : undefined;
  return <ShareModal {...props} title={t('modules.boxHandler.shareGuestWifi')} call={call} access={access} />;
});
