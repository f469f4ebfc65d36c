import type { RootField } from '../../gateway/RootField';
import { postcodes, townIn } from './towns';

/** Splits "5 rue Neuve, 44000 Nantes" into its parts. A text without a street and a known town has no match. */
export const rechercherAdresses: RootField = ({ args }) => {
  const text = String(args.adresse).trim();
  const commune = townIn(text);
  if (!commune) return { adresses: [] };
  const beforeTown = text.slice(0, text.toLowerCase().lastIndexOf(commune.toLowerCase()));
  const codePostal = /\b\d{5}\b/.exec(text)?.[0] ?? postcodes[commune];
  const street = beforeTown.replace(codePostal, '').replaceAll(',', ' ').trim();
  const [, numeroVoie = '', voie = ''] = /^(\d+)?\s*(.*)$/s.exec(street) ?? [];
  const proposition = `${numeroVoie} ${voie} ${codePostal} ${commune}`.trim();
  return { adresses: voie ? [{ numeroVoie, voie, codePostal, commune, proposition }] : [] };
};
