import { Refusal } from '@/core/gateway/ask';
import { parseWebAddress } from '@/core/webview/operatorPages';

interface Refused {
  status: string;
  code: string;
}

type ProviderReturn = { isPaid: true } | ({ isPaid: false } & Refused);

/** The provider's own no, or that of the customer on its page. */
export class ProviderRefusal extends Refusal {
  readonly status: string;
  readonly code: string;

  constructor({ status, code }: Refused) {
    super(`The provider said ${status}`);
    this.status = status;
    this.code = code;
  }
}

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
