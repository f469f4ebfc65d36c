/*
 * Gathers the requests behind the choice of a plan and behind the plan that goes in the cart. Both
 * paths start from a simulation for the line, then load catalogue records in parallel and join the
 * two by id into OfferProposedStore objects. The functions share no state, and a missing list in
 * an answer becomes an empty one, while a missing held plan or chosen plan throws.
 */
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
import { fetchOfferProposedDetails, idsOf } from './requests';
import type { Line } from './requests';

export interface OfferChoice {
  simulateImpactOfferResponse: OfferSimulation;
  offers: OfferProposedStore[];
  isEligibleForRenewal: boolean;
  commercialWording: Maybe<string>;
  profilRight: Maybe<string>;
}

export interface ChosenOffer extends Pick<OfferChoice, 'simulateImpactOfferResponse'> {
  offer: OfferProposedStore;
}

const holderCode = '1';

const fetchImpactOffer = ({ contractId: idContrat, xBench }: Line) =>
  whole(
    simulateImpactOfferResolver({ typeParcours: CourseType.MIGRATION_OP, idContrat, xBench }),
    (data) => data,
  );

const fetchConsultTheOffer = (idOffre: string, { xBench }: Line) =>
  whole(consultTheOfferResolver({ idOffre, xBench }), (data) => data);

/**
 * An answer without the eligibility field counts as not eligible.
 */
const fetchEligibilityRenewal = ({ contractId }: Line) =>
  whole(eligibilityRenewalResolver({ contractId }), (data) => !!data.eligibiliteRenouvellement?.eligible);

const fetchAdditionalsOffers = ({ contractId }: Line) =>
  whole(
    additionalsOffersResolver({ contractId }),
    (data) => data.offresAdditionnelles?.offresAdditionnelles ?? [],
  );

const fetchConsultPerson = (idPersonne: string) =>
  whole(consultPersonResolver({ idPersonne }), (data) => data.consulterPersonne ?? {});

/** The right on this line, not on another that the person uses. A line that nobody lent them is their own. */
function profilRightOf({ contractId }: Line, person: Awaited<ReturnType<typeof fetchConsultPerson>>) {
  const used = person.contratsUtilises?.items?.find(({ id }) => id === contractId);
  // A used contract whose right is missing gives undefined, not the holder's code, so an unknown
  // right doesn't pass for ownership.
  return used ? used.utilisateur?.profilDroits : holderCode;
}

/**
 * Makes one store per simulation, in the order of the simulations. A plan that the catalogue
 * doesn't return still gets its store, with an undefined product.
 */
const offersOf = (line: Line, { simulerImpactsOffres }: OfferSimulation, products: Product[]) =>
  (simulerImpactsOffres?.simulations ?? []).map((simulation) => {
    const product = products.find(({ gencode }) => gencode === simulation.offrePrincipaleCible?.idOffre);
    return new OfferProposedStore(line, simulation, product);
  });

/** The simulation comes first, since it names the held plan and those within reach. */
export async function fetchOfferChoice(line: Line, personId: string): Promise<OfferChoice> {
  const simulateImpactOfferResponse = await fetchImpactOffer(line);
  const { offrePrincipaleDetenue, simulations } = simulateImpactOfferResponse.simulerImpactsOffres ?? {};
  // This id is needed by one of the requests below, so the function stops before sending them.
  if (!offrePrincipaleDetenue?.idOffre) throw new Error('The held offer has no id');

  const offerProposedIds = idsOf(simulations?.map(({ offrePrincipaleCible }) => offrePrincipaleCible));
  // The last request has no name in the result, yet its rejection rejects the whole choice, as
  // with the other four. With no id to look up, the catalogue part resolves to an empty list
  // without a request.
  const [products, isEligibleForRenewal, additionalsOffers, person] = await Promise.all([
    fetchOfferProposedDetails(offerProposedIds, line),
    fetchEligibilityRenewal(line),
    fetchAdditionalsOffers(line),
    fetchConsultPerson(personId),
    fetchConsultTheOffer(offrePrincipaleDetenue.idOffre, line),
  ]);
  return {
    simulateImpactOfferResponse,
    offers: offersOf(line, simulateImpactOfferResponse, products),
    isEligibleForRenewal,
    commercialWording: additionalsOffers[0]?.libelleCommercial,
    profilRight: profilRightOf(line, person),
  };
}

/** The plan for the cart, simulated afresh. It fails without its validation, or an unknown fee would read as none. */
export async function fetchChosenOffer(line: Line, offerId: string): Promise<ChosenOffer> {
  if (!offerId) throw new Error('No offer was chosen');
  const simulateImpactOfferResponse = await fetchImpactOffer(line);
  const [products] = await Promise.all([
    fetchOfferProposedDetails([offerId], line),
    fetchConsultTheOffer(offerId, line),
  ]);
  // Just one catalogue record was asked for, so the other simulated plans have no product here.
  // That does no harm, since they are dropped by this search.
  const offer = offersOf(line, simulateImpactOfferResponse, products).find(({ id }) => id === offerId);
  if (!offer) throw new Error('The chosen offer is not proposed');
  // This runs last because the validation is a method of the joined store, which exists only once
  // the simulation and the product are there.
  if (!(await offer.fetchImpactOffers())) throw new Error('The chosen offer was not validated');
  return { simulateImpactOfferResponse, offer };
}

export async function fetchConsultListOffers(idOffres: string[]): Promise<ListedOffer[]> {
  // An empty list of ids is answered here, without a request.
  if (idOffres.length === 0) return [];
  const body = { idOffres, typeOffre: MigrationTypesSolvanta.ABONNEMENT };
  return whole(consultListOffersResolver({ body }), (data) => data.consulterListeOffres?.offres ?? []);
}
