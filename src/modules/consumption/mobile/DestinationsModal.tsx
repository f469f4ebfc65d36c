import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Button, ButtonVariant, Modal, ModalBody, ModalFooter, Text } from '@/design/app';

import { t } from '../wording.fr';

interface DestinationsModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Where the current line's data may be used abroad. */
export const DestinationsModal = observer(function DestinationsModal({
  isOpen,
  onClose,
}: DestinationsModalProps) {
  const { mainCounterData } = useStores().consumptionStore.contract;
  return (
    <Modal active={isOpen} onClose={onClose} title={t('modules.consumption.destinationsModal.title')}>
      <ModalBody>
        <Text>{mainCounterData?.roamingDestinations}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant={ButtonVariant.PRIMARY} onClick={onClose}>
          {t('modules.consumption.destinationsModal.button')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
