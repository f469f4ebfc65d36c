/*
 * Draws the chat's menu screen: a header whose arrow goes back one screen, and a single entry that
 * puts the personal-data screen on top of the navigation stack, so that going back from there
 * lands here again.
 */
import { ChatWindowHeader, ChatWindowMenu, Menu, MenuItem, MenuLink } from '@/design/editions/chat';

import { ScreenName } from '../model';
import { useNavigation } from '../providers';

export function ChatMenu() {
  const { navigate, goBack } = useNavigation();
  return (
    <>
      <ChatWindowHeader iconLeft="tsr-arrow-left" onReturnBack={goBack}>
        Menu
      </ChatWindowHeader>
      <ChatWindowMenu>
        <Menu shadowLess>
          <MenuItem>
            <MenuLink arrow onClick={() => navigate(ScreenName.RGPD)}>
              Données personnelles
            </MenuLink>
          </MenuItem>
        </Menu>
      </ChatWindowMenu>
    </>
  );
}
