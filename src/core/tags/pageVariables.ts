import type { Maybe } from '@/core/types/Answered';
import { objectToString } from '@/core/utils/tags';

/** What describes a page to the operator's statistics. */
export const PAGE_VARIABLES_KEYS = [
  'env',
  'site',
  'univers',
  'parcours',
  'page',
  'pageCategorie',
  'ligneMarche',
  'pageVariante',
  'variablesSpecifiques',
] as const;

type PageVariable = (typeof PAGE_VARIABLES_KEYS)[number];
export type PageVariables = Partial<Record<PageVariable, string>>;

/** What sets two visits of one page apart: "[ligneActive=false][ligneResilie=true]", or the record of it. */
type PageVariant = string | Record<string, Maybe<string | number | boolean>>;

/** The fields of a tag that every feature uses. A screen may add its own. */
export interface TagFields extends Partial<Record<Exclude<PageVariable, 'pageVariante'>, Maybe<string>>> {
  pageVariante?: Maybe<PageVariant>;
  /** A member of `ActionClic`. */
  actionclic?: Maybe<string>;
  categorieclic?: Maybe<string>;
  nomclic?: Maybe<string>;
  [field: string]: Maybe<PageVariant | number | boolean>;
}

export const variantText = (variant: PageVariant): string =>
  typeof variant === 'string' ? variant : objectToString(variant);

/** Each variable from the first source that has it. */
export function pageVariablesOf(...sources: TagFields[]): PageVariables {
  const variables: PageVariables = {};
  for (const key of PAGE_VARIABLES_KEYS) {
    const value = sources.map((source) => source[key]).find((candidate) => candidate != null);
    if (value != null) variables[key] = variantText(value);
  }
  return variables;
}
