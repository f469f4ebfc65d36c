import { amountOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';

import {
  EquipmentType,
  isOfferType,
  isOneOf,
  isPromotionType,
  OfferType,
  PriceNature,
  PriceType,
  PromotionType,
} from '../enums';
import type { OrderRecord, Path, Price, Product, Promotion } from '../types';
import { t } from '../wording.fr';
import { productsOf } from './order';

export interface PriceLine {
  label: string;
  /** In euros; undefined when nobody has said it. */
  amount: number | undefined;
}

/** The details are part of the price, and don't add to it. */
export interface ExplainedPrice {
  price: PriceLine;
  details: PriceLine[];
}

type OfferKind = 'MOBILE' | 'BOX';
type Products = Maybe<Product[]>;
type Types = string | readonly string[];

const { TODAY, MONTH } = PriceType;

export const filterPriceByType = <Entry extends Price | Promotion>(
  entries: Maybe<Entry[]>,
  type: string,
): Entry[] => entries?.filter((entry) => entry.type === type) ?? [];

export const filterPriceByNature = (prices: Maybe<Price[]>, nature: string): Price[] =>
  prices?.filter((price) => price.nature === nature) ?? [];

export const filterPromotionsByNature = (promotions: Maybe<Promotion[]>, types?: Types): Promotion[] =>
  promotions?.filter(({ nature }) => isPromotionType(nature) && isOneOf(nature, types)) ?? [];

export const filterProductByOfferType = (products: Products, types?: Types): Product[] =>
  products?.filter(({ typeOffre }) => isOfferType(typeOffre) && isOneOf(typeOffre, types)) ?? [];

/** Nothing is charged without a price of that type. Undefined when the amount of one failed, as for all amounts here. */
export const getFinalPriceByType = (prices: Maybe<Price[]>, type: string): number | undefined =>
  addEuros(filterPriceByType(prices, type).map((price) => amountOf(price, 'prixFinal')));

export const getInitialPriceByType = (prices: Maybe<Price[]>, type: string): number | undefined =>
  amountOf(filterPriceByType(prices, type)[0], 'prixInitial');

export const getFundingByType = (product: Maybe<Product>, type: string) =>
  product?.financement?._type === type ? product.financement : null;

export const getProductFundingPrice = (product: Maybe<Product>): number | undefined =>
  amountOf(getFundingByType(product, 'EDP'), 'montantTotal');

export const getPromotionOffset = (entries: Maybe<{ montant?: Maybe<number> }[]>): number | undefined =>
  addEuros(entries?.map((entry) => amountOf(entry, 'montant')) ?? []);

/** The monthly sums of the paths of one kind. Promotions are reported, but are already part of the prices. */
export function getOrderPrices({ parcours }: OrderRecord, isOfKind: (path: Path) => boolean) {
  const products = productsOf(parcours?.filter(isOfKind));
  const sum = (priceOf: (product: Product) => number | undefined) => addEuros(products.map(priceOf));
  const productPrice = sum(({ prix }) => getFinalPriceByType(prix, MONTH));
  const promotionOffset = sum(({ compensationPromotion }) => getPromotionOffset(compensationPromotion));
  const promotions = sum((product) => getPromotionOffset(filterPriceByType(product.promotions, MONTH)));
  const purchase = sum(getProductFundingPrice);
  return {
    productPrice,
    promotionOffset,
    promotions,
    purchase,
    total: addEuros([productPrice, promotionOffset, purchase]),
  };
}

const line = (label: Maybe<string>, amount: number | undefined): PriceLine => ({
  label: label ?? '',
  amount,
});
const named = (key: string, amount: number | undefined) =>
  line(t(`data.stores.OrdersStore.price.${key}`), amount);

const promotionLines = (promotions: Maybe<Promotion[]>, type: string) =>
  filterPriceByType(promotions, type).map((promotion) =>
    line(promotion.libelle, amountOf(promotion, 'montant')),
  );

export const isTerminal = ({ typeOffre, typeEquipement }: Product): boolean =>
  typeOffre === OfferType.PRODUCT && typeEquipement === EquipmentType.TERMINAL;

/** A catalogue price that is also the final one explains nothing, and neither does an unknown amount. */
const explain = (price: PriceLine, catalogue: PriceLine, others: PriceLine[]): ExplainedPrice => ({
  price,
  details: [...(catalogue.amount === price.amount ? [] : [catalogue]), ...others].filter(
    ({ amount }) => amount,
  ),
});

/** Undefined when nobody said what the phone costs. It may well cost nothing today. */
export function getTerminalPayment(terminal: Product): ExplainedPrice | undefined {
  const funding = getProductFundingPrice(terminal);
  if (filterPriceByType(terminal.prix, TODAY).length === 0 && !funding) return undefined;
  const discounts = [PromotionType.SUBVENTION, PromotionType.PROMO_CODE, PromotionType.PRODUCT_PROMO];
  return explain(
    line(terminal.libelle, getFinalPriceByType(terminal.prix, TODAY)),
    named('catalogue.MOBILE', getInitialPriceByType(terminal.prix, TODAY)),
    [
      ...promotionLines(filterPromotionsByNature(terminal.promotions, discounts), TODAY),
      named('funding', funding),
    ],
  );
}

/** What these products cost, without those that are free. One of the type `namedFree` is named even then. */
export const getPaymentByType = (products: Product[], type: string, namedFree?: string): PriceLine[] =>
  products
    .filter(({ prix, typeOffre }) => typeOffre === namedFree || getFinalPriceByType(prix, type) !== 0)
    .map(({ libelle, prix }) => line(libelle, getFinalPriceByType(prix, type)));

export const getDeliveryPayment = (products: Products): PriceLine[] =>
  filterProductByOfferType(products, OfferType.DELIVERY).flatMap(({ libelle, prix, promotions }) => [
    line(libelle, getInitialPriceByType(prix, TODAY)),
    ...promotionLines(promotions, TODAY),
  ]);

/** What a plan costs each month. */
export function getPrincipalOfferPrices(
  { libelle, prix, promotions }: Product,
  kind: OfferKind,
): ExplainedPrice {
  return explain(
    line(libelle, getFinalPriceByType(prix, MONTH)),
    named(`catalogue.${kind}`, getInitialPriceByType(prix, MONTH)),
    [
      ...filterPriceByNature(prix, PriceNature.RENTAL_FEES).map((price) =>
        named('rental', amountOf(price, 'prixFinal')),
      ),
      ...promotionLines(promotions, MONTH),
    ],
  );
}
