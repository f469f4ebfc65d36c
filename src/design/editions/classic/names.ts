import { members } from '../../members';
import { ComponentName as shared } from '../../names';

/** The application's names, and those of components that only the feature packages have. */
export const ComponentName = {
  ...shared,
  ...members('ChatWindow', 'ChatWindowBody', 'ChatWindowFooter', 'ChatWindowHeader', 'ChatWindowMenu'),
  ...members('ChatWindowMessage', 'DeletableNotification', 'Notification'),
};
