import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { readRecord } from '@/core/persistence/readRecord';
import type { StoredRecord } from '@/core/persistence/readRecord';
import { storage } from '@/platform/storage';

/** What an older version stored under a key. An unreadable record stays there, and holds nothing up. */
export async function readOldRecord(key: string, kaleon: KaleonHandler): Promise<StoredRecord | undefined> {
  const record = readRecord(await storage.getItem(key));
  if (!record) kaleon.traceError({ message: 'An old record is unreadable' }, 'migration', { key });
  return record;
}

/** Copies what an old record holds; everything else in the store stays as it is. */
export function copyFields<Name extends string>(
  record: StoredRecord,
  names: readonly Name[],
  store: Record<Name, unknown>,
): void {
  for (const name of names) {
    if (Object.hasOwn(record, name)) store[name] = record[name];
  }
}
