import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';

import type { Accessory, Promotion } from '../types';

interface AccessoryPrice {
  price?: number | undefined;
  /** It is struck through. */
  oldAmount?: number | undefined;
  /** The end of the wording key that says which kind of discount it is. */
  bottomText?: 'bottomText1' | 'bottomText2';
}

/** True for a refund against a coupon, false for a discount at once; the catalogue may say neither. */
export const isRefund = (promotion: Promotion): Maybe<boolean> =>
  promotion.remiseCalculee?.remise?.estSousReserve;

const discountOf = (promotion: Promotion) => promotion.remiseCalculee?.montant ?? 0;

export function calculatePrice({ prix, promotionsCalculees }: Accessory): AccessoryPrice {
  const promotions = promotionsCalculees?.promotionsAppliquees ?? [];
  const initial = prix?.initial ?? undefined;
  const final = prix?.final ?? undefined;
  const [first] = promotions;
  if (!first) return { price: final };

  if (promotions.length > 1) {
    // The final price holds the discounts at once, but no refund.
    const refunds = promotions.filter(isRefund);
    return {
      price: addEuros([final, ...refunds.map((refund) => -discountOf(refund))]),
      bottomText: refunds.length > 0 ? 'bottomText1' : 'bottomText2',
    };
  }
  if (!isRefund(first)) return { price: final, oldAmount: initial, bottomText: 'bottomText2' };
  if (!initial || !discountOf(first)) return { price: final };
  return { price: addEuros([initial, -discountOf(first)]), bottomText: 'bottomText1' };
}

export function nameToDisplay(brand: Maybe<string>, name: Maybe<string>): string {
  if (!name) return '';
  return brand ? `${brand} ${name}` : name;
}

const longestPart = 60;

/** A text of the catalogue must not be able to name another folder. */
const inFileName = (text: Maybe<string>) =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^\w-]+/g, '-')
    .slice(0, longestPart);

export const couponFileName = ({ marque, nom }: Accessory): string =>
  `ZadodevuZuvorar_${inFileName(marque)}_${inFileName(nom)}.pdf`;
