import { getConfigParameter } from '@/core/config/appConfig';
import type { Answered, Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { findIndexBox } from '@/core/utils/boxes';
import { isKubo, isMobile, isXGBox } from '@/core/utils/lineTypes';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { OptionStatut, TypeOffre } from './enums';
import type { OptionItem } from './store/RecommandedOptionsStore';

/** The bar code of a contract's box. */
export function extractGencodsFromData({ equipementsFixes }: Contract): string | undefined {
  const equipment = equipementsFixes?.items ?? [];
  return equipment[findIndexBox(equipment)]?.gencod ?? undefined;
}

/** The number of a contract's SIM card. */
export const iccidOf = (contract: Maybe<Contract>): string | undefined =>
  contract?.equipementsMobiles?.cartesSim?.[0]?.iccid ?? undefined;

/** The ids of a line's offers that a list holds too. */
const matchRecommandedOptionswithOAS = (offers: Answered<{ idOffre: string }>[], ids: string[]): string[] =>
  offers.flatMap(({ idOffre }) => (idOffre && ids.includes(idOffre) ? idOffre : []));

/** The options that the configuration recommends and that can be added to a line. */
export const getAdditionnalOffersByContract = (contract: Contract): string[] =>
  matchRecommandedOptionswithOAS(
    contract.offresAdditionnellesSouscriptibles?.offresAdditionnelles ?? [],
    getConfigParameter('recommanded_options_mobile') ?? [],
  );

/** Which offers count as the options and bonuses of a line that isn't a plain box. */
export function advantageTypesOf(contract: Contract): string[] {
  if (isMobile(contract)) return [TypeOffre.OPTION, TypeOffre.BONUS, TypeOffre.SERVICE_OFFERT];
  return isXGBox(contract.abonnement) ? [TypeOffre.OPTION] : [];
}

type Offer = Answered<
  Record<'idOffre' | 'idProduit' | 'libelleCommercial' | 'libelle' | 'typeOffre', string>
>;

/** Offers and products as the options of a line. One that says nothing of itself is left out. */
export const formattedData = (offers: Maybe<Maybe<Offer>[]>): OptionItem[] =>
  returnNotNullNorUndefinedArray(offers).flatMap((offer) => {
    const idOffre = offer.idOffre || offer.idProduit;
    const libelleCommercial = offer.libelleCommercial || offer.libelle;
    const { typeOffre } = offer;
    return idOffre || libelleCommercial || typeOffre ? { idOffre, libelleCommercial, typeOffre } : [];
  });

/** What the contract tells of a line's options and bonuses before these are read: how many of each will come. */
export function expectedAdvantages(contract: Contract): OptionItem[] {
  const { offresAdditionnelles, options, partenairesPaiementFactureOperateur: services } = contract;
  const option = { typeOffre: TypeOffre.OPTION };
  if (isKubo(contract)) {
    const held = options?.items?.filter(({ statut }) => statut === OptionStatut.SOUSCRITE);
    return held?.map(() => option) ?? [];
  }
  const types = advantageTypesOf(contract);
  if (types.length === 0) return [];
  return [
    ...(services?.offresPartenairesDetenues ?? []).flatMap(({ statut }) =>
      statut === 'ACTIVE' ? option : [],
    ),
    ...(offresAdditionnelles?.offresAdditionnelles ?? []).filter(({ typeOffre }) =>
      types.includes(typeOffre ?? ''),
    ),
  ];
}

/** Phones in the order in which they are recommended; those without a place come first. */
export const byRecommendation = <Phone extends Answered<{ gencode: string }>>(
  phones: Phone[],
  gencodes: string[],
): Phone[] => {
  const placeOf = ({ gencode }: Phone) => gencodes.indexOf(gencode ?? '');
  return [...phones].sort((a, b) => placeOf(a) - placeOf(b));
};
