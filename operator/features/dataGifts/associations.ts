/*
 * Lists the associations that can receive a gift of data, and lays them out by year for the
 * application's configuration. The same list serves to check the gifts that come in, so an
 * association offered here is also one that can be accepted.
 */
import type { Association, FeatureSections } from '@/core/config/featureSections';

/**
 * The id also names the logo's file: '2' gives association-2.png.
 */
const association = (id: string, name: string, short: string, long: string): Association => ({
  idAssociation: id,
  'libelle-association': name,
  'description-courte': short,
  'description-longue': long,
  'logo-association': `https://content.valmorin.example/images/association-${id}.png`,
});

/**
 * The gifts already running at the start refer to id '2' and repeat its name, so a change there
 * must be made in both places.
 */
export const associations = [
  association(
    '1',
    'Cartables connectés',
    'Internet pour les élèves qui en sont privés.',
    "Cartables connectés prête des tablettes et des forfaits à des collégiens, pour que les devoirs ne dépendent plus de ce qu'il y a à la maison.",
  ),
  association(
    '2',
    'Le Fil des aînés',
    'Garder le lien avec les personnes âgées isolées.',
    'Ses bénévoles équipent les personnes âgées qui vivent seules, et leur apprennent à appeler leurs proches en vidéo.',
  ),
  association(
    '3',
    'Toit et réseau',
    'Un téléphone pour sortir de la rue.',
    "Toit et réseau remet un téléphone et un forfait aux personnes sans domicile, pour leurs démarches et leur recherche d'emploi.",
  ),
];

/** The application offers those of the phone's year, which may have begun while the operator runs. */
export const gigaGiftAssociations = (): FeatureSections['gigaGiftAssociations'] => ({
  annee: [0, 1].map((ahead) => ({
    keyAnnee: new Date().getFullYear() + ahead,
    'liste-association': associations,
  })),
});
