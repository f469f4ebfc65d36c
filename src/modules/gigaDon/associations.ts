import { getConfigAssociations } from '@/core/config/appConfig';
import type { Association } from '@/core/config/featureSections';

/** The associations to which one can give in a year, in the order of the configuration. */
export const getAssociations = (year = new Date().getFullYear()): Association[] =>
  (getConfigAssociations()?.annee ?? [])
    .filter(({ keyAnnee }) => keyAnnee === year)
    .flatMap((entry) => entry['liste-association'] ?? []);

export const getAssociationById = (id: string, year?: number): Association | undefined =>
  getAssociations(year).find(({ idAssociation }) => idAssociation === id);

export const getAssociationLibelle = (id: string, year?: number): string =>
  getAssociationById(id, year)?.['libelle-association'] ?? '';

export const getAssociationsList = (ids: string[], year?: number): Association[] =>
  getAssociations(year).filter(({ idAssociation }) => ids.includes(idAssociation));
