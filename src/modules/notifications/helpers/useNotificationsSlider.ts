import { useState } from 'react';

import { useNoticeLink } from '@/components/notifications/useNoticeLink';
import { getConfigNotifications, getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { homeElementsPage } from '@/core/tags/homePage';
import type { VisibleNotification } from '@/core/types/notification';
import { formatLabel } from '@/core/utils/texts';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useHomeSkeleton } from '@/screenHelpers/customer/useHomeSkeleton';
import { useTags } from '@/screenHelpers/tags/useTags';

import { mobileNetworkNotice } from '../rules';

/** What can be done with the notices of a slider. */
export function useNotificationsSlider(notifications: VisibleNotification[]) {
  const { notificationsStore } = useStores();
  const { sendTags } = useTags();
  const follow = useNoticeLink();
  const [isActiveModal, setActiveModal] = useState(false);
  // A place would be another notice's when the list changes under the window.
  const [detailedId, setDetailedId] = useState<string>();
  const place = notifications.findIndex(({ id }) => id === detailedId);

  /** Its settings say when it comes back, and for how long. */
  function bringBackLater({ id }: VisibleNotification): void {
    if (id !== mobileNetworkNotice) return;
    const { nextAppearance = 0, nextDisappearance = 0 } = getConfigNotifications()[id]?.secondsUntil ?? {};
    notificationsStore.setNotificationDates(id, nextAppearance, nextAppearance + nextDisappearance);
  }

  return {
    isActiveModal,
    isActiveModalIndex: place >= 0 ? place : undefined,
    shouldDisplaySkeleton: useHomeSkeleton(),
    handleActiveModal: () => setActiveModal(false),
    handleActiveIndexModal: () => setDetailedId(undefined),

    handleCloseNotifications(notice: VisibleNotification): void {
      if (getConfigParameter('persistedNotif')?.includes(notice.keyWording)) return;
      notificationsStore.setNotificationRead(notice.id);
      bringBackLater(notice);
    },

    onNotificationClicked(notice: VisibleNotification): void {
      const click = {
        actionclic: ActionClic.REDIRECTION,
        categorieclic: 'Home',
        nomclic: `Notification_home_${formatLabel(notice.keyWording).join('_')}`,
      };
      void sendTags(TagCoType.CLIC, click, homeElementsPage);
      if (notice.modal) {
        setDetailedId(notice.id);
        setActiveModal(true);
      } else {
        notificationsStore.setNotificationRead(notice.id);
        follow(notice, notificationsStore.getNotificationParams(notice), BottomTapScreens.HOME_SCREEN);
      }
      bringBackLater(notice);
    },
  };
}
