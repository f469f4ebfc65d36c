import { useStores } from '@/core/stores';
import { contactDetailsNotice } from '@/modules/notifications';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

/** The customer has checked their details: the notice that asks for it goes until its next date. */
export function useRecordCheck(): () => void {
  const { notificationsStore } = useStores();
  return () => {
    notificationsStore.setNotificationDates(contactDetailsNotice);
    navigate(BottomTapScreens.HOME_SCREEN);
  };
}
