import type { Answered, Maybe } from '@/core/types/Answered';
import type { AdditionalOffer, Contract } from '@/core/types/contract';

/** Something that helps to control what a child's line uses, on offer or held already. */
export type ChildModeOffer = Pick<
  AdditionalOffer,
  'idOffre' | 'libelleCommercial' | 'montantPayeTTC' | 'statut'
>;

export interface DescribedOffer extends ChildModeOffer {
  /** What the catalogue says of it; empty without an entry there. */
  short_description: string;
}

/** An article of the operator's magazine. */
export type Article = Answered<{
  title: string;
  redirect_url: string;
  redirect_label: string;
  thumbnail: Answered<{ public_url: string }>;
}>;

/** Only offers for a child's line have a category. */
export const getValidAdditionnalOffers = (offers: Maybe<AdditionalOffer[]>): ChildModeOffer[] =>
  // After a partial failure, the gateway's lists hold nulls.
  (offers ?? [])
    .filter((offer) => offer?.categorie)
    .map(({ idOffre, libelleCommercial, montantPayeTTC, statut }) => ({
      idOffre,
      libelleCommercial,
      montantPayeTTC,
      statut,
    }));

/** What can be added to one of the contracts. */
export const getValidAdditionalSubscribableOffers = (
  contracts: Contract[],
  contractId: string,
): ChildModeOffer[] =>
  contracts
    .filter((contract) => contract?.id === contractId)
    .flatMap((contract) =>
      getValidAdditionnalOffers(contract.offresAdditionnellesSouscriptibles?.offresAdditionnelles),
    );
