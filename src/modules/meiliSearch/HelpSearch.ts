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

/** One screen's search: its text, its filter, the indexes that its sections show, and what was found in them. */
export class HelpSearch {
  refineQuery = '';
  /** False until the search box has spoken; from then on an empty text is searched too. */
  isRefined = false;
  filterQuery: Filter = [];
  registrations: Registration[] = [];
  private readonly firstPages: Fetched<{ q: string; byIndex: Record<string, Page> }>;
  private readonly furtherPages: FetchedByKey<FurtherPages>;

  constructor(
    private readonly client: SearchClient,
    tracer: Tracer,
  ) {
    this.firstPages = new Fetched(tracer, 'helpSearch');
    this.furtherPages = new FetchedByKey(tracer, 'helpSearchMore');
    makeAutoObservable<this, 'client' | 'limitOf'>(
      this,
      {
        client: false,
        limitOf: false,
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

  /** Whether a tool, a link or an article was found. */
  get hasHits(): boolean {
    const suggestions = getMeiliSearchConfig().indices.assistanceForumPopulaire;
    return Object.entries(this.found?.byIndex ?? {}).some(
      ([uid, { total }]) => uid !== suggestions && total > 0,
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
    const { refineQuery: q, filter } = this;
    const queries = this.registrations.map((registration) => ({ ...registration, q, filter }));
    if (this.hasFailed) this.firstPages.reset();
    this.furtherPages.reset();
    await this.firstPages.reload(async () => ({ q, byIndex: await this.client.multiSearch(queries) }));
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
