export { chatClient } from './chatPush';
export { NotificationIncitationModal } from './components/NotificationIncitationModal';
export { NotificationsSlider } from './components/NotificationsSlider';
export { useNoticesOffer } from './helpers/useNoticesOffer';
export { HAS_NOTIFICATIONS_POPIN_, useNotificationsIncitations } from './helpers/useNotificationsIncitations';
export { contactDetailsNotice, favouriteShopNotice, unpaidNotice } from './rules';
export { setPermissionNotif } from './permission';
export { usePollOnAppChange } from './usePollOnAppChange';
