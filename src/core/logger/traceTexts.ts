import { isPrivate } from './secrets';

/** Where a trace comes from: a screen's or an operation's name, or what carries one. */
export type TraceContext = string | { name?: string } | null;

const isText = (value: unknown): value is string => typeof value === 'string';

/**
 * An error says what went wrong in fields that can't be listed, and the HTTP clients hang whole requests on
 * theirs, with the bearer and the answer. So its telling fields are named here.
 */
function textsOfFailure(error: Error & { code?: unknown; status?: unknown; statusCode?: unknown }): string[] {
  const name = error.name === 'Error' ? '' : error.name;
  const status = error.status ?? error.statusCode;
  return [error.message, name, error.code, typeof status === 'number' ? String(status) : '']
    .filter(isText)
    .filter(Boolean);
}

function textsOf(error: object): string[] {
  if (error instanceof Error) return textsOfFailure(error);
  return Object.entries(error).flatMap(([name, value]: [string, unknown]) => {
    if (isText(value)) return isPrivate(name) ? [] : [value];
    if (value instanceof Error) return textsOfFailure(value);
    // The gateway's errors come as a list of records.
    return Array.isArray(error) && value && !Array.isArray(value) ? textsOf(value) : [];
  });
}

/** The texts of an error or of a record that describes one, each followed by " | ". Safe to trace. */
export const errorText = (error: object): string =>
  textsOf(error)
    .map((text) => `${text} | `)
    .join('');

export const contextName = (context?: TraceContext): string =>
  typeof context === 'string' ? context : (context?.name ?? 'Unknown screen');
