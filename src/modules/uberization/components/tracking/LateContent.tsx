import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { orderButton } from '@/components/orders/orderButton';
import { OrderNotice } from '@/components/orders/OrderNotice';
import type { OrderEnd } from '@/core/gateway/judge';
import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, Spacer, SpacerSize, Text } from '@/design/app';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import type { Decision } from '../../LateDecision';
import { LateRdvStatus } from '../../types';
import { t } from '../../wording.fr';

const texts = 'modules.uberization.late';

function useDecision() {
  const { uberizationStore: store } = useStores();
  const isThere = useIsThere();
  const news = ({ outcome }: OrderEnd<Decision>) => {
    const decision = store.lateRdv.order.about === LateRdvStatus.KEPT ? 'keep' : 'report';
    const isAccepted = outcome === 'accepted';
    return { title: t(isAccepted ? `${texts}.${decision}TitleConfirmation` : `${texts}.${outcome}`) };
  };
  return {
    order: store.lateRdv.order,
    keep: () => void store.keepRDV({ isThere, news }),
    postpone: () => void store.reportRDV({ isThere, news }),
  };
}

const Failure = ({ order }: Pick<ReturnType<typeof useDecision>, 'order'>) => (
  <OrderNotice
    order={order}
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
  const { order, keep, postpone } = useDecision();

  function keepAndClose() {
    keep();
    onClose();
  }

  return (
    <Modal active={isActive} title={t(`${texts}.modal.title`)} onClose={onClose}>
      <ModalBody>
        <Text>{t(`${texts}.modal.content`)}</Text>
        {order.hasFailed && (
          <>
            <Spacer size={SpacerSize.FOUR} />
            <Failure order={order} />
          </>
        )}
      </ModalBody>
      <ModalFooter>
        <Button
          variant="PRIMARY"
          {...orderButton(order, t(`${texts}.modal.buttonReport`))}
          onClick={postpone}
        />
        <Button
          variant="SECONDARY"
          {...orderButton(order, t(`${texts}.modal.buttonKeep`))}
          onClick={keepAndClose}
        />
      </ModalFooter>
    </Modal>
  );
});

/** Keeping a late visit takes one press; postponing it is confirmed first. */
export const LateContent = observer(function LateContent() {
  const { uberizationStore: store } = useStores();
  const { order, keep } = useDecision();
  const [isModalOpen, setModalOpen] = useState(false);
  const name = store.appointment?.technicianName || t(`${texts}.unnamed`);

  function openModal() {
    order.dismiss();
    setModalOpen(true);
  }

  return (
    <>
      {!isModalOpen && <Failure order={order} />}
      <Text typo="has-text-centered" testId="uberizationLateKeepRdvDescription">
        {t(`${texts}.keepRdvDescription`, { name })}
      </Text>
      <Button
        variant="CONVERSION"
        {...orderButton(order, t(`${texts}.keepRdvBtn`))}
        testId="uberizationLatekeepRdvBtn"
        onClick={keep}
      />
      <Text typo="has-text-centered" testId="uberizationLateReportRdvDescription">
        {t(`${texts}.reportRdvDescription`)}
      </Text>
      <Button
        variant="SECONDARY"
        {...orderButton(order, t(`${texts}.reportRdvBtn`))}
        testId="uberizationLateReportReportRdvBtn"
        onClick={openModal}
      />
      <ModalConfirmAppointmentReport isActive={isModalOpen} onClose={() => setModalOpen(false)} />
    </>
  );
});
