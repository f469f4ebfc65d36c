import { kit } from '../kit';
import type { InitialPayment, OrderRecord } from '../types';
import { document } from './gateway';

interface TicketRequest {
  orderId: string;
  integrationMode: string;
  paymentMode: string;
}

interface ContractDocumentsRequest {
  idPanier?: string;
  idCommande?: string;
  xBench?: string;
}

export const GET_PAYMENT_METHODS = document<
  { consulterModesPaiementPourCommande: { modesPaiements: string[] } },
  { orderId: string }
>(`
  query getPaymentMethods($orderId: String!) {
    consulterModesPaiementPourCommande(idCommande: $orderId) { modesPaiements }
  }
`);

export const GET_INITIAL_PAYMENT = document<
  Record<'consulterEligibiliteFixe' | 'consulterCommandeCommerciale', { paiementInitial: InitialPayment }>,
  { orderId: string; offerId: string }
>(`
  query getInitialPayment($orderId: String!, $offerId: String!) {
    consulterEligibiliteFixe(idCommande: $orderId, idOffreAchetee: $offerId) {
      paiementInitial { montant modesPaiement { modesPaiements } }
    }
    consulterCommandeCommerciale(id: $orderId) { paiementInitial { montant modesPaiement { modesPaiements } } }
  }
`);

export const CREATE_TICKET = document<
  { creerTicketCaisse: { retourPSP: { formUrl: string; formInput: { nom: string; valeur: string }[] } } },
  TicketRequest
>(`
  mutation createTicket($orderId: String!, $integrationMode: String!, $paymentMode: String!) {
    creerTicketCaisse(idCommande: $orderId, modeIntegration: $integrationMode, modePaiement: $paymentMode) {
      retourPSP { formUrl formInput { nom valeur } }
    }
  }
`);

export const GET_PAYED_ORDER_INFOS = document<
  { consulterCommandeCommerciale: OrderRecord },
  { orderId: string }
>(`
  query getPayedOrderInfos($orderId: String!) {
    consulterCommandeCommerciale(id: $orderId) {
      id idPanier email
      acteurCreateur { type }
      paiementInitial { montant notifPaiement modePaiementSelectionne _actionsList { rel } }
      offresAchetees {
        elementsCommandes {
          id gencode noOffre type typeProduit libelleCommercial montantTotalEDP
          tarifsCommerciaux { montantTTC }
          modeLivraison { type }
          caracteristiquesLigne { techno }
        }
      }
    }
  }
`);

export const CONSULT_CATALOGUE_PRODUCT = document<
  { catalogue_consulterProduit: { produits: Record<'gencode' | 'sku' | 'type_id', string>[] } },
  { type: string; listGencode: string }
>(`
  query consultCatalogueProduct($type: String, $listGencode: String!) {
    catalogue_consulterProduit(type: $type, listGencode: $listGencode) { produits { gencode sku type_id } }
  }
`);

export const GET_CONTEXTE_OPERATEUR = document<
  { consulterContexteOperateur: { personneUnique: { remisesPotentielles: { type: string }[] } } },
  { personId: string }
>(`
  query getContexteOperateur($personId: String!) {
    consulterContexteOperateur(idPersonne: $personId) { personneUnique { remisesPotentielles { type } } }
  }
`);

export const GET_CONTRACT_DOCUMENTS = document<
  {
    rechercherDocumentsPrecontractuels: {
      documents: { recupererLienTelechargementUniversel: { downloadLink: { href: string }[] } }[];
    };
  },
  ContractDocumentsRequest
>(`
  query getContractDocuments($idPanier: String, $idCommande: String, $xBench: String) {
    rechercherDocumentsPrecontractuels(idPanier: $idPanier, idCommande: $idCommande, xBench: $xBench) {
      documents { recupererLienTelechargementUniversel { downloadLink { href } } }
    }
  }
`);

export const getPaymentMethods = kit.resolver(GET_PAYMENT_METHODS);
export const getInitialPayment = kit.resolver(GET_INITIAL_PAYMENT);
export const createTicket = kit.resolver(CREATE_TICKET);
export const getPayedOrderInfos = kit.resolver(GET_PAYED_ORDER_INFOS);
export const consultCatalogueProduct = kit.resolver(CONSULT_CATALOGUE_PRODUCT);
export const getContexteOperateur = kit.resolver(GET_CONTEXTE_OPERATEUR);
export const getContractDocuments = kit.resolver(GET_CONTRACT_DOCUMENTS);
