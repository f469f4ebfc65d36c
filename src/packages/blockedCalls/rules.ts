/*
 * Turns raw values into what the package shows or reports: links, spaced phone numbers, French
 * dates and the page tag for the statistics.
 */
import { getURI } from '@/core/config/environments';
import { getConfigParameter } from '@/core/config/appConfig';
import type { Maybe } from '@/core/types/Answered';
import { formatDate } from '@/core/utils/dateTexts';
import { isPhoneNumber, nationalize } from '@/core/utils/phoneNumbers';
import type { Tag } from '@/packages/kit';

export const externalUrls = {
  Offer: (contractId = '') => `/offre/${contractId}`,
  // A getter, so the base address and the path are looked up at each read and not once at import.
  // Without a configured path, the base address alone is returned.
  get FAQ() {
    return getURI('UNAUTHENTICATED_ASSISTANCE') + (getConfigParameter('blocked_calls_help_path') ?? '');
  },
};

/** In pairs, the hidden digits too: "08 99 00 XX XX". */
export const formatPhoneNumber = (number: Maybe<string>): string =>
  nationalize(number ?? '').replace(/[\dX*]{2}(?=.)/gi, '$& ');

export const formatCallDate = (date: Maybe<string>): string =>
  formatDate(date, { format: "dd/MM/yyyy 'à' HH:mm" });

const isMobilePhoneNumber = (number = ''): boolean => isPhoneNumber(number, 'mobile');

/**
 * Whatever isn't recognised as a mobile number is tagged 'Fai', which makes the parcours
 * 'Numeros_bloques_fai'; a mobile one gives 'Numeros_bloques_mobile'.
 */
export function pageTagOf(store: { hasEmptyList: boolean; contractId?: string }, msisdn?: string): Tag {
  const ligneMarche = isMobilePhoneNumber(msisdn) ? 'Mobile' : 'Fai';
  return {
    site: 'Espace_client',
    univers: 'Offre',
    parcours: `Numeros_bloques_${ligneMarche.toLowerCase()}`,
    page: 'Liste_appels_bloques',
    pageCategorie: 'Information',
    // It reads inverted, and the statistics expect it so.
    pageVariante: { aucunAppel: String(!store.hasEmptyList) },
    ligneMarche,
    client_id_contrat: store.contractId,
  };
}
