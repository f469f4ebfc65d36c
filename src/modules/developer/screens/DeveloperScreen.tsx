import { MenuMyAccount } from '@/modules/myAccount/hub/MenuMyAccount';

import { MenuBiometry } from '../components/MenuBiometry';
import { MenuBoxHandler } from '../components/MenuBoxHandler';
import {
  AppConfigOveriderMenu,
  FlagComparisonMenu,
  JsonMLValidatorMenu,
  MenuEquipmentRestitution,
  MenuMobileMigration,
  MenuOrderTracking,
  MenuRedirectToStore,
  MenuUberization,
  MenuUniqueID,
  ModalDocumentationMenu,
  NavigateToScreen,
  NotificationInformation,
  TogvaneOveriderMenu,
  UserInformation,
} from '../components/menuTiles';
import { MenuHome, MenuResetStoreFavoriteShop, MenuTagCo } from '../components/storeTiles';
import { ToolPage } from '../components/ToolPage';

/** The menu of the tools. A feature adds its tile in its place. */
export function DeveloperScreen() {
  return (
    <ToolPage>
      <NavigateToScreen />
      <ModalDocumentationMenu />
      <AppConfigOveriderMenu />
      <FlagComparisonMenu />
      <TogvaneOveriderMenu />
      <MenuOrderTracking />
      <MenuUberization />
      <UserInformation />
      <NotificationInformation />
      <MenuBoxHandler />
      <MenuTagCo />
      <MenuMyAccount />
      <MenuResetStoreFavoriteShop />
      <MenuUniqueID />
      <MenuBiometry />
      <MenuHome />
      <MenuRedirectToStore />
      <JsonMLValidatorMenu />
      <MenuEquipmentRestitution />
      <MenuMobileMigration />
    </ToolPage>
  );
}
