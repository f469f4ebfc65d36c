import kebabCase from 'lodash/kebabCase';
import MiniSearch from 'minisearch';

import { removeAccentDiacritic } from '@/core/utils/texts';

import { articles } from './articles';
import { suggestions, tools, usefulLinks } from './documents';

type Document = Record<string, string | undefined>;

export const articlePages = Object.entries(articles).flatMap(([categorie, written]) =>
  written.map(([titre, description, ...paragraphs]) => ({
    path: `/articles/${kebabCase(titre)}`,
    categorie,
    titre,
    description,
    paragraphs,
  })),
);

const smallWords = new Set('a au d de des du en et j l la le les ma mes mon n ou un une'.split(' '));

function processTerm(term: string): string | null {
  const word = removeAccentDiacritic(term).toLowerCase();
  return smallWords.has(word) ? null : word;
}

const splitWords = MiniSearch.getDefault('tokenize') as (text: string) => string[];

/** "Wi-Fi" is found by "wifi" too. */
function tokenize(text: string): string[] {
  const joined = text.match(/\p{L}+(?:-\p{L}+)+/gu)?.map((word) => word.replaceAll('-', '')) ?? [];
  return [...splitWords(text), ...joined];
}

/** A word may be unfinished, and a long one may hold a slip of the finger. */
const searchOptions = {
  combineWith: 'AND',
  prefix: true,
  fuzzy: (term: string) => (term.length < 5 ? false : 0.22),
  boost: { titre: 3 },
} as const;

function indexOf(listed: Document[], filterable: string[] = ['univers', 'categorie']) {
  const documents = listed.map((document, place): Document => ({ ...document, documentId: String(place) }));
  const engine = new MiniSearch({
    idField: 'documentId',
    fields: ['titre', 'description', 'query'],
    tokenize,
    processTerm,
    searchOptions,
  });
  engine.addAll(documents);
  const find = (q: string) =>
    q.trim() ? engine.search(q).map(({ id }) => documents[Number(id)]!) : documents;
  return { find, filterable };
}

export const createIndexes = () =>
  new Map(
    Object.entries({
      assistance_articles: indexOf(
        articlePages.map(({ path, categorie, titre, description }) => ({
          objectID: `https://help.valmorin.example${path}`,
          univers: 'FAQ',
          categorie,
          titre,
          description,
        })),
      ),
      assistance_liens_utiles: indexOf(
        usefulLinks.map(([categorie, titre, description, objectID]) => ({
          objectID,
          univers: 'Liens utiles',
          categorie,
          titre,
          description,
        })),
      ),
      assistance_outils: indexOf(tools.map((tool) => ({ ...tool, univers: 'Outils' }))),
      assistance_query_suggestions: indexOf(
        suggestions.map((query) => ({ objectID: query, query })),
        [],
      ),
    }),
  );
