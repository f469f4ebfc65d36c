import { observer } from 'mobx-react-lite';

import { MessageLayout } from '@/components/layout/MessageLayout';
import { useStores } from '@/core/stores';
import { Button, IconColor, IconName, Text } from '@/design/app';
import { goBack, navigate } from '@/navigation/navigate';
import { BottomTapScreens, NavigationScreens } from '@/navigation/routeNames';
import { GenericErrorScreen } from '@/screens/GenericErrorScreen';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useBoxEntry } from './useIHM';
import { t } from './wording.fr';

const connect = () =>
  navigate(NavigationScreens.BoxHandler, {
    parentScreen: 'Partage_wifi',
    screen: boxHandlerScreenList.KUBO_CONNECTION,
  });

/** The Wi-Fi can't be shared, since the box is out of reach. */
export function NoWifiError() {
  return (
    <MessageLayout
      iconName={IconName.WIFI_UNAVAILABLE}
      iconColor={IconColor.MAIN}
      title={t('modules.boxHandler.noWifiErrorTitle')}
      titleLevel="FIVE"
      buttons={
        <>
          <Button variant="PRIMARY" onClick={connect}>
            {t('modules.boxHandler.connectWifiButton')}
          </Button>
          <Button variant="SECONDARY" onClick={goBack}>
            {t('modules.boxHandler.cancelButton')}
          </Button>
        </>
      }
    >
      <Text level="TWO" typo="has-text-centered">
        {t('modules.boxHandler.noWifiErrorContent')}
      </Text>
    </MessageLayout>
  );
}

/** The operator's page has refused the remote sign-in. */
export const IdentityFederationError = observer(function IdentityFederationError() {
  const { boxLoginStore, lineSelectoreStore } = useStores();
  const signInAgain = useBoxEntry(
    boxLoginStore.getPfsId(lineSelectoreStore.currentContract) || boxLoginStore.currentPfsId,
  );
  return (
    <GenericErrorScreen
      customError={{
        title: t('modules.boxHandler.identityFederationError.title'),
        description: t('modules.boxHandler.identityFederationError.subtitle'),
        firstFnText: t('common.genericError.retry'),
        firstFnButton: () => void signInAgain(),
        secondFnText: t('common.genericError.backToHome'),
        secondFnButton: () => navigate(BottomTapScreens.HOME_SCREEN, {}),
      }}
    />
  );
});
