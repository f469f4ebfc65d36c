import { keychain } from '@/platform/keychain';

import type { SharedStorage } from './types';

let file = 'shared';
const serviceOf = (key: string) => `${file}/${key}`;

export const sharedStorage: SharedStorage = {
  setName: async (name) => void (file = name),
  setString: (key, value) =>
    value
      ? keychain.write(serviceOf(key), { account: key, secret: value }, { isProtected: false })
      : keychain.remove(serviceOf(key)),
  getString: async (key) => ((await keychain.read(serviceOf(key))) || { secret: '' }).secret,
};
