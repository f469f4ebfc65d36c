/*
 * Holds the GraphQL texts of the package and turns each into a resolver through the kit. A
 * document pairs its text with a hand-written answer type and the names of its variables.
 * TypeScript does not compare the text with those types, so a field or variable changed in one has
 * to be changed in the other. The requests build on each other: the contract and document ids lead
 * to a folder id, which the modes and the pickup date ask for.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered, AnsweredList } from '@/core/types/Answered';

import { kit } from './kit';
import type {
  AddressSuggestion,
  AfterSalesDocument,
  BillingAccount,
  Client,
  ContractEquipment,
  DeliveryMode,
  Equipment,
  LabelRequest,
  Pickup,
  RelayPoint,
  ReturnLabel,
} from './types';

/**
 * Wraps the answer in `Answered` and types every variable named in `Variable` as a string. `More`
 * adds variables of another type; its default, `unknown`, vanishes in the intersection. Within
 * this module the name hides the browser's global `document`.
 */
const document = <Data, Variable extends string, More = unknown>(text: string) =>
  graphDocument<Answered<Data>, Record<Variable, string> & More>(text);

/**
 * Shared by both contract lists below, so that `findReturns` can merge their entries. It matches
 * `numeroSerie` against the documents' `imei`; without either field no document would list a
 * piece, and without `statut` none would count as awaiting its return.
 */
const contractEquipment = `items {
  id numeroTel
  equipementsFixes { items { type statut numeroSerie } }
  documentsSAV { items { id equipements { imei } } }
}`;

/**
 * The same contract may stand in both lists. They are asked for in full here, and `findReturns`
 * removes the duplicates by contract id, serial number and document id.
 */
const GET_EQUIPMENTS_FIX_LIST = document<
  {
    consulterPersonne: Answered<
      Record<'contratsSignes' | 'contratsUtilises', AnsweredList<ContractEquipment>>
    >;
  },
  'personId'
>(`
  query GetEquipmentsFixList($personId: String!) {
    consulterPersonne(id: $personId) {
      contratsSignes { ${contractEquipment} }
      contratsUtilises { ${contractEquipment} }
    }
  }
`);

const GET_CLIENT_INFOS = document<{ consulterPersonne: Client }, 'personId'>(`
  query getClientInfos($personId: String!) {
    consulterPersonne(id: $personId) {
      id civilite nom prenom raisonSociale email
      coordonneesContact {
        adressesPostales { codePostal numero rue ville boitePostale codePays complementAdresse1 }
        telephones { telephonePrincipal numero }
        emails { emailPrincipal email }
      }
      contratsSignes {
        items {
          compteFacturation {
            adresseFacturation { codePostal numero rue ville boitePostale codePays complementAdresse1 pays }
          }
          id idContrat numeroTel
          lignes { items @SPL(query: "statut IN ['ACTIVE']") { numeroTel statut } }
        }
      }
    }
  }
`);

const GET_EQUIPEMENT_FIX = document<
  {
    /**
     * The pieces are a plain array under `equipements`, while the documents below come as a list
     * with `items`.
     */
    consulterEquipementsFixes: Answered<{ equipements: Equipment[] }>;
    consulterDocumentsSAV: AnsweredList<AfterSalesDocument>;
  },
  'contractId'
>(`
  query GetEquipmentsFix($contractId: String!) {
    consulterEquipementsFixes(id: $contractId) {
      equipements @SPL(query: "statut IN ['RETOUR_DEMANDE','REBUT_PROVISOIRE']") {
        dateLimiteRestitution numeroSerie montantPenalite statut type contexteDemandeRestitution dateRemise gencod
        produit { idProduit marque modele photo { href } }
      }
    }
    consulterDocumentsSAV(idContrat: $contractId) { items { id equipements { imei libelle } } }
  }
`);

/**
 * All three variables are non-null, so the folder id has to be known before the modes can be asked
 * for. `costTextOf` reads `facturation` and `prix`: PAYANT with 4.9 becomes " (4,90 €)".
 */
const GET_DELIVERY_MODES = document<
  { rechercherModesRestitution: Answered<{ modesRestitutionResult: DeliveryMode[] }> },
  'contractId' | 'contexte' | 'folderId'
>(`
  query GetReturnModes($contractId: String!, $contexte: String!, $folderId: String!) {
    rechercherModesRestitution(idContrat: $contractId, contexte: $contexte, idDossierRetour: $folderId) {
      modesRestitutionResult { libelle prix facturation }
    }
  }
`);

/**
 * Answers with a list of labels for one folder, even where a single one is expected. The pickup
 * date is nested under `transporteur`.
 */
const GET_RETURN_LABEL = document<
  { rechercherBonRetourParDossierRetour: Answered<{ bonRetourResults: ReturnLabel[] }> },
  'id'
>(`
  query GetReturnLabel($id: String!) {
    rechercherBonRetourParDossierRetour(id: $id) {
      bonRetourResults {
        idBonRetour statut typeEtiquette
        transporteur { dateEmport }
        adresseDeCollecte { numeroDeVoie libelleDeVoie codePostal commune }
        consulterLienEtiquette { lienTelechargementEtiquette }
      }
    }
  }
`);

/**
 * The body is an input object rather than a string, hence the third type argument. Only
 * `idBonRetour` is selected, so the status, the address and the download link have to be read with
 * the query above.
 */
const CREATE_RETURN_LABEL = document<
  { rechercherBonRetourParDossierRetour_creerBonRetour: ReturnLabel },
  'id',
  { body: LabelRequest }
>(`
  mutation CreateReturnLabel($id: String!, $body: BonRetourInput!) {
    rechercherBonRetourParDossierRetour_creerBonRetour(id: $id, body: $body) { idBonRetour }
  }
`);

/**
 * Every part of the address is non-null, `complement` included. A part that is missing has to be
 * sent as a string such as "", because GraphQL refuses the whole request for a null.
 */
const GET_DATE_EMPORT_POSSIBLE = document<
  { consulterDateEmportPossible: Answered<{ consulterDateEmportPossibleResults: Pickup }> },
  'folderId' | 'codePays' | 'codePostal' | 'commune' | 'complement' | 'numeroVoie' | 'libelleVoie'
>(`
  query GetDateEmportPossible(
    $folderId: String!, $codePays: String!, $codePostal: String!, $commune: String!, $complement: String!,
    $numeroVoie: String!, $libelleVoie: String!
  ) {
    consulterDateEmportPossible(
      idDossierRetour: $folderId, codePays: $codePays, codePostal: $codePostal, commune: $commune,
      complement: $complement, numeroVoie: $numeroVoie, libelleVoie: $libelleVoie
    ) {
      consulterDateEmportPossibleResults { estCouverte dateEmportPossible }
    }
  }
`);

const GET_ADDRESS_SUGGESTIONS = document<
  { rechercherAdresses: Answered<{ adresses: AddressSuggestion[] }> },
  'address'
>(`
  query GetAddressSuggestions($address: String!) {
    rechercherAdresses(adresse: $address) { adresses { codePostal numeroVoie proposition voie commune } }
  }
`);

/**
 * The coordinates travel as strings, whereas `Position` holds numbers. A caller has to convert
 * them, 48.866667 to "48.866667", as a GraphQL String does not accept a number as a variable.
 */
const GET_RELAY_POI = document<
  { rechercherPointsRelais: AnsweredList<RelayPoint> },
  'latitude' | 'longitude'
>(`
  query GetRelayPoi($latitude: String!, $longitude: String!) {
    rechercherPointsRelais(latitude: $latitude, longitude: $longitude) {
      items {
        libelle distanceLocalisation
        adresse { num rue cp ville coordonneesGps { latitude longitude } }
        horairesHabituels { jourSemaine creneaux { heureDebut heureFin } }
      }
    }
  }
`);

/**
 * Selects the four fields that `partsOf` turns into the parts of an address.
 */
const GET_INVOICE_ADDRESS = document<
  { consulterComptesFacturationPersonne: AnsweredList<BillingAccount> },
  'personId'
>(`
  query GetInvoiceAddress($personId: String!) {
    consulterComptesFacturationPersonne(id: $personId) {
      items { adresseFacturation { numero rue codePostal ville } }
    }
  }
`);

/**
 * Finds the folder of one document from its contract and its own id. The result is the
 * `idDossierRetour` that the modes and the pickup date take as `$folderId`.
 */
const GET_FOLDER_ID = document<
  { consulterDocumentsSAV: AnsweredList<AfterSalesDocument> },
  'contractId' | 'brId'
>(`
  query GetFolderId($contractId: String!, $brId: String!) {
    consulterDocumentsSAV(idContrat: $contractId, idDocument: $brId) { items { idDossierRetour } }
  }
`);

/**
 * The link is not a field of its own: it comes as the `action` of an entry in `_actionsList`,
 * which may hold several entries or none.
 */
const GET_DOWNLOAD_LINK = document<
  { recupererLienTelechargementDocumentsSAV: Answered<{ _actionsList: Answered<{ action: string }>[] }> },
  'brId'
>(`
  query GetDownloadLink($brId: String!) {
    recupererLienTelechargementDocumentsSAV(id: $brId) { _actionsList { action } }
  }
`);

/**
 * The documents stay private to this module; the rest of the package goes through these resolvers,
 * the mutation included.
 */
export const getEquipmentsFixListResolver = kit.resolver(GET_EQUIPMENTS_FIX_LIST);
export const getClientInfos = kit.resolver(GET_CLIENT_INFOS);
export const getEquipmentsFix = kit.resolver(GET_EQUIPEMENT_FIX);
export const getDeliveryModes = kit.resolver(GET_DELIVERY_MODES);
export const getReturnLabel = kit.resolver(GET_RETURN_LABEL);
export const createReturnLabelResolver = kit.resolver(CREATE_RETURN_LABEL);
export const getDateEmportPossibleResolver = kit.resolver(GET_DATE_EMPORT_POSSIBLE);
export const getAddressSuggestionsResolver = kit.resolver(GET_ADDRESS_SUGGESTIONS);
export const getInvoiceAddress = kit.resolver(GET_INVOICE_ADDRESS);
export const getRelayPoi = kit.resolver(GET_RELAY_POI);
export const getFolderIdResolver = kit.resolver(GET_FOLDER_ID);
export const getDownloadLink = kit.resolver(GET_DOWNLOAD_LINK);
