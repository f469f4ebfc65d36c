import { Order } from './Order';
import type { Kept } from './Order';
import type { Tracer } from './settle';

/**
 * One `Order` for each thing that can be changed, by its key: a contract's id, a billing account's. Hold it beside
 * the `FetchedByKey` of these things. While one line's order is under way, another line's can be sent.
 */
export class OrderByKey<Value = void, About = undefined> {
  private readonly entries = new Map<string, Order<Value, About>>();

  constructor(
    private readonly tracer: Tracer,
    private readonly traceName: string,
    private readonly keptAt?: (key: string) => Kept<About>,
  ) {}

  /** Getters and renders may call this. */
  at(key: string): Order<Value, About> {
    const entry =
      this.entries.get(key) ?? new Order<Value, About>(this.tracer, this.traceName, this.keptAt?.(key));
    this.entries.set(key, entry);
    return entry;
  }
}
