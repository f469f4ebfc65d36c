import type { Android } from '../android/Android';

const timeToAnswer = 300;

/** Android's permissions, by their full names. Nothing is granted until it is asked for. */
export function permissions(android: Android) {
  const granted = android.grantedPermissions;
  const person = { answer: 'granted' as 'granted' | 'denied' | 'never_ask_again' };

  /** The system asks in an activity of its own, which pauses ours, also when it no longer shows its question. */
  async function request(names: string[]) {
    if (!names.every((name) => granted.has(name))) {
      android.setInFront(false);
      await new Promise<void>((resolve) => android.clock.after(timeToAnswer, resolve));
      if (person.answer === 'granted') for (const name of names) granted.add(name);
      android.setInFront(true);
    }
    return Object.fromEntries(names.map((name) => [name, granted.has(name) ? 'granted' : person.answer]));
  }

  android.turboModule('PermissionsAndroid', () => ({
    checkPermission: (name: string) => android.respond(() => granted.has(name)),
    requestPermission: (name: string) => android.respond(async () => (await request([name]))[name]),
    requestMultiplePermissions: (names: string[]) => android.respond(() => request(names)),
  }));

  return { person };
}
