import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button, ButtonList, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';

interface Answer {
  label: string;
  onClick: () => void;
  testId?: string;
  loading?: boolean;
  disabled?: boolean;
}

interface QuestionProps {
  isOpen: boolean;
  title: string;
  text: string;
  textTestId?: string;
  primary: Answer;
  secondary: Answer;
  /** Without it, only an answer closes the dialog. */
  onClose?: () => void;
  onModalHide?: () => void;
  /** Stands below the text. */
  children?: ReactNode;
}

const AnswerButton = ({ label, onClick, ...button }: Answer & { variant: 'PRIMARY' | 'SECONDARY' }) => (
  <Button {...button} onClick={() => onClick()}>
    {label}
  </Button>
);

/** A dialog with a text and two answers. */
export const Question = ({
  isOpen,
  text,
  textTestId,
  primary,
  secondary,
  children,
  ...modal
}: QuestionProps) => (
  <Modal bottom active={isOpen} hideCloseButton={!modal.onClose} swipable={!!modal.onClose} {...modal}>
    <ModalBody style={styles.body}>
      <Text testId={textTestId}>{text}</Text>
      {children}
    </ModalBody>
    <ModalFooter>
      <ButtonList>
        <AnswerButton variant="PRIMARY" {...primary} />
        <AnswerButton variant="SECONDARY" {...secondary} />
      </ButtonList>
    </ModalFooter>
  </Modal>
);

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
