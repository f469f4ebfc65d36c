import { runInAction } from 'mobx';

import { useStores } from '@/core/stores';
import { contactDetailsNotice } from '@/modules/notifications';
import { TagCoPrivacyModule } from '@/modules/tagCommanderPrivacy/TagCoPrivacyModule';
import { t } from '@/modules/tagCommanderPrivacy/wording.fr';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import { Block, Tile } from './pieces';

export function MenuTagCo() {
  const { kaleon, tagCoPrivacyStore } = useStores();
  const trace = (error: unknown) => kaleon.traceError(error, 'MenuTagCo');
  const openCentre = () =>
    TagCoPrivacyModule.openPrivacyOnVendorScreen(false, t('modules.tagCommanderPrivacy.title'));
  return (
    <Block title="TagCoPrivacy">
      <Tile title="Open Vendor screen" onClick={() => void openCentre().catch(trace)} />
      <Tile
        title="Accept all Consents"
        onClick={() => void TagCoPrivacyModule.acceptAllConsents().catch(trace)}
      />
      <Tile title="Reset TagCoPrivacyStore" onClick={() => tagCoPrivacyStore.reset()} />
    </Block>
  );
}

export function MenuResetStoreFavoriteShop() {
  const { favoriteShopStore } = useStores();
  function forget() {
    favoriteShopStore.favoriteShop = null;
  }
  return (
    <Block title="My Favorite Store">
      <Tile title="Refresh favorite store" text="Reset the favorite store" onClick={forget} />
    </Block>
  );
}

export function MenuHome() {
  const { homeStore, notificationsStore } = useStores();

  function openRating() {
    runInAction(() => (homeStore.isOpenModalCount = true));
    navigate(BottomTapScreens.HOME_SCREEN, {});
  }

  function bringBackNotice() {
    notificationsStore.resetNotificationDates(contactDetailsNotice);
    navigate(BottomTapScreens.HOME_SCREEN, {});
  }

  return (
    <Block title="Home">
      <Tile forSignedIn title="Open rating modal" onClick={openRating} />
      <Tile forSignedIn title="Reset Contact details notification" onClick={bringBackNotice} />
      <Tile
        title="Reset Read notifications"
        onClick={() => notificationsStore.setAllNotificationsToUnread()}
      />
    </Block>
  );
}
