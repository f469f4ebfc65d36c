import type { Android } from '../android/Android';

const onlyDrawn = [
  ...['RNSScreenStack', 'RNSScreenContainer', 'RNSScreenNavigationContainer', 'RNSScreenContentWrapper'],
  ...['RNSScreenStackHeaderConfig', 'RNSScreenStackHeaderSubview', 'RNSSafeAreaView', 'RNSScreenFooter'],
];

const transitionDuration = 300;

/** react-native-screens: the native stack, and the screens of the tabs. */
export function screens(android: Android) {
  android.turboModule('RNSModule', () => ({}));
  for (const name of onlyDrawn) android.view(name);
  android.view('RNSScreen', {
    onCommit(view, before) {
      if (before) return;
      android.clock.after(1, () => android.views.send(view, 'topWillAppear'));
      android.clock.after(transitionDuration, () => android.views.send(view, 'topAppear'));
    },
  });
}
