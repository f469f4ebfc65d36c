import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Order } from '@/core/gateway/Order';
import { Button, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';

import { t } from '../wording.fr';
import { orderButton } from './orderButton';

type Payment = Pick<Order, 'checkAgain' | 'isBusy' | 'isChecking' | 'mayStand'>;

interface QuestionProps {
  order: Payment;
  isAsked: boolean;
  label: string;
  onPay: () => void;
  onClose: () => void;
}

/** It closes by itself once the first payment shows. */
const Question = observer(function Question({ order, isAsked, label, onPay, onClose }: QuestionProps) {
  return (
    <Modal active={isAsked && order.mayStand} title={t('common.payAgain.title')} onClose={onClose}>
      <ModalBody style={styles.body}>
        <Text level="TWO">{t('common.payAgain.unknown')}</Text>
        <Text level="TWO">{t('common.payAgain.risk')}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={onClose}>
          {t('common.payAgain.wait')}
        </Button>
        <Button variant="SECONDARY" {...orderButton(order, label)} onClick={onPay} />
      </ModalFooter>
    </Modal>
  );
});

/**
 * Nobody pays twice without knowing: while the last payment may stand, a press on "pay" reads again whether it does,
 * and asks. `label` is that of the pay button.
 *
 *     const { press, question } = usePayAgain(order, label, pay);
 */
export function usePayAgain(order: Payment, label: string, pay: () => void) {
  const [isAsked, setAsked] = useState(false);
  const close = () => setAsked(false);

  function press(): void {
    if (!order.mayStand) return pay();
    setAsked(true);
    order.checkAgain();
  }
  function payAgain(): void {
    close();
    pay();
  }

  const question = <Question {...{ order, isAsked, label }} onPay={payAgain} onClose={close} />;
  return { press, question };
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
