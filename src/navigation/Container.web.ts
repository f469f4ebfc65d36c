/**
 * The library's full container adds the page's title and links by address. A browser has no use for them here,
 * since links come through `app/deepLinks`, and they would load before the first screen.
 */
import { BaseNavigationContainer } from '@react-navigation/native';

import { backButton } from '@/platform/backButton';

import { canGoBack, getRoute, navigationRef } from './navigate';

export const Container = BaseNavigationContainer;

// The oldest listener hears a press last.
backButton.onPress(() => {
  if (!canGoBack()) return false;
  navigationRef.goBack();
  return true;
});

/** Loaded with the second screen. Without it the focus stays where the browser leaves it. */
const focusTitle = () =>
  import('./focusTitle.web').then(
    (code) => code.focusTitle(),
    () => {},
  );

let shown: string | undefined;

navigationRef.addListener('state', () => {
  const key = getRoute()?.key;
  // A browser announces the first screen by itself.
  if (shown && key && key !== shown) void focusTitle();
  shown = key ?? shown;
});
