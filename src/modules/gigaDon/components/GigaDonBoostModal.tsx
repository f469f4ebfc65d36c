import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, Text } from '@/design/app';

import { useGive } from '../useDonGigaMutation';
import { t } from '../wording.fr';

const texts = 'modules.gigaDon.gigaGiftBoostModal';

interface BoostModalProps {
  /** The developers' tools open it themselves, whether there is a boost or not. */
  isOpenDevModal?: boolean;
  onCloseDevModal?: () => void;
}

/** Announces a campaign's boost, on arrival only, and not while it may have been given already. */
export const GigaDonBoostModal = observer(function GigaDonBoostModal({
  isOpenDevModal,
  onCloseDevModal,
}: BoostModalProps) {
  const { hasVolumeToBoost, isBoostWithPossibleDon, sending } = useStores().gigaDonStore;
  const give = useGive();
  const [isOpen, setOpen] = useState(
    hasVolumeToBoost &&
      !sending.isBusy &&
      !sending.isChecking &&
      !sending.mayStand &&
      isOpenDevModal === undefined,
  );
  const isShown = isOpen || !!isOpenDevModal;
  const kind = isBoostWithPossibleDon ? 'possibleDonation' : 'ongoingDonation';

  function close() {
    setOpen(false);
    onCloseDevModal?.();
  }

  function closeAndGive() {
    close();
    give();
  }

  return (
    <Modal active={isShown} title={t(`${texts}.title`)} onClose={close}>
      <ModalBody>
        <Text>{t(`${texts}.description.${kind}`)}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" disabled={!isShown} onClick={closeAndGive}>
          {t(`${texts}.cta.${kind}`)}
        </Button>
        <Button variant="SECONDARY" onClick={close}>
          {t('common.close')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
