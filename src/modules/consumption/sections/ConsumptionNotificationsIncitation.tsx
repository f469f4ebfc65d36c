import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button, IconName, Image, List, ListItem, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { useNotificationsIncitations } from '@/modules/notifications';
import { useTracking610 } from '@/screenHelpers/tags/tagPlan';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { stack } from '../components/stack';
import { t } from './wording.fr';

const picture = require('@/assets/notificationsIncitation/consumption.webp') as number;
const texts = 'modules.consumption.notificationsIncitation';
const invitingVisit = 3;

/** Counts this visit to the screen, and opens the invitation on the third one. */
function useDisplayNotificationIncitation(openModal: () => unknown, isGranted: boolean) {
  const { consumptionStore: store } = useStores();
  const isDue = () => store.notificationIncitationVisitCounter === invitingVisit && !isGranted;

  const countVisit = useEffectEvent(() => {
    store.resetNotificationIncitationCounterIfNeeded();
    if (store.notificationIncitationVisitCounter <= invitingVisit) {
      store.incrementNotificationIncitationVisitCounter();
    }
    if (!isDue()) return;
    openModal();
    store.saveNotificationIncitationDate();
  });
  useEffect(() => countVisit(), []);

  return { shouldDisplayModal: isDue() };
}

/** Invites the customer to allow the notices about their consumption. */
export const ConsumptionNotificationsIncitation = observer(function ConsumptionNotificationsIncitation() {
  const notices = useNotificationsIncitations();
  const { shouldDisplayModal } = useDisplayNotificationIncitation(
    () => notices.openModal(),
    notices.isNotificationsGranted,
  );
  const tagClick = useClickTag();
  useTracking610(shouldDisplayModal && notices.isOpenModal);
  if (!shouldDisplayModal) return null;

  const close = () => notices.onClose();

  function allow() {
    close();
    void notices.goToSettings();
    tagClick({ categorieclic: 'Notifications', nomclic: 'Activer_mes_notifications' });
  }

  return (
    <Modal active={notices.isOpenModal} title={t(`${texts}.title`)} onClose={close}>
      <ModalBody style={stack.apart}>
        <Image src={picture} width="100%" height={200} resizeMode="contain" />
        <Text level="TWO">{t(`${texts}.subtitle`)}</Text>
        <List>
          {['one', 'two'].map((item) => (
            <ListItem key={item} iconName={IconName.CHECK} status="SUCCESS">
              <Text level="TWO">{t(`${texts}.list.${item}`)}</Text>
            </ListItem>
          ))}
        </List>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={allow}>
          {t(`${texts}.firstButton`)}
        </Button>
        <Button variant="SECONDARY" onClick={close}>
          {t(`${texts}.secondButton`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
