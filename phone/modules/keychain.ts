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

/** react-native-keychain, and the sensor that expo-local-authentication tells of. */
export function keychain(android: Android) {
  const entries = new Map<string, { username: string; password: string; storage: string }>();
  const finger = { isGiven: true, timesAsked: 0 };

  function askForFinger() {
    finger.timesAsked++;
    if (!finger.isGiven) throw codedError('E_AUTH_CANCELED', 'code: 13, msg: Annuler');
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
    if (storage === aesWithFinger) askForFinger();
    entries.set(service, { username, password, storage });
    return { service, storage };
  }

  function read({ service = '' }: Options) {
    const entry = entries.get(service);
    if (!entry) return false;
    if (entry.storage === rsa || entry.storage === aesWithFinger) askForFinger();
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
    getSupportedBiometryType: android.resolving('Fingerprint'),
  }));
  android.expoModule('ExpoLocalAuthentication', () => ({
    supportedAuthenticationTypesAsync: android.resolving([1]),
  }));

  return { entries, finger };
}
