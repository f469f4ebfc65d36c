import type { Maybe } from '@/core/types/Answered';
import { CourseType, MigrationTypesSolvanta } from '@/packages/shared-helpers';

import {
  additionalsOffersResolver,
  consultListOffersResolver,
  consultPersonResolver,
  consultTheOfferResolver,
  eligibilityRenewalResolver,
  simulateImpactOfferResolver,
} from '../documents/offers';
import type { OfferSimulation } from '../documents/offers';
import { whole } from '../documents/resolver';
import type { ListedOffer, Product } from '../documents/types';
import { OfferProposedStore } from './OfferProposedStore';
import { fetchProducts, idsOf } from './requests';
import type { Line } from './requests';

export interface OfferChoice {
  simulation: OfferSimulation;
  offers: OfferProposedStore[];
  isEligibleForRenewal: boolean;
  commercialWording: Maybe<string>;
  profilRight: Maybe<string>;
}

export interface ChosenOffer {
  simulation: OfferSimulation;
  offer: OfferProposedStore;
}

const holderCode = '1';

const simulate = ({ contractId: idContrat, xBench }: Line) =>
  whole(
    simulateImpactOfferResolver({ typeParcours: CourseType.MIGRATION_OP, idContrat, xBench }),
    (data) => data,
  );

const consultOffer = (idOffre: string, { xBench }: Line) =>
  whole(consultTheOfferResolver({ idOffre, xBench }), (data) => data);

const offersOf = (line: Line, { simulerImpactsOffres }: OfferSimulation, products: Product[]) =>
  (simulerImpactsOffres?.simulations ?? []).map((simulation) => {
    const product = products.find(({ gencode }) => gencode === simulation.offrePrincipaleCible?.idOffre);
    return new OfferProposedStore(line, simulation, product);
  });

/** The right on this line, not on another that the person uses. A line that nobody lent them is their own. */
async function fetchProfilRight({ contractId }: Line, idPersonne: string) {
  const person = await whole(consultPersonResolver({ idPersonne }), (data) => data.consulterPersonne ?? {});
  const used = person.contratsUtilises?.items?.find(({ id }) => id === contractId);
  return used ? used.utilisateur?.profilDroits : holderCode;
}

/** The simulation comes first, since it names the held plan and those within reach. */
export async function fetchOfferChoice(line: Line, personId: string): Promise<OfferChoice> {
  const { contractId, xBench } = line;
  const simulation = await simulate(line);
  const { offrePrincipaleDetenue, simulations } = simulation.simulerImpactsOffres ?? {};
  if (!offrePrincipaleDetenue?.idOffre) throw new Error('The held offer has no id');

  const proposedIds = idsOf(simulations?.map(({ offrePrincipaleCible }) => offrePrincipaleCible));
  const [products, isEligibleForRenewal, additionalOffers, profilRight] = await Promise.all([
    fetchProducts(proposedIds, 'isForOffers', xBench),
    whole(eligibilityRenewalResolver({ contractId }), (data) => !!data.eligibiliteRenouvellement?.eligible),
    whole(
      additionalsOffersResolver({ contractId }),
      (data) => data.offresAdditionnelles?.offresAdditionnelles ?? [],
    ),
    fetchProfilRight(line, personId),
    consultOffer(offrePrincipaleDetenue.idOffre, line),
  ]);
  const commercialWording = additionalOffers[0]?.libelleCommercial;
  return {
    simulation,
    offers: offersOf(line, simulation, products),
    isEligibleForRenewal,
    commercialWording,
    profilRight,
  };
}

/** The plan for the cart, simulated afresh. It fails without its validation, or an unknown fee would read as none. */
export async function fetchChosenOffer(line: Line, offerId: string): Promise<ChosenOffer> {
  if (!offerId) throw new Error('No offer was chosen');
  const simulation = await simulate(line);
  const [products] = await Promise.all([
    fetchProducts([offerId], 'isForOffers', line.xBench),
    consultOffer(offerId, line),
  ]);
  const offer = offersOf(line, simulation, products).find(({ id }) => id === offerId);
  if (!offer) throw new Error('The chosen offer is not proposed');
  if (!(await offer.fetchImpactOffers())) throw new Error('The chosen offer was not validated');
  return { simulation, offer };
}

export async function fetchListedOffers(idOffres: string[]): Promise<ListedOffer[]> {
  if (idOffres.length === 0) return [];
  const body = { idOffres, typeOffre: MigrationTypesSolvanta.ABONNEMENT };
  return whole(consultListOffersResolver({ body }), (data) => data.consulterListeOffres?.offres ?? []);
}
