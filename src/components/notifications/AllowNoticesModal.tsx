import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button, Modal, ModalBody, ModalFooter, SpacerSize } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

interface AllowNoticesModalProps {
  isOpen: boolean;
  onClose: () => void;
  goToSettings: () => unknown;
  title: string;
  allowLabel: string;
  declineLabel: string;
  /** What the feature's notices are good for. */
  children: ReactNode;
}

/** A feature's invitation to allow notices, which leads to the phone's settings. */
export function AllowNoticesModal(props: AllowNoticesModalProps) {
  const { isOpen, onClose, goToSettings, title, allowLabel, declineLabel, children } = props;
  const tagClick = useClickTag();

  function allow() {
    goToSettings();
    onClose();
    tagClick({ categorieclic: 'Notifications', nomclic: 'Activer_mes_notifications' });
  }

  return (
    <Modal active={isOpen} title={title} onClose={onClose}>
      <ModalBody style={styles.body}>{children}</ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={allow}>
          {allowLabel}
        </Button>
        <Button variant="SECONDARY" onClick={() => onClose()}>
          {declineLabel}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
