import { observable, runInAction } from 'mobx';

import type { UriKey } from '@/core/config/tables/uri';
import type { TypeLines } from '@/core/enums';
import type { Request } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Tracer } from '@/core/gateway/settle';
import type { HttpClient } from '@/core/http/httpClient';
import type { StoreStatus } from '@/core/StoreStatus';
import type { AnsweredList, Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';

import { accountOf, accountTypeOf, isFibre } from './account';
import { isForAudience } from './banners/ShopBannerRecord';
import type { ShopBannerRecord } from './banners/ShopBannerRecord';
import { BannersLocation } from './types';
import type { Accessory, OptionProduct, Segment, ShopAccount, ShopContract, ShoppingData } from './types';

declare module '@/core/stores' {
  interface Stores {
    shoppingStore: ShoppingStore;
  }
}

const requests = () => import('./requests');

/** An empty list is asked for again at the next visit. */
function loadWhileEmpty<Item>(entry: Fetched<Item[]>, request: Request<Item[]>): Promise<boolean> {
  if (entry.isLoaded && !entry.value?.length) entry.markStale();
  return entry.load(request);
}

/** The customer as the shop sees them, and what it recommends to them. */
export class ShoppingStore {
  static readonly persisted = ['contracts', 'isEligFtth'];

  readonly account: Fetched<ShopAccount>;
  readonly options: Fetched<OptionProduct[]>;
  readonly accessories: Fetched<Accessory[]>;
  readonly mediarithmicsSegments: Fetched<Segment[]>;
  readonly shopFirstLocation: Fetched<ShopBannerRecord[]>;
  readonly shopSecondLocation: Fetched<ShopBannerRecord[]>;
  /** What an earlier run stored; it counts until the account is loaded. */
  private readonly wasEligFtth = observable.box(false);
  private readonly filtered = observable.map<'shop' | 'other', ShopBannerRecord[]>({}, { deep: false });

  constructor(
    tracer: Tracer,
    private readonly httpClient: HttpClient,
  ) {
    this.account = new Fetched(tracer, 'loadShopping');
    this.options = new Fetched(tracer, 'fetchOptions');
    this.accessories = new Fetched(tracer, 'fetchAccessories');
    this.mediarithmicsSegments = new Fetched(tracer, 'fetchMediarithmicsSegments');
    this.shopFirstLocation = new Fetched(tracer, 'fetchContentEditorShopTemplate');
    this.shopSecondLocation = new Fetched(tracer, 'fetchContentEditorShopTemplate');
  }

  get storeStatus(): StoreStatus {
    return this.account.status;
  }

  get contracts(): ShopContract[] {
    return this.account.value?.contracts ?? [];
  }

  set contracts(contracts: ShopContract[]) {
    this.account.restore({ contracts });
  }

  get isEligFtth(): boolean {
    return this.account.value?.isEligFtth ?? this.wasEligFtth.get();
  }

  set isEligFtth(isEligible: boolean) {
    runInAction(() => this.wasEligFtth.set(isEligible));
  }

  get accountType(): TypeLines | undefined {
    return accountTypeOf(this.contracts);
  }

  get hasFtth(): boolean {
    return this.contracts.some(isFibre);
  }

  get recommandedOptions(): OptionProduct[] {
    return this.options.value ?? [];
  }

  get recommandedAccessories(): Accessory[] {
    return this.accessories.value ?? [];
  }

  get bannerShopData(): ShopBannerRecord[] {
    return this.filtered.get('shop') ?? [];
  }

  get bannerData(): ShopBannerRecord[] {
    return this.filtered.get('other') ?? [];
  }

  /** Whether the customer could have fibre and doesn't yet, in the words of tags. */
  getStringEligFtth(): 'eligibleFTTH' | 'nonEligibleFTTH' {
    return this.isEligFtth && !this.hasFtth ? 'eligibleFTTH' : 'nonEligibleFTTH';
  }

  setShoppingData(data: ShoppingData): void {
    this.account.set(accountOf(data));
  }

  readonly fetchOptions = (client: GraphClient, contracts: Maybe<AnsweredList<Contract>>): Promise<boolean> =>
    this.options.load(async () => (await requests()).askOptions(client, contracts));

  fetchAccessories(client: GraphClient): Promise<boolean> {
    return this.accessories.load(async () => (await requests()).askAccessories(client));
  }

  fetchMediarithmicsSegments(userAccountId: string): Promise<boolean> {
    return loadWhileEmpty(this.mediarithmicsSegments, async () =>
      (await requests()).askSegments(this.httpClient, userAccountId),
    );
  }

  fetchContentEditorShopTemplate(location: BannersLocation): Promise<boolean> {
    return location === BannersLocation.BANNERS_ONE
      ? loadWhileEmpty(this.shopFirstLocation, () => this.fetchFeed('contentEditorShop1'))
      : loadWhileEmpty(this.shopSecondLocation, () => this.fetchFeed('contentEditorShop2'));
  }

  /** The editor's general feed, which isn't kept. Rejects when it fails. */
  fetchContentEditorTemplate(): Promise<ShopBannerRecord[]> {
    return this.fetchFeed('contentEditor');
  }

  /** Keeps the banners of a feed that are meant for the customer, in `bannerShopData` or in `bannerData`. */
  filterMediarithmicsAudience(
    segments: Maybe<Segment[]>,
    feed: Maybe<ShopBannerRecord[]>,
    isShop: boolean,
  ): void {
    if (!segments || !feed) return;
    const ids = segments.map(({ segment_id }) => segment_id);
    const banners = feed.filter((banner) => isForAudience(banner, ids));
    runInAction(() => this.filtered.set(isShop ? 'shop' : 'other', banners));
  }

  reset(): void {
    runInAction(() => {
      this.account.reset();
      this.options.reset();
      this.accessories.reset();
      this.mediarithmicsSegments.reset();
      this.shopFirstLocation.reset();
      this.shopSecondLocation.reset();
      this.wasEligFtth.set(false);
      this.filtered.clear();
    });
  }

  forgetKeptAnswers(): void {
    this.reset();
  }

  private async fetchFeed(key: UriKey): Promise<ShopBannerRecord[]> {
    return (await requests()).askFeed(this.httpClient, key);
  }
}
