import type { OrderEnd } from '@/core/gateway/judge';
import type { Following } from '@/core/gateway/Order';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { News } from '@/core/session/news';
import type { RootStore } from '@/core/stores';
import { formatAmount } from '@/core/utils/money';
import { reloadLines } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';
import { stores } from '@/packages/invoices';

import type { PAYMENT_STATUS } from '../constants';
import { loadInvoiceDetail } from '../detail/loadInvoiceDetail';
import { refreshInvoices } from '../loadInvoices';
import { InvoicesScreens } from '../routeNames';
import { areDebtsPartial, getDebts, undisputedOf } from '../unpaid/debts';
import { t } from '../wording.fr';
import type { Payment } from './types';

/** What a payment would be charged now: for an invoice, or for all that the account owes. NaN when that failed. */
export function owedFor({ invoicesStore }: RootStore, { accountId, tableInvoice }: Payment): number {
  if (tableInvoice) return invoicesStore.invoiceDetails.at(tableInvoice.id).value?.amount ?? 0;
  if (areDebtsPartial()) return NaN;
  const debt = getDebts()?.find(({ idAccount }) => idAccount === accountId);
  return debt ? undisputedOf(debt) : 0;
}

/** Where the customer finds out what became of their money. */
const hints = { accepted: 'where', refused: 'notCharged', unanswered: 'ifPaid' };

const newsOf = ({ outcome }: OrderEnd<PAYMENT_STATUS>, amount: number | undefined): News => ({
  title: t(`modules.invoices.payment.news.${outcome}`, { amount: formatAmount(amount) }),
  description: t(`modules.invoices.payment.news.${hints[outcome]}`),
  onPress: () => navigate(InvoicesScreens.INVOICES_SCREEN),
});

/** Only the operator's response makes an invoice paid, whatever the card provider says. */
export function followPayment(root: RootStore, payment: Payment): Following<PAYMENT_STATUS, number> {
  const { invoiceDetails } = root.invoicesStore;
  const { amount, tableInvoice } = payment;
  const owed = owedFor(root, payment);

  async function read() {
    // As long as a debt lasts, a notice tells of it, and the line can't change its plan.
    const notices = root.notificationsStore.refetchNotifications();
    void reloadLines(root, graphClientFor(root));
    await refreshInvoices(root);
    if (tableInvoice) await loadInvoiceDetail(root, tableInvoice.id);
    await notices;
  }

  return {
    about: owed,
    changes: [stores.invoicesStore, ...(tableInvoice ? [invoiceDetails.at(tableInvoice.id)] : [])],
    alsoShownBy: [root.notificationsStore.list],
    read,
    isBooked: () => owedFor(root, payment) < owed,
    news: (end) => newsOf(end, amount),
  };
}
