import { hasFailedField } from './failedItems';

/** Whether something failed anywhere in a part of a response, but for these fields. */
export const hasLosses = (part: unknown, except: readonly string[] = []): boolean =>
  typeof part === 'object' &&
  part !== null &&
  Object.entries(part).some(
    ([name, value]) =>
      !except.includes(name) &&
      (hasFailedField(part as Record<string, unknown>, name) || hasLosses(value, except)),
  );
