import type { Random } from './types';

const bytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));

/** `crypto.randomUUID` is missing on a page that another machine serves without TLS. */
function uuid(): string {
  const value = bytes(16);
  value[6] = (value[6]! & 0x0f) | 0x40;
  value[8] = (value[8]! & 0x3f) | 0x80;
  const hex = Array.from(value, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

export const random: Random = { bytes, uuid };
