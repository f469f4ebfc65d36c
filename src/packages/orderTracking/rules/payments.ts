/*
 * Sorts what an order costs by when it is paid: with the order, on the first invoice or each
 * month. It also reads the funding credit, the promotions and trade-ins, and the payment history.
 * Amounts are worked out in prices; the functions here choose which products go into which group
 * and combine the results.
 */
import isEmpty from 'lodash/isEmpty';
import partition from 'lodash/partition';
import reject from 'lodash/reject';

import { amountOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';
import { TagVariant } from '@/design/editions/orderTracking';
import { IconName } from '@/design/icons/iconNames';

import { BuyingOfferType, isOneOf, OfferType, PriceType, PromotionType } from '../enums';
import type { BillingHistory, OrderRecord, Path, Product } from '../types';
import { isBoxOffer } from './offers';
import { isPrincipal, productsOf } from './order';
import * as prices from './prices';

const { TODAY, INVOICE, MONTH } = PriceType;

/**
 * What is paid with the order, and neither each month nor with an invoice. Undefined when what would tell failed: that is
 * left out of the order's record.
 */
export function getFinalPrice({ prix, paiementInitial }: OrderRecord): number | undefined {
  // Undefined, as opposed to null, marks data that could not be fetched, so no price is computed
  // from it.
  const price = prix === undefined ? undefined : prices.getFinalPriceByType(prix, TODAY);
  if (price) return price;
  const first = paiementInitial === undefined ? undefined : amountOf(paiementInitial, 'montant');
  // A zero is only reported when both sources agree. Price 0 and amount 0 give 0, but amount 0
  // with an unknown price gives undefined, since nothing then confirms that the order is free. An
  // amount of 30 is used in both cases.
  return price === 0 ? first : first || undefined;
}

/** On the first invoice, one commissioning fee takes the place of another. */
function withoutReplacedFee(products: Product[]): Product[] {
  // Looked for across the products passed in, which are those of the whole order, so a replacement
  // in one path also removes the fee of another.
  const isReplaced = products.some(({ noOffre }) => noOffre === '72155147');
  return products.filter(({ noOffre }) => !isReplaced || noOffre !== '72155144');
}

function monthlyLines(path: Path) {
  // The principal offers are priced as box or mobile according to their path, which is why the
  // paths are not merged here as they are for the other groups.
  const [plans, others] = partition(path.produits, isPrincipal);
  return {
    principal: plans.map((plan) => prices.getPrincipalOfferPrices(plan, isBoxOffer(path) ? 'BOX' : 'MOBILE')),
    options: prices.getPaymentByType(others, MONTH, OfferType.OPTION),
  };
}

/** Each product is named wherever it costs something. */
export function getPaymentsDetails(order: OrderRecord) {
  const products = productsOf(order.parcours);
  // Terminals and deliveries have their own entries under atOrder, so they are kept out of its
  // others list to avoid showing them twice. The first invoice and the funding start again from
  // all products.
  const [terminals, others] = partition(products, prices.isTerminal);
  const isDelivery = ({ typeOffre }: Product) => typeOffre === OfferType.DELIVERY;
  return {
    atOrder: {
      total: getFinalPrice(order),
      terminals: terminals.flatMap((terminal) => prices.getTerminalPayment(terminal) ?? []),
      others: prices.getPaymentByType(reject(others, isDelivery), TODAY),
      delivery: prices.getDeliveryPayment(others),
    },
    firstInvoice: prices.getPaymentByType(withoutReplacedFee(products), INVOICE, OfferType.ESIM),
    monthly: {
      offers: (order.parcours ?? []).map(monthlyLines),
      edpFunding: addEuros(products.map(prices.getProductFundingPrice)),
    },
  };
}

/**
 * Only SIM replacement paths count, and only what they charge on the invoice.
 */
export function getSimReplacementsPrice({ parcours }: OrderRecord): number | undefined {
  const products = productsOf(parcours?.filter(({ type }) => type === BuyingOfferType.REPLACE_SIM));
  return addEuros(products.map(({ prix }) => prices.getFinalPriceByType(prix, INVOICE)));
}

export function getFundingCredit({ financement }: OrderRecord) {
  const figures = financement?.consulterCredit?.infosCredit;
  // Funding without a total credit, or with a total of 0, is flagged as an error. An order without
  // funding is not an error, just hasCredit false.
  return { ...figures, hasCredit: !!financement, isError: !!financement && !figures?.montantTotalCredit };
}

export function getOdrAndRecovery({ parcours }: OrderRecord, types?: string | readonly string[]) {
  const products = productsOf(parcours);
  // The last trade-in bonus of a product is the one kept. It is spread after the trade-in data
  // below, so its values win where both have the same field.
  const bonusOf = ({ promotions }: Product) =>
    prices.filterPromotionsByNature(promotions, PromotionType.TRADE_IN_BONUS).at(-1);
  return {
    promotions: products.flatMap(({ promotions }) => prices.filterPromotionsByNature(promotions, types)),
    mobileRecovery: products
      .filter(({ repriseMobile }) => !isEmpty(repriseMobile))
      .map((product) => ({ ...product.repriseMobile, ...bonusOf(product) })),
  };
}

/**
 * Any status that isn't listed ends up as a success, so a new failing or pending status has to be
 * added to its list. No status at all gives neither colour nor icon.
 */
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

/**
 * Operations only refer to their payment method by id; the full method is looked up in the history
 * and put in its place, or undefined when the id isn't found. Events without operations keep them
 * undefined.
 */
export const getPaymentHistory = (history: Maybe<BillingHistory>) =>
  (history?.evenementsFacturables ?? []).map((event) => ({
    ...event,
    ...lookOf(event.statut),
    operationsCaisse: event.operationsCaisse?.map((operation) => ({
      ...operation,
      modePaiement: history?.modesPaiement?.find(({ id }) => id === operation.modePaiement?.id),
    })),
  }));
