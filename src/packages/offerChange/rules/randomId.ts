import { random } from '@/platform/random';

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** 21 characters that are safe in an address. */
export const randomId = (): string =>
  Array.from(random.bytes(21), (byte) => alphabet[byte % alphabet.length]).join('');
