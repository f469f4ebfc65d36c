/*
 * Reads the secondary offers of the back end in two ways: as benefits of a plan, and as items that
 * a change gains or loses. Both take their name from labelOf. The tests on the action also serve
 * impactLines, so a change to them reaches its lines too.
 */
import type { Maybe } from '@/core/types/Answered';
import {
  LostTechnicalOfferIds,
  SecondaryOfferActions,
  SecondaryOfferTypes,
  shouldDisplayOffer,
} from '@/packages/shared-helpers';

import type { SecondaryOffer } from '../documents/types';
import { t } from '../wording.fr';

export interface Benefit {
  label: string;
  /** 0 for what is included, negative for a discount. */
  price: number;
  expiryDate: string;
}

/** Something that a change gains or loses. */
export interface ImpactItem {
  id: string;
  label: string;
  price?: number;
  action?: Maybe<string>;
}

const { ADVANTAGE, BONUS, OFFERED_SERVICE, TECHNICAL } = SecondaryOfferTypes;
const allowedOfferTypes: Maybe<string>[] = [ADVANTAGE, BONUS, OFFERED_SERVICE];

export const isOfType = ({ typeOffre }: SecondaryOffer, type: string): boolean => typeOffre === type;
export const isEnding = ({ action }: { action?: Maybe<string> }): boolean =>
  action === (SecondaryOfferActions.RESILIATION as string);
export const isStarting = ({ action }: { action?: Maybe<string> }): boolean =>
  action === (SecondaryOfferActions.SOUSCRIPTION as string);

export const labelOf = (offer: Maybe<Pick<SecondaryOffer, 'libelleFacture' | 'libelleCommercial'>>): string =>
  offer?.libelleFacture || offer?.libelleCommercial || '';

/**
 * A tarifTTC of 5 gives -5, and so does -5. A missing or unreadable one gives NaN, which the final
 * || 0 turns into 0, as it does with -0.
 */
export const benefitsOf = (offers: SecondaryOffer[]): Benefit[] =>
  offers
    .filter(({ typeOffre }) => allowedOfferTypes.includes(typeOffre))
    .map((offer) => ({
      label: labelOf(offer),
      price: -Math.abs(Number(offer.tarifTTC)) || 0,
      expiryDate: shouldDisplayOffer(offer.dateFinValidite) ? (offer.dateFinValidite ?? '') : '',
    }));

/**
 * Whatever is not ending reads as a gain, so getLabel makes sure of a known action before it calls
 * this.
 */
export const prefixOf = (item: { action?: Maybe<string> }): string =>
  t(`components.ImpactModal.${isEnding(item) ? 'loss' : 'gain'}`);

export function getLabel(isMigrationEnabled: boolean, offer: SecondaryOffer): string {
  // A price of 0, a missing one and an unreadable one all count as no price.
  const isPricedAdvantage = isOfType(offer, ADVANTAGE) && !!Number(offer.tarifTTC);
  const hasPrefix =
    isMigrationEnabled &&
    !offer.libelleFacture &&
    isPricedAdvantage &&
    (isEnding(offer) || isStarting(offer));
  // The wording of the prefix brings its own space: "Perte de " and "L" give "Perte de L".
  return (hasPrefix ? prefixOf(offer) : '') + labelOf(offer);
}

/** Of the technical offers, only the 5G means something to a customer. */
const isWorthTelling = (offer: SecondaryOffer) =>
  !isOfType(offer, TECHNICAL) ||
  !!offer.famillesVente?.some(
    ({ idFamilleVente }) => idFamilleVente === (LostTechnicalOfferIds['5G'] as string),
  );

/**
 * The NaN marks a missing price. Number(null) would be 0 and look like a real one.
 */
export const impactItemsOf = (offers: SecondaryOffer[], isMigrationEnabled: boolean): ImpactItem[] =>
  offers.filter(isWorthTelling).map((offer) => ({
    id: offer.idOffre ?? '',
    label: getLabel(isMigrationEnabled, offer),
    price: Number(offer.tarifTTC ?? NaN),
    action: offer.action,
  }));
