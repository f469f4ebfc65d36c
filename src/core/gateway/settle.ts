import { Incomplete } from './ask';
import type { Request } from './ask';

/** Where failures are recorded: `kaleon`, or a package's own logger. */
export interface Tracer {
  traceError(error: unknown, name: string): void;
}

/** How a request ended. An incomplete response has both a value and an error. */
export interface Settled<Value> {
  value?: Value;
  error?: object;
}

/** The tracer ignores what is not an object, and a promise may reject with anything. */
const asError = (error: unknown): object =>
  typeof error === 'object' && error !== null ? error : new Error(String(error));

/** Runs a request, and never rejects. */
export async function settle<Value>(request: Request<Value>): Promise<Settled<Value>> {
  try {
    const result = await request();
    return result instanceof Incomplete
      ? { value: result.value, error: asError(result.error) }
      : { value: result };
  } catch (error) {
    return { error: asError(error) };
  }
}
