import { makeAutoObservable } from 'mobx';

declare module '@/core/stores' {
  interface Stores {
    meiliSearchStore: MeiliSearchStore;
  }
}

const recentSearches = 2;

/**
 * What passes between the screens of the help search, and the recent searches. What was found stands in the
 * `HelpSearch` of each screen.
 */
export class MeiliSearchStore {
  static readonly persisted = ['_historyHits'];

  meiliSearchSearchBoxValue = '';
  meiliSearchFiltreOpenModal = false;
  private _historyHits: string[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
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

  /** What somebody searched for is not for the next person to read. */
  reset(): void {
    this._historyHits = [];
    this.meiliSearchSearchBoxValue = '';
    this.meiliSearchFiltreOpenModal = false;
  }
}
