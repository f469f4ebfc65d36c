/*
 * Counts the visits to the consumption screen and, on the third, invites customers who haven't
 * allowed notices to do so. The count lives in the consumption store, while the modal's open state
 * and the permission come from the notifications module. The component draws nothing unless the
 * count is due, and the modal then follows its own open state.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { AllowNoticesModal } from '@/components/notifications/AllowNoticesModal';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { IconName, Image, List, ListItem, Text } from '@/design/app';
import { useNotificationsIncitations } from '@/modules/notifications';
import { useTracking610 } from '@/screenHelpers/tags/tagPlan';

import { t } from './wording.fr';

const picture = require('@/assets/notificationsIncitation/consumption.webp') as number;
const texts = 'modules.consumption.notificationsIncitation';
const invitingVisit = 3;

/** Counts this visit to the screen, and opens the invitation on the third one. */
function useDisplayNotificationIncitation(openModal: () => unknown, isGranted: boolean) {
  const { consumptionStore: store } = useStores();
  // A function rather than a value, because the count changes within `countVisit` and has to be
  // read again after the increment.
  const isDue = () => store.notificationIncitationVisitCounter === invitingVisit && !isGranted;

  // The order matters: a reset comes before the count, and the count before the check. From 2,
  // this visit makes 3 and opens the modal; the next one makes 4, which is no longer due. From 4
  // on the count stands still until it is reset. Visits are counted even when notices are already
  // allowed.
  const countVisit = useEffectEvent(() => {
    store.resetNotificationIncitationCounterIfNeeded();
    if (store.notificationIncitationVisitCounter <= invitingVisit)
      store.incrementNotificationIncitationVisitCounter();
    if (!isDue()) return;
    openModal();
    store.saveNotificationIncitationDate();
  });
  // The empty dependency list makes one mount count as one visit, however often the component
  // renders.
  useEffect(() => countVisit(), []);

  // Worked out again at each render, so the modal can appear once the observed count reaches 3.
  return { shouldDisplayModal: isDue() };
}

/** Invites the customer to allow the notices about their consumption. */
export const ConsumptionNotificationsIncitation = observer(function ConsumptionNotificationsIncitation() {
  const notices = useNotificationsIncitations();
  const { shouldDisplayModal } = useDisplayNotificationIncitation(
    () => notices.openModal(),
    notices.isNotificationsGranted,
  );
  // Called before the early return to keep the hook order stable; its condition holds only while
  // the modal is really on view.
  useTracking610(shouldDisplayModal && notices.isOpenModal);
  if (!shouldDisplayModal) return null;

  return (
    <AllowNoticesModal
      isOpen={notices.isOpenModal}
      onClose={() => notices.onClose()}
      goToSettings={() => notices.goToSettings()}
      title={t(`${texts}.title`)}
      allowLabel={t(`${texts}.firstButton`)}
      declineLabel={t(`${texts}.secondButton`)}
    >
      <Image src={picture} width="100%" height={200} resizeMode="contain" />
      <Text level="TWO">{t(`${texts}.subtitle`)}</Text>
      <List>
        {['one', 'two'].map((item) => (
          <ListItem key={item} iconName={IconName.CHECK} status="SUCCESS">
            <Text level="TWO">{t(`${texts}.list.${item}`)}</Text>
          </ListItem>
        ))}
      </List>
    </AllowNoticesModal>
  );
});
