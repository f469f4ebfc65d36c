import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import {
  ACCESS_CONTROL,
  BIOMETRY_TYPE,
  getGenericPassword,
  getSupportedBiometryType,
  resetGenericPassword,
  setGenericPassword,
  STORAGE_TYPE,
} from 'react-native-keychain';
import type { SetOptions } from 'react-native-keychain';

import { seal, unseal } from './seal';
import type { Biometry, Keychain, KeychainEntry } from './types';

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

/**
 * Of the protected storages only the asymmetric one writes without a prompt, and it takes no more than 245
 * bytes. So it holds the key, and the entry itself lies sealed beside it.
 */
async function writeProtected(service: string, entry: KeychainEntry) {
  const { key, content } = await seal(JSON.stringify(entry));
  await writePlainly(sealedContent(service), { account: 'sealed', secret: content });
  await set(
    { account: 'key', secret: key },
    { service, storage: STORAGE_TYPE.RSA, accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET },
  );
}

async function remove(service: string) {
  await resetGenericPassword({ service });
  await resetGenericPassword({ service: sealedContent(service) });
}

export const keychain: Keychain = {
  async write(service, entry, { isProtected }) {
    await remove(service);
    await (isProtected ? writeProtected(service, entry) : writePlainly(service, entry));
  },
  async read(service, prompt) {
    const found = await getGenericPassword({ service, ...(prompt && { authenticationPrompt: prompt }) });
    if (!found) return false;
    if (found.storage !== STORAGE_TYPE.RSA) return { account: found.username, secret: found.password };
    const sealed = await getGenericPassword({ service: sealedContent(service) });
    if (!sealed) return false;
    return JSON.parse(await unseal({ key: found.password, content: sealed.password })) as KeychainEntry;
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
