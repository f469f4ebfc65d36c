import { runInAction } from 'mobx';

import {
  CONSULTER_PREFERENCES_UTILISATEUR,
  MODIFIER_PREFERENCES_UTILISATEUR,
} from '@/core/gateway/documents/lineSelector';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Maybe } from '@/core/types/Answered';
import { unique } from '@/core/utils/contracts';
import type { KnownContract } from '@/core/utils/contracts';

import { PersonLines } from './PersonLines';
import { filterLineSelector, sortByIds } from './sortLines';
import type { SavedLine } from './sortLines';

/** How many lines stand in the short list. */
const shortLength = 5;

/** The person's lines in the one order that all screens share, and the one on view. */
export abstract class OrderedLines extends PersonLines {
  /** The orders that older versions kept, by person. */
  _contractOrder = new Map<string, SavedLine[]>();
  /** The order that the person chose, as ids; empty as long as they chose none. */
  _linesOrder: string[] = [];
  /** The last request for that order failed: the lines stand as they were last known to. */
  hasOrderFailed = false;
  private currentId: string | undefined = undefined;
  private extraElements: KnownContract[] = [];

  get contractOrder(): SavedLine[] {
    const order = this._contractOrder.get(this.rootStore.authStore.idPerson);
    // An older version's record can hold anything.
    return Array.isArray(order) ? order : [];
  }

  set contractOrder(order: SavedLine[]) {
    const { idPerson } = this.rootStore.authStore;
    if (idPerson) this._contractOrder.set(idPerson, order);
  }

  set contractOrderMap(orders: Map<string, SavedLine[]>) {
    this._contractOrder = orders;
  }

  get linesOrder(): string[] {
    return this._linesOrder;
  }

  set linesOrder(ids: string[]) {
    this._linesOrder = ids;
  }

  /** An order that the person saves meanwhile holds over the response. */
  async initLinesOrder(client: GraphClient): Promise<void> {
    const known = this.linesOrder;
    const variables = { idPersonne: this.rootStore.authStore.idPerson };
    const isLasting = this.rootStore.signOuts.watch();
    const { data, errors } = await client
      .query({ query: CONSULTER_PREFERENCES_UTILISATEUR, variables })
      .catch((error: unknown) => {
        if (isLasting()) runInAction(() => (this.hasOrderFailed = true));
        throw error;
      });
    const order = data?.PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur?.ordreContrats;
    runInAction(() => {
      if (order && known === this.linesOrder) this.linesOrder = order;
      this.hasOrderFailed = !order && !!errors;
    });
  }

  /** Keeps a new order at the operator's; its first line becomes the current one. Resolves to the answer. */
  async manageLinesOrder(client: GraphClient, ids: string[]): Promise<Maybe<boolean>> {
    const { data } = await client.query({
      query: MODIFIER_PREFERENCES_UTILISATEUR,
      variables: {
        body: { ordreContrats: ids },
        idPersonne: this.rootStore.authStore.idPerson,
        ordreContrats: ids,
      },
    });
    const status = data?.PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur?.status;
    if (status) {
      runInAction(() => {
        this.currentContractId = ids[0];
        this.linesOrder = ids;
      });
    }
    return status;
  }

  // The lists. Lines without a number are in none of them.

  /** The order that holds as long as the person chose none. */
  get sortedContract(): KnownContract[] {
    return filterLineSelector(this.contracts, this.contractOrder, '');
  }

  get lineSelectorListAll(): KnownContract[] {
    return sortByIds(this.sortedContract, this.linesOrder);
  }

  /** What a selector offers: a line on view that the list lacks comes last. */
  get selectableLines(): KnownContract[] {
    const { currentContract, lineSelectorIndexAll, lineSelectorListAll } = this;
    const isListed = !currentContract || lineSelectorIndexAll >= 0;
    return isListed ? lineSelectorListAll : [...lineSelectorListAll, currentContract];
  }

  get lineSelectorList(): KnownContract[] {
    return unique([...this.lineSelectorListAll.slice(0, shortLength), ...this.extraElements]);
  }

  get lineSelectorModalContract(): KnownContract[] {
    return this.sortedContract.slice(shortLength);
  }

  get hasShowMore(): boolean {
    return this.lineSelectorModalContract.length > 0;
  }

  /** Adds a line to the short list. */
  set extraElementfromId(id: string) {
    this.extraElements = this.contracts?.filter((contract) => contract.id === id) ?? [];
  }

  resetExtraElements(): void {
    this.extraElements = [];
  }

  // The line on view: the one place that says so, for every screen, link and order

  /** Its id; undefined before anything is known, empty when there is no line to look at. */
  get currentContractId(): string | undefined {
    return this.currentId;
  }

  /** Takes any contract of the person, also one that the lists lack. Without an id, the first line is meant. */
  set currentContractId(wanted: Maybe<string>) {
    const own = this.findOwn(wanted);
    // A link may name anybody's contract: that is no reason to turn away from this one.
    if (wanted && !own && this.currentContract) return;
    this.currentId = (own ?? this.lineSelectorListAll[0])?.id ?? '';
  }

  resetCurrentContratId(): void {
    this.currentContractId = undefined;
  }

  protected findOwn(wanted: Maybe<string>): KnownContract | undefined {
    return this.contracts?.find(({ id }) => id === wanted);
  }

  get currentContract(): KnownContract | undefined {
    return this.findOwn(this.currentContractId);
  }

  /** Its place among all lines, -1 without one. */
  get lineSelectorIndexAll(): number {
    return this.lineSelectorListAll.findIndex(({ id }) => id === this.currentContractId);
  }

  get lineSelectorIndex(): number {
    return this.lineSelectorIndexAll;
  }
}
