import { makeAutoObservable } from 'mobx';

import { Incomplete, readAnswer } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import { getOrders } from '../documents/orders';
import { OrderStatus } from '../enums';
import { compareDate } from '../formats';
import { isOrderFinalizationDateWithinMonth } from '../rules/order';
import type { ListedOrder, OrderRecord } from '../types';
import { Order } from './Order';
import { createOrderDetails } from './OrderDetails';
import type { OrderDetails } from './OrderDetails';

/** A route names an order, or in the web customer area only one of its offers. */
export interface OrderKey {
  orderId?: string;
  offerId?: string;
}

const recordOf = ({ consulterSuiviCommandeCommerciale: followUp, ...item }: ListedOrder): OrderRecord => ({
  ...item,
  ...followUp,
  id: followUp?.id || item.id,
  dateEnregistrement: followUp?.dateEnregistrement || item.dateEnregistrement,
});

function isMeant(
  { id, consulterSuiviCommandeCommerciale: followUp }: ListedOrder,
  { orderId, offerId }: OrderKey,
) {
  if (orderId) return followUp?.id === orderId || id === orderId;
  return !!offerId && !!followUp?.parcours?.some(({ idParcoursVente }) => idParcoursVente === offerId);
}

/** What else of an order may fail shows nowhere on the list. */
const isIncomplete = (item: ListedOrder) =>
  hasFailedField(item, 'consulterSuiviCommandeCommerciale') ||
  (['etapesCommande', 'parcours'] as const).some((name) =>
    hasFailedField(item.consulterSuiviCommandeCommerciale, name),
  );

const isUnderWay = ({ status }: Order) => status === OrderStatus.PENDING || status === OrderStatus.TO_BE_PAID;
const isJustFinished = (order: Order) =>
  order.status === OrderStatus.TERMINATED && isOrderFinalizationDateWithinMonth(order);

export class OrdersStore {
  personId: string;
  readonly list: Fetched<ListedOrder[]>;
  private readonly logger?: LoggerHandler;
  /** One model for each order, so that all screens work on the same. */
  private readonly ordersDetails = new Map<string, OrderDetails>();

  constructor({ personId, logger }: { personId: string; logger?: LoggerHandler }) {
    this.personId = personId;
    this.logger = logger;
    this.list = new Fetched(tracerOf(logger), 'getOrders');
    makeAutoObservable<this, 'ordersDetails'>(
      this,
      { ordersDetails: false, findOrder: false },
      { autoBind: true },
    );
  }

  get status(): StoreStatus {
    return this.list.status;
  }

  /** The newest first. */
  get rawOrders(): ListedOrder[] {
    return [...(this.list.value ?? [])].sort((a, b) =>
      compareDate(b.dateEnregistrement, a.dateEnregistrement),
    );
  }

  get orders(): Order[] {
    return this.rawOrders.map((item) => new Order({ data: recordOf(item) }));
  }

  get pendingOrders(): Order[] {
    return [...this.orders.filter(isUnderWay), ...this.orders.filter(isJustFinished)];
  }

  get oldOrders(): Order[] {
    return this.orders.filter((order) => !isUnderWay(order) && !isJustFinished(order));
  }

  /** An adviser turns to another customer: nothing of the last one stays. */
  setPersonId(personId: string): void {
    if (personId === this.personId) return;
    this.personId = personId;
    this.list.reset();
    this.ordersDetails.clear();
  }

  /** Never rejects. The orders that are known stay on view. */
  fetchData(personId = this.personId): Promise<boolean> {
    return this.list.reload(async () => {
      if (!personId) throw new Error('Nobody was named whose orders to list');
      const answer = await getOrders({ personId });
      const list = answer.data?.listeCommandesPersonne;
      const read = readAnswer(answer, () => list?.items ?? []);
      return read instanceof Incomplete && !hasFailedField(list, 'items') && !read.value.some(isIncomplete)
        ? read.value
        : read;
    });
  }

  /** The model of an order of the list. Renders may call this. */
  findOrder(key: OrderKey): OrderDetails | undefined {
    const item = this.list.value?.find((candidate) => isMeant(candidate, key));
    if (!item) return undefined;
    const data = recordOf(item);
    const id = data.id ?? '';
    const details =
      this.ordersDetails.get(id) ?? createOrderDetails({ data, logger: this.logger, orders: this });
    this.ordersDetails.set(id, details);
    return details;
  }

  /** Reads the list first if it lacks the order. */
  async getOrderById(key: OrderKey): Promise<OrderDetails | undefined> {
    if (!this.findOrder(key)) await this.fetchData();
    return this.findOrder(key);
  }

  /** After something was done to an order: what it now allows, and where it stands in the list. */
  async refreshOrder(order: OrderDetails): Promise<void> {
    await Promise.all([order.refresh(), this.fetchData()]);
  }
}
