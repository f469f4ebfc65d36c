import type { Android } from '../android/Android';

const ignored = () => {};

/** @react-native-picker/picker. A walk chooses by sending `topSelect` with a `position`. */
export function picker(android: Android) {
  const commands = { focus: ignored, blur: ignored, setNativeSelected: ignored };
  android.view('RNCAndroidDialogPicker', { commands });
  android.view('RNCAndroidDropdownPicker', { commands });
}
