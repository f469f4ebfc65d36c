import type { Android } from '../android/Android';

/** Android's permissions, by their full names. Nothing is granted until it is asked for. */
export function permissions(android: Android) {
  const granted = android.grantedPermissions;
  const person = { answer: 'granted' as 'granted' | 'denied' | 'never_ask_again' };

  function request(name: string) {
    if (person.answer === 'granted') granted.add(name);
    return granted.has(name) ? 'granted' : person.answer;
  }

  android.turboModule('PermissionsAndroid', () => ({
    checkPermission: (name: string) => android.respond(() => granted.has(name)),
    requestPermission: (name: string) => android.respond(() => request(name)),
    requestMultiplePermissions: (names: string[]) =>
      android.respond(() => Object.fromEntries(names.map((name) => [name, request(name)]))),
  }));

  return { person };
}
