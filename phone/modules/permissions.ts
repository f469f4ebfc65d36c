import type { Android } from '../android/Android';

const timeToAnswer = 800;
const timeWithoutQuestion = 100;

/** Android's permissions, by their full names. Nothing is granted until it is asked for. */
export function permissions(android: Android) {
  const granted = android.grantedPermissions;
  /**
   * Whoever puts the question away, by the back key or a touch beside it, has refused nothing. It stays open while nobody
   * answers: what Android answers to another activity than the one that asked, the library drops.
   */
  const person = { answer: 'granted' as 'granted' | 'approximate' | 'denied' | 'putAway' | 'none' };
  const refusals = new Map<string, number>();
  const refusalsOf = (name: string) => refusals.get(name) ?? 0;

  /** Whoever allows the approximate place alone refuses the exact one, and both are asked for together. */
  const isAllowed = (name: string) =>
    person.answer === 'granted' || (person.answer === 'approximate' && !name.endsWith('FINE_LOCATION'));

  function answer(name: string) {
    if (isAllowed(name)) granted.add(name);
    else if (person.answer !== 'putAway') refusals.set(name, refusalsOf(name) + 1);
  }

  /**
   * The system asks in an activity of its own, which pauses ours. What was refused twice it asks no more, and pauses ours
   * all the same.
   */
  async function request(names: string[]) {
    const missing = names.filter((name) => !granted.has(name));
    if (missing.length > 0) {
      const asked = missing.filter((name) => refusalsOf(name) < 2);
      android.setInFront(false);
      if (person.answer === 'none') return new Promise<never>(() => {});
      const duration = asked.length > 0 ? timeToAnswer : timeWithoutQuestion;
      await new Promise<void>((resolve) => android.clock.after(duration, resolve));
      asked.forEach(answer);
      android.setInFront(true);
    }
    // The library knows only whether Android would have a reason explained: that is so after one refusal.
    const refusal = (name: string) => (refusalsOf(name) === 1 ? 'denied' : 'never_ask_again');
    return Object.fromEntries(names.map((name) => [name, granted.has(name) ? 'granted' : refusal(name)]));
  }

  android.turboModule('PermissionsAndroid', () => ({
    checkPermission: (name: string) => android.respond(() => granted.has(name)),
    requestPermission: (name: string) => android.respond(async () => (await request([name]))[name]),
    requestMultiplePermissions: (names: string[]) => android.respond(() => request(names)),
  }));

  return { person };
}
