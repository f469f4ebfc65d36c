import { features } from './features';
import type { JournalEntry } from './journal';
import { Switches } from './switches';

/**
 * The local operator's state: what was asked of it, how it is told to behave, and what it remembers of its
 * customers. One per server; a walk begins with a fresh one.
 */
export class Operator {
  journal: JournalEntry[] = [];
  readonly switches = new Switches();
  /** Handed on from here, since features ask for the people and so can't be imported by them. */
  features = features;
  private memory = new Map<unknown, unknown>();

  /** What a back end remembers, made when it is first asked for and forgotten by a reset. */
  remember<State>(make: (operator: Operator) => State): State {
    if (!this.memory.has(make)) this.memory.set(make, make(this));
    return this.memory.get(make) as State;
  }

  /** The queries and mutations of this name that have reached the gateway. */
  asked(name: string): JournalEntry[] {
    return this.journal.filter(({ operation }) => operation === name);
  }

  reset(): void {
    this.journal = [];
    this.switches.reset();
    this.memory = new Map();
  }
}
