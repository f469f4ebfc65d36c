import type { RootField } from '../../gateway/RootField';
import { addresses } from '../../people/addresses';
import { postcodes, townIn, wordsOf } from './towns';

/** Splits "5 rue Neuve, 44000 Nantes" into its parts. A text without a street and a known town has no match. */
function split(text: string) {
  const commune = townIn(text);
  if (!commune) return [];
  const beforeTown = text.slice(0, text.toLowerCase().lastIndexOf(commune.toLowerCase()));
  const codePostal = /\b\d{5}\b/.exec(text)?.[0] ?? postcodes[commune];
  const street = beforeTown.replace(codePostal, '').replaceAll(',', ' ').trim();
  const [, numeroVoie = '', voie = ''] = /^(\d+)?\s*(.*)$/s.exec(street) ?? [];
  return voie ? [{ numeroVoie, voie, codePostal, commune }] : [];
}

const known = Object.values(addresses).map(({ numero, rue, codePostal, ville }) => ({
  numeroVoie: numero,
  voie: rue,
  codePostal,
  commune: ville,
}));

const withProposition = (parts: (typeof known)[number]) => ({
  ...parts,
  proposition: Object.values(parts).join(' ').trim(),
});

/** The known addresses that hold every typed word, or else the text itself, in its parts. */
export const rechercherAdresses: RootField = ({ args }) => {
  const text = String(args.adresse).trim();
  const matches = known
    .map(withProposition)
    .filter(({ proposition }) =>
      wordsOf(text).every((word) => wordsOf(proposition).join(' ').includes(word)),
    );
  return { adresses: matches.length > 0 ? matches : split(text).map(withProposition) };
};
