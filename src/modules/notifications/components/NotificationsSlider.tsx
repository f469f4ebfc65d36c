import { observer } from 'mobx-react-lite';

import { MoreDetailsModal } from '@/components/notifications/MoreDetailsModal';
import { NotificationsSkeleton } from '@/components/notifications/NotificationsSkeleton';
import { SliderNotificationsItem } from '@/components/notifications/SliderNotificationsItem';
import { useStores } from '@/core/stores';
import type { VisibleNotification } from '@/core/types/notification';
import { Slider, SliderItem } from '@/design/app';

import { useNotificationsSlider } from '../helpers/useNotificationsSlider';

interface NotificationsSliderProps {
  notifications: VisibleNotification[];
}

/** Notices side by side, each with a cross that closes it. */
export const NotificationsSlider = observer(function NotificationsSlider({
  notifications,
}: NotificationsSliderProps) {
  const { notificationsStore } = useStores();
  const slider = useNotificationsSlider(notifications);
  const detailed = notifications[slider.isActiveModalIndex ?? -1];
  if (slider.shouldDisplaySkeleton) return <NotificationsSkeleton />;

  function closeDetails() {
    slider.handleActiveModal();
    slider.handleActiveIndexModal();
    notificationsStore.setNotificationRead(detailed?.id);
  }

  return (
    <>
      {notifications.length > 0 && (
        <Slider showNextSlide doted>
          {notifications.map((notice, index) => (
            <SliderItem key={notice.id}>
              <SliderNotificationsItem
                item={notice}
                index={index}
                onNotificationClicked={slider.onNotificationClicked}
                handleCloseNotifications={slider.handleCloseNotifications}
              />
            </SliderItem>
          ))}
        </Slider>
      )}
      <MoreDetailsModal isActiveModal={slider.isActiveModal} notification={detailed} onClose={closeDetails} />
    </>
  );
});
