import type { Android } from '../android/Android';
import type { View } from '../android/Views';

const onlyDrawn = [
  ...['RNSScreen', 'RNSScreenContainer', 'RNSScreenNavigationContainer', 'RNSScreenContentWrapper'],
  ...['RNSScreenStackHeaderConfig', 'RNSScreenStackHeaderSubview', 'RNSSafeAreaView', 'RNSScreenFooter'],
];

const transitionDuration = 300;

/** react-native-screens. Only the screens of a stack hear that they come and go; those of the tabs don't. */
export function screens(android: Android) {
  const tell = (delay: number, view: View, event: string) =>
    android.clock.after(delay, () => android.views.send(view, event));

  android.turboModule('RNSModule', () => ({}));
  for (const name of onlyDrawn) android.view(name);
  android.view('RNSScreenStack', {
    onCommit(stack, before) {
      const top = stack.children.at(-1);
      const formerTag = before?.children.at(-1)?.tag;
      if (!top || top.tag === formerTag) return;
      // A screen that JavaScript has taken away has no listeners left.
      const covered = stack.children.find(({ tag }) => tag === formerTag);
      if (covered) {
        tell(1, covered, 'topWillDisappear');
        tell(transitionDuration, covered, 'topDisappear');
      }
      tell(1, top, 'topWillAppear');
      tell(transitionDuration, top, 'topAppear');
      tell(transitionDuration, stack, 'topFinishTransitioning');
    },
  });
}
