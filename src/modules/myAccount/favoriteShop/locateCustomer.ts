import type { GraphClient } from '@/core/gateway/GraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import { geocode } from '@/core/services/geocode';
import type { LatLng } from '@/core/services/geocode';
import { getGeolocPermission } from '@/core/services/getGeolocPermission';
import type { Stores } from '@/core/stores';
import { position } from '@/platform/position';

/** A point to measure distances from. */
export interface Origin extends LatLng {
  /** Nothing is known of where the customer is: it puts the shops in an order, and tells no distance. */
  isGuess?: boolean;
}

async function homeAddress(
  account: Stores['myAccountStore'],
  client: GraphClient,
  personId: string,
): Promise<string> {
  await account.fetchAddress(client, personId);
  if (!account.rawBillingAddresses) throw new Error('The billing address is not known');
  const address = account.billingAddresses.length > 0 && account.rawBillingAddresses[0]?.adresseFacturation;
  return address ? [address.numero, address.rue, address.ville, address.pays].join(' ') : '';
}

/** Where the phone is if that may be known, else where the bills go; undefined for an address that nobody knows. */
export async function locateCustomer(
  httpClient: HttpClient,
  ...customer: Parameters<typeof homeAddress>
): Promise<Origin | undefined> {
  if ((await getGeolocPermission()).includes('granted')) {
    const { latitude, longitude } = await position.current();
    return { lat: latitude, lng: longitude };
  }
  const address = await homeAddress(...customer);
  const [first] = await geocode(httpClient, address || 'Paris');
  return first && { ...first.position, isGuess: !address };
}
