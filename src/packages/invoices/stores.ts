import { AuthStore } from './AuthStore';
import { config } from './config';
import { ConfigStore } from './ConfigStore';
import { FiltersStore } from './FiltersStore';
import { InvoicesStore } from './InvoicesStore';
import { fetchInvoices } from './requests';

/** The package's stores, one of each for the life of the process. */
export const stores = {
  authStore: new AuthStore(),
  configStore: new ConfigStore(config),
  filtersStore: new FiltersStore(),
  invoicesStore: new InvoicesStore(fetchInvoices, config.migrationDate),
};
