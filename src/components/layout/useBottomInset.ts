import { createContext, use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** True for the screens that have the tab bar below them. */
export const AboveTabsContext = createContext(false);

/** The height of the system's bar at the foot of the phone. Screens reach under it, unless the tabs stand there. */
export function useBottomInset(): number {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return use(AboveTabsContext) ? 0 : bottom;
}
