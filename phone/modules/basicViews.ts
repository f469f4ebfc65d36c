import { codedError } from '../android/Android';
import type { Android } from '../android/Android';
import type { View } from '../android/Views';

const onlyDrawn = [
  ...['RCTView', 'RCTText', 'RCTVirtualText', 'RCTRawText', 'RCTImageView'],
  ...['AndroidProgressBar', 'AndroidHorizontalScrollContentView'],
];

const ignored = () => {};

/** React Native's own views. Nothing moves in them, so most commands change nothing. */
export function basicViews(android: Android) {
  const tell = (event: string) => (view: View) =>
    android.clock.after(1, () => android.views.send(view, event));
  const scrolling = { scrollTo: ignored, scrollToEnd: ignored, flashScrollIndicators: ignored };

  for (const name of onlyDrawn) android.view(name);
  android.view('RCTModalHostView', { onCommit: (view, before) => void (before || tell('topShow')(view)) });
  android.view('RCTScrollView', { commands: scrolling });
  android.view('AndroidHorizontalScrollView', { commands: scrolling });
  android.view('AndroidSwipeRefreshLayout', { commands: { setNativeRefreshing: ignored } });
  android.view('AndroidSwitch', { commands: { setNativeValue: ignored } });
  android.view('AndroidTextInput', {
    commands: { focus: tell('topFocus'), blur: tell('topBlur'), setTextAndSelection: ignored },
  });
  android.turboModule('ImageLoader', () => ({
    prefetchImage: (uri: string | null) =>
      android.respond(() => {
        if (!uri) throw codedError('E_INVALID_URI', 'Cannot prefetch an image for an empty URI');
        return true;
      }),
    getSize: android.resolving({ width: 240, height: 240 }),
  }));
}
