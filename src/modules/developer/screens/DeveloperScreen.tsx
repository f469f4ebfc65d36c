import { MenuMyAccount } from '@/modules/myAccount';

import { MenuBoxHandler } from '../components/MenuBoxHandler';
import {
  AppConfigOveriderMenu,
  FlagComparisonMenu,
  MenuRedirectToStore,
  MenuUniqueID,
  NavigateToScreen,
  TogvaneOveriderMenu,
} from '../components/menuTiles';
import { ToolPage } from '../components/ToolPage';

/** The menu of the tools. A feature adds its tile in its place. */
export function DeveloperScreen() {
  return (
    <ToolPage>
      <NavigateToScreen />
      <MenuBoxHandler />
      <AppConfigOveriderMenu />
      <FlagComparisonMenu />
      <TogvaneOveriderMenu />
      <MenuMyAccount />
      <MenuUniqueID />
      <MenuRedirectToStore />
    </ToolPage>
  );
}
