import { OfferType } from '../enums';
import { isBoxOffer, isMobileOffer } from '../rules/offers';
import { isSoldByBank, productsOf } from '../rules/order';
import * as payments from '../rules/payments';
import { getOrderPrices } from '../rules/prices';
import type { OrderElement, OrderRecord, Path } from '../types';

/** What was bought with an order, and what that costs. */
export class Purchases {
  constructor(private readonly owner: { orderDetails: OrderRecord }) {}

  private get order(): OrderRecord {
    return this.owner.orderDetails;
  }

  private get offers() {
    return this.order.offresAchetees ?? [];
  }

  get products() {
    return productsOf(this.order.parcours);
  }

  get parcoursTypes(): string[] {
    return this.order.parcours?.flatMap(({ type }) => type || []) ?? [];
  }

  get installationAddress() {
    return this.getOrderByAttribut('adresseInstallation')?.adresseInstallation;
  }

  get pto(): string[] {
    return this.getOrderByAttribut('logement')?.logement?.listePto ?? [];
  }

  get hasFTTH(): boolean {
    return this.getOrderByAttribut('caracteristiquesLigne')?.caracteristiquesLigne?.techno === 'FTTH';
  }

  get principalBoxOfferId(): string {
    const principal = this.offers.find(({ elementsCommandes }) =>
      elementsCommandes?.some(({ type }) => type === OfferType.PRINCIPAL),
    );
    return (principal ?? this.offers[0])?.id ?? '';
  }

  get isEuroInformation(): boolean {
    return isSoldByBank(this.order);
  }

  /** The contract of a path: an order may bring several lines. */
  contractOf = ({ offresAcheteesParcours: bought }: Path): string => {
    const own = this.offers.find(({ id }) => bought?.some((offer) => offer.id === id));
    return own?.contexteContractuel?.contratServices?.noReference ?? '';
  };

  get noReference(): string {
    return this.offers[0]?.contexteContractuel?.contratServices?.noReference ?? '';
  }

  get paymentMode(): string {
    return this.order.paiementInitial?.modePaiementSelectionne ?? '';
  }

  get finalPrice(): number | undefined {
    return payments.getFinalPrice(this.order);
  }

  get mobilePayment() {
    return getOrderPrices(this.order, isMobileOffer);
  }

  get boxPayment() {
    return getOrderPrices(this.order, isBoxOffer);
  }

  get totalProductsPriceFromInvoices(): number | undefined {
    return payments.getSimReplacementsPrice(this.order);
  }

  get paymentsDetails() {
    return payments.getPaymentsDetails(this.order);
  }

  get fundingCredit() {
    return payments.getFundingCredit(this.order);
  }

  get paymentsHistory() {
    return payments.getPaymentHistory(this.order.evenementsFacturables);
  }

  hasOfferType = (type: string): boolean => this.parcoursTypes.includes(type);

  getOdrAndRecovery = (types?: string | readonly string[]) => payments.getOdrAndRecovery(this.order, types);

  /** The first element with a value there: the gateway gives every element each field that was selected. */
  getOrderByAttribut = (key: keyof OrderElement): OrderElement | undefined =>
    this.offers
      .flatMap(({ elementsCommandes }) => elementsCommandes ?? [])
      .find((element) => element[key] != null);
}
