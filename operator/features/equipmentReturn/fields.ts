/*
 * Answers the queries and the one mutation about giving equipment back: pieces and documents of a
 * contract, ways to return them, pick-up dates and labels. Handlers that take a folder or document
 * id look it up first with returnOf, which throws for an unknown one, so the code after it can
 * count on a document. createLabel writes into the same documents that the other fields read, so a
 * new label shows up in the next listing. The links handed out carry a file key, which the route
 * in index.ts turns into a PDF.
 */
import { GatewayError } from '../../gateway/GatewayError';
import { ofContract } from '../../gateway/RootField';
import type { RootField, RootFields } from '../../gateway/RootField';
import type { Customer } from '../../people/Customer';
import { midnightIn } from '../../people/dates';
import { rechercherPointsRelais } from './relayPoints';
import { addLabel, requestContext, returnOf, returnsOf } from './returns';
import type { Label } from './returns';

/**
 * One fixed list for every folder: only the home pick-up has a price, 4.9.
 */
const modes = [
  { libelle: 'BOUTIQUE', prix: 0, facturation: 'GRATUIT' },
  { libelle: 'A_DOMICILE', prix: 4.9, facturation: 'PAYANT' },
  { libelle: 'RELAIS_COLIS', prix: 0, facturation: 'GRATUIT' },
];

/** The carrier collects from letter boxes everywhere but around Annecy and Lille. */
const isCovered = (postcode: unknown) => /^(?!74|59)\d{5}$/.test(String(postcode));

/**
 * The id is compared strictly, so one of another type matches nothing and gives an empty list.
 * Documents stay in the order they were added.
 */
export const documentsOf = (customer: Customer, contractId: unknown) =>
  returnsOf(customer).filter((document) => document.contractId === contractId);

/**
 * The rest pattern takes the key out of the copy, so the app sees it only inside the link; the
 * stored label keeps it. The host must stay the one that index.ts registers its route under.
 */
const answerLabel = ({ fileKey, ...label }: Label) => ({
  ...label,
  consulterLienEtiquette: {
    lienTelechargementEtiquette: `https://api.valmorin.example/retours/fichiers/${fileKey}`,
  },
});

/**
 * createLabel reads properties of both nested objects whatever the label type, so a body needs
 * them even for a parcel that is dropped off.
 */
interface LabelRequest {
  adresseDeCollecte: Record<string, string>;
  /**
   * Kept only when the carrier collects.
   */
  dateEmport: string;
  individu: Record<string, string>;
  typeEtiquette: string;
}

/** Like the carrier, it makes a label for each request, also for a folder that has one. */
const createLabel: RootField = ({ customer, args }) => {
  // The mutation's `id` is that of the folder (DR…), not of the document (BR…).
  const document = returnOf(customer, 'idDossierRetour', args.id);
  const { adresseDeCollecte, dateEmport, individu, typeEtiquette } = args.body as LabelRequest;
  const isCollected = typeEtiquette === 'BAL';
  // The sender names a contract as well, and it must be the one that the folder belongs to.
  if (individu.idContrat !== document.contractId)
    throw new GatewayError("Ce dossier est celui d'un autre contrat");
  // An e-mail is required, and a person's or a company's name; empty texts count as missing.
  if (!individu.email || !(individu.nom || individu.raisonSocial))
    throw new GatewayError("Il manque l'expéditeur");
  // The street is required for every type of label, collected or not.
  if (!adresseDeCollecte.libelleDeVoie) throw new GatewayError("Il manque l'adresse");
  // With 'BAL', the postcode 59800 is refused and 75011 accepted. For another type the postcode
  // isn't looked at.
  if (isCollected && !isCovered(adresseDeCollecte.codePostal))
    throw new GatewayError('Adresse non desservie');
  // A date sent for a parcel that isn't collected is dropped here.
  const transporteur = { dateEmport: isCollected ? dateEmport : null };
  return answerLabel(addLabel(document, { statut: 'INIT', typeEtiquette, adresseDeCollecte, transporteur }));
};

export const returnFields: RootFields = {
  rechercherPointsRelais,
  consulterEquipementsFixes: ofContract(({ equipementsFixes }) => ({
    equipements: equipementsFixes?.items ?? [],
  })),
  consulterDocumentsSAV: ofContract(({ id }, { customer, args }) => ({
    items: documentsOf(customer, id).filter(
      (document) => !args.idDocument || document.id === args.idDocument,
    ),
  })),
  rechercherModesRestitution: ofContract((_, { customer, args }) => {
    // Called for its error only: the modes don't depend on the folder, but it must exist.
    returnOf(customer, 'idDossierRetour', args.idDossierRetour);
    if (args.contexte !== requestContext) throw new GatewayError('Contexte de restitution inconnu');
    return { modesRestitutionResult: modes };
  }),
  consulterDateEmportPossible({ customer, args }) {
    returnOf(customer, 'idDossierRetour', args.idDossierRetour);
    // A postcode that is missing or isn't five digits counts as not covered, and so gets no date
    // rather than an error.
    const estCouverte = isCovered(args.codePostal);
    // The date is midnight two days ahead, with its hour rewritten to 08:30.
    return {
      consulterDateEmportPossibleResults: {
        estCouverte,
        dateEmportPossible: estCouverte ? midnightIn(2).replace('T00:00', 'T08:30') : null,
      },
    };
  },
  rechercherBonRetourParDossierRetour: ({ customer, args }) => ({
    bonRetourResults: returnOf(customer, 'idDossierRetour', args.id).labels.map(answerLabel),
  }),
  rechercherBonRetourParDossierRetour_creerBonRetour: createLabel,
  // This one takes the document's own `id`, and its path leads to the return slip, not to a label.
  // It has no host, unlike the links of labels.
  recupererLienTelechargementDocumentsSAV: ({ customer, args }) => ({
    _actionsList: [{ action: `/retours/fichiers/${returnOf(customer, 'id', args.id).fileKey}` }],
  }),
};
