import { observable, runInAction, untracked } from 'mobx';

import { starts } from '@/core/session/starts';
import { StoreStatus } from '@/core/StoreStatus';

import { holdsNothing } from './ask';
import type { Request } from './ask';
import { settle } from './settle';
import type { Settled, Tracer } from './settle';

interface Pending {
  done: Promise<boolean>;
  /** It was sent before the value was marked stale: its response is shown, but is not current. */
  isStale: boolean;
  start: number;
}

interface FetchState<Value> {
  status: StoreStatus;
  value?: Value | undefined;
  error?: unknown;
  pending?: Pending;
  /** In which the value was asked for. */
  start?: number;
  isOutdated?: boolean | undefined;
  isPartial?: boolean;
}

export const createStates = <Value>() => observable.map<string, FetchState<Value>>({}, { deep: false });

/**
 * One value that is fetched and kept. A store holds it and offers getters over it:
 *
 *     this.shops = new Fetched<Shop[]>(kaleon, 'fetchShops');
 *     await this.shops.load(() => ask(client, { query: SHOPS }, (data) => data.shops?.items));
 *
 * The value stays during a reload and after a failure. It is observed as a whole: replace it, never change it.
 */
export class Fetched<Value> {
  constructor(
    private readonly tracer: Tracer,
    private readonly traceName: string,
    /** These two are for `FetchedByKey`, whose entries share one map. */
    private readonly states = createStates<Value>(),
    private readonly key = '',
  ) {}

  private get state(): FetchState<Value> {
    return this.states.get(this.key) ?? { status: StoreStatus.OFFLINE };
  }

  /** Undefined as long as nothing is known. */
  get value(): Value | undefined {
    return this.state.value;
  }

  /** LOADING, ERROR and STALE may each come with a value. */
  get status(): StoreStatus {
    return this.state.status;
  }

  get isLoading(): boolean {
    return this.status === StoreStatus.LOADING;
  }

  /** The value is whole and current. */
  get isLoaded(): boolean {
    return this.status === StoreStatus.ONLINE;
  }

  /** The last request failed, in whole or in part. If there is a value, show it with a notice. */
  get hasFailed(): boolean {
    return this.status === StoreStatus.ERROR;
  }

  /** The last request failed only in part: the value is what came with the errors, and no older one. */
  get isPartial(): boolean {
    return this.hasFailed && !!this.state.isPartial;
  }

  /** Why it failed: an `AnswerError` if the gateway said why. */
  get error(): unknown {
    return this.state.error;
  }

  /** No response has come since `markStale`, and a `Sending` may have changed the value. */
  get isOutdated(): boolean {
    return !!this.state.isOutdated;
  }

  /** The value was asked for before the last renewal of the session, or the attempt at one. This isn't observed. */
  get isOfEarlierStart(): boolean {
    return this.state.start !== starts.latest;
  }

  /**
   * For every visit, and for a retry: sends the request unless the value is current, and joins one that is
   * under way. Never rejects; resolves to whether it succeeded in whole. A value from before the last renewal of the
   * session is asked for again, and counts as loaded meanwhile, so that nothing flickers.
   */
  load(request: Request<Value>): Promise<boolean> {
    const { status, pending, start } = untracked(() => this.state);
    const isLoaded = status === StoreStatus.ONLINE;
    if (isLoaded && start === starts.latest) return Promise.resolve(true);
    if (pending && !pending.isStale) return pending.done;
    return this.send(request, isLoaded ? status : StoreStatus.LOADING);
  }

  /** After a sending, or for a pull to refresh: always sends, and drops the response to an earlier request. */
  reload(request: Request<Value>): Promise<boolean> {
    return this.send(request, StoreStatus.LOADING);
  }

  /** Takes a current value that came another way, such as with the response to a sending. */
  set(value: Value): void {
    this.write({ status: StoreStatus.ONLINE, value, start: starts.latest });
  }

  /**
   * For the setter of a persisted field: what an earlier run kept is shown, and fetched again. An empty value is
   * left out, since a store also saves its empty default, and that is not the operator's "none"; unless it
   * `wasFetched` for sure.
   */
  restore(value: Value | null | undefined, wasFetched = false): void {
    runInAction(() => {
      const { state } = this;
      if (value == null || (!wasFetched && holdsNothing(value)) || state.value !== undefined) return;
      const status = state.status === StoreStatus.OFFLINE ? StoreStatus.STALE : state.status;
      this.write({ ...state, status, value });
    });
  }

  /** The value stays, and the next `load` fetches it again. */
  markStale(): void {
    runInAction(() => {
      const { state } = this;
      if (state.pending) state.pending.isStale = true;
      this.write({ ...state, status: this.isLoaded ? StoreStatus.STALE : state.status, isOutdated: true });
    });
  }

  /** Forgets the value, and drops the response to a request that is under way. */
  reset(): void {
    runInAction(() => this.states.delete(this.key));
  }

  private send(request: Request<Value>, status: StoreStatus): Promise<boolean> {
    return runInAction(() => {
      const pending: Pending = {
        isStale: false,
        start: starts.latest,
        done: settle(request).then((settled) => this.finish(pending, settled)),
      };
      this.write({ ...this.state, status, error: undefined, pending });
      return pending.done;
    });
  }

  private finish(pending: Pending, settled: Settled<Value>): boolean | Promise<boolean> {
    // Whoever waited for a request that was replaced waits for its replacement.
    if (this.state.pending !== pending) return this.state.pending?.done ?? this.isLoaded;
    const { value = this.value, error } = settled;
    // What an incomplete response brings is current all the same.
    const isOutdated = 'value' in settled ? pending.isStale : this.isOutdated;
    if (error) {
      this.tracer.traceError(error, this.traceName);
      this.write({ status: StoreStatus.ERROR, value, error, isOutdated, isPartial: 'value' in settled });
    } else {
      const status = pending.isStale ? StoreStatus.STALE : StoreStatus.ONLINE;
      this.write({ status, value, start: pending.start, isOutdated });
    }
    return !error;
  }

  private write(state: FetchState<Value>): void {
    runInAction(() => this.states.set(this.key, state));
  }
}
