import type { RootStore } from '@/core/stores';

import { isUnanswered } from './apiClient';
import type { BoxAnswer } from './apiClient';

/** What every operation on the box resolves to. None of them rejects. */
export interface BoxResult {
  success: boolean;
  /** A failure without a response: what was sent may have been done. */
  isUnanswered?: boolean;
  /** A part of it was done, and the rest refused. */
  isPartial?: boolean;
}

/** Runs an operation: it succeeds unless it throws or returns a failure. What it throws is traced under the name. */
export async function attempt(
  { kaleon }: RootStore,
  name: string,
  run: () => Promise<BoxResult | BoxAnswer | void>,
): Promise<BoxResult> {
  try {
    const result = await run();
    return result && 'success' in result ? result : { success: true };
  } catch (error) {
    kaleon.traceError(error, name);
    return { success: false, isUnanswered: isUnanswered(error) };
  }
}

export function required<Value>(value: Value | null | undefined): Value {
  if (value === null || value === undefined) throw new Error('The response of the box lacks a field');
  return value;
}

/** The box wraps what it reports in a list of one. */
export const reportOf = <Data>({ data }: BoxAnswer<Data[]>): Data =>
  required(Array.isArray(data) ? data[0] : undefined);
