import type { Android } from '../android/Android';
import type { View } from '../android/Views';

/** @react-native-picker/picker. A walk chooses by sending `topSelect` with a `position`. */
export function picker(android: Android) {
  const tell = (event: string) => (view: View) =>
    android.clock.after(1, () => android.views.send(view, event));
  const commands = { focus: tell('topFocus'), blur: tell('topBlur'), setNativeSelected() {} };
  android.view('RNCAndroidDialogPicker', { commands });
  android.view('RNCAndroidDropdownPicker', { commands });
}
