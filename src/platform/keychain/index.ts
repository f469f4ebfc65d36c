import {
  authenticateAsync,
  AuthenticationType,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import {
  ACCESS_CONTROL,
  BIOMETRY_TYPE,
  getGenericPassword,
  getSupportedBiometryType,
  hasGenericPassword,
  resetGenericPassword,
  setGenericPassword,
  STORAGE_TYPE,
} from 'react-native-keychain';
import type { SetOptions } from 'react-native-keychain';

import { inFront } from '../appState/inFront';
import { seal, unseal } from './seal';
import type { Biometry, Keychain, KeychainEntry, KeychainPrompt } from './types';

const biometryByType: Partial<Record<BIOMETRY_TYPE, Biometry>> = {
  [BIOMETRY_TYPE.FINGERPRINT]: 'fingerprint',
  [BIOMETRY_TYPE.FACE]: 'face',
  [BIOMETRY_TYPE.IRIS]: 'iris',
};

const sensors: [AuthenticationType, Biometry][] = [
  [AuthenticationType.FINGERPRINT, 'fingerprint'],
  [AuthenticationType.FACIAL_RECOGNITION, 'face'],
  [AuthenticationType.IRIS, 'iris'],
];

const sealedContent = (service: string) => `${service}.sealed`;

async function set({ account, secret }: KeychainEntry, options: SetOptions) {
  if (!(await setGenericPassword(account, secret, options)))
    throw new Error('The keychain refused the entry');
}

const writePlainly = (service: string, entry: KeychainEntry) =>
  set(entry, { service, storage: STORAGE_TYPE.AES_GCM_NO_AUTH });

async function readSealed(service: string): Promise<string[]> {
  const found = await getGenericPassword({ service: sealedContent(service) });
  return found ? found.password.split(' ') : [];
}

const writeSealed = (service: string, contents: string[]) =>
  writePlainly(sealedContent(service), { account: 'sealed', secret: contents.join(' ') });

/**
 * Of the protected storages only the asymmetric one writes without a prompt, and it takes no more than 245
 * bytes. So it holds the key, and the entry itself lies sealed beside it: the old one too, until its key is gone.
 */
async function writeProtected(service: string, entry: KeychainEntry) {
  const { key, content } = await seal(JSON.stringify(entry));
  await writeSealed(service, [content, ...(await readSealed(service))]);
  await set(
    { account: 'key', secret: key },
    { service, storage: STORAGE_TYPE.RSA, accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET },
  );
  await writeSealed(service, [content]);
}

/** Each key opens one of the contents. */
const openOne = (key: string, [content = '', ...others]: string[]): Promise<string> =>
  unseal({ key, content }).catch((error: unknown) => {
    if (others.length === 0) throw error;
    return openOne(key, others);
  });

/**
 * Android opens a protected key to whoever has unlocked the phone within the last five seconds, also by its PIN.
 * So we ask for the owner ourselves, and their answer opens the key without another prompt.
 */
async function recogniseOwner(prompt?: KeychainPrompt) {
  if (!prompt) throw new Error('A protected entry opens only with a prompt');
  await inFront();
  const answer = await authenticateAsync({
    promptMessage: prompt.title,
    promptSubtitle: prompt.subtitle,
    cancelLabel: prompt.cancel,
    biometricsSecurityLevel: 'strong',
    disableDeviceFallback: true,
    // The time that a confirmation takes would count.
    requireConfirmation: false,
  });
  if (!answer.success) throw new Error(`The owner was not recognised: ${answer.error}`);
}

/** Only a protected entry has sealed content. What a removal left of one needs nobody. */
const needsOwner = async (service: string) =>
  (await hasGenericPassword({ service })) && (await hasGenericPassword({ service: sealedContent(service) }));

async function remove(service: string) {
  await resetGenericPassword({ service });
  await resetGenericPassword({ service: sealedContent(service) });
}

export const keychain: Keychain = {
  write: (service, entry, { isProtected }) =>
    isProtected ? writeProtected(service, entry) : writePlainly(service, entry),
  async read(service, prompt) {
    if (await needsOwner(service)) await recogniseOwner(prompt);
    const found = await getGenericPassword({
      service,
      accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
      ...(prompt && { authenticationPrompt: prompt }),
    });
    if (!found) return false;
    if (found.storage !== STORAGE_TYPE.RSA) return { account: found.username, secret: found.password };
    return JSON.parse(await openOne(found.password, await readSealed(service))) as KeychainEntry;
  },
  remove,
  async sensor() {
    const types = await supportedAuthenticationTypesAsync();
    return sensors.find(([type]) => types.includes(type))?.[1] ?? null;
  },
  async enrolledBiometry() {
    const type = await getSupportedBiometryType();
    return (type && biometryByType[type]) ?? null;
  },
  // Android lets every application ask for the owner's biometry.
  faceIdPermission: async () => 'unavailable',
  requestFaceIdPermission: async () => 'unavailable',
};
