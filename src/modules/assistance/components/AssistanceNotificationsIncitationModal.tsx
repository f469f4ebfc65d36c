import { StyleSheet } from 'react-native';

import { Button, Image, Modal, ModalBody, ModalFooter, SpacerSize, Text, TextLevels } from '@/design/app';
import { useTracking610 } from '@/screenHelpers/tags/tagPlan';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { t } from '../wording.fr';

const picture = require('@/assets/notificationsIncitation/answer_im_advicer.webp') as number;

interface IncitationProps {
  isOpen: boolean;
  onClose: () => void;
  goToSettings: () => unknown;
}

const texts = 'modules.assistance.IM_section.notificationsIncitation';

/** Says why notices are worth allowing before a chat. */
export function AssistanceNotificationsIncitationModal({ isOpen, onClose, goToSettings }: IncitationProps) {
  const tagClick = useClickTag();
  useTracking610(isOpen);

  function allow() {
    goToSettings();
    onClose();
    tagClick({ categorieclic: 'Notifications', nomclic: 'Activer_mes_notifications' });
  }

  return (
    <Modal active={isOpen} title={t(`${texts}.title`)} onClose={onClose}>
      <ModalBody style={styles.body}>
        <Image src={picture} width="100%" height={140} />
        <Text level={TextLevels.TWO}>{t(`${texts}.subtitle`)}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={allow}>
          {t(`${texts}.firstButton`)}
        </Button>
        <Button variant="SECONDARY" onClick={() => onClose()}>
          {t(`${texts}.secondButon`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
