import { observable, runInAction } from 'mobx';

import { StoreStatus } from '@/core/StoreStatus';

import type { Request } from './ask';
import { settle } from './settle';
import type { Tracer } from './settle';

export type OrderResult<Value> =
  | { outcome: 'accepted'; value: Value }
  | { outcome: 'failed'; error: unknown }
  /** A second press, or a response that came after a reset: the caller does nothing. */
  | { outcome: 'ignored' };

interface OrderState<Value> {
  status: StoreStatus;
  value?: Value;
  error?: unknown;
}

const idle = { status: StoreStatus.OFFLINE };

/**
 * Something that pays, orders, gives, books or cancels: sent once, busy until its response, and judged by that
 * response alone. Write its document as a `mutation`, which the client never repeats.
 *
 *     const result = await this.purchase.send(() => ask(client, { query, variables }, (data) => data.order));
 *     if (result.outcome === 'accepted') void this.refills.reload(…);
 *
 * It has failed when the request rejects, or gives null or false. A confirmation with errors beside it counts as
 * accepted, or the customer would order again.
 */
export class Order<Value = void> {
  private readonly state = observable.box<OrderState<Value>>(idle, { deep: false });

  constructor(
    private readonly tracer: Tracer,
    private readonly traceName: string,
  ) {}

  /** OFFLINE, then LOADING, then ONLINE or ERROR. */
  get status(): StoreStatus {
    return this.state.get().status;
  }

  get isBusy(): boolean {
    return this.status === StoreStatus.LOADING;
  }

  get isAccepted(): boolean {
    return this.status === StoreStatus.ONLINE;
  }

  get hasFailed(): boolean {
    return this.status === StoreStatus.ERROR;
  }

  /** The confirmation of the last order, never that of an earlier one. */
  get value(): Value | undefined {
    return this.state.get().value;
  }

  /** Why it failed: an `AnswerError` if the gateway said why. */
  get error(): unknown {
    return this.state.get().error;
  }

  /** Never rejects. The request may take several steps; the order is busy through all of them. */
  async send(request: Request<Value>): Promise<OrderResult<Value>> {
    if (this.isBusy) return { outcome: 'ignored' };
    const sending = { status: StoreStatus.LOADING };
    this.write(sending);
    const settled = await settle(request);
    if (this.state.get() !== sending) return { outcome: 'ignored' };

    const value = settled.value as Value;
    const isAccepted = 'value' in settled && value !== null && value !== false;
    const error = settled.error ?? (isAccepted ? undefined : new Error('The order was refused'));
    if (error) this.tracer.traceError(error, this.traceName);
    this.write(isAccepted ? { status: StoreStatus.ONLINE, value } : { status: StoreStatus.ERROR, error });
    return isAccepted ? { outcome: 'accepted', value } : { outcome: 'failed', error };
  }

  /** Forgets how the last order ended, as when its screen opens again. One that is under way stays busy. */
  dismiss(): void {
    if (!this.isBusy) this.write(idle);
  }

  /** For the sign-out: also drops the response to an order that is under way. */
  reset(): void {
    this.write(idle);
  }

  private write(state: OrderState<Value>): void {
    runInAction(() => this.state.set(state));
  }
}
