import { ecb } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';

import { random } from '@/platform/random';

/**
 * AES-256 in ECB mode with a key drawn from a passphrase, as this writes it too:
 *
 *     openssl enc -aes-256-ecb -md md5 -base64 -A -pass pass:…
 *
 * The configuration service and installed applications hold texts in this form. It is too weak for anything
 * new.
 */
const marker = 'Salted__';
const saltLength = 8;

function keyOf(passphrase: string, salt: Uint8Array): Uint8Array {
  const seed = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(seed);
  return concatBytes(first, md5(concatBytes(first, seed)));
}

/** Base64 of the marker, a fresh salt and the enciphered text. */
export function encrypt(text: string, passphrase: string): string {
  const salt = random.bytes(saltLength);
  const enciphered = ecb(keyOf(passphrase, salt)).encrypt(utf8ToBytes(text));
  return btoa(String.fromCharCode(...concatBytes(utf8ToBytes(marker), salt, enciphered)));
}

/** What `encrypt` was given. Throws for any other text, and nearly always for another passphrase. */
export function decipher(text: string, passphrase: string): string {
  const content = atob(text);
  if (!content.startsWith(marker)) throw new Error('The text is not enciphered');
  const bytes = Uint8Array.from(content.slice(marker.length), (character) => character.charCodeAt(0));
  const plain = ecb(keyOf(passphrase, bytes.subarray(0, saltLength))).decrypt(bytes.subarray(saltLength));
  return new TextDecoder('utf-8', { fatal: true }).decode(plain);
}
