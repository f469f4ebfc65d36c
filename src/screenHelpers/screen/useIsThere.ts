import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useEffect, useRef } from 'react';

/** The screen that tabs stand in: whoever changes the tab is still there. */
export const TabbedScreen = createContext<{ isFocused(): boolean } | undefined>(undefined);

/**
 * Returns what tells, also after the component has gone, whether the customer still looks at its screen. Ask it
 * after each response that would lead somewhere, and give it to a `Sending`.
 */
export function useIsThere(): () => boolean {
  const own = useContext(NavigationContext);
  const tabbed = useContext(TabbedScreen);
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  const screen = tabbed ?? own;
  return useCallback(() => screen?.isFocused() ?? isMounted.current, [screen]);
}
