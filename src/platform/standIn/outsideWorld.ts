/**
 * The browser sides of the device's facilities share this page: each notes its calls in one journal, and
 * offers what the outside world can do to it. Whoever tries or tests the application finds both in
 * `window.device`.
 */
export interface JournalEntry {
  facility: string;
  call: string;
  details: unknown[];
}

export interface OutsideWorld {
  journal: JournalEntry[];
  [play: string]: unknown;
}

const outsideWorld: OutsideWorld = { journal: [] };

(globalThis as { device?: OutsideWorld }).device = outsideWorld;

/** Notes a call. Pass what a reader needs to see, never a secret. */
export function note(facility: string, call: string, ...details: unknown[]): void {
  outsideWorld.journal.push({ facility, call, details });
}

/** Adds something that the outside world can do, as `window.device.<name>(…)`. */
export function offer(name: string, play: (...args: never[]) => unknown): void {
  outsideWorld[name] = play;
}

/** Does it, where something that the person does in the played system has more than one effect. */
export function play(name: string, ...args: unknown[]): void {
  (outsideWorld[name] as ((...args: unknown[]) => void) | undefined)?.(...args);
}

export function journal(): readonly JournalEntry[] {
  return outsideWorld.journal;
}
