import { makeAutoObservable } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import { tracerOf } from '@/packages/kit';

import { readLeniently } from '../answers';
import { getInvoiceAddress, getRelayPoi } from '../documents';
import { fallbackPosition } from '../platform';
import type { Geocode, Position } from '../platform';
import { formatAddress, partsOf } from '../rules';
import type { BillingAddress, RelayPoint } from '../types';

const getCoordinatesFromAddress = async (address: string, geocode: Geocode): Promise<Position> =>
  address ? geocode(address) : fallbackPosition;

/** The relay points around the billing address, or around one that the customer types. */
export class RelayPoiStore {
  readonly relayList = new Fetched<RelayPoint[]>(tracerOf(), 'getRelayPoi');
  private typedAddress = '';
  private readonly billingAddress = new Fetched<BillingAddress>(tracerOf(), 'getInvoiceAddress');
  private readonly position = new Fetched<Position>(tracerOf(), 'geocode');

  constructor(private readonly personId: string) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get address(): string {
    return this.typedAddress || formatAddress(partsOf(this.billingAddress.value));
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
      if (!this.typedAddress) await this.fetchBillingAddress();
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

  private async fetchBillingAddress(): Promise<void> {
    const hasAnswered = await this.billingAddress.reload(async () => {
      const answer = await getInvoiceAddress({ personId: this.personId });
      return readLeniently(
        answer,
        (data) => data.consulterComptesFacturationPersonne?.items?.[0]?.adresseFacturation ?? {},
      );
    });
    if (!hasAnswered) throw this.billingAddress.error;
  }
}
