import sum from 'lodash/sum';
import { makeAutoObservable, observableRef, observableShallow } from 'mobx';

import { getMeiliSearchConfig } from '@/core/config/appConfig';

import type { Hit } from './client';

declare module '@/core/stores' {
  interface Stores {
    meiliSearchStore: MeiliSearchStore;
  }
}

const recentSearches = 2;

/** In the order in which the screens show the indexes. */
function noFirstHits(): Map<string, Hit | null> {
  const { assistanceTools, assistanceLinks, assistanceArticle } = getMeiliSearchConfig().indices;
  return new Map([assistanceTools, assistanceLinks, assistanceArticle].map((uid) => [uid, null]));
}

/** What passes between the screens of the help search, and the recent searches. */
export class MeiliSearchStore {
  static readonly persisted = ['_historyHits'];

  meiliSearchSearchBoxValue = '';
  meiliSearchFiltreOpenModal = false;
  /** The counts as they were when the text was first answered: a filter that hides a kind of page doesn't remove its option. */
  meiliSearchPrevNbOfResultFoundByIndice: ReadonlyMap<string, number> = new Map();
  meiliSearchResultsFoundByIndice = noFirstHits();
  private readonly meiliSearchNbOfResultFoundByIndice = new Map<string, number>();
  private _historyHits: string[] = [];

  constructor() {
    makeAutoObservable(
      this,
      {
        meiliSearchPrevNbOfResultFoundByIndice: observableRef,
        meiliSearchResultsFoundByIndice: observableShallow,
      },
      { autoBind: true },
    );
  }

  /** The newest first. */
  get historyHits(): string[] {
    return this._historyHits;
  }

  addHistoryHit(text: string): void {
    const search = text.trim();
    if (search) this._historyHits = [...new Set([search, ...this._historyHits])].slice(0, recentSearches);
  }

  setMeiliSearchSearchBoxValue(text: string): void {
    this.meiliSearchSearchBoxValue = text;
  }

  setMeiliSearchFiltreOpenModal(isOpen: boolean): void {
    this.meiliSearchFiltreOpenModal = isOpen;
  }

  setMeiliSearchResultsFoundByIndice(indexUid: string, firstHit: Hit | null): void {
    this.meiliSearchResultsFoundByIndice.set(indexUid, firstHit);
  }

  setMeiliSearchNbOfResultFoundByIndice(indexUid: string, count: number): void {
    this.meiliSearchNbOfResultFoundByIndice.set(indexUid, count);
  }

  keepCounts(): void {
    this.meiliSearchPrevNbOfResultFoundByIndice = new Map(this.meiliSearchNbOfResultFoundByIndice);
  }

  getMeiliSearchNbOfResultFound(): number {
    return sum([...this.meiliSearchNbOfResultFoundByIndice.values()]);
  }

  /** The first hit of each index that has one. */
  getMeiliSearchIndicesInDisplayOrder(): Map<string, Hit> {
    return new Map(
      [...this.meiliSearchResultsFoundByIndice].flatMap(([uid, hit]) => (hit ? [[uid, hit] as const] : [])),
    );
  }

  /** What somebody searched for is not for the next person to read. */
  reset(): void {
    this._historyHits = [];
    this.meiliSearchSearchBoxValue = '';
    this.meiliSearchFiltreOpenModal = false;
    this.meiliSearchPrevNbOfResultFoundByIndice = new Map();
    this.meiliSearchResultsFoundByIndice = noFirstHits();
    this.meiliSearchNbOfResultFoundByIndice.clear();
  }
}
