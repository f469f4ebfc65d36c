import type { Contract } from '@/core/types/contract';

import { book } from '../book';
import { planChangeReasonsOf } from '../people/billing';
import { offerCostsOf, totalOf } from '../people/costs';
import { dataCounter } from '../people/consumption';
import { daysFromNow } from '../people/dates';
import { profileOf, recordOf } from '../people/lines';
import { GatewayError } from './GatewayError';
import { contractOf, contractsOf, ofContract } from './RootField';
import type { RootFields } from './RootField';

/** The only recharge that brings a boost. */
const boostCode = '30010';
const boostGigabytes = 5;

const credit = (volume: number, dureeUtilisation: number, uniteDuree: string) => ({
  libelle: `${volume} Go`,
  volume,
  uniteVolume: 'GO',
  dureeUtilisation,
  uniteDureeUtilisation: uniteDuree,
  dureeValidite: dureeUtilisation,
  uniteDureeValidite: uniteDuree,
  typeExpiration: 'DUREE',
  typeModeDecompte: 'VOLUME',
});

function rechargesOf(contract: Contract) {
  const { included, isRunning, left } = recordOf(contract).boosts;
  const boostData = {
    alerte: null,
    boostEnCours: isRunning,
    dateRemiseAZero: null,
    dureeBoostInclus: 24,
    nombreInclus: included,
    nombreRestant: left,
  };
  const boost = { id: boostCode, creditsUnite: [credit(boostGigabytes, 1, 'JOUR')], boostData };
  return {
    rechargesAchetables: [
      { id: '30001', creditsUnite: [credit(1, 31, 'JOUR')], boostData: null },
      ...(included ? [boost] : []),
    ],
    boostData: included ? boostData : null,
  };
}

/** The boost gets a counter of its own, and a row among what was bought. The plan includes it, so it is free. */
function startBoost(contract: Contract): void {
  const { boosts, charges } = recordOf(contract);
  const libelle = `Boost ${boostGigabytes} Go`;
  const now = daysFromNow(0);
  boosts.left -= 1;
  boosts.isRunning = true;
  charges.refills = [{ libelle, dateAchat: now, prixAchat: 0 }, ...(charges.refills ?? [])];
  contract.suiviConsoMobile?.compteursConsoDATA?.push(
    dataCounter(0, boostGigabytes, {
      type: 'RECHARGE',
      libelleCompteur: libelle,
      dateDebutValidite: now,
      dateExpiration: daysFromNow(1),
    }),
  );
}

interface OrderBody {
  parcours?: {
    contextProduit?: { contextService?: { parcours?: { idContrat?: string } } };
    produits?: { gencode?: string }[];
  }[];
}

/** What may be changed about a line, and what can be bought for it. */
export const offerFields: RootFields = {
  consulterEligibiliteMaintenanceOffres: ofContract((contract, { customer }) => {
    const codes = planChangeReasonsOf(customer.billing, contract);
    // Neither a box's plan is changed this way, nor that of a line which somebody only consults.
    const isChangeable = contract.typeLigne === 'MOBILE' && contract.utilisateur?.profilDroits !== '3';
    return { eligible: isChangeable && codes.length === 0, messages: codes.map((code) => ({ code })) };
  }),
  consulterEligibiliteChangementUtilisateur: ofContract(({ typeLigne, utilisateur }) => ({
    eligible: typeLigne === 'MOBILE' && utilisateur?.profilDroits === '1',
  })),
  calculerDonneesReconstituees: ofContract((contract) => {
    const { abonnement } = contract;
    const dataOf = abonnement?.detailsAbonnement?.caracteristiquesCommerciales?.find(
      ({ libelle }) => libelle === 'Quota Data',
    );
    return {
      // A data key has no calls that an option could add to.
      offrePrincipale: abonnement?.offreDataMobile
        ? null
        : {
            prefixeLibelle: 'Forfait',
            libelleCommercial: abonnement?.libelle,
            enveloppeDataReconstitue: dataOf?.parametre,
            presence5G: abonnement?.libelle?.includes('5G'),
            montantReconstitue: totalOf(offerCostsOf(contract)),
          },
    };
  }),
  consulterSim({ args, customer }) {
    const contract = contractsOf(customer).find(({ equipementsMobiles }) =>
      equipementsMobiles?.cartesSim?.some(({ iccid }) => iccid === args.iccid),
    );
    if (!contract) throw new GatewayError('Carte SIM inconnue');
    return { support: recordOf(contract).support, profilESim: profileOf(contract) };
  },

  consulterRechargesDataAchetables: ofContract(rechargesOf),
  creerCommande_PostCreateOneClick({ args, customer }) {
    const [course] = (args.body as OrderBody).parcours ?? [];
    const contract = contractOf(customer, course?.contextProduit?.contextService?.parcours?.idContrat);
    const { boosts } = recordOf(contract);
    const isBoost = course?.produits?.some(({ gencode }) => gencode === boostCode);
    if (!isBoost || boosts.left === 0 || boosts.isRunning) throw new GatewayError('Commande refusée');
    book(() => startBoost(contract));
    return { xeltoId: `XE-${contract.id}-${boosts.left}` };
  },

  consulterLigne({ args, customer }) {
    const line = customer.person.lignes?.items?.find(({ idPointAcces }) => idPointAcces === args.idPA);
    if (!line) throw new GatewayError('Ligne inconnue');
    return line;
  },
  consulterAbonnementContrat: ofContract(({ id }, { customer }) => ({
    contrat: {
      abonnement: { avantages: customer.discounts.filter(({ noReference }) => noReference === id) },
    },
  })),
};
