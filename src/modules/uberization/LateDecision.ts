import { makeAutoObservable } from 'mobx';

import { Order } from '@/core/gateway/Order';
import type { Tracer } from '@/core/gateway/settle';

import { LateRdvStatus } from './types';

/** The only status with which the vendor accepts a decision. */
export const acceptedStatus = 200;

type Decision = LateRdvStatus.KEPT | LateRdvStatus.REPORTED;

/** Whether the customer keeps a late visit or postpones it: one decision at a time, which the vendor confirms. */
export class LateDecision {
  status = LateRdvStatus.NONE;
  /** The last one was refused, or did not reach the vendor. */
  hasFailed = false;
  private readonly orders: Record<Decision, Order<number>>;

  constructor(tracer: Tracer) {
    this.orders = {
      [LateRdvStatus.KEPT]: new Order(tracer, 'Keep Technician RDV Failed'),
      [LateRdvStatus.REPORTED]: new Order(tracer, 'Report Technician RDV Failed'),
    };
    makeAutoObservable(this);
  }

  /** The request resolves to the response's status. Tells whether the vendor accepted. */
  async send(decision: Decision, request: () => Promise<number>): Promise<boolean> {
    if (this.status === LateRdvStatus.LOADING) return false;
    this.setStatus(LateRdvStatus.LOADING);
    const result = await this.orders[decision].send(request);
    if (result.outcome === 'ignored') return false;
    const isAccepted = result.outcome === 'accepted' && result.value === acceptedStatus;
    this.setStatus(isAccepted ? decision : LateRdvStatus.NONE, !isAccepted);
    return isAccepted;
  }

  setStatus(status: LateRdvStatus, hasFailed = false): void {
    this.status = status;
    this.hasFailed = hasFailed;
  }

  reset(): void {
    for (const order of Object.values(this.orders)) order.reset();
    this.setStatus(LateRdvStatus.NONE);
  }
}
