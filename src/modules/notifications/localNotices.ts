import type { DistantConfigStore } from '@/core/config/remote/DistantConfigStore';
import { flag } from '@/core/config/tables/flag';
import type { NotificationItem } from '@/core/types/notification';

import { contactDetailsNotice, favouriteShopNotice, mobileNetworkNotice } from './rules';
import { t } from './wording.fr';

const notice = (keyWording: string, shortLabel: string, details = ''): NotificationItem => ({
  id: keyWording,
  keyWording,
  metaInfos: [],
  shortLabel,
  label: details,
  title: details,
});

/** What the application tells everybody by itself. */
export function getLocalNotifications({
  isToggleActive,
}: Pick<DistantConfigStore, 'isToggleActive'>): NotificationItem[] {
  const contactDetails = t('modules.myAccount.changeContactDetails.notificationTitle');
  return [
    notice(contactDetailsNotice, contactDetails, contactDetails),
    notice(favouriteShopNotice, t('modules.myAccount.favoriteShop.notification.label')),
    ...(isToggleActive(flag.ENABLE_MOBILE_NETWORK)
      ? [notice(mobileNetworkNotice, t('modules.mobileNetwork.notification.label'))]
      : []),
  ];
}
