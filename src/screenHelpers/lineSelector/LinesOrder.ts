import { makeAutoObservable, observableShallow } from 'mobx';

import { ask } from '@/core/gateway/ask';
import {
  CONSULTER_PREFERENCES_UTILISATEUR,
  MODIFIER_PREFERENCES_UTILISATEUR,
} from '@/core/gateway/documents/lineSelector';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { Order } from '@/core/gateway/Order';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { KnownContract } from '@/core/utils/contracts';

import { filterLineSelector, sortByIds } from './sortLines';
import type { SavedLine } from './sortLines';

/** The one order of the lines that all screens share. */
export class LinesOrder {
  /** The order that the person chose, as ids; empty as long as they chose none. */
  readonly chosen: Fetched<string[]>;
  /** Knows the order that was sent last. */
  readonly saving: Order<boolean, string[]>;
  /** The orders that older versions kept, by person. */
  saved = new Map<string, SavedLine[]>();

  constructor(private readonly rootStore: RootStore) {
    this.chosen = new Fetched(rootStore.kaleon, 'initLinesOrder');
    this.saving = new Order(rootStore.kaleon, 'manageLinesOrder');
    makeAutoObservable<this, 'rootStore'>(this, {
      rootStore: false,
      chosen: false,
      saving: false,
      saved: observableShallow,
    });
  }

  private get idPersonne(): string {
    return this.rootStore.authStore.idPerson;
  }

  get savedByPerson(): SavedLine[] {
    const order = this.saved.get(this.idPersonne);
    // An older version's record can hold anything.
    return Array.isArray(order) ? order : [];
  }

  set savedByPerson(order: SavedLine[]) {
    if (this.idPersonne) this.saved.set(this.idPersonne, order);
  }

  /** Lines without a number are left out. */
  sort(contracts: Maybe<KnownContract[]>): KnownContract[] {
    return sortByIds(filterLineSelector(contracts, this.savedByPerson, ''), this.chosen.value ?? []);
  }

  /** Where the operator knows of no order, the last known one stands. */
  async load(client: GraphClient): Promise<void> {
    const request = { query: CONSULTER_PREFERENCES_UTILISATEUR, variables: { idPersonne: this.idPersonne } };
    await this.chosen.reload(() =>
      ask(client, request, (data) => {
        const preferences = data.PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur;
        return preferences?.ordreContrats ?? this.chosen.value ?? [];
      }),
    );
  }

  /** Keeps a new order at the operator's. Resolves to the answer. */
  async save(client: GraphClient, ids: string[]): Promise<Maybe<boolean>> {
    const variables = { body: { ordreContrats: ids }, idPersonne: this.idPersonne, ordreContrats: ids };
    const { data } = await client.query({ query: MODIFIER_PREFERENCES_UTILISATEUR, variables });
    const status = data?.PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur?.status;
    if (status) this.chosen.set(ids);
    return status;
  }
}
