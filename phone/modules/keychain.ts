import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

interface Options {
  service?: string;
  storage?: string;
  authenticationPrompt?: { title?: string };
}

const rsa = 'KeystoreRSAECB';
const aesWithFinger = 'KeystoreAESGCM';
/** One block of a 2048-bit key, less its padding. */
const rsaCapacity = 245;

/** How long a protected key stays usable after the phone was unlocked, by whatever means. */
const unlockedFor = 5000;

interface PromptOptions {
  promptMessage: string;
  disableDeviceFallback?: boolean;
}

/** react-native-keychain, and the sensor that expo-local-authentication tells of. */
export function keychain(android: Android) {
  const entries = new Map<string, { username: string; password: string; storage: string }>();
  /** Without `isThere`, the question stays open. */
  const finger = { isEnrolled: true, isGiven: true, isThere: true, timesAsked: 0 };
  let unlockedAt = -Infinity;

  /** The lock screen takes the PIN, and so does a prompt that allows it. */
  const unlockWithPin = () => void (unlockedAt = android.clock.now);

  function recogniseFinger(): boolean {
    if (finger.isEnrolled) finger.timesAsked++;
    const isRecognised = finger.isEnrolled && finger.isGiven;
    if (isRecognised) unlockedAt = android.clock.now;
    return isRecognised;
  }

  function openKey() {
    if (android.clock.now - unlockedAt <= unlockedFor) return;
    if (!recogniseFinger()) throw codedError('E_AUTH_CANCELED', 'code: 13, msg: Annuler');
  }

  /** Succeeds with the PIN where that is allowed: whoever holds the phone may know it. */
  function authenticate({ disableDeviceFallback = false }: PromptOptions) {
    if (recogniseFinger()) return { success: true };
    if (disableDeviceFallback)
      return { success: false, error: finger.isEnrolled ? 'user_cancel' : 'not_available' };
    unlockWithPin();
    return { success: true };
  }

  function write(
    { service = '', storage = 'KeystoreAESGCM_NoAuth' }: Options,
    username: string,
    password: string,
  ) {
    if (!username || !password)
      throw codedError('E_INVALID_PARAMETERS', 'you passed empty or null username/password');
    if (storage === rsa && Buffer.byteLength(password) > rsaCapacity)
      throw codedError('E_INTERNAL_ERROR', 'input must be under 256 bytes');
    // RSA encrypts with the public key, which needs no finger.
    if (storage === aesWithFinger) openKey();
    entries.set(service, { username, password, storage });
    return { service, storage };
  }

  function read({ service = '' }: Options) {
    const entry = entries.get(service);
    if (!entry) return false;
    if (entry.storage === rsa || entry.storage === aesWithFinger) openKey();
    return { ...entry, service };
  }

  android.turboModule('RNKeychainManager', () => ({
    getConstants: () => ({}),
    setGenericPasswordForOptions: (options: Options, username: string, password: string) =>
      android.respond(() => write(options, username, password)),
    getGenericPasswordForOptions: (options: Options) => android.respond(() => read(options)),
    resetGenericPasswordForOptions: ({ service = '' }: Options) =>
      android.respond(() => {
        entries.delete(service);
        return true;
      }),
    hasGenericPasswordForOptions: ({ service = '' }: Options) => android.respond(() => entries.has(service)),
    getSupportedBiometryType: () => android.respond(() => (finger.isEnrolled ? 'Fingerprint' : null)),
  }));
  android.expoModule('ExpoLocalAuthentication', () => {
    let cancel: ((answer: object) => void) | undefined;
    return {
      supportedAuthenticationTypesAsync: android.resolving([1]),
      // A question that was open when its activity closed is never answered, and refuses every other one.
      authenticateAsync: (options: PromptOptions) =>
        android.respond(() => {
          if (cancel) return { success: false, error: 'app_cancel' };
          return finger.isThere ? authenticate(options) : new Promise((resolve) => (cancel = resolve));
        }),
      cancelAuthenticate: () =>
        android.respond(() => {
          cancel?.({ success: false, error: 'user_cancel' });
          cancel = undefined;
        }),
    };
  });

  return { entries, finger, unlockWithPin };
}
