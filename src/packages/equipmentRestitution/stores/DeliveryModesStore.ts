import sortBy from 'lodash/sortBy';
import { makeAutoObservable } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';

import { readStrictly, required } from '../answers';
import { getDeliveryModes } from '../documents';
import { costTextOf, sortByTypeDeliveryModes } from '../rules';
import { Mode } from '../types';
import type { DeliveryMode } from '../types';

const failure = "Can't fetch delivery modes";

export class DeliveryModesStore {
  /** The mode that the customer tapped or went on with; "" until then. */
  currentDeliveryMode = '';
  private readonly modes = new Fetched<DeliveryMode[]>(tracerOf(), 'getDeliveryModes');

  constructor(
    private readonly contractId: string,
    private readonly folderId: string,
  ) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get status(): StoreStatus {
    return this.modes.status;
  }

  /** The modes stay known during a later request, and after its failure. */
  get isKnown(): boolean {
    return !!this.modes.value;
  }

  get deliveryModes(): DeliveryMode[] {
    return this.modes.value ?? [];
  }

  get numberDeliveryModes(): number {
    return this.deliveryModes.length;
  }

  get deliveryModesOrdered(): DeliveryMode[] {
    return sortBy(this.deliveryModes, sortByTypeDeliveryModes);
  }

  /** The ticked mode: the customer's choice, which no response undoes, or else the preferred one. */
  get currentDeliveryModeInit(): string {
    const preferred = [Mode.RELAY, Mode.HOME, Mode.SHOP].find((name) => this.modeOf(name));
    return this.currentDeliveryMode || (preferred ?? '');
  }

  get deliveryModesCost() {
    const costOf = (name: string) => {
      const mode = this.modeOf(name);
      return {
        exist: !!mode,
        price: mode?.prix ?? 0,
        billing: mode?.facturation ?? '',
        mode: costTextOf(mode),
      };
    };
    return { bal: costOf(Mode.HOME), relay: costOf(Mode.RELAY), shop: costOf(Mode.SHOP) };
  }

  setSelectedDeliveryModeValue(mode: string): void {
    this.currentDeliveryMode = mode;
  }

  /** Of two that overlap, only the later one counts. */
  fetchDataDeliveryModes(contexte: string): Promise<boolean> {
    return this.modes.reload(async () => {
      const contractId = required(this.contractId, failure);
      const answer = await getDeliveryModes({ contractId, contexte, folderId: this.folderId });
      return readStrictly(answer, (data) => data.rechercherModesRestitution?.modesRestitutionResult ?? []);
    });
  }

  reset(): void {
    this.currentDeliveryMode = '';
    this.modes.reset();
  }

  private modeOf(name: string): DeliveryMode | undefined {
    return this.deliveryModes.find(({ libelle }) => libelle === name);
  }
}
