/*
 * Wraps one catalogue product and turns its raw prices and discounts into what is displayed and
 * what the basket adds up. Everything is derived from data, except the full description, which is
 * empty until fetchOptionDetails has loaded it.
 */
import round from 'lodash/round';

import { Fetched } from '@/core/gateway/Fetched';
import { cleanText, CurrencyPeriod, durationString, format, OptionType } from '@/packages/shared-helpers';

import { consultProductByGencodeResolver } from '../documents/options';
import { whole } from '../documents/resolver';
import type { Product, SubscribableOffer } from '../documents/types';
import type { Line } from './requests';

/** An option that can be added to a plan: a product of the catalogue, with the discounts of this line. */
export class OfferOptionStore {
  readonly consultProductByGencodeResponse: Fetched<string>;

  constructor(
    private readonly line: Line,
    readonly data: Product & SubscribableOffer,
  ) {
    this.consultProductByGencodeResponse = new Fetched(line.tracer, 'fetchOptionDetails');
  }

  get id(): string {
    return this.data.gencode ?? '';
  }

  get image(): string {
    return this.data.small_image ?? '';
  }

  get label(): string {
    return cleanText(this.data.name);
  }

  get description(): string {
    return cleanText(this.data.short_description);
  }

  get fullDescription(): string {
    return cleanText(this.consultProductByGencodeResponse.value);
  }

  /** NaN when the catalogue has none: nothing is said of it then. */
  get price(): number {
    return round(Number(this.data.price ?? NaN), 2);
  }

  /** What the basket counts. */
  get finalPrice(): number {
    // The catalogue's final_price goes first, then the discounted price. It is NaN when neither is
    // known, and the basket's total then counts 0.
    return round(Number(this.data.final_price ?? this.priceDiscounted), 2);
  }

  get complementPrice(): string | undefined {
    return this.data.identifiants_partenaire === (OptionType.TRIAL as string) ? OptionType.TRIAL : undefined;
  }

  get priceDiscounted(): number {
    // Only the first discount counts, and its sign doesn't matter: a price of 10 with a montantTTC
    // of 3 or -3 gives 7.
    return round(this.price - Math.abs(Number(this.data.remises?.[0]?.montantTTC ?? 0)), 2);
  }

  get priceAndCommitment(): { price: number; commitment: string } {
    const price = this.priceDiscounted;
    const duration = this.data.remises?.find(({ duree }) => duree)?.duree;
    // A price of 0 counts as discounted even if the catalogue price is 0 too. At 7 instead of 10
    // for a duree of 6, the sentence starts with "Pendant 6" and ends with the price of 10. With a
    // NaN price both tests fail, so no commitment is given.
    const isDiscounted = price === 0 || price < this.price;
    if (!duration || !isDiscounted) return { price, commitment: '' };
    const afterwards = this.price > price ? format(this.price, CurrencyPeriod.MONTH) : `${this.price} €/mois`;
    return { price, commitment: `Pendant ${duration.duree} ${durationString(duration)}, puis ${afterwards}` };
  }

  fetchOptionDetails(): Promise<boolean> {
    return this.consultProductByGencodeResponse.load(() =>
      whole(
        consultProductByGencodeResolver({ gencode: this.id, xBench: this.line.xBench }),
        (data) => data.PRODUIT_consulterProduitParGencode?.description ?? '',
      ),
    );
  }
}
