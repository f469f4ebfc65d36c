/*
 * Keeps each customer's return documents and makes the pieces, documents and labels that belong to
 * them. askForReturn adds pieces to the contract and then a document listing their serial numbers;
 * addLabel later puts labels on such a document. Everything is changed in place, so what returnsOf
 * and returnOf hand out is the live record, and a change to it is seen by every later reader.
 */
import { randomUUID } from 'node:crypto';

import { GatewayError } from '../../gateway/GatewayError';
import { contractOf } from '../../gateway/RootField';
import type { Customer } from '../../people/Customer';
import { midnightIn } from '../../people/dates';
import { pictureOf } from '../../people/devices';
import { perCustomer } from '../Feature';

/**
 * `modele` may be null, and `hasPhoto` decides whether a picture is linked.
 */
const products = {
  IAD: { gencod: '3700200000058', modele: 'Kubo Oxmira', montantPenalite: 149, hasPhoto: true },
  STB: { gencod: '3700200000065', modele: 'Kubo TV HD', montantPenalite: 100, hasPhoto: true },
  ONT: { gencod: '3700200000072', modele: null, montantPenalite: 50, hasPhoto: false },
};
type ProductType = keyof typeof products;

/**
 * Stamped on each piece, and expected back when the app asks for the ways to return it.
 */
export const requestContext = 'ECHANGE_EQUIPEMENT';

/** `place` is that of the piece among all that the contract has had. */
function equipmentOf(type: ProductType, contractId: string, place: number) {
  const { gencod, modele, montantPenalite, hasPhoto } = products[type];
  const photo = hasPhoto ? { href: pictureOf(`box-${gencod}`) } : null;
  // The serial number joins 35, the contract, the last four digits of `gencod` and the place: the
  // first IAD of contract 81001005 gets 358100100500580. The place keeps two pieces of the same
  // type apart.
  return {
    type,
    gencod,
    montantPenalite,
    statut: 'RETOUR_DEMANDE',
    numeroSerie: `35${contractId}${gencod.slice(-4)}${place}`,
    contexteDemandeRestitution: requestContext,
    dateLimiteRestitution: midnightIn(21),
    dateRemise: midnightIn(-300),
    produit: { idProduit: gencod, marque: 'Valmorin', modele, photo },
  };
}

/**
 * Callers of addLabel give all but `idBonRetour` and `fileKey`, which it makes itself.
 */
export interface Label {
  idBonRetour: string;
  statut: string;
  typeEtiquette: string;
  transporteur: { dateEmport: string | null };
  adresseDeCollecte: Record<string, string>;
  /** Its file is fetched without a token, under this key. */
  fileKey: string;
}

/** An after-sales document, with the folder that follows its return. */
interface ReturnDocument {
  id: string;
  /**
   * Shares its number with `id`; only the prefix differs, DR instead of BR.
   */
  idDossierRetour: string;
  contractId: string;
  /**
   * `imei` holds the serial number of the piece.
   */
  equipements: { imei: string; libelle: string }[];
  /** The newest first. */
  labels: Label[];
  /**
   * Separate from the keys of the labels, since the slip is a file of its own.
   */
  fileKey: string;
}

export const returnsOf = perCustomer((): ReturnDocument[] => []);

export function addDocument(customer: Customer, contractId: string, serialNumbers: string[]): ReturnDocument {
  // Counts the customer's documents over all contracts: a second one, for contract 81001005,
  // becomes 81001005-2. The numbers stay unique as long as documents are only added.
  const number = `${contractId}-${returnsOf(customer).length + 1}`;
  const document = {
    id: `BR${number}`,
    idDossierRetour: `DR${number}`,
    contractId,
    equipements: serialNumbers.map((imei) => ({ imei, libelle: 'Équipement fixe' })),
    labels: [],
    fileKey: randomUUID(),
  };
  returnsOf(customer).push(document);
  return document;
}

/** The operator asks for these pieces of a contract back. */
export function askForReturn(customer: Customer, contractId: string, types: ProductType[]): ReturnDocument {
  const pieces = contractOf(customer, contractId).equipementsFixes?.items ?? [];
  // Places go on from the pieces already there, so this must run before the push below, which
  // changes the length.
  const equipment = types.map((type, index) => equipmentOf(type, contractId, pieces.length + index));
  // Pushes into the contract's own array, which is how the pieces come to be listed among its
  // equipment.
  pieces.push(...equipment);
  return addDocument(
    customer,
    contractId,
    equipment.map(({ numeroSerie }) => numeroSerie),
  );
}

export function addLabel(document: ReturnDocument, label: Omit<Label, 'idBonRetour' | 'fileKey'>): Label {
  // Drops the DR prefix and adds the label's rank: the first label of DR81003001-1 is
  // ET81003001-1-1.
  const idBonRetour = `ET${document.idDossierRetour.slice(2)}-${document.labels.length + 1}`;
  const added = { ...label, idBonRetour, fileKey: randomUUID() };
  // Put in front to keep the newest first; the id was numbered before this, from the old length.
  document.labels.unshift(added);
  return added;
}

/**
 * Throws instead of returning undefined, so callers need no check of their own.
 */
export function returnOf(customer: Customer, key: 'id' | 'idDossierRetour', value: unknown): ReturnDocument {
  const document = returnsOf(customer).find((candidate) => candidate[key] === value);
  if (!document) throw new GatewayError('Dossier de retour inconnu');
  return document;
}
