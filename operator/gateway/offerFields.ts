import type { Contract } from '@/core/types/contract';

import { offerCostsOf, totalOf } from '../people/costs';
import { profileOf, recordOf } from '../people/lines';
import { GatewayError } from './GatewayError';
import { contractOf, contractsOf, ofContract } from './RootField';
import type { RootFields } from './RootField';

/** The only recharge that brings a boost. */
const boostCode = '30010';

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
  const boost = { id: boostCode, creditsUnite: [credit(5, 1, 'JOUR')], boostData };
  return {
    rechargesAchetables: [
      { id: '30001', creditsUnite: [credit(1, 31, 'JOUR')], boostData: null },
      ...(included ? [boost] : []),
    ],
    boostData: included ? boostData : null,
  };
}

interface OrderBody {
  parcours?: {
    contextProduit?: { contextService?: { parcours?: { idContrat?: string } } };
    produits?: { gencode?: string }[];
  }[];
}

/** What may be changed about a line, and what can be bought for it. */
export const offerFields: RootFields = {
  consulterEligibiliteMaintenanceOffres: ofContract((contract) => {
    const codes = recordOf(contract).planChangeReasons;
    return { eligible: codes.length === 0, messages: codes.map((code) => ({ code })) };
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
    boosts.left -= 1;
    boosts.isRunning = true;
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
