import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import type { ContractType } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { isCompatibleContractType } from '@/core/utils/contracts';
import { filterWithType, isIconTypeQuickAccessActivate } from '@/core/utils/quickAccess';

import { describe, quickAccessCatalogue, withDefaults, withMail } from './quickAccess';
import type { QuickAccess, QuickAccessEntry } from './quickAccess';

/** The shortcuts that each person chose, in their order. */
export class HomeShortcuts {
  /** Each person's shortcuts, by the person's id. */
  _quickAccessMap = new Map<string, QuickAccess[]>();
  /** The shortcuts of the person who is signed in. Older versions kept them under this name. */
  quickAccess: QuickAccess[] = [];
  defaultQuickAccessResolver: QuickAccessEntry[] = [];

  constructor(
    private readonly rootStore: Pick<RootStore, 'authStore'>,
    private readonly catalogue = quickAccessCatalogue,
  ) {
    makeAutoObservable<this, 'rootStore' | 'catalogue'>(
      this,
      { rootStore: false, catalogue: false, defaultQuickAccessResolver: observableRef },
      { autoBind: true },
    );
  }

  /** The person's own list, or how shortcuts stand for everybody. */
  get quickAccessMap(): QuickAccess[] {
    const own = this._quickAccessMap.get(this.rootStore.authStore.idPerson);
    if (own) return own;
    return this.quickAccess.length > 0 ? this.quickAccess : this.catalogue.defaultQuickAccessKey();
  }

  set quickAccessMap(list: QuickAccess[]) {
    const { idPerson } = this.rootStore.authStore;
    if (idPerson) this._quickAccessMap.set(idPerson, list);
  }

  setQuickAccess(list: QuickAccess[]): void {
    this.quickAccess = list;
    this.quickAccessMap = list;
  }

  async initializeQuickAccess(): Promise<void> {
    const entries = await this.catalogue.defaultQuickAccess();
    runInAction(() => {
      this.defaultQuickAccessResolver = entries;
      if (this.quickAccessMap.length > 0) this.setQuickAccess(this.quickAccessMap);
    });
  }

  /** Brings a list in line with the shortcuts that this version has. */
  updateQuickAccess(): void {
    const list = withDefaults(this.quickAccessMap, this.catalogue.defaultQuickAccessKey());
    if (list) this.setQuickAccess(list);
  }

  addMail(): void {
    this.setQuickAccess(withMail(this.quickAccessMap));
  }

  getQuickAccess(): QuickAccessEntry[] {
    return describe(this.quickAccessMap, this.defaultQuickAccessResolver);
  }

  getQuickAccessAndFilter(kind: Maybe<ContractType>): QuickAccessEntry[] {
    if (!kind) return [];
    return this.getQuickAccess().filter(({ contractType }) => isCompatibleContractType(contractType, kind));
  }

  /** The shortcuts on view for somebody with contracts of this kind. */
  getActivatedQuickAccess(kind: ContractType): QuickAccessEntry[] {
    return filterWithType(this.getQuickAccessAndFilter(kind), isIconTypeQuickAccessActivate);
  }

  getQuickAccessFromKey(key: number): QuickAccessEntry | undefined {
    return this.defaultQuickAccessResolver.find((entry) => entry.key === key);
  }

  /** Each person's own list stays under their id. */
  reset(): void {
    this.quickAccess = [];
    this.defaultQuickAccessResolver = [];
  }
}
