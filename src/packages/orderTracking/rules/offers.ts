/*
 * Reads one offer of an order: its kind, what its parcel holds, its delivery rows, its commitment
 * and its SIM reference. Texts that can't be worked out come back as '', and row turns an empty
 * content into the unavailable-data wording, so the functions that feed it need no fallback of
 * their own.
 */
import type { Maybe } from '@/core/types/Answered';
import { IconName } from '@/design/icons/iconNames';

import { BuyingOfferType, EquipmentType, isOneOf, OfferType } from '../enums';
import { addressLines, formatDate } from '../formats';
import type { DeliveryTerms, Path } from '../types';
import { i18nPrefix, t } from '../wording.fr';

/**
 * ACQUISITION is in this list, so an offer that passes isMobileAcquisitionOffer passes
 * isMobileOffer as well.
 */
const mobileTypes = [
  BuyingOfferType.ACQUISITION,
  BuyingOfferType.SERVICE_CONTINUITY,
  BuyingOfferType.MIGRATION,
  BuyingOfferType.RENEW,
  BuyingOfferType.REPLACE_SIM,
  BuyingOfferType.BARE_SALE,
];

export const isMobileOffer = ({ type }: Path): boolean => isOneOf(type, mobileTypes);
export const isAccessoryOffer = ({ type }: Path): boolean => type === BuyingOfferType.ACCESSORY;
export const isBoxOffer = ({ type }: Path): boolean => type === BuyingOfferType.BOX_ACQUISITION;
export const isMobileAcquisitionOffer = ({ type }: Path): boolean => type === BuyingOfferType.ACQUISITION;

const equipmentIcons: Record<string, IconName> = {
  [EquipmentType.TERMINAL]: IconName.MOBILE,
  [EquipmentType.SIMCARD]: IconName.SIM_CARD,
  [EquipmentType.ESIM]: IconName.ESIM,
  [EquipmentType.BOX]: IconName.BOX,
  [EquipmentType.OPTICAL_CONNECTION]: IconName.BOX,
  [EquipmentType.TV_DECODER]: IconName.BOX,
  [EquipmentType.MODEM]: IconName.BOX,
  [EquipmentType.MODEM_OPTICAL_CONNECTION]: IconName.BOX,
  [EquipmentType.MODEM_TV_DECODER]: IconName.BOX,
  [EquipmentType.OPTICAL_MODULE]: IconName.BOX,
};

/**
 * A type missing from the table, or no type at all, gets the accessories icon.
 */
export const getEquipmentIconName = (type: Maybe<string>): IconName =>
  equipmentIcons[type ?? ''] ?? IconName.ACCESSORIES;

export interface PackageItem {
  id: string;
  libelle: string;
  iconName: IconName;
  image?: Maybe<string>;
  description?: string;
}

/**
 * Other types get an empty image even when their product data has one, which leaves the icon to
 * stand for them.
 */
const pictured = [
  EquipmentType.ACCESSORY,
  EquipmentType.BOX,
  EquipmentType.SIMCARD,
  EquipmentType.ESIM,
  EquipmentType.TERMINAL,
];

/** The products that come in the parcel. */
export const getPackage = ({ produits, livraison }: Path): PackageItem[] =>
  (produits ?? []).flatMap(({ id, libelle, typeEquipement, infosProduit }, index) => {
    // A product needs a label and has to be listed in the delivery by id. Without a delivery, the
    // package is empty.
    if (!libelle || !livraison?.produitsALivrer?.some((delivered) => delivered.id === id)) return [];
    const image = isOneOf(typeEquipement, pictured) ? infosProduit?.small_image : '';
    // The fallback id uses the position among all products, not among those kept: a third product
    // without an id becomes '2-package' even if the first two were left out.
    return { id: id ?? `${index}-package`, libelle, image, iconName: getEquipmentIconName(typeEquipement) };
  });

export interface DetailRow {
  id: string;
  iconName: IconName;
  title: string;
  content: string;
}

const row = (id: string, iconName: IconName, title: string, content: string): DetailRow => ({
  id,
  iconName,
  title: t(`${i18nPrefix}.${title}`),
  content: content || t(`${i18nPrefix}.unavailable-data`),
});

/**
 * Both ends of the period are needed. With only one date the result is '', and the row built from
 * it says the data is unavailable.
 */
export const getDeliveryPeriod = (first: Maybe<string>, last: Maybe<string>): string =>
  first && last
    ? t(`${i18nPrefix}.detail-delivery-date`, {
        date: formatDate(first, 'PP'),
        later: formatDate(last, 'PP'),
      })
    : '';

export const getCarrierRow = (carrier: string): DetailRow =>
  row('1-detail', IconName.TRUCK, 'delivery', carrier);

/**
 * Both rows are returned even when there are no terms, each then showing its fallback text if its
 * content is empty.
 */
export function getDeliveryRows(terms: Maybe<DeliveryTerms>): DetailRow[] {
  const period = getDeliveryPeriod(terms?.dateLivraisonEstimee, terms?.dateLivraisonEstimeeAuPlusTard);
  return [
    row('2-detail', IconName.CALENDAR_CLOCK_CIRCLE, 'estimated-date', period),
    row('3-detail', IconName.HOME, 'delivery-adress', addressLines(terms?.adresseLivraison)),
  ];
}

export function getCommitment(duration: Maybe<number>): string {
  // Null and 0 differ: an unknown duration gives no text, while 0 is a known absence of commitment
  // and has its own wording. A duration of 24 is passed on as '24'.
  if (duration == null) return '';
  return duration
    ? t(`${i18nPrefix}.commitment`, { duration: String(duration) })
    : t(`${i18nPrefix}.no-commitment`);
}

export function getSimReference({ produits }: Path): string {
  const delivered = produits?.find(({ typeOffre }) => typeOffre === OfferType.PRODUCT);
  const sim = produits?.find(({ typeReference }) => typeReference === 'ICCID');
  // The article reference of the first PRODUCT offer comes first. An empty one counts as missing,
  // and the reference of the ICCID product is then used.
  return delivered?.produitActuel?.elementCommande?.article?.reference || sim?.reference || '';
}
