import type { LoggerHandler } from '@/packages/kit';

import { OrderStep, OrderStepStatus } from '../enums';
import type { OrderStatus } from '../enums';
import * as rules from '../rules/order';
import type { OrderRecord } from '../types';
import { t } from '../wording.fr';

export interface ModelOptions<Data> {
  data: Data;
  logger?: LoggerHandler;
}

/** An order as the list knows it. */
export class Order {
  protected readonly listed: OrderRecord;
  readonly logger?: LoggerHandler;

  constructor({ data, logger }: ModelOptions<OrderRecord>) {
    this.listed = data;
    this.logger = logger;
  }

  get order(): OrderRecord {
    return this.listed;
  }

  get id(): string {
    return this.listed.id ?? '';
  }

  get label(): string {
    return rules.getOrderLabel(this.order);
  }

  get version(): string {
    return this.order.version ?? '';
  }

  get status(): OrderStatus {
    return rules.getOrderStatus(this.order);
  }

  get statusLabel(): string {
    return t(`data.stores.OrdersStore.orderStatusLabel.${this.status}`);
  }

  get currentStep(): string {
    return rules.getOrderCurrentStep(this.order);
  }

  get finalizationChangingStepDate(): string {
    return rules.getOrderChangingDate(this.order, OrderStep.FINALIZING);
  }

  get isCanceled(): boolean {
    return rules.hasCancelledStep(this.order);
  }

  get isCanceledInFinalization(): boolean {
    return rules.getOrderStepStatus(this.order, OrderStep.FINALIZING) === OrderStepStatus.CANCELLED;
  }

  get registryDate(): string {
    return this.order.dateEnregistrement ?? '';
  }

  get totalAmountTTC(): number {
    return this.order.montantTotalTTC ?? 0;
  }
}
