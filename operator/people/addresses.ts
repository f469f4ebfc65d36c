/*
 * Holds one address object per town, shared by whatever reads it.
 */
import type { InstallationAddress } from '@/core/types/person';

/**
 * The street is given both apart and joined: lyon has numero "12" and adresse1 "12 rue des Lilas".
 */
const address = (numero: string, rue: string, codePostal: string, ville: string): InstallationAddress => ({
  numero,
  rue,
  adresse1: `${numero} ${rue}`,
  complementAdresse: null,
  codePostal,
  ville,
});

/** Where boxes stand. */
export const addresses = {
  lyon: address('12', 'rue des Lilas', '69003', 'Lyon'),
  annecy: address('4', 'chemin du Lac', '74000', 'Annecy'),
  nantes: address('27', 'quai des Tanneurs', '44000', 'Nantes'),
  rennes: address('8', 'rue du Four', '35000', 'Rennes'),
  paris: address('3', 'passage des Ateliers', '75011', 'Paris'),
  lille: address('51', 'rue de la Gare', '59800', 'Lille'),
};
