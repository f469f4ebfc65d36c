import { Button, Icon, IconName, Modal, ModalBody, ModalFooter } from '@/design/app';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { t } from '../wording.fr';
import { useRecordCheck } from './useRecordCheck';

const texts = 'modules.myAccount.changeContactDetails.modal';

const page = {
  page: 'Confirmation_verification_coordonnees',
  pageCategorie: 'Confirmation',
  parcours: 'Mon_compte',
  univers: 'Mon_compte',
};

interface ChangeContactDetailsModalProps {
  openModal: boolean;
  /** True when it was dismissed, false when its button was pressed. */
  closeModal: (isDismissed: boolean) => void;
}

/** Confirms the check of the details in a modal, for a host that has no toast for it. */
export function ChangeContactDetailsModal({ openModal, closeModal }: ChangeContactDetailsModalProps) {
  const recordCheck = useRecordCheck();
  usePageTag(openModal ? page : undefined, 'focus');

  function confirm() {
    closeModal(false);
    recordCheck();
  }

  return (
    <Modal active={openModal} title={t(`${texts}.title`)} onClose={() => closeModal(true)}>
      <ModalBody>
        <Icon name={IconName.CHECK_CIRCLE} size="medium" color="MAIN" align="ALIGNED_CENTER" />
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={confirm}>
          {t(`${texts}.cta`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
