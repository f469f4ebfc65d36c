/*
 * Renders a bottom modal with two paragraphs and two buttons, one that pays by card and one that
 * closes it. It holds no state: the parent opens it through isOpenModal and has to close it in
 * both callbacks. Its page tag follows the same flag.
 */
import { StyleSheet } from 'react-native';

import {
  Button,
  ButtonVariant,
  Modal,
  ModalBody,
  ModalFooter,
  SpacerSize,
  Text,
  TextLevels,
} from '@/design/app';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { t } from '../wording.fr';

interface DirectDebitBottomModalProps {
  isOpenModal: boolean;
  closeModal: () => void;
  /** Pays by card all the same. */
  buttonFn: () => void;
  /**
   * Already formatted as text by the caller, since it goes into the button's label unchanged.
   */
  amount: string;
}

const texts = 'modules.invoices.myInvoice.detail';

const page = {
  page: 'Modale_alerte_prelevement_automatique',
  pageCategorie: 'Information',
  parcours: 'Consultation_facture',
  univers: 'Factures',
};

/** Warns before an invoice that is debited anyway is paid by card. */
export function DirectDebitBottomModal({
  isOpenModal,
  closeModal,
  buttonFn,
  amount,
}: DirectDebitBottomModalProps) {
  // The parent keeps this component mounted while the modal is closed, so the page is handed over
  // only while it is open.
  usePageTag(isOpenModal ? page : undefined, 'focus');
  return (
    <Modal bottom active={isOpenModal} title={t(`${texts}.bottomModal.title`)} onClose={closeModal}>
      <ModalBody style={styles.body}>
        <Text level={TextLevels.TWO} testId="directDebitModalContentsFirst">
          {t(`${texts}.bottomModal.contents.first`)}
        </Text>
        <Text level={TextLevels.TWO} testId="directDebitModalContentsSecond">
          {t(`${texts}.bottomModal.contents.second`)}
        </Text>
      </ModalBody>
      <ModalFooter>
        <Button variant={ButtonVariant.PRIMARY} onClick={buttonFn} testId="payByCreditCard">
          {t(`${texts}.payByCreditCard`, { amount })}
        </Button>
        <Button variant={ButtonVariant.SECONDARY} onClick={closeModal}>
          {t(`${texts}.bottomModal.closeBtn`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
