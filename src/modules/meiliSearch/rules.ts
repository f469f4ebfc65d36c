import findKey from 'lodash/findKey';

import { getMeiliSearchConfig } from '@/core/config/appConfig';
import { TypeLine } from '@/core/enums';
import { ActionClic } from '@/core/tags/enums';
import { objectToString } from '@/core/utils/tags';
import { replaceSpacesByUnderscore } from '@/core/utils/texts';

import type { Filter, Hit } from './client';

/** A search starts by itself from `MIN_CHARS` characters on; "TV" and "5G" need the search key. */
export const MEILI_SEARCH_BOX_CONFIG = { MIN_CHARS: 3, MIN_SUBMITTED_CHARS: 2, DEBOUNCE_DELAY: 250 } as const;

/** The attributes by which the server's documents can be filtered, and their values. */
export const MEILISEARCH_ATTRIBUTE = { UNIVERSE: 'univers', CATEGORY: 'categorie' } as const;
export const MEILISEARCH_UNIVERSE = { LINKS: 'Liens utiles', FAQ: 'FAQ' } as const;
export const MEILISEARCH_CATEGORIES = {
  MOBILE: 'Mobile',
  BOX_AND_TV: 'Box et TV',
  OFFERS_AND_INVOICES: 'Offres et factures',
  KEY4G: 'Cle 4G',
} as const;

const { UNIVERSE, CATEGORY } = MEILISEARCH_ATTRIBUTE;

export interface FilterItem {
  attribute: typeof UNIVERSE | typeof CATEGORY;
  value: string;
}

/** Any of the chosen categories, and any of the chosen kinds of pages. */
export const filterOf = (selection: FilterItem[]): Filter =>
  [CATEGORY, UNIVERSE].flatMap((name): Filter => {
    const conditions = selection
      .filter(({ attribute }) => attribute === name)
      .map(({ value }) => `${name} = '${value}'`);
    return conditions.length > 1 ? [conditions] : conditions;
  });

/** The statistics' names of the entry field, by the place where it stands. Its presses send no tag so far. */
export const MEILI_SEARCH_TAGS = {
  SEARCHBARAPPHOME: 'searchbarapp_home',
  SEARCHBARAPPFIXE: 'searchbarapp_fixe',
  SEARCHBARAPPMOBILE: 'searchbarapp_mobile',
  SEARCHBARAPPCLE4G: 'searchbarapp_cle4g',
  SEARCHBARAPP45GBOX: 'Searchbarapp_45gbox',
} as const;

const topicTags: Partial<Record<TypeLine, string>> = {
  [TypeLine.FIXE]: MEILI_SEARCH_TAGS.SEARCHBARAPPFIXE,
  [TypeLine.MOBILE]: MEILI_SEARCH_TAGS.SEARCHBARAPPMOBILE,
  [TypeLine.CLE4G]: MEILI_SEARCH_TAGS.SEARCHBARAPPCLE4G,
  [TypeLine.KUBO4G]: MEILI_SEARCH_TAGS.SEARCHBARAPP45GBOX,
};

/** On the help's topic about such lines; empty where the field has no name. */
export const getMeiliSearchTag = (lineType: TypeLine): string => topicTags[lineType] ?? '';

const tagWord = (text = '') => replaceSpacesByUnderscore(text).toLowerCase();

export const filterClick = (selection: FilterItem[]) => ({
  actionclic: ActionClic.SELECTION,
  categorieclic: 'Resultats_Filtre',
  nomclic: selection
    .map(({ attribute, value }) => `${attribute === UNIVERSE ? 'type_page' : 'categories'}=${tagWord(value)}`)
    .join(','),
});

export const hitClick = ({ univers, titre }: Hit) => ({
  categorieclic: `Resultats_${tagWord(univers)}`,
  nomclic: tagWord(titre),
});

/** `firstHits` holds the first hit of each index that has one, in the order of the screen. */
export function resultPage(text: string, firstHits: ReadonlyMap<string, Hit>) {
  const { indices, variantPage } = getMeiliSearchConfig();
  const tool = firstHits.get(indices.assistanceTools);
  const labels = [...firstHits.keys()].map((uid) => {
    const name = findKey(indices, (known) => known === uid) as keyof typeof variantPage;
    return variantPage[name].label;
  });
  const variables = {
    BlocOutil: findKey(variantPage, ({ label }) => label === tool?.titre) ?? variantPage.noBloc.label,
    ClassementResultat: labels.join(', '),
    TopResultat: labels[0] ?? '',
    affichageDeResultat: String(labels.length > 0),
  };
  return {
    page: `Resultats_recherche_${text.replace(/[\s'’]/g, '_')}`,
    pageCategorie: 'Resultat',
    pageVariante: objectToString(variables),
    parcours: 'Search',
    univers: 'Search',
    variablesSpecifiques: '[Methode_recherche=]',
  };
}
