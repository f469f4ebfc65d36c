import { confirmationOf, Incomplete, readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import type { Followed, Following } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';
import { cleanText, isDateBefore } from '@/packages/shared-helpers';

import {
  getDownloadLink,
  orderDetailsCancelOrderResolver,
  orderDetailsCommitmentResolver,
  orderDetailsOrderResolver,
} from '../documents/orders';
import type { OrderContent } from '../documents/orders';
import { whole } from '../documents/resolver';
import type { CommercialOrder, OrderCommitment, OrderDocument, OrderedProduct } from '../documents/types';
import { isCancelled } from '../rules/orderStatus';
import type { LineChanges, OfferStore } from './OfferStore';
import { activeOfferOf, fetchContractLink, fetchLatestOrder, planIdOf } from './requests';
import type { Line } from './requests';

/** Its products and its documents come from two services: either may fail without the other. */
const fetchOrderDetailsOrder = async (orderId: string, gencod: string) =>
  readAnswer(await orderDetailsOrderResolver({ orderId, gencod }), (data) => data);

const fetchOrderDetailsCommitment = (contractId: string, offerId: string) =>
  whole(orderDetailsCommitmentResolver({ contractId, offerId }), (data) => data.impact ?? {});

interface CancellationEnding extends Pick<Following<void>, 'isThere' | 'news'> {
  lineChanges?: LineChanges | undefined;
}

/** The latest order that changes the plan of a line. */
export class OrderDetailsStore {
  /** Its value is undefined for a line whose plan was never ordered here. */
  readonly orderDetailsResponse: Fetched<CommercialOrder | undefined>;
  readonly orderDetailsOrderResponse: Fetched<OrderContent>;
  readonly orderDetailsCommitmentResponse: Fetched<OrderCommitment>;
  /** About the order's number. */
  readonly cancellation: Sending<void, string>;
  /** Returns the links of a document. One opens at a time. */
  private readonly download: Sending<string[]>;

  constructor(
    private readonly line: Line,
    private readonly offers: OfferStore,
  ) {
    this.orderDetailsResponse = new Fetched(line.tracer, 'fetchOrderDetails');
    this.orderDetailsOrderResponse = new Fetched(line.tracer, 'fetchOrderDetailsOrder');
    this.orderDetailsCommitmentResponse = new Fetched(line.tracer, 'fetchOrderDetailsCommitment');
    const kept = keptAs<string>(`cancellation of plan ${line.contractId}`, (id) => this.follow(id));
    this.cancellation = new Sending(line.tracer, 'Order: Cancel order failed', kept);
    this.download = new Sending(line.tracer, 'getDownloadLink');
  }

  get contractId(): string {
    return this.line.contractId;
  }

  get currentOrder(): CommercialOrder | undefined {
    return this.orderDetailsResponse.value;
  }

  get currentOrderStatus(): Maybe<string> {
    return this.currentOrder?.status;
  }

  private get activeOffer() {
    return activeOfferOf(this.currentOrder);
  }

  /**
   * No order was found, and the line may change its plan. Otherwise a change may be under way that isn't listed yet,
   * or was ordered elsewhere.
   */
  get hasNoChange(): boolean {
    return this.orderDetailsResponse.isLoaded && !this.currentOrder && this.offers.isEligibleToDisplay;
  }

  get isLoading(): boolean {
    const { orderDetailsResponse, orderDetailsOrderResponse, offers } = this;
    if (!orderDetailsResponse.isLoaded) return !orderDetailsResponse.hasFailed;
    const next = this.currentOrder
      ? orderDetailsOrderResponse
      : offers.consultEligibilityMaintenanceOfferResponse;
    return next.isLoading;
  }

  get hasFailed(): boolean {
    return (
      this.orderDetailsResponse.hasFailed ||
      this.orderDetailsOrderResponse.hasFailed ||
      this.orderDetailsCommitmentResponse.hasFailed
    );
  }

  get hasProducts(): boolean {
    return !!this.orderDetailsOrderResponse.value?.products?.products;
  }

  get isCancelableOrder(): boolean {
    return !!this.currentOrder?._actions?.cancelOrder;
  }

  /** By the order as it was read last; nobody knows before that. */
  get isCancelled(): boolean {
    return !!this.currentOrder && isCancelled(this.currentOrder);
  }

  get mainOffer(): OrderedProduct | undefined {
    return this.activeOffer?.mainOffer?.[0];
  }

  get mainOfferDescription(): string {
    return cleanText(this.orderDetailsOrderResponse.value?.products?.products?.[0]?.description);
  }

  get reconstructedOfferPrice(): number {
    return this.mainOffer?.pricing?.[0]?.amountIncludingTax ?? 0;
  }

  get options(): OrderedProduct[] {
    return this.activeOffer?.options ?? [];
  }

  get optionsTotalPrice(): number {
    const prices = this.options.flatMap(({ pricing }) => pricing ?? []);
    return addEuros(prices.map(({ amountIncludingTax }) => amountIncludingTax ?? 0));
  }

  get orderTotalPrice(): number {
    return addEuros([this.reconstructedOfferPrice, this.optionsTotalPrice]);
  }

  get migrationCost(): Maybe<number> {
    return this.orderDetailsCommitmentResponse.value?.mainOffer?.migrationCost;
  }

  get commitmentEndDate(): Maybe<string> {
    return this.orderDetailsCommitmentResponse.value?.dateFinEngagementTotal;
  }

  get commitmentStatus(): boolean {
    return isDateBefore(this.commitmentEndDate);
  }

  get documents(): OrderDocument[] {
    return this.orderDetailsOrderResponse.value?.documents?.documents ?? [];
  }

  /** Sends what is still missing. */
  async fetchData(personId: string): Promise<void> {
    if (!(await this.orderDetailsResponse.load(() => this.fetchOrderDetails(personId || this.line.personId))))
      return;
    if (!this.currentOrder) {
      await this.offers.fetchConsultEligibilityMaintenanceOffer();
      return;
    }
    const orderId = this.currentOrder.id ?? '';
    const offerId = planIdOf(this.currentOrder) ?? '';
    await Promise.all([
      this.orderDetailsOrderResponse.load(() => fetchOrderDetailsOrder(orderId, offerId)),
      this.orderDetailsCommitmentResponse.load(() => fetchOrderDetailsCommitment(this.contractId, offerId)),
    ]);
  }

  cancelOrder({ lineChanges, ...ending }: CancellationEnding = {}) {
    const orderId = this.currentOrder?.id ?? '';
    return this.cancellation.send(
      async () => void confirmationOf(await orderDetailsCancelOrderResolver({ orderId }), (data) => data),
      { ...this.follow(orderId, lineChanges), ...ending },
    );
  }

  private follow(orderId: string, lineChanges?: LineChanges): Followed<string> {
    const { changes, read } = this.offers.changedWith(lineChanges);
    return {
      about: orderId,
      changes: [this.orderDetailsResponse, ...changes],
      read: () => Promise.all([this.fetchData(''), read()]),
      // Not the line's eligibility: something else may keep it from changing its plan. A later order proves it too.
      isBooked: () => this.isCancelled || (!!this.currentOrder && this.currentOrder.id !== orderId),
    };
  }

  fetchContract() {
    const owner = { idCommande: this.currentOrder?.id ?? '', xBench: this.line.xBench };
    return this.download.send(async () => [await fetchContractLink(owner)]);
  }

  /** The link in the list of documents may have expired. */
  fetchDocumentLinks({ idDocument: documentId, download }: OrderDocument) {
    return this.download.send(async () => {
      if (!documentId || !download?.[0]?.href) throw new Error('Document has no href');
      return whole(getDownloadLink({ documentId }), (data) => {
        const links = data.recupererLienTelechargementUniversel?.downloadLink?.flatMap(
          ({ href }) => href || [],
        );
        return links?.length ? links : undefined;
      });
    });
  }

  reset(): void {
    for (const part of [
      this.orderDetailsResponse,
      this.orderDetailsOrderResponse,
      this.orderDetailsCommitmentResponse,
    ])
      part.reset();
    this.cancellation.dismiss();
  }

  private async fetchOrderDetails(personId: string) {
    const order = await fetchLatestOrder(this.line, personId);
    if (!order || planIdOf(order)) return order;
    const reason = 'Could not establish offerId/gencode from prior resource fetch.';
    return new Incomplete(order, new Error(reason));
  }
}
