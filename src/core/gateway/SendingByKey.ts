import { Sending } from './Sending';
import type { Kept } from './Sending';
import type { Tracer } from './settle';

/**
 * One `Sending` for each thing that can be changed, by its key: a contract's id, a billing account's. Hold it beside
 * the `FetchedByKey` of these things. While one line's sending is under way, another line's can be sent.
 */
export class SendingByKey<Value = void, About = undefined> {
  private readonly entries = new Map<string, Sending<Value, About>>();

  constructor(
    private readonly tracer: Tracer,
    private readonly traceName: string,
    private readonly keptAt?: (key: string) => Kept<About>,
  ) {}

  /** Getters and renders may call this. */
  at(key: string): Sending<Value, About> {
    const entry =
      this.entries.get(key) ?? new Sending<Value, About>(this.tracer, this.traceName, this.keptAt?.(key));
    this.entries.set(key, entry);
    return entry;
  }
}
