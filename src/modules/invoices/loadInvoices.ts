import { getEnvConfig } from '@/core/config/environments';
import { applicationLinks } from '@/core/gateway/applicationLinks';
import type { LoadRequest } from '@/core/gateway/Loader';
import { errorText } from '@/core/logger/traceTexts';
import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import { clientConfig, invoiceContract, setup, stores } from '@/packages/invoices';
import type { ClientError } from '@/packages/invoices';

import { endBookedPayments } from './payment/owed';

const name = 'getUserInvoices';

const traceWith =
  ({ kaleon }: RootStore) =>
  ({ networkError, graphQLErrors }: ClientError) => {
    if (networkError) kaleon.traceError(networkError, name);
    else kaleon.traceInfo('ErrorHandler', name, { details: errorText(graphQLErrors ?? []) });
  };

/** The contracts that came with the sign-in, when they are just what the package takes. */
function contractsOf({ globalDataStore }: RootStore) {
  const { contratsSignes, contratsUtilises } = globalDataStore.globalData?.consulterPersonne ?? {};
  const contracts: unknown = contratsSignes?.items ?? contratsUtilises?.items;
  return invoiceContract(contracts) ? contracts : undefined;
}

/** Loads the person's invoices, and tells the home screen of the last ones. */
export async function loadInvoices(
  { idPerson, stores: root }: Pick<LoadRequest, 'idPerson' | 'stores'>,
  isLasting: IsLasting,
): Promise<boolean> {
  const accessToken = root.authStore.authToken;
  await setup({
    accessToken,
    config: { graphqlHost: getEnvConfig('api_graphql_base'), host: getEnvConfig('api_base') },
    contracts: contractsOf(root),
    displayInvoicesPerPage: 20,
    errorHandler: traceWith(root),
    links: applicationLinks(root, accessToken, clientConfig.headers),
    personId: idPerson,
  });
  await root.invoicesStore.fetch(idPerson);
  if (!isLasting()) return false;
  endBookedPayments(root);

  const { data, displayInvoices, hasFailed, lostFields } = stores.invoicesStore;
  // After a failure, the home screen keeps what it knows; what filters leave are not the last invoices.
  const isKnown = data && !hasFailed && !lostFields.includes('factures');
  if (isKnown && stores.filtersStore.actives.length === 0) root.homeStore.setLastInvoices(displayInvoices);
  return data != null;
}

/** For a retry, or after a payment. It sets the package up too, which a failed sign-in load never did. Never rejects. */
export async function refreshInvoices(root: RootStore): Promise<void> {
  const isLasting = root.signOuts.watch();
  stores.invoicesStore.expectFetch();
  try {
    await loadInvoices({ idPerson: root.authStore.idPerson, stores: root }, isLasting);
  } catch (error) {
    root.kaleon.traceError(error, name);
    if (isLasting()) stores.invoicesStore.giveUp(error as Error);
  }
}
