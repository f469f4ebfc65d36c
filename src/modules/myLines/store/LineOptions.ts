import { makeAutoObservable } from 'mobx';

import { amountOf, hasLostItems } from '@/core/gateway/failedItems';

import type { LineOption } from '../types';
import type { MyLinesStore } from './MyLinesStore';

/** What the line on view has beside its plan, and whether all of that is known. */
export class LineOptions {
  constructor(private readonly store: MyLinesStore) {
    makeAutoObservable<this, 'store'>(this, { store: false });
  }

  private get heldServices() {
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

  /** Some of its options failed, its own or those of partners. */
  get hasLostOptions(): boolean {
    const { offresAdditionnelles, options, partenairesPaiementFactureOperateur } =
      this.store.rawContract ?? {};
    return (
      [offresAdditionnelles, options, partenairesPaiementFactureOperateur].some(hasLostItems) ||
      (this.heldServices.length > 0 && this.store.detail('subscribedPartenairesProducts').hasFailed)
    );
  }

  /** Some of what it gets for nothing failed. A plain box has it in its plan, other lines among their offers. */
  get hasLostBenefits(): boolean {
    const { abonnement, offresAdditionnelles } = this.store.rawContract ?? {};
    return hasLostItems(
      this.store.currentContract.isKubo ? abonnement?.detailsAbonnement : offresAdditionnelles,
    );
  }

  /** Some of the options that could be suggested for it failed. */
  get hasLostSuggestions(): boolean {
    const { offresAdditionnellesSouscriptibles } = this.store.rawContract ?? {};
    return (
      this.store.detail('recommandedOptions').hasFailed || hasLostItems(offresAdditionnellesSouscriptibles)
    );
  }
}
