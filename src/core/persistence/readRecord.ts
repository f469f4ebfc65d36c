import { readFailures } from '@/core/gateway/failedItems';

export type StoredRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is StoredRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record that a stored text holds, empty without a text; undefined when the text is unreadable. */
export function readRecord(text: string | null): StoredRecord | undefined {
  if (!text) return {};
  try {
    const record: unknown = JSON.parse(text, readFailures);
    return isRecord(record) ? record : undefined;
  } catch {
    return undefined;
  }
}
