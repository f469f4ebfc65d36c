import { getMeiliSearchConfig } from '@/core/config/appConfig';
import type { HttpClient } from '@/core/http/httpClient';

/** A document of the search server. */
export interface Hit {
  documentId?: string;
  /** The address to open; of a suggestion, its text. */
  objectID: string;
  titre?: string;
  description?: string;
  univers?: string;
  /** The name of an icon. */
  image?: string;
  labelBouton?: string;
  query?: string;
}

/** Every group must match; within a list, any condition. */
export type Filter = (string | string[])[];

interface Query {
  q: string;
  filter: Filter;
  limit: number;
}

export interface Page {
  hits: Hit[];
  total: number;
}

interface Found {
  hits?: Hit[];
  estimatedTotalHits?: number;
}

const timeout = 15_000;

const pageOf = ({ hits = [], estimatedTotalHits }: Found = {}): Page => ({
  hits,
  total: estimatedTotalHits ?? hits.length,
});

/** The search server's two requests. Its documents are public, so neither carries a key. */
export function createSearchClient(http: HttpClient) {
  const post = async <Data>(path: string, body: object) =>
    (await http.post<Data>(`${getMeiliSearchConfig().host}/${path}`, body, { timeout })).data;

  return {
    /** The first page of each query. */
    async multiSearch(queries: (Query & { indexUid: string })[]): Promise<Page[]> {
      const { results } = await post<{ results?: Found[] }>('multi-search', { queries });
      if (!Array.isArray(results)) throw new Error('The search server responded without results');
      return queries.map((_, place) => pageOf(results[place]));
    },

    async search(indexUid: string, query: Query & { offset: number }): Promise<Page> {
      const found = await post<Found>(`indexes/${indexUid}/search`, query);
      if (!Array.isArray(found.hits)) throw new Error('The search server responded without hits');
      return pageOf(found);
    },
  };
}

export type SearchClient = ReturnType<typeof createSearchClient>;
