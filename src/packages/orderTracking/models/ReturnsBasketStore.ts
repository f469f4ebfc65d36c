import isEmpty from 'lodash/isEmpty';
import isEqual from 'lodash/isEqual';

import type { Maybe } from '@/core/types/Answered';
import { readAnswer, Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphAnswer } from '@/core/gateway/GraphClient';
import { Sending } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';

import * as api from '../documents/afterSale';
import { hasRel, perform } from '../documents/gateway';
import type { Telling } from '../documents/gateway';
import { ActActions, BasketActions, EquipmentType, isOneOf, OfferType, ReturnBasketStatus } from '../enums';
import { formatAddress } from '../formats';
import { getEquipmentIconName } from '../rules/offers';
import type { PackageItem } from '../rules/offers';
import type { Act, ActElement, Basket, DeliveryTerms } from '../types';
import { t } from '../wording.fr';
import type { DetailedOrder } from './DetailedOrder';
import type { ModelOptions } from './Order';

export interface AddressFields {
  streetNumber?: string;
  street?: string;
  postalCode?: string;
  city?: string;
  additionalAddress?: string;
}

const relsOf = ({ _actionsList }: Act | Basket): string[] =>
  _actionsList?.flatMap(({ rel }) => rel ?? []) ?? [];

type Deed = 'cancelled' | 'validated';

const { ANNULATION_EN_COURS, ANNULE, MODIFICATION_EN_COURS } = ReturnBasketStatus;

const deliveryAmong = (elements: Maybe<ActElement[]>) =>
  elements?.find(({ elementCommande }) => elementCommande?.type === OfferType.DELIVERY)?.elementCommande
    ?.modeLivraison;

/** A basket of after-sale acts. All that changes in it is held by `reading` and `operation`, which are observed. */
export class ReturnsBasketStore {
  private readonly reading: Fetched<Basket>;
  /** Its validation, or its cancellation. */
  readonly sending: Sending<void, Deed>;
  /** About the new address. */
  readonly addressChange: Sending<void, AddressFields>;
  private readonly given: Basket;
  private readonly order: DetailedOrder;

  constructor({ data, logger, order }: ModelOptions<Basket> & { order: DetailedOrder }) {
    this.given = data;
    this.order = order;
    this.reading = new Fetched(tracerOf(logger), 'getReturnsBasket');
    const kept = keptAs<Deed>(`basket ${this.id}`, (deed) => this.follow(deed));
    this.sending = new Sending(tracerOf(logger), 'returnsBasket', kept);
    this.addressChange = new Sending(tracerOf(logger), 'modifyDeliveryAddress');
  }

  get storeStatus(): StoreStatus {
    return this.reading.status;
  }

  get returnBasketData(): Basket {
    return this.reading.value ?? this.given;
  }

  get id(): string {
    return this.given.idPanierRetours ?? '';
  }

  get afterSaleActs(): Act[] {
    return this.returnBasketData.actesAV ?? [];
  }

  /** What the gateway allows to do with the basket now. */
  get basketActions(): string[] {
    return relsOf(this.returnBasketData);
  }

  /** What it allows to do with its acts. */
  get actActions(): string[] {
    return this.afterSaleActs.flatMap(relsOf);
  }

  get hasCancelAction(): boolean {
    return this.hasAction(BasketActions.CANCEL);
  }

  get orderElements() {
    return this.afterSaleActs
      .flatMap(({ elementsRetournes }) => elementsRetournes ?? [])
      .flatMap(({ elementCommande }) => elementCommande ?? []);
  }

  get package(): PackageItem[] {
    const simDescription = t(
      'data.stores.OrdersStore.OrderDetails.domainStore.ReturnsBasketStore.labels.simDescription',
    );
    return this.orderElements
      .filter(({ type }) => type === OfferType.PRODUCT)
      .map(({ id, typeProduit, libelleCommercial }) => ({
        id: id ?? '',
        libelle: libelleCommercial ?? '',
        description: typeProduit === EquipmentType.SIMCARD ? simDescription : '',
        iconName: getEquipmentIconName(typeProduit),
        image: '',
      }));
  }

  /** The last act with an address decides; within it, what replaces wins over what is returned. */
  get currentDelivery(): Maybe<DeliveryTerms> {
    const deliveries = this.afterSaleActs.flatMap((act) => [
      deliveryAmong(act.elementsRetournes),
      deliveryAmong(act.elementsRemplacants),
    ]);
    return deliveries.filter((terms) => formatAddress(terms?.adresseLivraison)).at(-1);
  }

  /** The delivery address, in the fields of the form that changes it. */
  get addressFields(): Required<AddressFields> {
    const { numero, rue, complementAdresse1, codePostal, ville } =
      this.currentDelivery?.adresseLivraison ?? {};
    return {
      streetNumber: numero ?? '',
      street: rue ?? '',
      additionalAddress: complementAdresse1 ?? '',
      postalCode: codePostal ?? '',
      city: ville ?? '',
    };
  }

  /** Until the basket was read again, nobody should confirm its old address. */
  get isMoving(): boolean {
    return this.addressChange.isBusy || this.addressChange.isChecking;
  }

  /** Whether all of the address is known to the operator: often only the number in a street was wrong. */
  isDeliveredTo(wanted: Required<AddressFields>): boolean {
    return isEqual(this.addressFields, wanted);
  }

  getCurrentDeliveryAddress = (): string => formatAddress(this.currentDelivery?.adresseLivraison);

  hasAction = (rel: string): boolean => [...this.basketActions, ...this.actActions].includes(rel);

  getActByType = (type: string): Act | undefined =>
    this.afterSaleActs.find(({ typeActe }) => typeActe === type);

  getOrderElementByType = (wanted: string) => this.orderElements.find(({ type }) => type === wanted);

  /** The operator knows it no more. */
  get isGone(): boolean {
    return isEmpty(this.returnBasketData);
  }

  /** Never rejects. After a failure the basket stays as it was. */
  fetchAftersSaleActs = ({ refresh = false } = {}): Promise<boolean> =>
    this.reading[refresh ? 'reload' : 'load'](async () =>
      readAnswer(await api.getReturnsBasket({ id: this.id }), (data) => data.consulterPanierRetours ?? {}),
    );

  finalizeReturnBasket = (telling: Telling) =>
    this.settle('validated', () => api.finalizeBasketModification({ id: this.id }), telling);

  cancelReturnBasket = (orderId: string, telling: Telling) =>
    this.settle('cancelled', () => api.cancelReturnsBasket({ orderId, basketId: this.id }), telling);

  retractReturnBasket = (orderId: string, telling: Telling) => {
    const body = this.returnBasketData._actions?.retracterParcours?.input;
    const send = () => {
      if (!body) throw new Refusal('The basket has no retraction');
      return api.retractOffer({ orderId, body });
    };
    return this.settle('validated', send, telling);
  };

  /** Takes the basket as the response for the whole order tells of it. */
  take(data: Basket): void {
    this.reading.set(data);
  }

  modifyAddress = (fields: AddressFields, telling: Telling) => {
    const acts = this.afterSaleActs;
    const actId = acts.find(({ _actionsList }) =>
      hasRel(_actionsList, ActActions.MODIFY_DELIVERY_ADDRESS),
    )?.idActeAV;
    const current = acts
      .flatMap(({ elementsRetournes }) => deliveryAmong(elementsRetournes) ?? [])
      .at(-1)?.adresseLivraison;
    const adresseLivraison = {
      ...current,
      // What was left empty in the form is left out.
      numero: fields.streetNumber || undefined,
      rue: fields.street,
      complementAdresse1: fields.additionalAddress || undefined,
      codePostal: fields.postalCode,
      ville: fields.city,
      pays: 'FRA',
      validGcp: false,
    };
    const send = () => {
      if (!actId || !current) throw new Refusal('The basket has no delivery');
      return api.modifyDeliveryAddress({ basketId: this.id, actId, address: { adresseLivraison } });
    };
    return perform(this.addressChange, async () => send(), { ...this.order.follow(fields), ...telling });
  };

  private settle(deed: Deed, send: () => Promise<GraphAnswer<unknown>>, telling: Telling) {
    return perform(this.sending, async () => send(), { ...this.follow(deed), ...telling });
  }

  private follow(deed: Deed) {
    return this.order.follow(deed, () => {
      const { statut } = this.returnBasketData;
      if (this.isGone || !statut) return this.isGone;
      const isCancelled = isOneOf(statut, [ANNULATION_EN_COURS, ANNULE]);
      return deed === 'cancelled' ? isCancelled : !isCancelled && statut !== MODIFICATION_EN_COURS;
    });
  }
}
