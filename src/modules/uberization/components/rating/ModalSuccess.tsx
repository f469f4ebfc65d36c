/*
 * Thanks the user for a rating and leads back to the home screen. The parent decides whether the
 * modal is open; the modal itself holds only the state of leaving.
 */
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, Text } from '@/design/app';

import { goHome } from '../../goHome';
import { t } from '../../wording.fr';

const texts = 'modules.uberization.notation.form.success';

export function ModalSuccess({ openModal, closeModal }: { openModal: boolean; closeModal: () => void }) {
  const { notificationsStore } = useStores();
  const [isLeaving, setLeaving] = useState(false);

  /** The home screen is not to ask for the rating again. */
  async function redirectToHome() {
    setLeaving(true);
    // Awaited before going home, so that screen starts from fresh notifications; meanwhile the
    // button shows that it is loading.
    await notificationsStore.fetchFreshNotifications();
    closeModal();
    setLeaving(false);
    goHome();
  }

  return (
    <Modal active={openModal} title={t(`${texts}.title`)} onClose={closeModal}>
      <ModalBody>
        <Text>{t(`${texts}.content`)}</Text>
      </ModalBody>
      <ModalFooter>
        <Button loading={isLeaving} onClick={() => void redirectToHome()}>
          {t(`${texts}.cta`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
