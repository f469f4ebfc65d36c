import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Sending } from '@/core/gateway/Sending';
import { Button, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';

import { t } from '../wording.fr';
import { sendingButton } from './sendingButton';

type Asked = Pick<Sending, 'checkAgain' | 'isBusy' | 'isChecking' | 'mayStand'>;
type TextOf = (name: 'title' | 'unknown' | 'risk') => string;

interface QuestionProps {
  sending: Asked;
  isAsked: boolean;
  label: string;
  textOf: TextOf;
  onSend: () => void;
  onClose: () => void;
}

/** It closes by itself once the first sending shows. */
const Question = observer(function Question({
  sending,
  isAsked,
  label,
  textOf,
  onSend,
  onClose,
}: QuestionProps) {
  return (
    <Modal active={isAsked && sending.mayStand} title={textOf('title')} onClose={onClose}>
      <ModalBody style={styles.body}>
        <Text level="TWO">{textOf('unknown')}</Text>
        <Text level="TWO">{textOf('risk')}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={onClose}>
          {t('common.awaitConfirmation')}
        </Button>
        <Button variant="SECONDARY" {...sendingButton(sending, label)} onClick={onSend} />
      </ModalFooter>
    </Modal>
  );
});

const ofPayment: TextOf = (name) => t(`common.payAgain.${name}`);

/**
 * Nobody pays or orders twice without knowing: while the last sending may stand, a press on its button reads again
 * whether it does, and asks. `label` is that of the button. What is no payment brings its own texts.
 *
 *     const { press, question } = useSendAgain(sending, label, pay);
 */
export function useSendAgain(sending: Asked, label: string, send: () => void, textOf = ofPayment) {
  const [isAsked, setAsked] = useState(false);
  const close = () => setAsked(false);

  function press(): void {
    // The question of an earlier press may have closed by itself.
    setAsked(sending.mayStand);
    if (sending.mayStand) sending.checkAgain();
    else send();
  }
  function sendAgain(): void {
    close();
    send();
  }

  const question = <Question {...{ sending, isAsked, label, textOf }} onSend={sendAgain} onClose={close} />;
  return { press, question };
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
