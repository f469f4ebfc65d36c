import { makeAutoObservable } from 'mobx';

import { amountOf } from '@/core/gateway/failedItems';

import type { LineOption } from '../types';
import type { MyLinesStore } from './MyLinesStore';

/** What the line on view has beside its plan. */
export class LineOptions {
  constructor(private readonly store: MyLinesStore) {
    makeAutoObservable<this, 'store'>(this, { store: false });
  }

  get heldServices() {
    return this.store.rawContract?.partenairesPaiementFactureOperateur?.offresPartenairesDetenues ?? [];
  }

  /** The services of partners that it has; the catalogue knows their names and prices. */
  get partenairesOptionsContracts(): LineOption[] {
    const services = this.store.detail('subscribedPartenairesProducts').value ?? [];
    return this.heldServices.flatMap(({ idOffre, statut }) => {
      const service = statut === 'ACTIVE' && services.find(({ sku }) => sku === idOffre);
      if (!service) return [];
      const price = amountOf(service, 'price');
      return { idOffer: service.sku, label: service.name ?? '', price, status: statut };
    });
  }

  get allSubscribedContract(): LineOption[] {
    return [...this.store.currentContract.options, ...this.partenairesOptionsContracts];
  }
}
