import { ActionClic, TagCoType } from '@/core/tags/enums';
import { useTags } from '@/screenHelpers/tags/useTags';

import { useNotificationsIncitations } from './useNotificationsIncitations';

const impression = {
  actionclic: ActionClic.IMPRESSION,
  categorieclic: 'Notifications',
  nomclic: 'Bloc_activation_notifications',
};

/** For a box that offers notices on the phone: whether they are on already, and what a press on it does. */
export function useNoticesOffer() {
  const { isNotificationsGranted, isStatusKnown, goToSettings } = useNotificationsIncitations();
  const { sendTags } = useTags();
  return {
    // Whoever has them on would see the box for a moment.
    isNotificationsGranted: isNotificationsGranted || !isStatusKnown,
    activate(): void {
      void goToSettings();
      void sendTags(TagCoType.IMP, impression);
    },
  };
}
