import { seal, unseal } from './seal';

/** Encrypts nothing, but takes and gives values of the kinds that the library's Android side does. */
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () => ({
  EncryptionKey: class {
    static async generate() {
      return { encoded: async () => 'a2V5' };
    }
    static async import() {
      return {};
    }
  },
  SealedData: class {
    static fromCombined(combined: unknown) {
      if (typeof combined === 'string') throw new Error('Value is a string, expected an Object');
      return combined;
    }
  },
  encryptAsync: async (bytes: Uint8Array) => ({
    combined: async () => Buffer.from(bytes).toString('base64'),
  }),
  decryptAsync: async (bytes: Uint8Array) => bytes,
}));

test('what a phone has sealed, it opens again', async () => {
  expect(await unseal(await seal('Clé de Zoé'))).toBe('Clé de Zoé');
});
