import { kit } from '../kit';
import type { Address, AfterSaleInput, Basket, EligibleElement, Logistics, Path } from '../types';
import { document } from './gateway';

const element = 'idElementActe informationsAV { description }';

const basketFragments = `
  fragment ReturnBasket on PanierRetours {
    idPanierRetours motifCreation statut dateCreation
    _actionsList { rel }
    _actions {
      annulerPanierRetours { method action href type }
      retracterParcours { method action href type input { elementsCommande { id actionSouhaitee motifDeclare } } }
    }
    actesAV { ...ReturnBasketActAV }
  }
  fragment ReturnBasketActAV on ConsulterPanierRetours_ActeAV {
    _actionsList { rel }
    elementsRetournes { ${element} ...ActAVOrderElement }
    elementsCrees { ${element} ...ActAVOrderElement }
    elementsRemplacants { ${element} ...ActAVOrderElement }
    typeActe idActeAV
  }
  fragment ActAVOrderElement on ConsulterPanierRetours_ElementActe {
    elementCommande {
      id type typeProduit libelleCommercial
      modeLivraison {
        dateLivraisonEstimee dateLivraisonEstimeeAuPlusTard
        adresseLivraison {
          boitePostale codePostal civilite complementAdresse1 complementAdresse2 nom numero pays prenom
          raisonSociale rue siren validGcp ville
        }
      }
    }
  }
`;

export const afterSaleFragments = `
  fragment NoteActAV on ActeAV {
    elementsRetournes { ${element} elementCommande { id type libelleCommercial } }
    elementsCrees { ${element} elementCommande { id type libelleCommercial demandesLogistiques { id } } }
    elementsRemplacants { ${element} elementCommande { id type libelleCommercial demandesLogistiques { id } } }
    typeActe idActeAV
  }
  ${basketFragments}
`;

export const noteFields = `
  id dateCreation motif statut
  consulterFicheApresVente { id idPanierCommande actesAV { ...NoteActAV } dateCreation statut motif }
`;

export const basketFields = `
  id dateCreation motifCreation statut autorisationModification
  consulterPanierRetours { ...ReturnBasket }
`;

export const MANAGE_AFTERSALE_ACTION = document<
  { traiterActionsApresVente: { consulterPanierRetours: Basket } },
  { orderId: string; body?: AfterSaleInput | null }
>(`
  mutation manageAfterSaleAction($orderId: String!, $body: ActionsApresVenteIn__input) {
    traiterActionsApresVente(idCommande: $orderId, body: $body) { consulterPanierRetours { ...ReturnBasket } }
  }
  ${basketFragments}
`);

export const GET_ORDER_AFTER_SALE_DETAILS = document<
  { consulterSuiviCommandeCommerciale: { parcours: Path[] } },
  { orderId: string }
>(`
  query GetOrderAfterSaleDetails($orderId: String!) {
    consulterSuiviCommandeCommerciale(id: $orderId) {
      parcours {
        idParcoursVente
        apresVente { fichesApresVente { ${noteFields} } paniersRetours { ${basketFields} } }
      }
    }
  }
  ${afterSaleFragments}
`);

export const GET_RETURNS_BASKET = document<{ consulterPanierRetours: Basket }, { id: string }>(`
  query getReturnsBasket($id: String!) { consulterPanierRetours(id: $id) { ...ReturnBasket } }
  ${basketFragments}
`);

export const CONSULT_AFTERSALES_ELIGIBILITY = document<
  { consulterEligibiliteActionsApresVente: { elementsCommande: EligibleElement[] } },
  { orderId: string; parcoursId: string }
>(`
  query consultAfterSalesEligibility($orderId: String!, $parcoursId: String!) {
    consulterEligibiliteActionsApresVente(idCommande: $orderId, idParcoursVente: $parcoursId) {
      elementsCommande { id libelle motifDeclare motifsApresVente { libelle actionsApresVente { action } } }
    }
  }
`);

export const FINALIZE_RETURNS_BASKET_MODIFICATION = document<unknown, { id: string }>(`
  mutation finalizeBasketModification($id: String!) { finaliserModificationPanierRetours(id: $id) { __typename } }
`);

export const CANCEL_RETURNS_BASKET = document<unknown, { orderId: string; basketId: string }>(`
  mutation cancelReturnsBasket($orderId: String!, $basketId: String!) {
    annulerPanierRetours(idCommande: $orderId, id: $basketId) { __typename }
  }
`);

export const RETRACT_OFFER = document<unknown, { orderId?: string; body: AfterSaleInput }>(`
  mutation retractOffer($orderId: String!, $body: ActionsApresVenteIn__input) {
    retracterParcours(idCommande: $orderId, body: $body) { __typename }
  }
`);

export const MODIFY_DELIVERY_ADDRESS = document<
  unknown,
  { basketId: string; actId: string; address: { adresseLivraison: Address } }
>(`
  mutation modifyDeliveryAddress($basketId: String!, $actId: String!, $address: AdresseLivraisonIn__input!) {
    modifierAdresseLivraisonPanierRetours(id: $basketId, idActeAV: $actId, body: $address) { __typename }
  }
`);

export const GET_ADDRESS_SUGGESTIONS = document<
  { rechercherAdresses: { adresses: Record<'numeroVoie' | 'voie' | 'commune' | 'codePostal', string>[] } },
  { address: string }
>(`
  query getAddressSuggestions($address: String!) {
    rechercherAdresses(adresse: $address) { adresses { numeroVoie voie commune codePostal } }
  }
`);

export const GET_DEMANDE_LOGISTIQUE = document<{ consulterDemandeLogistique: Logistics }, { id: string }>(`
  query GetDemandeLogistique($id: String!) {
    consulterDemandeLogistique(id: $id) { expeditions { colis { urlSuiviTransporteur } } }
  }
`);

export const manageAfterSaleAction = kit.resolver(MANAGE_AFTERSALE_ACTION);
export const getOrderAfterSaleDetails = kit.resolver(GET_ORDER_AFTER_SALE_DETAILS);
export const getReturnsBasket = kit.resolver(GET_RETURNS_BASKET);
export const consultAfterSalesActionsEligibility = kit.resolver(CONSULT_AFTERSALES_ELIGIBILITY);
export const finalizeBasketModification = kit.resolver(FINALIZE_RETURNS_BASKET_MODIFICATION);
export const cancelReturnsBasket = kit.resolver(CANCEL_RETURNS_BASKET);
export const retractOffer = kit.resolver(RETRACT_OFFER);
export const modifyDeliveryAddress = kit.resolver(MODIFY_DELIVERY_ADDRESS);
export const getAddressSuggestions = kit.resolver(GET_ADDRESS_SUGGESTIONS);
export const getDemandeLogistique = kit.resolver(GET_DEMANDE_LOGISTIQUE);
