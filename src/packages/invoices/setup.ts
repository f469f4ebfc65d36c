import { client } from './client';
import type { ClientSettings } from './client';
import type { Hosts } from './ConfigStore';
import { setAccessToken, setHost } from './requests';
import { stores } from './stores';
import type { BilledContract } from './types';

interface SetupOptions extends Pick<ClientSettings, 'errorHandler' | 'links'> {
  accessToken: string;
  personId: string;
  /** The person's contracts; without any, they are asked for together with the invoices. */
  contracts?: BilledContract[] | undefined;
  config?: Hosts | undefined;
  displayInvoicesPerPage?: number | undefined;
}

/** Forgets the person with everything that was known of them, and asks nothing more in their name. */
export function forget(): void {
  client.close();
  setAccessToken('');
  stores.authStore.setId('');
  stores.invoicesStore.forget();
  stores.filtersStore.deleteFilters();
  stores.duplicatesStore.forget();
  stores.moratoriesStore.forget();
}

/** Makes the package ready for a person. Everything is in place when the call returns, awaited or not. */
export async function setup(options: SetupOptions): Promise<void> {
  const { accessToken, config, contracts = [], displayInvoicesPerPage, personId } = options;
  const { authStore, configStore, invoicesStore } = stores;
  if (authStore.id && authStore.id !== personId) forget();
  if (contracts.length) invoicesStore.contracts = contracts;
  if (!accessToken) throw new Error('Need access token for setup');
  if (!personId) throw new Error('Need person id for setup');

  authStore.setId(personId);
  if (config) configStore.setExternalConfig(config);
  if (displayInvoicesPerPage !== undefined) invoicesStore.displayInvoicesPerPage = displayInvoicesPerPage;
  setHost(configStore.host);
  setAccessToken(accessToken);
  client.setup({
    host: configStore.graphqlHost,
    accessToken,
    errorHandler: options.errorHandler,
    links: options.links,
  });
}
