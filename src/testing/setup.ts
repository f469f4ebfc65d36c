import { webcrypto } from 'node:crypto';

/** What the stand-ins for the device expect of a browser. */
class MemoryStorage {
  [key: string]: unknown;

  getItem(key: string): string | null {
    return Object.hasOwn(this, key) ? String(this[key]) : null;
  }

  setItem(key: string, value: string): void {
    this[key] = value;
  }

  removeItem(key: string): void {
    delete this[key];
  }

  clear(): void {
    for (const key of Object.keys(this)) delete this[key];
  }
}

const define = (name: string, value: unknown) =>
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });

define('localStorage', new MemoryStorage());
define('sessionStorage', new MemoryStorage());
if (!('crypto' in globalThis)) define('crypto', webcrypto);

// Tests look for texts as they are written.
jest.mock('@/design/helpers/Unbroken', () => ({ Unbroken: ({ word }: { word: string }) => word }));
