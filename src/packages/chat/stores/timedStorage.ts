/*
 * Keeps values with an expiry time as JSON in the chat's storage; without a storage, saving does
 * nothing and reading gives undefined.
 */
import type { ChatStorage } from '../setup';

export interface TimedStorage {
  /** `timeToLive` is in minutes. */
  saveData(key: string, value: string, timeToLive: number | string): void;
  getData(key: string): string | undefined;
}

interface Entry {
  value?: string;
  expiresAt?: number;
}

function readEntry(text = '{}'): Entry {
  try {
    return (JSON.parse(text) as Entry | null) ?? {};
  } catch {
    // A damaged entry counts as expired.
    return {};
  }
}

export const createTimedStorage = (storage?: ChatStorage): TimedStorage => ({
  saveData(key, value, timeToLive) {
    // A timeToLive of '30' adds 1,800,000 milliseconds to the present time.
    storage?.setItem(key, JSON.stringify({ value, expiresAt: Date.now() + Number(timeToLive) * 60_000 }));
  },
  getData(key) {
    // An entry without expiresAt gets 0 and so counts as expired.
    const { value, expiresAt = 0 } = readEntry(storage?.getItem(key));
    return Date.now() < expiresAt ? value : undefined;
  },
});
