import type { OrderEnd } from '@/core/gateway/judge';
import type { Following } from '@/core/gateway/Order';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { News } from '@/core/session/news';
import type { RootStore } from '@/core/stores';
import { addEuros, formatAmount } from '@/core/utils/money';
import { reloadLines } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';
import { stores } from '@/packages/invoices';

import type { PAYMENT_STATUS } from '../constants';
import { loadInvoiceDetail } from '../detail/loadInvoiceDetail';
import { refreshInvoices } from '../loadInvoices';
import { InvoicesScreens } from '../routeNames';
import { t } from '../wording.fr';
import { sumIdsOf } from './rules';
import type { PaidSums, Payment } from './types';

/** What is left of these sums, by the list as it was read last. */
export const owedOf = (ids: string[]): number =>
  addEuros(
    stores.invoicesStore.payments.flatMap(({ id, montantOuvert }) =>
      id && ids.includes(id) ? (montantOuvert ?? 0) : [],
    ),
  );

const newsOf = ({ outcome }: OrderEnd<PAYMENT_STATUS>, amount: number | undefined): News => ({
  title: t(`modules.invoices.payment.news.${outcome}`, { amount: formatAmount(amount) }),
  description: t(`modules.invoices.payment.news.${outcome === 'refused' ? 'notCharged' : 'where'}`),
  onPress: () => navigate(InvoicesScreens.INVOICES_SCREEN),
});

/** Only the operator's response makes an invoice paid, whatever the card provider says. */
export function followPayment(
  root: RootStore,
  { amount, tableInvoice, ...payment }: Payment,
): Following<PAYMENT_STATUS, PaidSums> {
  const { invoiceDetails } = root.invoicesStore;
  const ids = sumIdsOf(payment);
  const owed = owedOf(ids);

  async function read() {
    // As long as a debt lasts, a notice tells of it, and the line can't change its plan.
    void root.notificationsStore.refetchNotifications();
    void reloadLines(root, graphClientFor(root, root.authStore.authToken));
    await refreshInvoices(root);
    if (tableInvoice) await loadInvoiceDetail(root, tableInvoice.id);
  }

  return {
    about: { ids, owed },
    changes: [stores.invoicesStore, ...(tableInvoice ? [invoiceDetails.at(tableInvoice.id)] : [])],
    read,
    isBooked: () => owed === 0 || owedOf(ids) < owed,
    news: (end) => newsOf(end, amount),
  };
}
