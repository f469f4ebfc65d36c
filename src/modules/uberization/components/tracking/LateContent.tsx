import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import {
  Alert,
  Button,
  Modal,
  ModalBody,
  ModalFooter,
  Spacer,
  SpacerSize,
  StatusState,
  Text,
} from '@/design/app';

import { LateRdvStatus } from '../../types';
import { t } from '../../wording.fr';

const texts = 'modules.uberization.late';

function useDecision() {
  const { uberizationStore: store, notificationsStore } = useStores();
  // The old notice would ask for the decision again.
  const send = async (decide: () => Promise<boolean>) => {
    if (await decide()) await notificationsStore.refetchNotifications();
  };
  return {
    isBusy: store.lateRdv.status === LateRdvStatus.LOADING,
    hasFailed: store.lateRdv.hasFailed,
    keep: () => void send(() => store.keepRDV()),
    postpone: () => void send(() => store.reportRDV()),
  };
}

const Failure = () => (
  <Alert status={StatusState.ERROR} description={t('modules.uberization.errors.decision')} />
);

interface ModalProps {
  isActive: boolean;
  onClose: () => void;
}

const ModalConfirmAppointmentReport = observer(function ModalConfirmAppointmentReport(props: ModalProps) {
  const { isActive, onClose } = props;
  const { isBusy, hasFailed, keep, postpone } = useDecision();

  function keepAndClose() {
    keep();
    onClose();
  }

  return (
    <Modal active={isActive} title={t(`${texts}.modal.title`)} onClose={onClose}>
      <ModalBody>
        <Text>{t(`${texts}.modal.content`)}</Text>
        {hasFailed && (
          <>
            <Spacer size={SpacerSize.FOUR} />
            <Failure />
          </>
        )}
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" loading={isBusy} onClick={postpone}>
          {t(`${texts}.modal.buttonReport`)}
        </Button>
        <Button variant="SECONDARY" loading={isBusy} onClick={keepAndClose}>
          {t(`${texts}.modal.buttonKeep`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
});

/** Keeping a late visit takes one press; postponing it is confirmed first. */
export const LateContent = observer(function LateContent() {
  const { uberizationStore: store } = useStores();
  const { isBusy, hasFailed, keep } = useDecision();
  const [isModalOpen, setModalOpen] = useState(false);
  const name = store.appointment?.technicianName || t(`${texts}.unnamed`);

  function openModal() {
    store.setLateRdv(LateRdvStatus.NONE);
    setModalOpen(true);
  }

  return (
    <>
      {hasFailed && !isModalOpen && <Failure />}
      <Text typo="has-text-centered" testId="uberizationLateKeepRdvDescription">
        {t(`${texts}.keepRdvDescription`, { name })}
      </Text>
      <Button variant="CONVERSION" loading={isBusy} testId="uberizationLatekeepRdvBtn" onClick={keep}>
        {t(`${texts}.keepRdvBtn`)}
      </Button>
      <Text typo="has-text-centered" testId="uberizationLateReportRdvDescription">
        {t(`${texts}.reportRdvDescription`)}
      </Text>
      <Button
        variant="SECONDARY"
        loading={isBusy}
        testId="uberizationLateReportReportRdvBtn"
        onClick={openModal}
      >
        {t(`${texts}.reportRdvBtn`)}
      </Button>
      <ModalConfirmAppointmentReport isActive={isModalOpen} onClose={() => setModalOpen(false)} />
    </>
  );
});
