import { parseWebAddress } from '@/core/webview/operatorPages';

export type ProviderReturn = { isPaid: true } | { isPaid: false; status: string; code: string };

/** What the payment provider says of an order, if this address is where it leads back to. */
export function readProviderReturn(address: string, orderId: string): ProviderReturn | undefined {
  const url = parseWebAddress(address);
  if (!url) return undefined;
  if (/\/suivicommande\/(\d+)\/merci\/?$/.exec(url.pathname)?.[1] === orderId) return { isPaid: true };

  const { searchParams: query } = url;
  const status = query.get('paiement');
  if (!status || (query.get('idCommande') ?? orderId) !== orderId) return undefined;
  return status === 'OK'
    ? { isPaid: true }
    : { isPaid: false, status, code: query.get('codeRetourPaiement') || '0' };
}
