/*
 * Holds the catalogue of what can be added to a line, and turns its entries into the shapes that
 * contracts carry. Mobile options go through `listed`, partner services through `heldService` and
 * box options through `heldBoxOption`. The three lists have different fields, so each has its own
 * converter. A contract gets a new object each time, and the catalogue entry stays unchanged.
 */
import type { AdditionalOffer, FixedLineOption, PartnerOffer } from '@/core/types/contract';

/**
 * An entry of the mobile catalogue. `description` and `brings` stay in the catalogue, as `listed`
 * doesn't copy them. It also fills in what an entry omits: `options.world` gets the type 'OPTION',
 * no category, and 9.99 both as its price and as what is paid, while `options.voicemail` keeps its
 * type 'SERVICE_OFFERT'.
 */
interface Option extends AdditionalOffer {
  /**
   * Has to be unique among the options if they are to be told apart on a contract, where `listed`
   * copies it as it is.
   */
  idOffre: string;
  libelleCommercial: string;
  /** What it costs each month, in euros with taxes. */
  montantTTC: number;
  /** What the catalogue says of it. */
  description: string;
  /** What it adds to the plan, by the names of a plan's characteristics. */
  brings?: Record<string, string>;
}

/** What can be added to a mobile plan. Those with a category suit a child's line. */
export const options = {
  blockedPlan: {
    idOffre: '12782',
    libelleCommercial: 'Blocage du hors-forfait',
    montantTTC: 0,
    description: "Une fois le forfait consommé, les appels et Internet sont bloqués jusqu'au mois suivant.",
  },
  parentalControl: {
    idOffre: '12790',
    libelleCommercial: 'Contrôle parental',
    montantTTC: 0,
    categorie: 'CONTROLE_PARENTAL',
    description: 'Filtre les sites et les contenus réservés aux adultes.',
  },
  purchaseLock: {
    idOffre: '12791',
    libelleCommercial: 'Blocage des achats',
    montantTTC: 0,
    categorie: 'ACHATS',
    description: 'Empêche les achats et les abonnements facturés avec le forfait.',
  },
  moreData: {
    idOffre: '12801',
    libelleCommercial: '20 Go en plus',
    montantTTC: 4.99,
    description: '20 Go de plus chaque mois, en France et en Europe.',
    brings: { Enrichissement_Data: '+ 20 Go chaque mois' },
  },
  world: {
    idOffre: '12802',
    libelleCommercial: "Appels vers l'étranger",
    montantTTC: 9.99,
    description: 'Appels illimités vers les fixes et les mobiles de 40 pays.',
    brings: { Enrichissement_Voix: 'Appels illimités vers 40 pays' },
  },
  twinSim: {
    idOffre: '12803',
    libelleCommercial: 'Deuxième carte SIM',
    montantTTC: 3.99,
    description: 'Le même forfait sur une montre ou une tablette.',
  },
  safety: {
    idOffre: '12804',
    libelleCommercial: 'Protection en ligne',
    montantTTC: 2.99,
    description: 'Signale les liens et les messages frauduleux.',
  },
  phoneRental: {
    idOffre: '12820',
    libelleCommercial: 'Location du téléphone',
    montantTTC: 8.99,
    servicePayantNonResiliable: true,
    description: 'Un téléphone récent, à rendre au bout de 24 mois.',
  },
  cinema: {
    idOffre: '12901',
    libelleCommercial: 'Bonus cinéma',
    typeOffre: 'BONUS',
    montantTTC: 0,
    description: 'Deux films à louer chaque mois.',
  },
  voicemail: {
    idOffre: '12910',
    libelleCommercial: 'Messagerie visuelle',
    typeOffre: 'SERVICE_OFFERT',
    montantTTC: 0,
    description: "Écoutez vos messages dans l'ordre de votre choix.",
  },
} satisfies Record<string, Option>;

/**
 * The same entries, in the order in which they are written above. The wider type lets a caller
 * read `brings` or `categorie` on any of them, whereas `options` keeps the exact keys, so that a
 * misspelt `options.world` doesn't compile.
 */
export const allOptions: Option[] = Object.values(options);

/** An option as a contract lists it. */
export const listed = (
  { idOffre, libelleCommercial, typeOffre = 'OPTION', montantTTC, ...option }: Option,
  statut?: string,
): AdditionalOffer => ({
  idOffre,
  libelleCommercial,
  typeOffre,
  montantTTC,
  montantPayeTTC: montantTTC,
  categorie: option.categorie ?? null,
  servicePayantNonResiliable: option.servicePayantNonResiliable ?? false,
  ...(statut ? { statut } : {}),
});

/** Services of others that are paid for with the operator's invoice. */
export const partnerServices = {
  films: {
    sku: '20001',
    name: 'Cinéma à la carte',
    price: 9.99,
    short_description: '500 films chaque mois.',
  },
  press: {
    sku: '20002',
    name: 'Presse en illimité',
    price: 6.99,
    short_description: 'Journaux et magazines.',
  },
  music: {
    sku: '20003',
    name: 'Musique sans publicité',
    price: 10.99,
    short_description: 'Même hors ligne.',
  },
};

/**
 * Only the `sku` is taken, under the name `idOffre`; name and price remain in `partnerServices`,
 * to be found again by that id. For `partnerServices.films` the result is { idOffre: '20001',
 * statut: 'ACTIVE' }.
 */
export const heldService = ({ sku }: { sku: string }, statut = 'ACTIVE'): PartnerOffer => ({
  idOffre: sku,
  statut,
});

/** What can be added to a plain box. */
export const boxOptions = {
  family: { idOffre: '21001', libelleCommercial: 'Bouquet famille', price: 5.99 },
  mobileCalls: { idOffre: '21002', libelleCommercial: 'Appels vers les mobiles', price: 3 },
  recorder: { idOffre: '21004', libelleCommercial: 'Enregistreur TV', price: 4 },
  sport: { idOffre: '21005', libelleCommercial: 'Bouquet sport', price: 12.99 },
  callerId: { idOffre: '21006', libelleCommercial: 'Présentation du numéro', price: 0 },
  forwarding: { idOffre: '21007', libelleCommercial: "Renvoi d'appel", price: 0 },
};

/**
 * Accepts nothing but the shape of an entry of `boxOptions`, and renames its fields for the
 * contract. `boxOptions.sport` becomes id '21005' at 12.99 with the status 'SOUSCRITE', unless the
 * caller gives another status. A price of 0 is kept as 0.
 */
export const heldBoxOption = (
  { idOffre, libelleCommercial, price }: (typeof boxOptions)[keyof typeof boxOptions],
  statut = 'SOUSCRITE',
): FixedLineOption => ({
  id: idOffre,
  libelle: libelleCommercial,
  typeOption: 'OPTION',
  statut,
  montantTTC: price,
});
