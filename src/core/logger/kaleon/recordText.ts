import { isPrivate, maskSecrets } from '../secrets';
import { errorText } from '../traceTexts';

const longestRecord = 8000;
const longestText = 2000;

/**
 * A record as it is kept and sent: without secrets, errors by what they say, and short enough for hundreds
 * of them to wait in the phone's storage.
 */
export function recordText(record: object): string {
  let room = longestRecord;
  const written = new WeakSet<object>();

  const writeText = (text: string) => {
    const kept = maskSecrets(text.slice(0, Math.min(room, longestText)));
    room -= kept.length;
    return kept;
  };

  function write(this: Record<string, unknown>, name: string, value: unknown): unknown {
    room -= name.length;
    // The value itself: an HTTP client's error offers its whole request for writing.
    const original = this[name];
    if (original instanceof Error) return writeText(errorText(original));
    if (typeof value === 'boolean') return value;
    if (room <= 0 || isPrivate(name)) return undefined;
    if (typeof value === 'string') return writeText(value);
    if (typeof value === 'bigint') return String(value);
    if (typeof value !== 'object' || value === null) return value;
    // Once is enough, and a circle would never end.
    if (written.has(value)) return undefined;
    written.add(value);
    return value;
  }

  return JSON.stringify(record, write);
}
