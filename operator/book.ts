import { AsyncLocalStorage } from 'node:async_hooks';

/** How late the request under way is booked, in milliseconds. */
const lateness = new AsyncLocalStorage<number>();

/**
 * Makes a change that a person has ordered: `book(() => (line.boost = ordered))`. It happens at once, or after a while
 * when the switch for the request says "late". The answer is the same.
 */
export function book(change: () => unknown): void {
  const milliseconds = lateness.getStore();
  if (milliseconds === undefined) change();
  else setTimeout(change, milliseconds);
}

export const bookLate = <Answer>(milliseconds: number, answer: () => Answer): Answer =>
  lateness.run(milliseconds, answer);
