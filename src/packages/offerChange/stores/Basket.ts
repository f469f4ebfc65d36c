import get from 'lodash/get';
import { makeAutoObservable, observableRef } from 'mobx';

import { Sending } from '@/core/gateway/Sending';
import { addEuros } from '@/core/utils/money';
import { AdditionnalOptionStatus } from '@/packages/shared-helpers';

import { getOptionImpactsResolver } from '../documents/options';
import { whole } from '../documents/resolver';
import type { ImpactItem } from '../rules/secondaryOffers';
import type { OfferOptionStore } from './OfferOptionStore';
import { fetchOptionsDetails, idsOf } from './requests';
import type { Line } from './requests';

/** The options that the customer adds to the new plan. */
export class Basket {
  /** In the order in which they were added. */
  options: OfferOptionStore[] = [];
  /** Returns the options that the one to be added would replace. One check runs at a time. */
  readonly optionCheck: Sending<ImpactItem[]>;

  constructor(private readonly line: Line) {
    this.optionCheck = new Sending(line.tracer, 'fetchImpactOption');
    makeAutoObservable<this, 'line'>(this, { line: false, options: observableRef }, { autoBind: true });
  }

  get impactOptions(): ImpactItem[] {
    return this.optionCheck.value ?? [];
  }

  /** The back end's own words, where it has refused an option. */
  get impactOptionErrorMessage(): string | undefined {
    const extensions: unknown = get(this.optionCheck.error, 'errors[0].extensions');
    return get(extensions, 'error_code') === '400'
      ? get(extensions, 'raw_body.error_description')
      : undefined;
  }

  /** An option for which the catalogue has no price adds nothing. */
  getTotalCartPrice(offerPrice: number, options = this.options): number {
    return addEuros([offerPrice, ...options.map(({ finalPrice }) => finalPrice || 0)]);
  }

  hasOption(id: string): boolean {
    return this.options.some((option) => option.id === id);
  }

  /** Takes it out, or puts it in the place of the options that its check has named. */
  toggleOption(option: OfferOptionStore): void {
    if (this.hasOption(option.id)) return this.removeOption(option.id);
    this.impactOptions.forEach(({ id }) => this.removeOption(id));
    this.addOption(option);
  }

  addOption(option: OfferOptionStore): void {
    this.options = [...this.options, option];
  }

  removeOption(id: string): void {
    this.options = this.options.filter((option) => option.id !== id);
  }

  fetchImpactOption(idOffrePrincipale: string, optionId: string) {
    return this.optionCheck.send(async () => {
      const ids = await this.fetchCartOptionImpact(idOffrePrincipale, optionId);
      const products = await fetchOptionsDetails(ids, this.line);
      return ids.map((id) => {
        const product = products.find(({ gencode }) => gencode === id);
        return { id, label: product?.name ?? '', price: Number(product?.price ?? 0), action: 'RESILIATION' };
      });
    });
  }

  reset(): void {
    this.options = [];
    this.optionCheck.reset();
  }

  private fetchCartOptionImpact(idOffrePrincipale: string, optionId: string): Promise<string[]> {
    const { contractId: idContrat, xBench } = this.line;
    const ids = [...this.options.map(({ id }) => id), optionId];
    const body = {
      offrePanier: { offresAdditionnelles: ids.map((idOffre) => ({ idOffre })), idOffrePrincipale },
      parcours: AdditionnalOptionStatus.MAINTENANCE,
      typeParcours: AdditionnalOptionStatus.MIGRATION_OP,
    };
    return whole(getOptionImpactsResolver({ idContrat, body, xBench }), (data) =>
      idsOf(data.impactSouscriptionOffresAdditionnelles?.offresAdditionnelles),
    );
  }
}
