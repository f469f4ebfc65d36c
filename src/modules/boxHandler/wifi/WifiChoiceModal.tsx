import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, IconName, IconSize, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useTracking1590 } from '@/screenHelpers/tags/tagPlan';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { IconRow } from '../components/pieces';
import { isBoxReachable } from '../reach';
import { sharingPage } from './ShareModal';
import { WifiGuestModal, WifiModal } from './WifiModal';
import { t } from './wording.fr';

enum ctaClickParams {
  WIFI = 'wifi',
  GUEST_WIFI = 'guestWifi',
}

interface WifiChoiceModalProps {
  isShareWifiModalOpen: boolean;
  onClose: () => void;
}

/** Asks which network to share, and opens its dialog once the question has gone. Both dialogs read their network. */
export const WifiChoiceModal = observer(function WifiChoiceModal({
  isShareWifiModalOpen: isOpen,
  onClose,
}: WifiChoiceModalProps) {
  const stores = useStores();
  const { wifiGuestEnabledStatus: isGuestOn } = stores.wirelessStore;
  const { isWifiGuestEnabled } = useFlag('ENABLE_WIFI_GUEST');
  const pending = useRef<ctaClickParams>(undefined);
  const [shared, setShared] = useState<ctaClickParams>();
  const page = sharingPage('Choix_wifi_partage', `[wifiInviteActive=${isGuestOn ? 'oui' : 'non'}]`);
  usePageTag(isOpen ? page : undefined, 'focus');
  useTracking1590(isGuestOn, isOpen);

  function choose(network: ctaClickParams) {
    pending.current = network;
    onClose();
  }

  function openChosen() {
    const chosen = pending.current;
    pending.current = undefined;
    if (!chosen) return;
    if (isBoxReachable(stores) && stores.wirelessStore.bands.length > 0) setShared(chosen);
    else navigate(NavigationScreens.NoWifiError);
  }

  return (
    <>
      <WifiModal openModal={shared === ctaClickParams.WIFI} onClose={() => setShared(undefined)} />
      <WifiGuestModal openModal={shared === ctaClickParams.GUEST_WIFI} onClose={() => setShared(undefined)} />
      <Modal
        bottom
        active={isOpen}
        title={t('modules.boxHandler.shareWifiChoiceTitle')}
        onClose={onClose}
        onModalHide={openChosen}
      >
        <ModalBody>
          <IconRow icon={IconName.WIFI} size={IconSize.LARGE}>
            <Text>{t('modules.boxHandler.shareWifiChoiceDescription')}</Text>
          </IconRow>
        </ModalBody>
        <ModalFooter>
          <Button variant="PRIMARY" onClick={() => choose(ctaClickParams.WIFI)}>
            {t('modules.boxHandler.shareWifi')}
          </Button>
          {isGuestOn && isWifiGuestEnabled && !stores.dataStore.isZolv && (
            <Button variant="SECONDARY" onClick={() => choose(ctaClickParams.GUEST_WIFI)}>
              {t('modules.boxHandler.shareGuestWifi')}
            </Button>
          )}
        </ModalFooter>
      </Modal>
    </>
  );
});
