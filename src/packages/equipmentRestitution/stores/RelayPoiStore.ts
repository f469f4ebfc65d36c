import { makeAutoObservable } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import { tracerOf } from '@/packages/kit';

import { readLeniently } from '../answers';
import { getInvoiceAddress, getRelayPoi } from '../documents';
import { fallbackPosition } from '../platform';
import type { Geocode, Position } from '../platform';
import { formatAddress, partsOf } from '../rules';
import type { RelayPoint } from '../types';
import type { ClientStore } from './ClientStore';

const getCoordinatesFromAddress = async (address: string, geocode: Geocode): Promise<Position> =>
  address ? geocode(address) : fallbackPosition;

/** The relay points around the customer's address, or around one that the customer types. */
export class RelayPoiStore {
  readonly relayList = new Fetched<RelayPoint[]>(tracerOf(), 'getRelayPoi');
  private typedAddress = '';
  private readonly ownAddress = new Fetched<string>(tracerOf(), 'getInvoiceAddress');
  private readonly position = new Fetched<Position>(tracerOf(), 'geocode');

  constructor(
    private readonly personId: string,
    private readonly clientStore: ClientStore,
  ) {
    makeAutoObservable<this, 'clientStore'>(this, { clientStore: false }, { autoBind: true });
  }

  get address(): string {
    return this.typedAddress || (this.ownAddress.value ?? '');
  }

  get centre(): Position {
    return this.position.value ?? fallbackPosition;
  }

  /** The points on view are not around the address. */
  get isUnlocated(): boolean {
    return !!this.position.value?.isFallback;
  }

  /** At each opening of the panel, and for a retry. */
  fetch(geocode: Geocode): Promise<boolean> {
    return this.relayList.reload(async () => {
      if (!this.typedAddress) await this.fetchOwnAddress();
      await this.position.reload(() => getCoordinatesFromAddress(this.address, geocode));
      const { lat, lng } = this.centre;
      const answer = await getRelayPoi({ latitude: String(lat), longitude: String(lng) });
      return readLeniently(answer, (data) => data.rechercherPointsRelais?.items ?? []);
    });
  }

  /** The points around the previous address go at once. */
  fetchRelay(fullAddress: string, geocode: Geocode): Promise<boolean> {
    this.typedAddress = fullAddress;
    this.relayList.reset();
    return this.fetch(geocode);
  }

  /** That of the contract whose equipment is returned; without one, that of the person's first billing account. */
  private async fetchOwnAddress(): Promise<void> {
    const hasAnswered = await this.ownAddress.reload(async () => {
      await this.clientStore.load();
      const address = formatAddress(this.clientStore.address);
      if (address) return address;
      const answer = await getInvoiceAddress({ personId: this.personId });
      const accounts = readLeniently(answer, (data) => data.consulterComptesFacturationPersonne?.items ?? []);
      return formatAddress(partsOf(accounts[0]?.adresseFacturation));
    });
    if (!hasAnswered) throw this.ownAddress.error;
  }
}
