import { computed, makeAutoObservable, observableShallow, runInAction } from 'mobx';

import { ask } from '@/core/gateway/ask';
import {
  CONSULTER_PREFERENCES_UTILISATEUR,
  MODIFIER_PREFERENCES_UTILISATEUR,
} from '@/core/gateway/documents/lineSelector';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { Sending } from '@/core/gateway/Sending';
import type { RootStore, Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { KnownContract } from '@/core/utils/contracts';

import { filterLineSelector, sortByIds } from './sortLines';
import type { SavedLine } from './sortLines';

/** The lines in the one order that all screens share. */
export class LinesOrder {
  /** The order that the person chose, as ids. */
  readonly chosen: Fetched<string[]>;
  /** Knows the order that was sent last. */
  readonly saving: Sending<boolean, string[]>;
  /** The orders that older versions kept, by person. */
  _contractOrder = new Map<string, SavedLine[]>();

  constructor(private readonly rootStore: RootStore) {
    this.chosen = new Fetched(rootStore.kaleon, 'initLinesOrder');
    this.saving = new Sending(rootStore.kaleon, 'manageLinesOrder');
    makeAutoObservable<this, 'rootStore'>(
      this,
      {
        rootStore: false,
        chosen: false,
        saving: false,
        _contractOrder: observableShallow,
        // Sorted once for all who ask, also between two screens.
        lineSelectorListAll: computed({ keepAlive: true }),
      },
      { autoBind: true },
    );
  }

  private get lines(): Stores['lineSelectoreStore'] {
    return this.rootStore.lineSelectoreStore;
  }

  private get idPersonne(): string {
    return this.rootStore.authStore.idPerson;
  }

  // The order of an older version

  get contractOrder(): SavedLine[] {
    const order = this._contractOrder.get(this.idPersonne);
    // Its record can hold anything.
    return Array.isArray(order) ? order : [];
  }

  set contractOrder(order: SavedLine[]) {
    if (this.idPersonne) this._contractOrder.set(this.idPersonne, order);
  }

  get contractOrderMap(): Map<string, SavedLine[]> {
    return this._contractOrder;
  }

  set contractOrderMap(orders: Map<string, SavedLine[]>) {
    this._contractOrder = orders;
  }

  // The order that the person chose

  /** Empty as long as they chose none. */
  get linesOrder(): string[] {
    return this.chosen.value ?? [];
  }

  get _linesOrder(): string[] {
    return this.linesOrder;
  }

  set _linesOrder(ids: string[]) {
    this.chosen.restore(ids);
  }

  /** Where the operator knows of no order, the last known one stands. */
  async initLinesOrder(client: GraphClient): Promise<void> {
    const request = { query: CONSULTER_PREFERENCES_UTILISATEUR, variables: { idPersonne: this.idPersonne } };
    await this.chosen.reload(() =>
      ask(client, request, (data) => {
        const preferences = data.PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur;
        return preferences?.ordreContrats ?? this.linesOrder;
      }),
    );
  }

  /**
   * Keeps a new order at the operator's. Its first line becomes the current one, unless the customer has left: then it
   * would take the place of a line in an open screen. Resolves to the operator's answer.
   */
  async manageLinesOrder(client: GraphClient, ids: string[], isThere = () => true): Promise<Maybe<boolean>> {
    const variables = { body: { ordreContrats: ids }, idPersonne: this.idPersonne, ordreContrats: ids };
    const { data } = await client.query({ query: MODIFIER_PREFERENCES_UTILISATEUR, variables });
    const status = data?.PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur?.status;
    if (status) {
      runInAction(() => {
        this.chosen.set(ids);
        if (isThere()) this.lines.currentContractId = ids[0];
      });
    }
    return status;
  }

  // The lists

  /** The lines that have a number, in the order that holds as long as the person chose none. */
  get sortedContract(): KnownContract[] {
    return filterLineSelector(this.lines.contracts, this.contractOrder, '');
  }

  get lineSelectorListAll(): KnownContract[] {
    return sortByIds(this.sortedContract, this.linesOrder);
  }

  /** The same lines or, until one has a number, all that were ordered. */
  get shownLines(): KnownContract[] {
    return this.lineSelectorListAll.length > 0 ? this.lineSelectorListAll : (this.lines.contracts ?? []);
  }

  /** What a selector offers: a line on view that the others lack comes last. */
  get lineSelectorList(): KnownContract[] {
    const { currentContract } = this.lines;
    const isListed = !currentContract || this.shownLines.some(({ id }) => id === currentContract.id);
    return isListed ? this.shownLines : [...this.shownLines, currentContract];
  }

  /** The place of the line on view in a selector, -1 without one. */
  get lineSelectorIndexAll(): number {
    return this.lineSelectorList.findIndex(({ id }) => id === this.lines.currentContractId);
  }

  reset(): void {
    this.chosen.reset();
    this.saving.reset();
  }
}
