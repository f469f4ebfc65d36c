import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import type { SendingEnd } from '@/core/gateway/judge';
import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, Spacer, SpacerSize, Text } from '@/design/app';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { LateRdvStatus } from '../../types';
import { t } from '../../wording.fr';

const texts = 'modules.uberization.late';

function useDecision() {
  const { uberizationStore: store } = useStores();
  const isThere = useIsThere();
  const news = ({ outcome }: SendingEnd<void>) => {
    const decision = store.lateRdv.sending.about?.status === LateRdvStatus.KEPT ? 'keep' : 'report';
    const isAccepted = outcome === 'accepted';
    return { title: t(isAccepted ? `${texts}.${decision}TitleConfirmation` : `${texts}.${outcome}`) };
  };
  return {
    sending: store.lateRdv.sending,
    keep: () => void store.keepRDV({ isThere, news }),
    postpone: () => void store.reportRDV({ isThere, news }),
  };
}

const Failure = ({ sending }: Pick<ReturnType<typeof useDecision>, 'sending'>) => (
  <SendingNotice
    sending={sending}
    refused={{ title: t(`${texts}.refused`) }}
    unanswered={{ title: t(`${texts}.unanswered`) }}
  />
);

interface ModalProps {
  isActive: boolean;
  onClose: () => void;
}

const ModalConfirmAppointmentReport = observer(function ModalConfirmAppointmentReport(props: ModalProps) {
  const { isActive, onClose } = props;
  const { sending, keep, postpone } = useDecision();

  function keepAndClose() {
    keep();
    onClose();
  }

  return (
    <Modal active={isActive} title={t(`${texts}.modal.title`)} onClose={onClose}>
      <ModalBody>
        <Text>{t(`${texts}.modal.content`)}</Text>
        {sending.hasFailed && (
          <>
            <Spacer size={SpacerSize.FOUR} />
            <Failure sending={sending} />
          </>
        )}
      </ModalBody>
      <ModalFooter>
        <Button
          variant="PRIMARY"
          {...sendingButton(sending, t(`${texts}.modal.buttonReport`))}
          onClick={postpone}
        />
        <Button
          variant="SECONDARY"
          {...sendingButton(sending, t(`${texts}.modal.buttonKeep`))}
          onClick={keepAndClose}
        />
      </ModalFooter>
    </Modal>
  );
});

/** Keeping a late visit takes one press; postponing it is confirmed first. */
export const LateContent = observer(function LateContent() {
  const { uberizationStore: store } = useStores();
  const { sending, keep } = useDecision();
  const [isModalOpen, setModalOpen] = useState(false);
  const name = store.appointment?.technicianName || t(`${texts}.unnamed`);

  function openModal() {
    sending.dismiss();
    setModalOpen(true);
  }

  return (
    <>
      {!isModalOpen && <Failure sending={sending} />}
      <Text typo="has-text-centered" testId="uberizationLateKeepRdvDescription">
        {t(`${texts}.keepRdvDescription`, { name })}
      </Text>
      <Button
        variant="CONVERSION"
        {...sendingButton(sending, t(`${texts}.keepRdvBtn`))}
        testId="uberizationLatekeepRdvBtn"
        onClick={keep}
      />
      <Text typo="has-text-centered" testId="uberizationLateReportRdvDescription">
        {t(`${texts}.reportRdvDescription`)}
      </Text>
      <Button
        variant="SECONDARY"
        {...sendingButton(sending, t(`${texts}.reportRdvBtn`))}
        testId="uberizationLateReportReportRdvBtn"
        onClick={openModal}
      />
      <ModalConfirmAppointmentReport isActive={isModalOpen} onClose={() => setModalOpen(false)} />
    </>
  );
});
