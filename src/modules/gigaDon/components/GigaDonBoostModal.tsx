import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, Text } from '@/design/app';

import { t } from '../wording.fr';

const texts = 'modules.gigaDon.gigaGiftBoostModal';

/** Announces a campaign's boost, on arrival only. */
export const GigaDonBoostModal = observer(function GigaDonBoostModal({ onGive }: { onGive: () => void }) {
  const { hasVolumeToBoost, isBoostWithPossibleDon } = useStores().gigaDonStore;
  const [isOpen, setOpen] = useState(hasVolumeToBoost);
  const kind = isBoostWithPossibleDon ? 'possibleDonation' : 'ongoingDonation';
  const close = () => setOpen(false);

  function give() {
    close();
    onGive();
  }

  return (
    <Modal active={isOpen} title={t(`${texts}.title`)} onClose={close}>
      <ModalBody>
        <Text>{t(`${texts}.description.${kind}`)}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" disabled={!isOpen} onClick={give}>
          {t(`${texts}.cta.${kind}`)}
        </Button>
        <Button variant="SECONDARY" onClick={close}>
          {t('common.close')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
