/*
 * Works out from an order record what it is called, where it stands and through which channel it
 * was sold. Status questions go through the order's steps, found by name, while names come from
 * its paths and the offers bought in them. Codes are matched against tables that lead to wording
 * keys, so a new kind or channel needs an entry in its table as well as a wording.
 */
import type { Maybe } from '@/core/types/Answered';

import {
  ActeurCreateur,
  BuyingOfferLabel,
  BuyingOfferType,
  isOneOf,
  OfferType,
  OrderStatus,
  OrderStep,
  OrderStepStatus,
  OrderVersion,
} from '../enums';
import { compareDate } from '../formats';
import type { OrderRecord, Path, Product } from '../types';
import { t } from '../wording.fr';

const stepOf = (order: OrderRecord, name: string) =>
  order.etapesCommande?.find(({ etape }) => etape === name);

/**
 * A step the order doesn't have gives '', which matches no real status in the comparisons that use
 * it.
 */
export const getOrderStepStatus = (order: OrderRecord, step: string): string =>
  stepOf(order, step)?.statut ?? '';

export const getOrderChangingDate = (order: OrderRecord, step: string): string =>
  stepOf(order, step)?.dateChangementEtape ?? '';

/**
 * With no step marked as current, or no steps at all, the order is taken to be at FINALIZING.
 */
export const getOrderCurrentStep = ({ etapesCommande }: OrderRecord): string =>
  etapesCommande?.find(({ statut }) => statut === OrderStepStatus.CURRENT)?.etape || OrderStep.FINALIZING;

export const hasCancelledStep = ({ etapesCommande }: OrderRecord): boolean =>
  !!etapesCommande?.some(({ statut }) => statut === OrderStepStatus.CANCELLED);

/**
 * The order of the checks matters: a cancelled step wins even when FINALIZING is done, and a
 * finished order is never shown as to be paid. An order without a payment step falls through to
 * PENDING.
 */
export function getOrderStatus(order: OrderRecord): OrderStatus {
  if (hasCancelledStep(order)) return OrderStatus.CANCELED;
  if (getOrderStepStatus(order, OrderStep.FINALIZING) === OrderStepStatus.DONE) return OrderStatus.TERMINATED;
  const payment = getOrderStepStatus(order, OrderStep.PAYMENT);
  return isOneOf(payment, [OrderStepStatus.CURRENT, OrderStepStatus.TO_COME])
    ? OrderStatus.TO_BE_PAID
    : OrderStatus.PENDING;
}

export function isOrderFinalizationDateWithinMonth(order: { finalizationChangingStepDate: string }): boolean {
  const threshold = new Date();
  threshold.setMonth(threshold.getMonth() - 1);
  // The limit itself still counts as within the month. On 15 May, the threshold is 15 April.
  return compareDate(order.finalizationChangingStepDate, threshold.toISOString()) >= 0;
}

export const isPrincipal = ({ typeOffre }: Product): boolean => typeOffre === OfferType.PRINCIPAL;

export const getPrincipalOfferLabel = (products: Maybe<Product[]>): string =>
  products?.find(isPrincipal)?.libelle ?? '';

export const productsOf = (paths: Maybe<Path[]>): Product[] =>
  paths?.flatMap(({ produits }) => produits ?? []) ?? [];

/**
 * Missing labels are removed before joining so that no stray comma appears: 'A', undefined and 'B'
 * give 'A, B'.
 */
export const getOrderLabels = ({ parcours }: OrderRecord): string =>
  productsOf(parcours)
    .filter(isPrincipal)
    .map(({ libelle }) => libelle)
    .filter(Boolean)
    .join(', ');

const v2PathKinds: Record<string, string> = {
  [BuyingOfferType.SIM_DATA_ONLY]: 'multiSim',
  [BuyingOfferType.REPLACE_SIM]: 'replaceSim',
  [BuyingOfferType.MIGRATION]: 'migration',
};

/** The first that was bought names the order. */
const v2OfferKinds = [
  [BuyingOfferType.RENEW, 'renew'],
  [BuyingOfferType.BARE_SUBSCRIPTION, 'mobileAcquisition'],
  [BuyingOfferType.SUBSIDIZED_ACQUISITION, 'mobileAcquisition'],
  [BuyingOfferLabel.BOX_ACQUISITION_MOBILE_TECHNO, 'boxAcquisitionMobile'],
  [BuyingOfferType.BOX_ACQUISITION, 'boxAcquisition'],
  [BuyingOfferLabel.BARE_TERNIMAL, 'bareTerminal'],
  [BuyingOfferLabel.ACCESSORY, 'accessory'],
] as const;

const v3PathKinds: Record<string, string> = {
  [BuyingOfferType.SIM_DATA_ONLY]: 'multiSim',
  [BuyingOfferType.ACQUISITION]: 'mobileAcquisition',
  [BuyingOfferType.BOX_ACQUISITION]: 'boxAcquisition',
  [BuyingOfferType.REPLACE_SIM]: 'replaceSim',
};

/**
 * The kinds table mixes type codes with label codes, so a code may match either field.
 */
const isNamed = ({ type, libelle }: Pick<Path, 'type' | 'libelle'>, code: string) =>
  type === code || libelle === code;

/**
 * The type of the path decides first, then service continuity, and only then the offers bought.
 */
function v2KindOf(path: Path, type: string): string | undefined {
  if (v2PathKinds[type]) return v2PathKinds[type];
  if (isNamed(path, BuyingOfferType.SERVICE_CONTINUITY)) return 'serviceContinuity';
  // Walks the table, not the offers, so the table's order sets the priority: a path with an
  // accessory and a RENEW offer is 'renew', whichever was listed first. Reordering the table can
  // rename orders.
  return v2OfferKinds.find(([code]) =>
    path.offresAcheteesParcours?.some((offer) => isNamed(offer, code)),
  )?.[1];
}

/**
 * Only the first path is looked at. A V3 order with two paths has no kind of its own, even if the
 * first path's type is in the table.
 */
function kindOf({ version, parcours }: OrderRecord): string | undefined {
  const first = parcours?.[0];
  if (!first?.type) return undefined;
  if (version === OrderVersion.V2) return v2KindOf(first, first.type);
  return version === OrderVersion.V3 && parcours?.length === 1 ? v3PathKinds[first.type] : undefined;
}

/**
 * The 'v3' wording is the general fallback: a V2 order whose kind isn't recognised gets it too.
 */
export const getOrderLabel = (order: OrderRecord): string =>
  t(`data.stores.OrdersStore.orderLabel.${kindOf(order) ?? 'v3'}`);

export const isHybridSale = ({ paiementInitial }: Pick<OrderRecord, 'paiementInitial'>): boolean =>
  paiementInitial?.notifPaiement === 'HYBRIDE';

/**
 * One offer brought in by that partner is enough for the whole order to count.
 */
export const isSoldByBank = ({ offresAchetees }: OrderRecord): boolean =>
  !!offresAchetees?.some(
    ({ contexteContractuel }) => contexteContractuel?.apporteurAffaire === 'EURO_INFORMATION',
  );

/**
 * Compared strictly with codeEnseigne, so it has to stay a string.
 */
const bankCallCentre = '668';

export function getSaleChannel(order: OrderRecord): string {
  const { type, entiteReseauDistribution: entity } = order.acteurCreateur ?? {};
  const sale = isHybridSale(order) ? 'hyb' : 'rec';
  // Keyed by who created the order. A hybrid sale by TLV gives 'tlv-hyb-order', while a CDC sale
  // that isn't hybrid gives 'rec-bank' under the code above and 'cdc-rec-order' otherwise. A
  // creator type without an entry gives ''.
  const channels: Record<string, string> = {
    [ActeurCreateur.PERSONNE]: isSoldByBank(order) ? 'web-bank' : 'web-order',
    [ActeurCreateur.CDV_BD]: 'agency-bank',
    [ActeurCreateur.TLV]: `tlv-${sale}-order`,
    [ActeurCreateur.CDC]: entity?.codeEnseigne === bankCallCentre ? `${sale}-bank` : `cdc-${sale}-order`,
    [ActeurCreateur.CDV]: 'rcvq-order',
    [ActeurCreateur.BO_PART]: 'bopart-order',
    [ActeurCreateur.BO_MEDIATION_PFS]: 'constructor-command',
  };
  const channel = channels[type ?? ''];
  return channel ? t(`data.stores.OrdersStore.saleChannel.${channel}`) : '';
}
