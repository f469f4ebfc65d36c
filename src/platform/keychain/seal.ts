import { aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData } from 'expo-crypto';

const encoder = new TextEncoder();
const decoder = new TextDecoder();

interface Sealed {
  key: string;
  content: string;
}

/** Encrypts a text of any length with a key of its own. Both are Base64. */
export async function seal(text: string): Promise<Sealed> {
  const key = await AESEncryptionKey.generate();
  const content = await aesEncryptAsync(encoder.encode(text), key);
  return { key: await key.encoded('base64'), content: await content.combined('base64') };
}

export async function unseal({ key, content }: Sealed): Promise<string> {
  // The library's types allow Base64 here too, but its Android side takes bytes alone.
  const combined = Uint8Array.from(atob(content), (letter) => letter.charCodeAt(0));
  const bytes = await aesDecryptAsync(
    AESSealedData.fromCombined(combined),
    await AESEncryptionKey.import(key, 'base64'),
  );
  return decoder.decode(bytes);
}
