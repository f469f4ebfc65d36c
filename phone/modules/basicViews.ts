import type { Android } from '../android/Android';
import type { View } from '../android/Views';

const onlyDrawn = [
  ...['RCTView', 'RCTText', 'RCTVirtualText', 'RCTRawText', 'RCTImageView', 'RCTModalHostView'],
  ...['AndroidProgressBar', 'AndroidHorizontalScrollContentView'],
];

const ignored = () => {};

/** React Native's own views. Nothing moves in them, so most commands change nothing. */
export function basicViews(android: Android) {
  const tell = (event: string) => (view: View) =>
    android.clock.after(1, () => android.views.send(view, event));
  const scrolling = { scrollTo: ignored, scrollToEnd: ignored, flashScrollIndicators: ignored };

  for (const name of onlyDrawn) android.view(name);
  android.view('RCTScrollView', { commands: scrolling });
  android.view('AndroidHorizontalScrollView', { commands: scrolling });
  android.view('AndroidSwipeRefreshLayout', { commands: { setNativeRefreshing: ignored } });
  android.view('AndroidSwitch', { commands: { setNativeValue: ignored } });
  android.view('AndroidTextInput', {
    commands: { focus: tell('topFocus'), blur: tell('topBlur'), setTextAndSelection: ignored },
  });
  android.turboModule('ImageLoader', () => ({ prefetchImage: android.resolving(true) }));
}
