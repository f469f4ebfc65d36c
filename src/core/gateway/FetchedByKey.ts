import { runInAction } from 'mobx';

import { createStates, Fetched } from './Fetched';
import type { Tracer } from './settle';

/**
 * One `Fetched` for each key, mostly a contract's id. A response is kept under the key that it was asked for,
 * whichever line is current when it comes.
 *
 *     this.charges.at(idContract).load(() => ask(client, { query, variables: { idContract } }, pick));
 */
export class FetchedByKey<Value> {
  private readonly states = createStates<Value>();
  private readonly entries = new Map<string, Fetched<Value>>();

  constructor(
    private readonly tracer: Tracer,
    private readonly traceName: string,
  ) {}

  /** Any key has an entry, OFFLINE at first. Getters and renders may call this. */
  at(key: string): Fetched<Value> {
    const entry = this.entries.get(key) ?? new Fetched(this.tracer, this.traceName, this.states, key);
    this.entries.set(key, entry);
    return entry;
  }

  /** A copy of every known value, for the getter of a persisted field. */
  get values(): Map<string, Value> {
    return new Map(
      [...this.states].flatMap(([key, { value }]) => (value === undefined ? [] : [[key, value] as const])),
    );
  }

  /** For the setter of a persisted field. Only what was fetched has an entry in it. */
  restore(values: ReadonlyMap<string, Value>): void {
    runInAction(() => values.forEach((value, key) => this.at(key).restore(value, true)));
  }

  markStale(): void {
    runInAction(() => [...this.states.keys()].forEach((key) => this.at(key).markStale()));
  }

  reset(): void {
    this.entries.clear();
    runInAction(() => this.states.clear());
  }
}
