/*
 * Shows a modal whose button opens the application's page in the system settings; whether it is
 * open is up to the parent.
 */
import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { settings } from '@/platform/settings';

import { t } from '../../wording.fr';

const texts = 'modules.uberization.modalOsSettings';

/** Leads to the system's settings, where alone a refused calendar can be allowed. */
export function ModalOsSettings({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { kaleon } = useStores();

  function openSettings() {
    // Closed without waiting for the settings, so the modal does not stay open if they fail to
    // open. Such a failure is traced, not shown.
    onClose();
    settings.openApplicationPage().catch((error: unknown) => kaleon.traceError(error, 'ModalOsSettings'));
  }

  return (
    <Modal active={isOpen} title={t(`${texts}.title`)} onClose={onClose}>
      <ModalBody>
        <Text>{t(`${texts}.content`)}</Text>
      </ModalBody>
      <ModalFooter>
        <Button onClick={openSettings}>{t(`${texts}.cta`)}</Button>
      </ModalFooter>
    </Modal>
  );
}
