import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { homeElementsPage } from '@/core/tags/homePage';
import { tWithConditions } from '@/core/wording/t';
import { Badge, Column, Columns, Icon, IconColor, IconName, IconSize, StatusState, View } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';
import { useMailsRedirection } from '@/screenHelpers/webPages/useMailsRedirection';
import { useTags } from '@/screenHelpers/tags/useTags';

import { t } from '../wording.fr';

const Bell = observer(function Bell() {
  const { notificationsStore } = useStores();
  const { sendTags } = useTags();
  const { hasNewNotifications } = notificationsStore;

  function open() {
    notificationsStore.setNotificationsToNotNew();
    const click = { actionclic: ActionClic.AFFICHAGE, categorieclic: 'Home', nomclic: 'Notifications' };
    void sendTags(TagCoType.CLIC, click, homeElementsPage);
    navigate(NavigationScreens.Notifications);
  }

  const bell = (
    <Icon
      name={IconName.BELL}
      size={IconSize.MEDIUM}
      color={IconColor.WHITE}
      onClick={open}
      accessibilityLabel={tWithConditions('common.homeScreen.notifications', hasNewNotifications)}
    />
  );
  return hasNewNotifications ? <Badge status={StatusState.WARNING}>{bell}</Badge> : bell;
});

/** The bar at the top of the home screen, on a dark ground. */
export const UpperIcon = observer(function UpperIcon() {
  const { lineSelectoreStore } = useStores();
  const { handleMailsRedirection } = useMailsRedirection();
  return (
    <Columns verticalAlign="ALIGNED_CENTER">
      <Column>
        <Icon name={IconName.LOGO} size={IconSize.MEDIUM} color={IconColor.WHITE} />
      </Column>
      {lineSelectoreStore.accountHasKubo && (
        <Column narrow>
          <View id="mailNotification" align="ALIGNED_END">
            <Icon
              name={IconName.ENVELOPE}
              size={IconSize.MEDIUM}
              color={IconColor.WHITE}
              onClick={() => void handleMailsRedirection()}
              accessibilityLabel={t('common.boxMail')}
            />
          </View>
        </Column>
      )}
      <Column narrow>
        <Bell />
      </Column>
    </Columns>
  );
});
