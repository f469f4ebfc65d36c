import { makeAutoObservable, observableShallow } from 'mobx';

import { getUrl } from '@/core/config/urls';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore, Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { isDatePassed } from '@/core/utils/dates';
import { getFuturDate } from '@/core/utils/storedDates';

import type { Origin } from './locateCustomer';
import type { Shop } from './types';

declare module '@/core/stores' {
  interface Stores {
    favoriteShopStore: FavoriteShopStore;
  }
}

const paris: Origin = { lat: 48.8588336, lng: 2.2769956, isGuess: true };

/** The operator's shops, each person's favourite among them, and the point from which distances are measured. */
export class FavoriteShopStore {
  static readonly persisted = [
    '_shopList',
    '_favoriteShop',
    '_referencePosition',
    '_refreshDate',
    '_isListFirstOpen',
    '_isMapFirstOpen',
  ];

  readonly shops: Fetched<Shop[]>;
  readonly position: Fetched<Origin>;
  /** By the person's id. They outlive a sign-out. */
  private _favoriteShop = new Map<string, Maybe<Shop>>();
  private _refreshDate = '';
  private _isListFirstOpen = true;
  private _isMapFirstOpen = true;

  constructor(
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
    private readonly httpClient: HttpClient,
  ) {
    this.shops = new Fetched(kaleon, 'fetchFavoriteShop');
    this.position = new Fetched(kaleon, 'fetchReferencePosition');
    makeAutoObservable<this, 'rootStore' | 'kaleon' | 'httpClient' | '_favoriteShop'>(
      this,
      { rootStore: false, kaleon: false, httpClient: false, _favoriteShop: observableShallow },
      { autoBind: true },
    );
  }

  get _shopList(): Shop[] | undefined {
    return this.shops.value;
  }

  set _shopList(shops: Maybe<Shop[]>) {
    this.shops.restore(Array.isArray(shops) ? shops : undefined);
  }

  get _referencePosition(): Origin {
    return this.position.value ?? paris;
  }

  set _referencePosition(position: Origin) {
    // The default is saved too, and says nothing of where the customer is.
    if (position.lat !== paris.lat || position.lng !== paris.lng) this.position.restore(position);
  }

  get shopList(): Shop[] | undefined {
    return this._shopList;
  }

  get referencePosition(): Origin {
    return this._referencePosition;
  }

  /** That of the person who is signed in; null when nobody is. */
  get favoriteShop(): Maybe<Shop> {
    const { idPerson } = this.rootStore.authStore;
    return idPerson ? this._favoriteShop.get(idPerson) : null;
  }

  set favoriteShop(shop: Maybe<Shop>) {
    const { idPerson } = this.rootStore.authStore;
    if (idPerson) this._favoriteShop.set(idPerson, shop);
  }

  /** The list is fetched again once this date has passed, or when it is empty. */
  get refreshDate(): string {
    return this._refreshDate;
  }

  set refreshDate(date: string) {
    this._refreshDate = date;
  }

  /** Whether the list of shops may still offer to use the phone's position. */
  get isListFirstOpen(): boolean {
    return this._isListFirstOpen;
  }

  set isListFirstOpen(isFirst: boolean) {
    this._isListFirstOpen = isFirst;
  }

  /** The same for the map. */
  get isMapFirstOpen(): boolean {
    return this._isMapFirstOpen;
  }

  set isMapFirstOpen(isFirst: boolean) {
    this._isMapFirstOpen = isFirst;
  }

  /** Fetches the list at most once a day, and takes the favourite from it. */
  async fetchShopListData(client: GraphClient): Promise<void> {
    if (this.shopList && !isDatePassed(this.refreshDate)) return;
    if (!this.shops.isLoading) this.shops.markStale();
    const isWhole = await this.shops.load(async () => (await import('./requests')).askShops(client));
    // A list that lost shops to an error doesn't say that the favourite has closed.
    if (!isWhole) return;
    const { favoriteShop } = this;
    if (favoriteShop) this.favoriteShop = this.shopList?.find(({ idPdv }) => idPdv === favoriteShop.idPdv);
    this.refreshDate = getFuturDate(1, 'd');
  }

  refetchShopListData(client: GraphClient): Promise<void> {
    this.refreshDate = '';
    return this.fetchShopListData(client);
  }

  async fetchReferencePosition(
    account: Stores['myAccountStore'],
    client: GraphClient,
    personId: string,
  ): Promise<void> {
    await this.position.reload(async () => {
      const { locateCustomer } = await import('./locateCustomer');
      return (await locateCustomer(this.httpClient, account, client, personId)) ?? this.referencePosition;
    });
  }

  /** A shop takes appointments when its page for them answers. */
  async fetchIsShopEligibleForAppointment(codePdv: Maybe<string>): Promise<boolean> {
    const refuse = (message: string) => {
      this.kaleon.traceError({ codePdv, message }, 'fetchIsShopEligibleForAppointment');
      return false;
    };
    if (!codePdv) return refuse('Shop has no codePdv');
    const { url } = getUrl({ key: 'shopAppointment', data: { codePdv: encodeURIComponent(codePdv) } });
    return this.httpClient.get(url, { headers: { Accept: 'text/html' } }).then(
      () => true,
      () => refuse('Cannot access shop appointment page'),
    );
  }

  /** The favourites are choices, and stay. */
  forgetKeptAnswers(): void {
    this.shops.reset();
    this.position.reset();
  }

  /** The position is the customer's own; the shops are everybody's. */
  reset(): void {
    this._isListFirstOpen = true;
    this._isMapFirstOpen = true;
    this.position.reset();
  }
}
