import { createCipheriv, createDecipheriv, randomBytes, randomFillSync, randomUUID } from 'node:crypto';

import type { Android } from '../android/Android';

const ivSize = 12;
const tagSize = 16;

type Format = 'base64' | 'hex' | 'bytes';

const bytesOf = (input: Uint8Array | string) =>
  typeof input === 'string' ? Buffer.from(input, 'base64') : Buffer.from(input);

const formatted = (bytes: Buffer, format: Format = 'bytes') =>
  format === 'bytes' ? bytes : bytes.toString(format);

function encrypt(plain: Buffer, key: Buffer): Buffer {
  const iv = randomBytes(ivSize);
  const cipher = createCipheriv('aes-256-gcm', key, iv);
  return Buffer.concat([iv, cipher.update(plain), cipher.final(), cipher.getAuthTag()]);
}

function decrypt(sealed: Buffer, key: Buffer): Buffer {
  const cipher = createDecipheriv('aes-256-gcm', key, sealed.subarray(0, ivSize));
  cipher.setAuthTag(sealed.subarray(-tagSize));
  return Buffer.concat([cipher.update(sealed.subarray(ivSize, -tagSize)), cipher.final()]);
}

/** expo-crypto: random values, and AES-GCM. */
export function crypto(android: Android) {
  android.expoModule('ExpoCrypto', () => ({ getRandomValues: randomFillSync, randomUUID }));

  android.expoModule('ExpoCryptoAES', () => {
    class EncryptionKey {
      constructor(readonly content: Buffer) {}
      static generate() {
        return android.respond(() => new EncryptionKey(randomBytes(32)));
      }
      static import(text: string, encoding: 'base64' | 'hex') {
        return android.respond(() => new EncryptionKey(Buffer.from(text, encoding)));
      }
      encoded(encoding: Format) {
        return android.respond(() => formatted(this.content, encoding));
      }
    }

    class SealedData {
      constructor(readonly content: Buffer) {}
      static fromCombined(combined: Uint8Array | string) {
        // Unlike the functions below, it takes no Base64.
        if (typeof combined === 'string') throw new Error('Cannot convert a string to a ByteArray');
        return new SealedData(bytesOf(combined));
      }
      combined(format?: Format) {
        return android.respond(() => formatted(this.content, format));
      }
    }

    return {
      EncryptionKey,
      SealedData,
      encryptAsync: (plain: Uint8Array | string, key: EncryptionKey) =>
        android.respond(() => new SealedData(encrypt(bytesOf(plain), key.content))),
      decryptAsync: (sealed: SealedData, key: EncryptionKey, options?: { output?: Format }) =>
        android.respond(() => formatted(decrypt(sealed.content, key.content), options?.output)),
    };
  });
}
