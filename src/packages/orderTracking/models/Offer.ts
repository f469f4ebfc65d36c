import { makeAutoObservable, observableRef } from 'mobx';

import { hasFailedField } from '@/core/gateway/failedItems';
import { Sending } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';
import { tracerOf } from '@/packages/kit';

import { hasRel, perform } from '../documents/gateway';
import type { Telling } from '../documents/gateway';
import { notifyActivateLine } from '../documents/orders';
import {
  BuyingOfferType,
  EquipmentType,
  isDeliveryMode,
  isOneOf,
  OfferActions,
  OfferStepName,
  OrderStepStatus,
} from '../enums';
import * as offers from '../rules/offers';
import { isPrincipal } from '../rules/order';
import { getOfferSteps } from '../rules/steps';
import type { OfferStepViewModel } from '../rules/steps';
import type { Path, Product } from '../types';
import { i18nPrefix, t } from '../wording.fr';
import type { DetailedOrder } from './DetailedOrder';
import { Installation } from './Installation';
import { OfferReturns } from './OfferReturns';
import type { ModelOptions } from './Order';

export type OfferOptions = ModelOptions<Path> & { order: DetailedOrder };

/** One purchase path of an order. Its visit and its returns are objects of their own. */
export class Offer {
  offer: Path;
  readonly order: DetailedOrder;
  readonly installation: Installation;
  readonly returns: OfferReturns;
  readonly activation: Sending;

  constructor({ data, logger, order }: OfferOptions) {
    this.order = order;
    this.offer = data;
    this.installation = new Installation(this, logger);
    this.returns = new OfferReturns(this, logger);
    this.activation = new Sending(
      tracerOf(logger),
      'notifyActivateLine',
      keptAs(`activation ${order.id} ${this.id}`, () => this.followActivation()),
    );
    makeAutoObservable(this, { offer: observableRef, order: false }, { autoBind: true });
  }

  get id(): string {
    return this.offer.idParcoursVente ?? '';
  }

  get isBox(): boolean {
    return offers.isBoxOffer(this.offer);
  }

  get isMobile(): boolean {
    return offers.isMobileOffer(this.offer);
  }

  get isMobileAcquisition(): boolean {
    return offers.isMobileAcquisitionOffer(this.offer);
  }

  get isAccessories(): boolean {
    return offers.isAccessoryOffer(this.offer);
  }

  get lineNumber(): string {
    return this.offer.msisdnConcerne ?? '';
  }

  get products(): Product[] {
    return this.offer.produits ?? [];
  }

  get principalOffer(): Product | undefined {
    return this.products.find(isPrincipal);
  }

  /** Its plan, or else what comes first in it. */
  get title(): string {
    return (this.principalOffer ?? this.products[0])?.libelle ?? t(`${i18nPrefix}.untitled`);
  }

  get commitment(): string {
    return offers.getCommitment(this.principalOffer?.dureeEngagement);
  }

  get hasEsim(): boolean {
    return this.products.some(({ typeEquipement }) => typeEquipement === EquipmentType.ESIM);
  }

  get simReference(): string {
    return offers.getSimReference(this.offer);
  }

  get simOfferId(): string {
    const withSim = [BuyingOfferType.BARE_SUBSCRIPTION, BuyingOfferType.OFFRE_SIM];
    return this.offer.offresAcheteesParcours?.find(({ type }) => isOneOf(type, withSim))?.id ?? '';
  }

  get package(): offers.PackageItem[] {
    return offers.getPackage(this.offer);
  }

  get delivery() {
    return this.offer.livraison;
  }

  get deliveryAdress() {
    return this.delivery?.modeLivraisonEC?.adresseLivraison;
  }

  get deliveryType(): string {
    return this.delivery?.modeLivraisonEC?.reseauLivraison?.nomCommercial ?? '';
  }

  get displayDeliveryType(): string {
    return isDeliveryMode(this.deliveryType)
      ? t(`${i18nPrefix}.helpers.${this.deliveryType}`)
      : this.deliveryType;
  }

  get date() {
    const terms = this.delivery?.modeLivraisonEC;
    return {
      estimatedDate: terms?.dateLivraisonEstimee ?? '',
      estimatedDateLater: terms?.dateLivraisonEstimeeAuPlusTard ?? '',
    };
  }

  get detailDelivery(): offers.DetailRow[] {
    return [
      offers.getCarrierRow(this.displayDeliveryType),
      ...offers.getDeliveryRows(this.delivery?.modeLivraisonEC),
    ];
  }

  get boxDeliveryInfo() {
    return {
      packageStatus: this.installation.appointmentInfo?.statutsColis,
      sendAt: this.installation.appointmentInfo?.dateEnvoiEquipement,
      dateDelivery: this.date.estimatedDate,
      dateDeliveryLater: this.date.estimatedDateLater,
      trackingLink: this.steps.find(({ type }) => type === OfferStepName.EXPEDITION)?.link,
    };
  }

  get steps(): OfferStepViewModel[] {
    return getOfferSteps(this.offer);
  }

  private get activationStatus() {
    return this.offer.etapesParcours?.find(({ etape }) => etape === OfferStepName.ACTIVATION)?.statut;
  }

  get cancelledOrDoneInActivation(): boolean {
    return isOneOf(this.activationStatus, [OrderStepStatus.CANCELLED, OrderStepStatus.DONE]);
  }

  get shouldShowTutorialKubo(): boolean {
    return this.isBox && this.activationStatus === OrderStepStatus.DONE;
  }

  get hasPTOInput(): boolean {
    return hasRel(this.offer.suivreActivation?._actionsList, 'saisiePTO');
  }

  get portability() {
    return this.offer.demandePortabilite;
  }

  get hasLineToActivate(): boolean {
    return hasRel(this.offer._actionsList, OfferActions.ACTIVATE_LINE);
  }

  activateLine(telling: Telling) {
    const send = () => notifyActivateLine({ orderId: this.order.id, offerId: this.simOfferId });
    return perform(this.activation, send, { ...this.followActivation(), ...telling });
  }

  private followActivation() {
    const isBooked = () => !this.hasLineToActivate && !hasFailedField(this.offer, '_actionsList');
    return this.order.follow(undefined, isBooked);
  }

  /** The page where the customer asks to be called back. */
  get callbackUrl() {
    return this.offer._actions?.rappelerClient?.action;
  }

  setOffer(offer: Path): void {
    this.offer = offer;
    this.returns.takeAfterSale(false);
  }
}
