import { removeAccentDiacritic } from '@/core/utils/texts';

/** The towns that the geocoder knows. Whatever stands on a map stands near one of them. */
export const towns = {
  Annecy: { latitude: 45.8992, longitude: 6.1294 },
  Bordeaux: { latitude: 44.8378, longitude: -0.5792 },
  Lille: { latitude: 50.6292, longitude: 3.0573 },
  Lyon: { latitude: 45.7578, longitude: 4.8551 },
  Marseille: { latitude: 43.2965, longitude: 5.3698 },
  Nantes: { latitude: 47.2184, longitude: -1.5536 },
  Paris: { latitude: 48.8566, longitude: 2.3522 },
  Rennes: { latitude: 48.1113, longitude: -1.68 },
  Toulouse: { latitude: 43.6047, longitude: 1.4442 },
  Villeurbanne: { latitude: 45.7719, longitude: 4.8902 },
};

export type Town = keyof typeof towns;

export const postcodes: Record<Town, string> = {
  Annecy: '74000',
  Bordeaux: '33000',
  Lille: '59800',
  Lyon: '69003',
  Marseille: '13001',
  Nantes: '44000',
  Paris: '75011',
  Rennes: '35000',
  Toulouse: '31000',
  Villeurbanne: '69100',
};

export const wordsOf = (text: string) => removeAccentDiacritic(text).toLowerCase().split(/\W+/);

/** In "rue de Paris Lille" the last town that is named is meant. */
export const townIn = (address: string): Town | undefined =>
  wordsOf(address)
    .flatMap((word) => (Object.keys(towns) as Town[]).filter((name) => name.toLowerCase() === word))
    .at(-1);
