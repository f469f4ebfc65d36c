import { addMonths } from 'date-fns/addMonths';
import { formatISO } from 'date-fns/formatISO';
import { isFuture } from 'date-fns/isFuture';

import type { Contract } from '@/core/types/contract';
import { addEuros } from '@/core/utils/money';

import { GatewayError } from '../../gateway/GatewayError';
import { contractOf, contractsOf, ofContract, ofPerson } from '../../gateway/RootField';
import type { RootFields } from '../../gateway/RootField';
import { offerCostsOf, totalOf } from '../../people/costs';
import type { Customer, Discount } from '../../people/Customer';
import { daysFromNow, monthsFromNow } from '../../people/dates';
import { options } from '../../people/options';
import { ordersOf } from './orders';
import { findPlan, heldPlanOf, mainFamily, monthlyPriceOf, planOf, plansOnSale } from './plans';
import type { PlanOnSale } from './plans';

/** A cheaper plan costs this much, during the first years of a contract. */
const fee = { euros: 48, months: 36 };
const daysUntilChange = 5;
const upgradeableFamily = '775';

function feeOf(contract: Contract, target: PlanOnSale) {
  const end = addMonths(new Date(contract.dateCreation ?? 0), fee.months);
  const applies = isFuture(end) && target.price < heldPlanOf(contract).price;
  return {
    coutMigration: applies ? fee.euros : 0,
    dateFinApplicationFraisMigration: applies ? formatISO(end) : null,
  };
}

const describeTarget = (contract: Contract, plan: PlanOnSale) => ({
  idOffre: plan.id,
  libelleFacture: plan.name,
  libelleCommercial: plan.name,
  tarifTTC: plan.price,
  montantReconstitue: monthlyPriceOf(plan),
  dateEffet: daysFromNow(daysUntilChange),
  famillesVente: [{ idFamilleVente: plan.family }],
  dureeEngagement: plan.commitment
    ? { duree: plan.commitment, uniteDuree: 'mois', dateFinEngagement: monthsFromNow(plan.commitment) }
    : null,
  ...feeOf(contract, plan),
});

/** The gigabytes that a line has each month with its options; null when they aren't counted. */
function dataOf({ offresAdditionnelles }: Contract, { data }: PlanOnSale): number | null {
  const amount = Number.parseFloat(data);
  if (data.endsWith('Mo')) return amount / 1024;
  const hasMore = offresAdditionnelles?.offresAdditionnelles?.some(
    ({ idOffre, statut }) => idOffre === options.moreData.idOffre && statut === 'ACTIVE',
  );
  return amount ? amount + (hasMore ? 20 : 0) : null;
}

/** A plan that isn't on sale here, such as a data key's, has no other beside it. */
function simulate(contract: Contract) {
  const held = findPlan(contract.abonnement?.idOffre);
  return {
    offrePrincipaleDetenue: {
      idOffre: contract.abonnement?.idOffre,
      libelleFacture: contract.abonnement?.libelle,
      montantReconstitue: totalOf(offerCostsOf(contract)),
      enveloppeDataReconstitue: held && dataOf(contract, held),
      famillesVente: held ? [{ idFamilleVente: held.family }] : [],
    },
    simulations: plansOnSale
      .filter((plan) => held && plan !== held)
      .map((plan) => ({
        offrePrincipaleCible: describeTarget(contract, plan),
        offresSecondairesCibles: (plan.extras ?? []).map(({ months, ...extra }) => ({
          ...extra,
          dateFinValidite: months ? monthsFromNow(months) : null,
        })),
      })),
  };
}

/** A line loses its paid options and its own discounts with its plan, and gains the new plan's. */
function secondaryChanges(contract: Contract, target: PlanOnSale) {
  const [, ...lostCosts] = offerCostsOf(contract);
  const lost = lostCosts.map(({ libelle, montant }) => ({
    idOffre: libelle,
    typeOffre: montant < 0 ? 'AVANTAGE' : 'OPTION',
    libelleCommercial: libelle,
    tarifTTC: montant,
  }));
  const loses5G = heldPlanOf(contract).name.includes('5G') && !target.name.includes('5G');
  const technical = [
    { idOffre: '19001', libelleCommercial: 'Profil réseau', famillesVente: [] },
    ...(loses5G
      ? [{ idOffre: '19002', libelleCommercial: '5G', famillesVente: [{ idFamilleVente: '563' }] }]
      : []),
  ].map((offer) => ({ ...offer, typeOffre: 'TECHNIQUE' }));
  const gained = (target.extras ?? []).filter(({ typeOffre }) => typeOffre === 'AVANTAGE');
  return [
    ...[...lost, ...technical].map((offer) => ({ ...offer, action: 'RESILIATION' })),
    ...gained.map((offer) => ({ ...offer, action: 'SOUSCRIPTION' })),
  ];
}

type Basket = { offrePrincipale: { idOffre: string } };

function validate(contract: Contract, body: { offrePanier?: Basket; offreCommande?: Basket }) {
  const plan = planOf((body.offrePanier ?? body.offreCommande)?.offrePrincipale.idOffre);
  if (plan.family === upgradeableFamily && contract.personnalisationContrat?.enfant) {
    throw new GatewayError("Cette offre ne convient pas à la ligne d'un enfant");
  }
  const target = describeTarget(contract, plan);
  const ends = [contract.self?.dateFinEngagement, target.dureeEngagement?.dateFinEngagement];
  return {
    offrePrincipaleCible: target,
    offresSecondaires: secondaryChanges(contract, plan),
    dateFinEngagementTotal: ends
      .flatMap((end) => end ?? [])
      .sort()
      .at(-1),
  };
}

const sumOf = (discounts: Discount[]) => addEuros(discounts.map(({ remiseTTC }) => remiseTTC));
const familyDiscountsOf = ({ discounts }: Customer) => discounts.filter(({ packFamille }) => packFamille);
const ended = (discount: Discount) => ({ ...discount, action: 'RESILIATION' });
const monthlyTotalOf = (contracts: Contract[]) => totalOf(contracts.flatMap(offerCostsOf));

/** What a change of plan does to the customer's other lines. Nothing for a simulation that names no plan. */
export function impactsOnOtherLines(customer: Customer, body: unknown) {
  const { idContrat, idOffreCible } = (body ?? {}) as { idContrat?: string; idOffreCible?: string[] };
  const target = findPlan(idOffreCible?.[0]);
  if (!target) return undefined;
  const contract = contractOf(customer, idContrat);
  const others = contractsOf(customer).filter((other) => other !== contract);
  const leavesFamily = heldPlanOf(contract).family === mainFamily && target.family !== mainFamily;
  const lost = leavesFamily ? familyDiscountsOf(customer) : [];
  const lostOn = (id: unknown) => lost.filter(({ noReference }) => noReference === id);
  const discounts = sumOf(familyDiscountsOf(customer));
  const totals = (remises: number, invoiced: number) => ({
    remisesSolvanta: { montantGlobal: remises },
    offresPrincipales: { montantGlobal: invoiced },
  });
  const isInsured = customer.person.assurances?.items?.some(({ statut }) => statut === 'ACTIVE');

  return {
    recapitulatifPU: {
      forfaitActuel: totals(discounts, monthlyTotalOf([contract, ...others])),
      impactSimulation: totals(
        addEuros([discounts, -sumOf(lost)]),
        addEuros([monthlyTotalOf(others), monthlyPriceOf(target), sumOf(lost)]),
      ),
    },
    contrats: others.map(({ id, typeLigne, numeroTel }) => ({
      idContrat: id,
      [typeLigne === 'MOBILE' ? 'msisdn' : 'numeroVoip']: numeroTel
        ?.replace('+33', '0')
        .replace(/(\d\d)\B/g, '$1\u00a0'),
      opApplicable: { avantages: lostOn(id).map(ended) },
      offresSecondaires: lostOn(id).map(({ idOffre, libelle, remiseTTC }) => ({
        idOffre,
        libelleCommercial: libelle,
        tarifTTC: remiseTTC,
      })),
    })),
    commandesCommercialesEnCours: ordersOf(customer)
      .filter(({ status }) => status === 'CONTROLES')
      .map(({ contractId }) => ({ offresPrincipales: [{ avantages: lostOn(contractId).map(ended) }] })),
    messages: leavesFamily && isInsured ? [{ code: 'WRN340' }] : [],
  };
}

export const impactFields: RootFields = {
  simulerImpactsOffres: ofContract(simulate),
  validerImpactOffres: ofContract((contract, { args }) => validate(contract, args.body as object)),
  eligibiliteRenouvellement: ofContract(({ eligibilitesRenouvellement }) => eligibilitesRenouvellement),
  consulterListeOffres: ({ args }) => ({
    offres: (args.body as { idOffres: string[] }).idOffres.map((idOffre) => ({
      idOffre,
      compatibleAvecRemises:
        findPlan(idOffre)?.family === mainFamily ? [{ type: 'PACK_FAMILLE_MOBILE' }] : [],
    })),
  }),
  consulterContexteOperateur: ofPerson((customer) => ({
    contratsServiceNonResilies: contractsOf(customer).map(({ id, abonnement }) => ({
      idContrat: id,
      offrePrincipale: {
        libelleCommercial: abonnement?.libelle,
        avantages: customer.discounts.filter(({ noReference }) => noReference === id),
      },
    })),
  })),
};
