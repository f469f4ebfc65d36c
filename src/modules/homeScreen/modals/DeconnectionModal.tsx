import { Button, Modal, ModalBody, ModalFooter } from '@/design/app';
import { useDeconnection } from '@/screenHelpers/session/useDeconnection';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import type { HomeModalProps } from './HomeModalProps';
import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.deconnectionModal';

/** Asks before signing the customer out. */
export function DeconnectionModal({ isOpen, handleClose }: HomeModalProps) {
  const { onDisconnectClick } = useDeconnection();
  const { localizedValue } = useLocalizedValue();

  function signOut() {
    handleClose();
    void onDisconnectClick();
  }

  return (
    <Modal active={isOpen} title={t(`${texts}.title`)} onClose={handleClose}>
      <ModalBody>{localizedValue(`${texts}.description`)}</ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={signOut}>
          {t(`${texts}.firstButton`)}
        </Button>
        <Button variant="SECONDARY" onClick={handleClose}>
          {t(`${texts}.secondButton`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
