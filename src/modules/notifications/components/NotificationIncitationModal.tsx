import { ActionClic, TagCoType } from '@/core/tags/enums';
import { tWithConditions } from '@/core/wording/t';
import { Button, Modal, ModalBody, ModalFooter, Text, TextLevels } from '@/design/app';
import { useTracking468 } from '@/screenHelpers/tags/tagPlan';
import { useTags } from '@/screenHelpers/tags/useTags';

import { t } from '../wording.fr';

interface NotificationIncitationModalProps {
  isOpen: boolean;
  onClose: () => void;
  isNotificationsGranted: boolean;
  goToSettings: () => Promise<void>;
}

const texts = 'modules.myAccount.settings.notifications.incitations';
const click = {
  actionclic: ActionClic.REDIRECTION,
  categorieclic: 'Notifications',
  nomclic: 'Acceder_a_mes_reglages',
};

/** Explains what notices are good for, and leads to the settings that allow them. */
export function NotificationIncitationModal(props: NotificationIncitationModalProps) {
  const { isOpen, onClose, isNotificationsGranted, goToSettings } = props;
  const { sendTags } = useTags();
  useTracking468(isOpen);

  function leave() {
    void sendTags(TagCoType.CLIC, click);
    onClose();
    void goToSettings();
  }

  return (
    <Modal
      active={isOpen}
      title={tWithConditions(`${texts}.notificationsTitle`, !isNotificationsGranted)}
      onClose={onClose}
    >
      <ModalBody>
        <Text level={TextLevels.TWO}>
          {tWithConditions(`${texts}.modalDescription`, !isNotificationsGranted)}
        </Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={leave}>
          {t(`${texts}.modalButton`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
