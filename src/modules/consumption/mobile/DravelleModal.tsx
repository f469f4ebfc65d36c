import { Button, ButtonVariant, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { DravelleNotification } from '../alerts/DravelleNotification';
import { t } from '../alerts/wording.fr';
import { stack } from '../components/stack';

interface DravelleModalProps {
  dravelleData: DravelleNotification;
  activatedModal: boolean;
  onClosed: () => void;
}

/** An alert in full, and the way to do something about it. */
export function DravelleModal({ dravelleData, activatedModal, onClosed }: DravelleModalProps) {
  const { description, isCtaToLoad, titleCta, useWebviewParams: page } = dravelleData;
  const openPage = useWebView();

  function act() {
    if (isCtaToLoad && page) void openPage({ params: { ...page, title: titleCta ?? '' } });
    onClosed();
  }

  return (
    <Modal active={activatedModal} onClose={onClosed} title={t('modules.consumption.dravelle.modal.title')}>
      <ModalBody>
        <Text>{description}</Text>
      </ModalBody>
      <ModalFooter style={stack.close}>
        <Button variant={ButtonVariant.PRIMARY} onClick={act}>
          {(isCtaToLoad && titleCta) || t('common.close')}
        </Button>
        <Button variant={ButtonVariant.SECONDARY} onClick={onClosed}>
          {t('modules.consumption.dravelle.modal.closeCta')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
