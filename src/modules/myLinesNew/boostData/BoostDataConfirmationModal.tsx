import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { sendingButton } from '@/components/sendings/sendingButton';
import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';
import { useBoostTexts } from '@/modules/consumption';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { openCockpit, useBoostTerms, useCreateOrder } from './hooks';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.boostData.welcome.confirmationModal';

interface ConfirmationProps {
  isOpen: boolean;
  onClose: () => void;
}

export const BoostDataConfirmationModal = observer(function BoostDataConfirmationModal({
  isOpen,
  onClose,
}: ConfirmationProps) {
  const { alerteBoostData } = useStores().myLinesStore;
  const { availableBoostData } = useBoostTexts();
  const { contractId, phoneNumber, duration, unit } = useBoostTerms();
  const { handleConfirmBoostData, sending } = useCreateOrder({
    contractId,
    phoneNumber,
    volume: availableBoostData,
    duration: `${duration} ${unit}`,
  });
  const { localizedValue } = useLocalizedValue();
  const terms = { availableBoostData, availableBoostDuration: String(duration), unitDurationValidity: unit };

  // An order that is on its way can't be cancelled.
  function close() {
    if (!sending.isBusy) onClose();
  }

  function openLines() {
    onClose();
    openCockpit();
  }

  return (
    <Modal active={isOpen} title={t(`${texts}.title`, terms)} onClose={close} swipable={!sending.isBusy}>
      <ModalBody style={styles.body}>
        <Text>
          {t(`${texts}.content1`)}
          <Text typo="has-text-weight-semibold">{t(`${texts}.descriptionBold`, { phoneNumber })}</Text>
          {t(`${texts}.${duration > 1 ? 'content2Plural' : 'content2Singular'}`, terms)}
        </Text>
        {alerteBoostData === 'OS_BLOCAGE' && (
          <>
            <Text typo="has-text-weight-semibold">{t(`${texts}.warningTitle`, terms)}</Text>
            {localizedValue(`${texts}.warningDesc`, { link: t('common.myLines') }, openLines)}
          </>
        )}
      </ModalBody>
      <ModalFooter>
        <Button
          variant="PRIMARY"
          {...sendingButton(sending, t('common.confirm'))}
          onClick={() => void handleConfirmBoostData().then(onClose)}
        />
        <Button variant="SECONDARY" disabled={sending.isBusy} onClick={close}>
          {t('common.cancel')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
