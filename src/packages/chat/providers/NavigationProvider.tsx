/*
 * Keeps which of the chat's screens is showing, as a stack of the screens opened above the
 * conversation. The provider holds the stack in state and shares the current screen with the two
 * functions that change it; components reach them through useNavigation. From an empty stack,
 * opening the menu and then the personal data gives [MENU, RGPD], and going back once gives
 * [MENU].
 */
import { createContext, use, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { ScreenName } from '../model';

interface Navigation {
  screenName: ScreenName;
  navigate: (screenName: ScreenName) => void;
  goBack: () => void;
}

const NavigationContext = createContext<Navigation | undefined>(undefined);

export function NavigationProvider({ children }: PropsWithChildren) {
  // The screens that lie above the conversation.
  const [stack, setStack] = useState<ScreenName[]>([]);
  const navigation = useMemo<Navigation>(
    () => ({
      screenName: stack.at(-1) ?? ScreenName.CONVERSATION,
      navigate: (screenName) => setStack([...stack, screenName]),
      // On an empty stack the slice is empty too, so going back from the conversation stays there.
      goBack: () => setStack(stack.slice(0, -1)),
    }),
    [stack],
  );
  return <NavigationContext value={navigation}>{children}</NavigationContext>;
}

export function useNavigation(): Navigation {
  const navigation = use(NavigationContext);
  if (!navigation) throw new Error('useNavigation needs the chat above it');
  return navigation;
}
