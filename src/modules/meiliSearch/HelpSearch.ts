import sum from 'lodash/sum';
import zipObject from 'lodash/zipObject';
import { makeAutoObservable, observableRef } from 'mobx';

import { getMeiliSearchConfig } from '@/core/config/appConfig';
import { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { Tracer } from '@/core/gateway/settle';

import type { Filter, Hit, Page, SearchClient } from './client';

interface Registration {
  indexUid: string;
  limit: number;
}

/** The pages after an index's first one. */
interface FurtherPages {
  hits: Hit[];
  /** Where the last of them begins. */
  offset: number;
  isLastPage: boolean;
}

interface Found {
  q: string;
  byIndex: Record<string, Page>;
  /** The same search without its filter. */
  unfiltered: Record<string, Page>;
}

/** In the order in which the screens show them. */
function shownIndexes(): string[] {
  const { assistanceTools, assistanceLinks, assistanceArticle } = getMeiliSearchConfig().indices;
  return [assistanceTools, assistanceLinks, assistanceArticle];
}

/** One screen's search: its text, its filter, the indexes that its sections show, and what was found in them. */
export class HelpSearch {
  refineQuery = '';
  /** False until the search box has spoken; from then on an empty text is searched too. */
  isRefined = false;
  filterQuery: Filter = [];
  registrations: Registration[] = [];
  private readonly firstPages: Fetched<Found>;
  private readonly furtherPages: FetchedByKey<FurtherPages>;

  constructor(
    private readonly client: SearchClient,
    tracer: Tracer,
  ) {
    this.firstPages = new Fetched(tracer, 'helpSearch');
    this.furtherPages = new FetchedByKey(tracer, 'helpSearchMore');
    makeAutoObservable<this, 'client' | 'limitOf' | 'firstPagesOf'>(
      this,
      {
        client: false,
        limitOf: false,
        firstPagesOf: false,
        resultsOf: false,
        filterQuery: observableRef,
        registrations: observableRef,
      },
      { autoBind: true },
    );
  }

  get loading(): boolean {
    return this.firstPages.isLoading;
  }

  get hasFailed(): boolean {
    return this.firstPages.hasFailed;
  }

  /** The text that the hits on view were found for; undefined before the first response and after a failure. */
  get answeredQuery(): string | undefined {
    return this.found?.q;
  }

  /** However many tools match, one card stands for them. */
  get meiliSearchNbOfResultFoundByIndice(): Map<string, number> {
    const { assistanceTools } = getMeiliSearchConfig().indices;
    return new Map(
      shownIndexes().map((uid) => {
        const total = this.found?.byIndex[uid]?.total ?? 0;
        return [uid, uid === assistanceTools ? Math.min(total, 1) : total];
      }),
    );
  }

  /** The same for the text alone, without the filter. Empty as long as nothing was found out. */
  get meiliSearchPrevNbOfResultFoundByIndice(): Map<string, number> {
    return new Map(Object.entries(this.found?.unfiltered ?? {}).map(([uid, { total }]) => [uid, total]));
  }

  /** How many tools, links and articles were found. */
  getMeiliSearchNbOfResultFound(): number {
    return sum([...this.meiliSearchNbOfResultFoundByIndice.values()]);
  }

  /** The first hit of each index that has one. */
  getMeiliSearchIndicesInDisplayOrder(): Map<string, Hit> {
    return new Map(
      shownIndexes().flatMap((uid) => {
        const hit = this.found?.byIndex[uid]?.hits[0];
        return hit ? [[uid, hit] as const] : [];
      }),
    );
  }

  /** What is kept after a failure was found for another text. */
  private get found() {
    return this.hasFailed ? undefined : this.firstPages.value;
  }

  /** Suggestions have none of the attributes that a filter names, and the server would refuse it. */
  private get filter(): Filter {
    return this.limitOf(getMeiliSearchConfig().indices.assistanceForumPopulaire) ? [] : this.filterQuery;
  }

  private limitOf(uid: string): number | undefined {
    return this.registrations.find(({ indexUid }) => indexUid === uid)?.limit;
  }

  resultsOf(indexUid: string) {
    const first = this.found?.byIndex[indexUid];
    const further = this.furtherPages.at(indexUid);
    return {
      results: [...(first?.hits ?? []), ...(further.value?.hits ?? [])],
      totalHits: first?.total ?? 0,
      isLastPage: further.value?.isLastPage ?? (!!first && first.total <= (this.limitOf(indexUid) ?? 0)),
      isLoadingMore: further.isLoading,
      hasMoreFailed: further.hasFailed,
    };
  }

  /** The first limit that is given for an index holds. */
  registerIndex(indexUid: string, limit: number): void {
    if (!this.limitOf(indexUid)) this.registrations = [...this.registrations, { indexUid, limit }];
  }

  setRefineQuery(text: string): void {
    this.refineQuery = text;
    this.isRefined = true;
  }

  setFilterQuery(filter: Filter): void {
    this.filterQuery = [...filter];
  }

  /** Searches every index at once. Responses to earlier requests, further pages among them, are dropped. */
  async search(): Promise<void> {
    if (!this.isRefined || this.registrations.length === 0) return;
    if (this.hasFailed) this.firstPages.reset();
    this.furtherPages.reset();
    await this.firstPages.reload(() => this.firstPagesOf(this.refineQuery, this.filter));
  }

  private async firstPagesOf(q: string, filter: Filter): Promise<Found> {
    const uids = this.registrations.map(({ indexUid }) => indexUid);
    const queries = this.registrations.map((registration) => ({ ...registration, q, filter }));
    // Of what the filter hides, only the number is wanted.
    const counts = filter.length > 0 ? queries.map((query) => ({ ...query, filter: [], limit: 0 })) : [];
    const pages = await this.client.multiSearch([...queries, ...counts]);
    const byIndex = zipObject(uids, pages);
    return {
      q,
      byIndex,
      unfiltered: counts.length > 0 ? zipObject(uids, pages.slice(uids.length)) : byIndex,
    };
  }

  /** One page more of an index, and one at a time. */
  async fetchMoreByIndex(indexUid: string): Promise<void> {
    const limit = this.limitOf(indexUid);
    const further = this.furtherPages.at(indexUid);
    if (!limit || !this.firstPages.isLoaded || further.isLoading) return;
    const before = further.value?.hits ?? [];
    const offset = (further.value?.offset ?? 0) + limit;
    const query = { q: this.refineQuery, filter: this.filter, limit, offset };
    await further.reload(async () => {
      const { hits, total } = await this.client.search(indexUid, query);
      return { hits: [...before, ...hits], offset, isLastPage: offset + hits.length >= total };
    });
  }
}
