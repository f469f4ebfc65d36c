import type { Contract } from '@/core/types/contract';

import type { Customer } from '../../people/Customer';

const sellers = ['PERSONNE', 'CDV', 'CDC', 'TLV'];
const usualPapers = ['CONTRAT_ACQUISITION', 'RECAP_CONTRACTUEL', 'CGS'];

/** The archive has lost this paper of Claire's: its link leads to an error. */
export const lostPaper = 'D81001004-CGS';

/** Yanis signed on paper, and nothing of it was scanned. */
const signedBy = ({ person, scope }: Customer): Contract[] =>
  scope === 'yanis' ? [] : (person.contratsSignes?.items ?? []).filter((contract) => contract?.numeroTel);

/** The order by which each contract was taken out. */
export const contractOrdersOf = (customer: Customer) =>
  signedBy(customer).map(({ id, typeLigne, abonnement, dateCreation }, index) => ({
    id: `S${id}`,
    statut: 'FINALISE',
    dateEnregistrement: dateCreation,
    acteurCreateur: { type: sellers[index % sellers.length] },
    offresAchetees: [
      {
        id: abonnement?.idOffre,
        type: typeLigne === 'FIXE' ? 'ACQUISITION_FIXE' : 'ABONNEMENT_NU',
        elementsCommandes: [{ type: 'OFFRE_PRINCIPALE', libelleCommercial: abonnement?.libelle }],
        contexteContractuel: { type: 'CONTRAT', contratServices: { noReference: id } },
      },
    ],
  }));

export function contractPapersOf(customer: Customer) {
  const contracts = signedBy(customer);
  const papers = contracts.flatMap(({ id, dateCreation }) =>
    usualPapers.map((typeDocument) => ({
      idDocument: `D${id}-${typeDocument}`,
      typeDocument,
      dateCreation,
      commande: { idCommande: `S${id}` },
    })),
  );
  const signed = {
    idDocument: `TKO/${customer.idPersonne}`,
    typeDocument: 'CONTRAT_TKO',
    dateCreation: contracts[0]?.dateCreation,
    commande: null,
  };
  return customer.scope === 'claire' ? [...papers, signed] : papers;
}
