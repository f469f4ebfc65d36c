import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, TextInput } from 'react-native';
import type { Text } from 'react-native';

import { Title } from '@/design/app';
import type { TitleProps } from '@/design/components/Title';
import { navigationRef } from '@/navigation/navigate';

export interface ScreenTitleProps extends TitleProps {
  /** It stands in a stack's own header, which is rendered also where the route hides it. */
  inStackHeader?: boolean;
}

/** In milliseconds. Until a screen has slid in, Android gives nothing on it the focus. */
const transitionDuration = 500;

function showsStackHeader(routeKey: string | undefined): boolean {
  if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.key !== routeKey) return false;
  const options: { headerShown?: boolean } | undefined = navigationRef.getCurrentOptions();
  return options?.headerShown !== false;
}

/**
 * The title of a screen, which takes the screen reader's focus at each visit: the native stack and the tabs don't move
 * that focus, and announce nothing.
 */
export function ScreenTitle({ inStackHeader, ...props }: ScreenTitleProps) {
  const navigation = useContext(NavigationContext);
  const routeKey = useContext(NavigationRouteContext)?.key;
  const title = useRef<Text>(null);

  useEffect(() => {
    if (!navigation) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const takeFocus = () => {
      if (inStackHeader && !showsStackHeader(routeKey)) return;
      // A field that asked for the focus keeps it.
      if (!title.current || !navigation.isFocused() || TextInput.State.currentlyFocusedInput()) return;
      AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
    };
    const arrive = async () => {
      if (!(await AccessibilityInfo.isScreenReaderEnabled())) return;
      clearTimeout(timer);
      timer = setTimeout(takeFocus, transitionDuration);
    };
    void arrive();
    const endListening = navigation.addListener('focus', () => void arrive());
    return () => {
      endListening();
      clearTimeout(timer);
    };
  }, [inStackHeader, navigation, routeKey]);

  return <Title ref={title} {...props} />;
}
