import { useStores } from '@/core/stores';
import { unpaidNotice } from '@/modules/notifications';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import './wording.fr';

const handleNavigation = () => navigate(RootScreens.INVOICES_SCREEN);

export function useUnpayedError() {
  const { isDebtSettled, notificationsItems } = useStores().notificationsStore;
  const { localizedValue } = useLocalizedValue();
  return {
    handleNavigation,
    description: localizedValue(
      'common.solvantaHomeScreen.alertError.unpayed.description',
      {},
      handleNavigation,
    ),
    // Deleting the notice pays nothing, so hidden ones count too.
    isHomeUnpayedNotification:
      !isDebtSettled && !!notificationsItems?.items?.some(({ keyWording }) => keyWording === unpaidNotice),
  };
}
