import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { homePage } from '@/core/tags/homePage';
import { formatLabel } from '@/core/utils/texts';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';

/** Counts each visit of the home screen, and the notices that it shows. */
export function useTrackingHome(): void {
  const { lineSelectoreStore, notificationsStore } = useStores();
  const { sendTags } = useTags();
  const { isDataFetched } = notificationsStore;

  useFocusEffect((isFocused) => {
    if (isFocused) void sendTags(TagCoType.PAGE, { ...homePage });
  }, []);

  useFocusEffect(
    (isFocused) => {
      const notices = notificationsStore.dashBoardNotifications;
      if (!isFocused || !isDataFetched || notices.length === 0) return;
      const names = notices.map(({ keyWording }) => `[${formatLabel(keyWording).join('')}]`);
      const nomclic = `Notifications_Home_${names.join('')}`;
      void sendTags(
        TagCoType.IMP,
        { actionclic: ActionClic.IMPRESSION, categorieclic: 'Home', nomclic },
        homePage,
      );
    },
    // By its id: the same line, loaded again, is no other view.
    [isDataFetched, lineSelectoreStore.currentContract?.id],
  );
}
