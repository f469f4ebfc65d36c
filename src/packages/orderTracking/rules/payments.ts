import isEmpty from 'lodash/isEmpty';

import { amountOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';
import { TagVariant } from '@/design/editions/orderTracking';
import { IconName } from '@/design/icons/iconNames';

import { BuyingOfferType, EquipmentType, isOneOf, OfferType, PriceType, PromotionType } from '../enums';
import type { BillingHistory, OrderRecord, Product } from '../types';
import { isAccessoryOffer, isBoxOffer, isMobileOffer } from './offers';
import { productsOf } from './order';
import * as prices from './prices';

const { TODAY, INVOICE } = PriceType;

/**
 * What is paid with the order, and neither each month nor with an invoice. Undefined when what would tell failed: that is
 * left out of the order's record.
 */
export function getFinalPrice({ prix, paiementInitial }: OrderRecord): number | undefined {
  const price = prix === undefined ? undefined : prices.getFinalPriceByType(prix, TODAY);
  if (price) return price;
  const first = paiementInitial === undefined ? undefined : amountOf(paiementInitial, 'montant');
  return price === 0 ? first : first || undefined;
}

/** Those of the first mobile path, the first box and the first accessories. */
export const getOrderProducts = ({ parcours }: OrderRecord): Product[] =>
  [isMobileOffer, isBoxOffer, isAccessoryOffer].flatMap(
    (isOfKind) => parcours?.find(isOfKind)?.produits ?? [],
  );

/** On the first invoice, one commissioning fee takes the place of another. */
function withoutReplacedFee(products: Product[]): Product[] {
  const isReplaced = products.some(({ noOffre }) => noOffre === '72155147');
  return products.filter(({ noOffre }) => !isReplaced || noOffre !== '72155144');
}

function firstInvoiceLines(products: Product[]) {
  const billed = withoutReplacedFee(products);
  const isOfBox = ({ typeEquipement }: Product) => typeEquipement === EquipmentType.BOX;
  const otherFees = prices.filterProductByOfferType(billed, OfferType.FEES).filter((fee) => !isOfBox(fee));
  return {
    mobile: prices.mobileFirstInvoicePayment(billed),
    mobileEsim: prices.esimFirstInvoicePayment(billed),
    box: prices.boxFirstInvoicePayment(billed),
    commissioning: prices.getCommissioningPaymentByType(otherFees, INVOICE),
  };
}

function monthlyLines(products: Maybe<Product[]>, kind: prices.OfferKind) {
  return {
    principal: prices.getPrincipalOfferPrices(products, kind),
    options: prices.getOptionsPrices(products),
  };
}

export function getPaymentsDetails(order: OrderRecord) {
  const products = getOrderProducts(order);
  const fees = prices.filterProductByOfferType(products, OfferType.FEES);
  return {
    atOrder: {
      total: getFinalPrice(order),
      terminal: prices.getTerminalPayment(products),
      sim: prices.getPaypmentByEquipmentType(products, EquipmentType.SIMCARD),
      esim: prices.getPaypmentByEquipmentType(products, EquipmentType.ESIM, OfferType.ESIM),
      accessories: prices.getPaypmentByEquipmentType(products, EquipmentType.ACCESSORY),
      commissioning: prices.getCommissioningPaymentByType(fees, TODAY),
      delivery: prices.getDeliveryPayment(products),
    },
    firstInvoice: firstInvoiceLines(products),
    monthly: {
      mobile: {
        ...monthlyLines(order.parcours?.find(isMobileOffer)?.produits, 'MOBILE'),
        edpFunding: prices.getFundingByType(prices.getTerminal(products), 'EDP'),
      },
      box: monthlyLines(order.parcours?.find(isBoxOffer)?.produits, 'BOX'),
    },
  };
}

export function getSimReplacementsPrice({ parcours }: OrderRecord): number | undefined {
  const products = productsOf(parcours?.filter(({ type }) => type === BuyingOfferType.REPLACE_SIM));
  return addEuros(products.map(({ prix }) => prices.getFinalPriceByType(prix, INVOICE)));
}

export function getFundingCredit({ financement }: OrderRecord) {
  const figures = financement?.consulterCredit?.infosCredit;
  return { ...figures, hasCredit: !!financement, isError: !!financement && !figures?.montantTotalCredit };
}

export function getOdrAndRecovery({ parcours }: OrderRecord, types?: string | readonly string[]) {
  const products = productsOf(parcours);
  const bonusOf = ({ promotions }: Product) =>
    prices.filterPromotionsByNature(promotions, PromotionType.TRADE_IN_BONUS).at(-1);
  return {
    promotions: products.flatMap(({ promotions }) => prices.filterPromotionsByNature(promotions, types)),
    mobileRecovery: products
      .filter(({ repriseMobile }) => !isEmpty(repriseMobile))
      .map((product) => ({ ...product.repriseMobile, ...bonusOf(product) })),
  };
}

function lookOf(status: Maybe<string>): { color?: TagVariant; iconName?: IconName } {
  if (!status) return {};
  if (isOneOf(status, ['ERREUR', 'ABANDON', 'ANNULE']))
    return { color: TagVariant.WARNING, iconName: IconName.TIMES_CIRCLE };
  if (isOneOf(status, ['CREE', 'EN_ATTENTE', 'EN_COURS']))
    return { color: TagVariant.DEFAULT, iconName: IconName.CLIPBOARD_CHECKLIST };
  if (status === 'REPRISE_POSSIBLE')
    return { color: TagVariant.SECONDARY, iconName: IconName.EXCLAMATION_REDO };
  return { color: TagVariant.SUCCESS, iconName: IconName.CHECK_CIRCLE };
}

export const getPaymentHistory = (history: Maybe<BillingHistory>) =>
  (history?.evenementsFacturables ?? []).map((event) => ({
    ...event,
    ...lookOf(event.statut),
    operationsCaisse: event.operationsCaisse?.map((operation) => ({
      ...operation,
      modePaiement: history?.modesPaiement?.find(({ id }) => id === operation.modePaiement?.id),
    })),
  }));
