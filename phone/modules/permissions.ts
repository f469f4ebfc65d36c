import type { Android } from '../android/Android';

const timeToAnswer = 300;

/** Android's permissions, by their full names. Nothing is granted until it is asked for. */
export function permissions(android: Android) {
  const granted = android.grantedPermissions;
  const person = { answer: 'granted' as 'granted' | 'approximate' | 'denied' | 'never_ask_again' };

  /** Whoever allows the approximate place alone refuses the exact one, and both are asked for together. */
  const isAllowed = (name: string) =>
    person.answer === 'granted' || (person.answer === 'approximate' && !name.endsWith('FINE_LOCATION'));

  /** The system asks in an activity of its own, which pauses ours, also when it no longer shows its question. */
  async function request(names: string[]) {
    if (!names.every((name) => granted.has(name))) {
      android.setInFront(false);
      await new Promise<void>((resolve) => android.clock.after(timeToAnswer, resolve));
      for (const name of names.filter(isAllowed)) granted.add(name);
      android.setInFront(true);
    }
    const refusal = person.answer === 'never_ask_again' ? person.answer : 'denied';
    return Object.fromEntries(names.map((name) => [name, granted.has(name) ? 'granted' : refusal]));
  }

  android.turboModule('PermissionsAndroid', () => ({
    checkPermission: (name: string) => android.respond(() => granted.has(name)),
    requestPermission: (name: string) => android.respond(async () => (await request([name]))[name]),
    requestMultiplePermissions: (names: string[]) => android.respond(() => request(names)),
  }));

  return { person };
}
