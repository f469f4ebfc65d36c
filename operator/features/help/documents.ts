/*
 * Lists what the help section offers besides the articles: links to web pages, cards for tools,
 * and search suggestions. It is constant data without logic. The links are tuples whose category
 * is checked against the type of the articles, while the cards are objects whose `categorie` is an
 * ordinary string, so a misspelling there goes unnoticed by the compiler.
 */
import type { Category } from './articles';

/**
 * Written without a final slash, as each use adds its own. Both the links and the cards that lead
 * to a web page build on it.
 */
const help = 'https://help.valmorin.example';
/**
 * Base of the links to account pages, also without a final slash.
 */
const account = 'https://www.valmorin.example/mon-compte';

/** Pages of the operator's sites. */
export const usefulLinks: [Category, title: string, description: string, address: string][] = [
  [
    'Offres et factures',
    'Mes contrats',
    'Les documents de vos offres, à conserver avec vos factures.',
    `${account}/contrats`,
  ],
  [
    'Offres et factures',
    'Recevoir mes factures sur papier',
    'Choisissez comment elles vous parviennent.',
    `${account}/facture-papier`,
  ],
  [
    'Offres et factures',
    'Demander un délai de paiement',
    "Étalez le règlement d'une facture.",
    `${account}/delai-de-paiement`,
  ],
  [
    'Mobile',
    'Tarifs internationaux',
    "Le prix des appels et d'Internet à l'étranger.",
    `${help}/mobile/tarifs-internationaux`,
  ],
  ['Mobile', 'Pannes du réseau', 'Les incidents en cours dans votre région.', `${help}/pannes-reseau`],
  ['Box et TV', 'Liste des chaînes', 'Toutes les chaînes de votre télévision.', `${help}/television/chaines`],
  ['Cle 4G', "Modes d'emploi", 'Les notices des téléphones et des clés.', `${help}/mobile/modes-d-emploi`],
];

/** Each is a card with a picture and a button. Some lead into the application. */
export const tools = [
  {
    categorie: 'Offres et factures',
    titre: 'Mes factures',
    description: 'Consultez, téléchargez et payez vos factures.',
    image: 'tsr-file-euro',
    labelBouton: 'Voir mes factures',
    objectID: 'zuvep://mes-factures',
  },
  {
    categorie: 'Mobile',
    titre: 'Ma consommation',
    description: "Voyez ce qu'il vous reste de gigas ce mois-ci.",
    image: 'tsr-mobile',
    labelBouton: 'Voir ma consommation',
    objectID: 'zuvep://ma-conso',
  },
  {
    categorie: 'Mobile',
    titre: 'Mon assistant mobile',
    description: 'Dépannez votre ligne, vos appels ou votre réseau, pas à pas.',
    image: 'tsr-tools',
    labelBouton: 'Lancer le diagnostic',
    objectID: `${help}/mobile/depannage`,
  },
  {
    categorie: 'Box et TV',
    titre: 'Mon assistant box',
    description: 'Dépannez Internet, le Wi-Fi ou la télévision, pas à pas.',
    image: 'tsr-wifi-cogs',
    labelBouton: 'Lancer le diagnostic',
    objectID: `${help}/box/depannage`,
  },
];

/**
 * The words of each suggestion occur in the title of at least one article, though not always side
 * by side: 'téléphone volé' corresponds to 'Mon téléphone est perdu ou volé'. Check this again
 * when a title changes.
 */
export const suggestions = [
  'facture',
  'changer de forfait',
  'mot de passe',
  'étranger',
  'redémarrer ma box',
  'téléphone volé',
];
