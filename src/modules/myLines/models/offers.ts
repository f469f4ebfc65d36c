/*
 * Turns the raw parts of a contract into flat lists and amounts for a line: its options, paid
 * services, discounts, bonuses and prices. The list functions map each entry to one result or to
 * an empty array, which flatMap removes, so unusable entries vanish without a second pass. isKubo
 * decides in several places which part of the contract is read. Two further checks tell whether
 * some of this data was lost and whether there are more bonuses to see. Nothing is kept between
 * calls.
 */
import { getConfigParameter } from '@/core/config/appConfig';
import { amountOf, hasFailedField, hasFailedIn } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import type { AdditionalOffer, Contract } from '@/core/types/contract';
import { isBox, isKubo, isMobile } from '@/core/utils/lineTypes';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { IdFamilleOffre, OptionStatut, TypeOffre } from '../enums';
import type { BonusEntry, DiscountEntry, LineOption, PaidServiceEntry } from '../types';

const isOneOf = (type: Maybe<string>, ...wanted: string[]) => wanted.includes(type ?? '');

/**
 * Options, paid services and bonuses all start from this list. They destructure its entries
 * without a check, so null entries have to be gone by here.
 */
const heldOffers = (contract: Maybe<Contract>): AdditionalOffer[] =>
  returnNotNullNorUndefinedArray(contract?.offresAdditionnelles?.offresAdditionnelles);

const benefitsOf = (contract: Maybe<Contract>) =>
  returnNotNullNorUndefinedArray(contract?.abonnement?.detailsAbonnement?.avantages);

/** The options of a plain box, which is asked about them apart. */
function boxOptions(contract: Maybe<Contract>): LineOption[] {
  // Any other line gets an empty list, so optionsOf takes its options from the additional offers
  // alone.
  if (!isKubo(contract)) return [];
  return returnNotNullNorUndefinedArray(contract?.options?.items).flatMap((option) => {
    const { id, libelle, statut, typeOption } = option;
    // An option needs an id here as well as a label. The status can be a fixed ACTIVE because only
    // subscribed options get past this test.
    return id &&
      libelle &&
      statut === OptionStatut.SOUSCRITE &&
      isOneOf(typeOption, TypeOffre.OPTION, TypeOffre.OFFRE_APPORTEUR_AFFAIRE)
      ? { idOffer: id, label: libelle, price: amountOf(option, 'montantTTC'), status: 'ACTIVE' }
      : [];
  });
}

const additionalOptions = (contract: Maybe<Contract>): LineOption[] =>
  heldOffers(contract).flatMap((offer) => {
    const { idOffre, libelleCommercial, servicePayantNonResiliable, statut, typeOffre } = offer;
    // Unlike a box's own option, an offer may lack its id. One that can't be cancelled is left to
    // paidServicesOf, so an offer of type OPTION never appears in both lists.
    return libelleCommercial &&
      statut &&
      !servicePayantNonResiliable &&
      isOneOf(typeOffre, TypeOffre.OPTION, TypeOffre.SERVICE_OFFERT)
      ? {
          idOffer: idOffre,
          label: libelleCommercial,
          noCancellablePaidService: false,
          price: amountOf(offer, 'montantPayeTTC'),
          status: statut,
        }
      : [];
  });

/** The options that a line has, without those that the configuration hides. */
export function optionsOf(contract: Maybe<Contract>): LineOption[] {
  // Without this setting nothing is hidden. The filter runs over both lists once they are joined,
  // so a hidden id is removed whichever list it came from.
  const hidden = getConfigParameter('options_to_exclude') ?? [];
  return [...boxOptions(contract), ...additionalOptions(contract)].filter(
    ({ idOffer }) => !hidden.includes(idOffer ?? ''),
  );
}

export const paidServicesOf = (contract: Maybe<Contract>): PaidServiceEntry[] =>
  heldOffers(contract).flatMap((offer) => {
    const { libelleCommercial, servicePayantNonResiliable, typeOffre } = offer;
    // The reverse of the test in additionalOptions: only offers that can't be cancelled pass. The
    // status plays no part.
    return libelleCommercial != null && servicePayantNonResiliable && typeOffre === TypeOffre.OPTION
      ? { label: libelleCommercial, price: amountOf(offer, 'montantPayeTTC') }
      : [];
  });

/** What the plan itself costs, unless that failed. */
export function paidAmountOf(contract: Maybe<Contract>): number | undefined {
  const { abonnement } = contract ?? {};
  // Checked apart from the amount, so that a failed plan gives undefined rather than whatever
  // amountOf makes of missing details.
  const hasFailed = hasFailedIn(contract, 'abonnement', 'detailsAbonnement');
  return hasFailed ? undefined : amountOf(abonnement?.detailsAbonnement, 'montantPaye');
}

/** What a plain box is rented for: the first of the options that come with its plan. */
export function deviceSubscriptionOf(contract: Maybe<Contract>): LineOption | undefined {
  const options = returnNotNullNorUndefinedArray(contract?.abonnement?.detailsAbonnement?.options);
  // Entries without a label are passed over: with the labels null, 'A' and 'B', the result is 'A'.
  // That label then serves as the id too.
  const device = options.find(({ libelle }) => libelle);
  if (!device?.libelle) return undefined;
  return {
    idOffer: device.libelle,
    label: device.libelle,
    price: amountOf(device, 'montantTTC'),
    status: '',
  };
}

/**
 * A discount of 0 is kept, since only null and undefined are ruled out.
 */
export const discountsOf = (contract: Maybe<Contract>): DiscountEntry[] =>
  benefitsOf(contract).flatMap(({ libelle, remiseTTC }) =>
    libelle && remiseTTC != null ? { discountRate: remiseTTC, label: libelle } : [],
  );

export function bonusesOf(contract: Maybe<Contract>): BonusEntry[] {
  if (isKubo(contract)) {
    // A benefit has no status that is read here, so each one with a label counts as active.
    return benefitsOf(contract).flatMap(({ idOffre, libelle }) =>
      libelle ? { idOffre, status: 'ACTIVE', title: libelle, uriKey: 'faiBonus' } : [],
    );
  }
  // An offer of type SERVICE_OFFERT that can be cancelled is also among the additional options;
  // here its uriKey sets it apart from an offer of type BONUS.
  return heldOffers(contract).flatMap(({ idOffre, libelleCommercial, statut, typeOffre }) =>
    statut && libelleCommercial && isOneOf(typeOffre, TypeOffre.BONUS, TypeOffre.SERVICE_OFFERT)
      ? {
          idOffre,
          status: statut,
          title: libelleCommercial,
          uriKey: typeOffre === TypeOffre.BONUS ? 'go2bonus' : 'go2option',
        }
      : [],
  );
}

/** Some of the offers that a line's price is made of failed. A plain box has its options and its rent apart. */
export function hasLostOffers(contract: Maybe<Contract>): boolean {
  const { abonnement, options } = contract ?? {};
  const hasLostHeld = hasFailedIn(contract, 'offresAdditionnelles', 'offresAdditionnelles');
  // For other lines the rent and the list of options don't matter, so their absence isn't taken
  // for a loss.
  if (!isKubo(contract)) return hasLostHeld;
  const hasLostRent = hasFailedField(abonnement?.detailsAbonnement, 'options');
  // The gateway gives every plain box a list of options, if only an empty one.
  return hasLostHeld || hasLostRent || options?.items == null || hasFailedField(options, 'items');
}

/** Whether there are bonuses to see beside those that the line has. */
export function hasMoreBonuses(contract: Maybe<Contract>): boolean {
  if (isMobile(contract) || (isBox(contract) && !isKubo(contract))) {
    const { offresAdditionnelles, offresAdditionnellesSouscriptibles } = contract ?? {};
    // The offers open to subscription are read only when the list of held ones is null or
    // undefined. A held list that is empty settles the answer as false.
    const offers =
      offresAdditionnelles?.offresAdditionnelles ?? offresAdditionnellesSouscriptibles?.offresAdditionnelles;
    return offers?.some((offer) => offer?.typeOffre === TypeOffre.BONUS) ?? false;
  }
  if (!isKubo(contract)) return false;
  // Three sources are tried in order: the plan's benefits, the contract's options and the families
  // of the offer. The first one present decides, so a list of options without a subscribed bonus
  // gives false, and the families are not looked at.
  const { detailsAbonnement, offre } = contract?.abonnement ?? {};
  if (detailsAbonnement?.avantages) return true;
  const options = contract?.options?.items;
  if (options) {
    return options.some(
      (option) => option?.typeOption === TypeOffre.BONUS && option.statut === OptionStatut.SOUSCRITE,
    );
  }
  return (
    offre?.famillesOffre?.some((family) => family?.idFamilleOffre === IdFamilleOffre.ID_OFFER_FAMILY) ?? false
  );
}
