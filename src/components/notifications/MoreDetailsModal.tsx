import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import type { VisibleNotification } from '@/core/types/notification';
import {
  Button,
  Icon,
  IconName,
  IconSize,
  Modal,
  ModalBody,
  ModalFooter,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  View,
} from '@/design/app';

import { useNoticeLink } from './useNoticeLink';
import { t } from './wording.fr';

interface MoreDetailsModalProps {
  isActiveModal: boolean;
  onClose: () => void;
  notification?: VisibleNotification | null;
}

/** The notice, or the one that the window still shows while it closes. */
function useShown({ isActiveModal, notification }: MoreDetailsModalProps) {
  const [last, setLast] = useState(notification);
  if (notification && notification !== last) setLast(notification);
  return notification ?? (isActiveModal ? undefined : last);
}

/** All that a notice says, and the way to what it is about. */
export const MoreDetailsModal = observer(function MoreDetailsModal(props: MoreDetailsModalProps) {
  const { notificationsStore } = useStores();
  const follow = useNoticeLink();
  const notice = useShown(props);
  if (!notice) return null;

  function learnMore() {
    if (notice) follow(notice, notificationsStore.getNotificationParams(notice));
    props.onClose();
  }

  return (
    <Modal active={props.isActiveModal} onClose={props.onClose}>
      <ModalBody>
        <View align="ALIGNED_CENTER">
          <Icon name={IconName.INFOS_CIRCLE} size={IconSize.LARGE} />
        </View>
        <Spacer size={SpacerSize.THREE} />
        <Title level={TitleLevels.FOUR} typo="has-text-centered">
          {notice.title}
        </Title>
        <Spacer size={SpacerSize.TWO} />
        <Text level={TextLevels.TWO}>{notice.label}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={learnMore}>
          {t('modules.notifications.moreDetailsModalCTA')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
