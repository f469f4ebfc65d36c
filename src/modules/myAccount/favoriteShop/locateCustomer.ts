import type { GraphClient } from '@/core/gateway/GraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import { geocode } from '@/core/services/geocode';
import type { LatLng } from '@/core/services/geocode';
import { getGeolocPermission } from '@/core/services/getGeolocPermission';
import { position } from '@/platform/position';

import type { MyAccountStore } from '../MyAccountStore';

async function homeAddress(account: MyAccountStore, client: GraphClient, personId: string): Promise<string> {
  await account.fetchAddress(client, personId);
  if (!account.rawBillingAddresses) throw new Error('The billing address is not known');
  const address = account.billingAddresses.length > 0 && account.rawBillingAddresses[0]?.adresseFacturation;
  return address ? [address.numero, address.rue, address.ville, address.pays].join(' ') : 'Paris';
}

/** Where the phone is if that may be known, else where the bills go; undefined for an address that nobody knows. */
export async function locateCustomer(
  httpClient: HttpClient,
  ...customer: Parameters<typeof homeAddress>
): Promise<LatLng | undefined> {
  if ((await getGeolocPermission()).includes('granted')) {
    const { latitude, longitude } = await position.current();
    return { lat: latitude, lng: longitude };
  }
  const [first] = await geocode(httpClient, await homeAddress(...customer));
  return first?.position;
}
