import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Text } from '@/design/app';
import { getLocalNotifications } from '@/modules/notifications/localNotices';
import { AppointmentState } from '@/modules/uberization';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import { useWhenSignedIn } from '../components/useWhenSignedIn';
import { StateSelector } from './controls';
import { testNotification } from './samples';

/** The store appends these by itself: handed back to it, they would show twice. */
const localNotices = getLocalNotifications({ isToggleActive: () => true }).map(({ id }) => id);

export function TestNotification() {
  const { favoriteShopStore, notificationsStore } = useStores();
  const whenSignedIn = useWhenSignedIn();
  const [state, setState] = useState<AppointmentState>(AppointmentState.SCHEDULED);

  function add() {
    const received = notificationsStore.notifications.filter(({ id }) => !localNotices.includes(id));
    const items = [testNotification(state), ...received];
    notificationsStore.injectLocalAndSortNotifications({ items }, favoriteShopStore.favoriteShop);
    navigate(BottomTapScreens.HOME_SCREEN, {});
  }

  return (
    <>
      <StateSelector state={state} onChoose={setState} />
      <Text level="TWO">Add a new test notification to the store.</Text>
      <Button variant="PRIMARY" onClick={() => whenSignedIn(add)}>
        {"Let's Go"}
      </Button>
    </>
  );
}
