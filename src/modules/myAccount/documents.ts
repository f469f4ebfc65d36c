import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered, AnsweredList } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';

import type {
  BillingAccountAddress,
  ContractDocument,
  ContractOrder,
  Identity,
  PaidContract,
  WalletLink,
} from './types';

type OfPerson<Fields> = Answered<{ consulterPersonne: Answered<Fields> }>;

const identityFields = 'civilite raisonSociale representantLegal { civilite nom prenom } type';

const contractFilter =
  "(statut != 'RESILIE') OR ((abonnement.offreDataMobile != null) AND (abonnement.offreDataMobile = true) AND (contratsAppaireDataPartagee !=  null))";

export const ACCOUNT = graphDocument<OfPerson<Person>, { id: string }>(`
  query Account($id: String!) {
    consulterPersonne(id: $id) {
      ${identityFields}
      nom prenom comptesAcces
      coordonneesContact { telephones { numero telephonePrincipal } emails { email emailPrincipal } }
      lignes {
        items { numeroTel type statut adresseInstallation { numero codePostal rue ville complementAdresse } }
      }
      contratsSignes {
        items @SPL(query: "${contractFilter}") {
          id statut dateResiliation
          contratsAppaireDataPartagee { id }
          numeroTel
          personnalisationContrat { enfant nom }
          _linksList @SPL(query: "(rel = 'compteFacturation')") { href rel }
          typeLigne
          abonnement { dateActivation libelle offreDataMobile offreKelmar offreData }
        }
      }
    }
  }
`);

export const CIVILITY = graphDocument<OfPerson<Identity>, { id: string }>(`
  query Civility($id: String!) { consulterPersonne(id: $id) { ${identityFields} } }
`);

export const ADDRESS = graphDocument<
  Answered<{ consulterComptesFacturationPersonne: AnsweredList<BillingAccountAddress> }>,
  { id: string }
>(`
  query Address($id: String!) {
    consulterComptesFacturationPersonne(id: $id) {
      items {
        id
        adresseFacturation { numero rue codePostal ville pays complementAdresse1 complementAdresse2 }
      }
    }
  }
`);

export const MEANS_OF_PAYMENT = graphDocument<
  OfPerson<{ contratsSignes: AnsweredList<PaidContract> }>,
  { userId: string }
>(`
  query MeansOfPayment($userId: String!) {
    consulterPersonne(id: $userId) {
      contratsSignes {
        items {
          compteFacturation {
            compteBancaire { iban mandatPrelevement nomBanque titulaire bic dateSignatureMandat }
            modePaiement
          }
          id numeroTel
        }
      }
    }
  }
`);

export const CB_WALLET = graphDocument<
  OfPerson<{ recupererLienPortefeuilleCB: WalletLink }>,
  { userId: string }
>(`
  query CbWallet($userId: String!) {
    consulterPersonne(id: $userId) {
      recupererLienPortefeuilleCB {
        urlPage methodeHttp modeIntegrationPagePartenaire parametres { nom valeur }
      }
    }
  }
`);

const documentFilter =
  "typeDocument IN ['AVENANT_RENOUVELLEMENT', 'AVENANT_MIGRATION', 'BON_COMMANDE', 'BON_DE_COMMANDE', 'BON_PREPARATION', 'BON_REMISE', 'BON_RETRAIT', 'CONTRAT_ACQUISITION', 'CONTRAT_EDP', 'CONTRAT_TIERS', 'CONTRAT_TKO', 'CGS', 'CGV', 'FICHE_SIMO', 'GUIDE_AFOM', 'GUIDE_TARIFS', 'GARANTIE_COMMERCIALE', 'POLITIQUE_CONFIDENTIALITE', 'RECAP_CONTRACTUEL']";

const offerFilter =
  "type IN ['RENOUVELLEMENT','ABONNEMENT_NU', 'ACQUISITION_SUBVENTIONNEE', 'ACQUISITION_FIXE', 'ACQUISITION_FIXE_TECHNO_MOBILE', 'TERMINAL_NU', 'OPTION', 'MIGRATION_VQBD_ENTRANTE', 'MIGRATION_OP']";

export const GET_CONTRACT_DOCUMENTS = graphDocument<
  OfPerson<{
    rechercherDocuments: Answered<{ documents: ContractDocument[] }>;
    commandesCommerciales: AnsweredList<ContractOrder>;
  }>,
  { id: string }
>(`
  query GetContractDocuments($id: String!) {
    consulterPersonne(id: $id) {
      rechercherDocuments {
        documents @SPL(query: "${documentFilter}") {
          dateCreation idDocument typeDocument commande { idCommande }
        }
      }
      commandesCommerciales @headers(input: [{ key: "x-version", value: "4" }]) {
        items {
          id
          acteurCreateur { type }
          offresAchetees @SPL(query: "${offerFilter}") {
            id type
            elementsCommandes { type libelleCommercial }
            contexteContractuel { type contratServices { noReference } }
          }
          dateEnregistrement statut
        }
      }
    }
  }
`);

type NumberEligibility = Answered<{
  eligible: boolean;
  _actions: Answered<{
    demandeChangementCoordonneesContact: Answered<{
      input: Answered<{ telephones: Answered<{ numero: string }>[] }>;
    }>;
  }>;
}>;

export const CONSULTER_ELIGIBILITE_CHANGEMENT_NUMERO_CONTACT = graphDocument<
  Answered<{ consulterEligibiliteChangementCoordonneesNumeroContact: NumberEligibility }>,
  { id: string }
>(`
  query consulterEligibiliteChangementCoordonneesNumeroContact($id: String!) {
    consulterEligibiliteChangementCoordonneesNumeroContact(idPersonne: $id) {
      _actions { demandeChangementCoordonneesContact { input { telephones { numero } } } }
      eligible
    }
  }
`);

export const CONSULTER_ELIGIBILITE_CHANGEMENT_COORDONNEES_MAIL = graphDocument<
  Answered<{ consulterEligibiliteChangementCoordonneesMailContact: Answered<{ eligible: boolean }> }>,
  { idPersonne: string }
>(`
  query ConsulterEligibiliteChangementCoordonneesMailContact($idPersonne: String!) {
    consulterEligibiliteChangementCoordonneesMailContact(idPersonne: $idPersonne) { eligible }
  }
`);
