export { NotificationIncitationModal } from './components/NotificationIncitationModal';
export { NotificationsSlider } from './components/NotificationsSlider';
export { useNoticesOffer } from './helpers/useNoticesOffer';
export { setPermissionNotif } from './permission';
export { usePollOnAppChange } from './usePollOnAppChange';
