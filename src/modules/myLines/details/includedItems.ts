import type { Maybe } from '@/core/types/Answered';

import type { CommercialCharacteristic } from '../types';

type Characteristics = CommercialCharacteristic[];

/** The value of the first characteristic of that name, which the catalogue spells in exactly one way. */
export const getLibelleFromKey = (key: string, characteristics: Maybe<Characteristics>): string | undefined =>
  characteristics?.find(({ libelle }) => libelle === key)?.parametre ?? undefined;

const allowances = [
  'Quota voix',
  'Complément voix',
  'Second complément voix',
  'Enrichissement_Voix',
  'Quota sms',
  'Quota Data',
  'Enrichissement_Data',
  '5G',
  'Roaming',
  'Complément Roaming',
  'Second Complément Roaming',
  'Enrichissement_Roaming',
];

/** A plan's allowances, as its customer reads them. A data quota is shown with its complement, or not at all. */
export const getIncludedItem = (characteristics: Characteristics): string[] =>
  allowances.flatMap((key) => {
    const value = getLibelleFromKey(key, characteristics);
    if (value === undefined) return [];
    if (key === 'Quota voix') return `Appels ${value}`;
    if (key !== 'Quota Data') return value;
    const complement = getLibelleFromKey('Complément Data', characteristics);
    return complement === undefined ? [] : `${value} ${complement}`;
  });

/** The services that a plan brings beside its allowances. */
export const allLibelleOtherOffer = (characteristics: Characteristics): string[] =>
  ['Tamsic', 'Stockage', 'Presse'].flatMap((key) => getLibelleFromKey(key, characteristics) ?? []);
