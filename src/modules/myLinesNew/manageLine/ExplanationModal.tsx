import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button, Modal, ModalBody, ModalFooter, SpacerSize } from '@/design/app';

export interface ModalState {
  isOpen: boolean;
  onClose: () => void;
}

interface ExplanationModalProps extends ModalState {
  title: string;
  closeLabel: string;
  children: ReactNode;
}

/** Explains something, and has one button, which closes it. */
export const ExplanationModal = ({ title, closeLabel, isOpen, onClose, children }: ExplanationModalProps) => (
  <Modal active={isOpen} title={title} onClose={onClose}>
    {/* A keyboard scrolls only what holds the focus. */}
    <ModalBody tabIndex={0} style={styles.body}>
      {children}
    </ModalBody>
    <ModalFooter>
      <Button variant="PRIMARY" onClick={onClose}>
        {closeLabel}
      </Button>
    </ModalFooter>
  </Modal>
);

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
