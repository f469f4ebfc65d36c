export { NotificationIncitationModal } from './components/NotificationIncitationModal';
export { NotificationsSlider } from './components/NotificationsSlider';
export { useNotificationsIncitations } from './helpers/useNotificationsIncitations';
export { setPermissionNotif } from './permission';
export { usePollOnAppChange } from './usePollOnAppChange';
