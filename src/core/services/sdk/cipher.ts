import { ecb } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';

import { base64, readBase64 } from '@/core/utils/base64';
import { random } from '@/platform/random';

/**
 * AES-256 in ECB mode with a key drawn from a passphrase, as this writes it too:
 *
 *     openssl enc -aes-256-ecb -md md5 -base64 -A -pass pass:…
 *
 * The configuration service and installed applications hold texts in this form. It is too weak for anything
 * new.
 */
const marker = utf8ToBytes('Salted__');
const saltLength = 8;

function keyOf(passphrase: string, salt: Uint8Array): Uint8Array {
  const seed = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(seed);
  return concatBytes(first, md5(concatBytes(first, seed)));
}

/** Base64 of the marker, a fresh salt and the encrypted text. */
export function encrypt(text: string, passphrase: string): string {
  const salt = random.bytes(saltLength);
  const encrypted = ecb(keyOf(passphrase, salt)).encrypt(utf8ToBytes(text));
  return base64(concatBytes(marker, salt, encrypted));
}

/** What `encrypt` was given. Throws for any other text, and nearly always for another passphrase. */
export function decryptText(text: string, passphrase: string): string {
  const bytes = readBase64(text);
  if (!marker.every((byte, place) => byte === bytes[place])) throw new Error('The text is not encrypted');
  const begin = marker.length + saltLength;
  const salt = bytes.subarray(marker.length, begin);
  const plain = ecb(keyOf(passphrase, salt)).decrypt(bytes.subarray(begin));
  return new TextDecoder('utf-8', { fatal: true }).decode(plain);
}
