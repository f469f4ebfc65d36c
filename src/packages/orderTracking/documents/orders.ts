import { kit } from '../kit';
import type { Client, ListedOrder, OrderRecord } from '../types';
import { afterSaleFragments, basketFields, noteFields } from './afterSale';
import { document } from './gateway';

export const GET_ORDERS = document<
  { listeCommandesPersonne: { items: ListedOrder[] } },
  { personId: string }
>(`
  query GetOrders($personId: String!) {
    listeCommandesPersonne(noPersonne: $personId) @headers(input: [{ key: "x-version", value: "2" }]) {
      items {
        version id statut dateEnregistrement montantTotalTTC
        consulterSuiviCommandeCommerciale {
          id dateEnregistrement
          etapesCommande { dateChangementEtape etape indice statut }
          prix { type prixToujours prixFinal prixInitial prixSubventionne }
          parcours {
            idParcoursVente type libelle msisdnConcerne
            offresAcheteesParcours { libelle }
            etapesParcours { etape indice statut dateChangementEtape }
            produits { typeOffre libelle id typeEquipement }
          }
        }
      }
    }
  }
`);

const address = 'nom prenom numero rue complementAdresse1 complementAdresse2 codePostal ville';

const product = `
  id libelle typeOffre typeEquipement noOffre dureeEngagement activationAutomatique typeReference reference
  infosProduit { small_image }
  prix { type nature prixFinal prixInitial }
  promotions { type nature libelle montant downloadLink }
  compensationPromotion { montant }
  financement { _type montantTotal }
  repriseMobile { montantEstimeReprise datePaiementBonusAuPlusTot }
  produitActuel { elementCommande { article { reference } } }
  creneauRdvDemande { _linksList { rel } consulterRendezVous { rendezVous { idRdv } } }
`;

const path = `
  idParcoursVente type libelle msisdnConcerne actionApresVentePossible
  etapesParcours { etape statut indice dateChangementEtape }
  offresAcheteesParcours { id type libelle }
  historiqueEvenements { date }
  _actionsList { rel }
  _linksList { rel }
  _actions { rappelerClient { action } }
  produits { ${product} }
  livraison {
    produitsALivrer { id }
    modeLivraisonEC {
      dateLivraisonEstimee dateLivraisonEstimeeAuPlusTard
      adresseLivraison { ${address} }
      reseauLivraison { nomCommercial }
    }
    consulterDemandeLogistique {
      expeditions { colis { dateExpedition dateRemiseClient identifiantColisTransporteur urlSuiviTransporteur } }
    }
  }
  suivreActivation {
    rendezVous { date numeroContact modifiable refld }
    infosSuiviCommande {
      statutsColis dateEnvoiEquipement dateEnvoiColis dateDemandeCreationLigne dateActivation
      dateRdv heureRdvDebut heureRdvFin noReference
    }
    _linksList { rel href }
    _actionsList { rel }
  }
  consulterEligibiliteFixe {
    eligibiliteStatut statutRdv
    paiementInitial { dateLimitePaiement notifPaiement }
    _actionsList { rel }
  }
  demandePortabilite {
    datePortage msisdnPorte
    consulterPortabilite { datePortage statutActionPortage msisdnPorte { msisdn } }
  }
  apresVente {
    fichesApresVente {
      ${noteFields}
      historiqueEvenements { date }
      consulterFicheApresVenteCdc @include(if: $isCdc) { acteurCreateur { login } }
    }
    paniersRetours { ${basketFields} historiqueEvenements { date } acteurCreateur { login } }
  }
`;

export const GET_ORDER_DETAILS = document<
  { consulterSuiviCommandeCommerciale: OrderRecord; consulterCommandeCommerciale: OrderRecord },
  { orderId: string; isCdc: boolean; withCredit: boolean }
>(`
  query GetCommercialOrder($orderId: String!, $isCdc: Boolean!, $withCredit: Boolean!) {
    consulterSuiviCommandeCommerciale(id: $orderId) {
      adresseFacturation { ${address} }
      prix { type prixFinal }
      etapesCommande { etape statut dateChangementEtape }
      historiqueEvenements { date }
      _actionsList { rel }
      _linksList { rel href }
      _actions { annulerCommande { input { listeMotifs } } }
      parcours { ${path} }
    }
    consulterCommandeCommerciale(id: $orderId) {
      email
      adresseFacturation { ${address} }
      acteurCreateur { type entiteReseauDistribution { codeEnseigne } }
      paiementInitial { notifPaiement modePaiementSelectionne montant }
      documents { documents { idDocument typeDocument commande { offreAchetee { idOffreAchetee } } } }
      financement @include(if: $withCredit) {
        consulterCredit { infosCredit { montantTotalCredit nbrEcheances montantMensualite } }
      }
      evenementsFacturables {
        evenementsFacturables { statut date montant operationsCaisse { modePaiement { id } } }
        modesPaiement { id libelle }
      }
      offresAchetees {
        id idParcoursVente
        contexteContractuel { apporteurAffaire contratServices { noReference } }
        elementsCommandes {
          type statut
          adresseInstallation { numero rue codePostal ville }
          logement { listePto }
          caracteristiquesLigne { techno }
        }
      }
    }
  }
  ${afterSaleFragments}
`);

export const GET_CLIENT_INFOS = document<{ consulterPersonne: Client }, { personId: string }>(`
  query getClientInfos($personId: String!) {
    consulterPersonne(id: $personId) {
      _linksList { rel }
      type nom prenom civilite
      representantLegal { prenom nom civilite dateNaissance departementNaissance }
      raisonSociale dateNaissance departementNaissance
      coordonneesContact { emails { email emailPrincipal } telephones { telephonePrincipal numero } }
      comptesAcces idIdentite
    }
  }
`);

export const GET_DOWNLOAD_LINK = document<
  { recupererLienTelechargementUniversel: { downloadLink: { href: string }[] } },
  { documentId: string }
>(`
  query GetOrderDocumentLink($documentId: String!) {
    recupererLienTelechargementUniversel(idDocument: $documentId) { downloadLink { href } }
  }
`);

export const GET_SIM = document<
  { consulterSim: { profilESim: { etatPlateforme: string } } },
  { iccid: string }
>(`
  query GetOrderSim($iccid: String!) { consulterSim(iccid: $iccid) { profilESim { etatPlateforme } } }
`);

export const GET_MSISDN = document<
  { consulterContratsSignesPersonne: { items: { id: string; numeroTel: string }[] } },
  { personId: string }
>(`
  query GetMsisdn($personId: String!) { consulterContratsSignesPersonne(id: $personId) { items { id numeroTel } } }
`);

export const CANCEL_ORDER = document<unknown, { orderId: string; reason: string }>(`
  mutation cancelOrder($orderId: String!, $reason: String!) {
    annulerCommande(idCommande: $orderId, motif: $reason) { __typename }
  }
`);

export const NOTIFY_ACTIVATE_LINE = document<unknown, { orderId: string; offerId: string }>(`
  mutation notifyActivateLine($orderId: String!, $offerId: String!) {
    notifierCommandeActiverLigne(idCommande: $orderId, idOffreAchetee: $offerId) { __typename }
  }
`);

export const getOrders = kit.resolver(GET_ORDERS);
export const getOrderDetails = kit.resolver(GET_ORDER_DETAILS);
export const getClientInfos = kit.resolver(GET_CLIENT_INFOS);
export const getDownloadLink = kit.resolver(GET_DOWNLOAD_LINK);
export const getSim = kit.resolver(GET_SIM);
export const getMsisdn = kit.resolver(GET_MSISDN);
export const cancelOrder = kit.resolver(CANCEL_ORDER);
export const notifyActivateLine = kit.resolver(NOTIFY_ACTIVATE_LINE);
