import type { SendingEnd } from '@/core/gateway/judge';
import type { Followed } from '@/core/gateway/Sending';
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
import { t } from '../wording.fr';
import { isPaid } from './owed';
import type { Charge } from './Payments';

/** Where the customer finds out what became of their money. */
const hints = { accepted: 'where', refused: 'notCharged', unanswered: 'ifPaid' };

export const newsOf = ({ outcome }: SendingEnd<PAYMENT_STATUS>, amount: number | undefined): News => ({
  title: t(`modules.invoices.payment.news.${outcome}`, { amount: formatAmount(amount) }),
  description: t(`modules.invoices.payment.news.${hints[outcome]}`),
  onPress: () => navigate(InvoicesScreens.INVOICES_SCREEN),
});

/** Only the operator's response makes an invoice paid, whatever the card provider says. */
export function followPayment(root: RootStore, charge: Charge): Followed<Charge> {
  const { invoiceDetailList } = root.invoicesStore;
  const { invoiceId } = charge;

  async function updateInvoice() {
    // As long as a debt lasts, a notice tells of it, and the line can't change its plan.
    const notices = root.notificationsStore.refetchNotifications();
    void reloadLines(root, graphClientFor(root));
    await refreshInvoices(root);
    if (invoiceId) await loadInvoiceDetail(root, invoiceId);
    await notices;
  }

  return {
    about: charge,
    changes: [stores.invoicesStore, ...(invoiceId ? [invoiceDetailList.at(invoiceId)] : [])],
    alsoShownBy: [root.notificationsStore.list],
    read: updateInvoice,
    isBooked: () => isPaid(root, charge),
  };
}

/** After a start, those that an earlier run has sent. */
export const followSentPayments = (root: RootStore): void =>
  root.invoicesStore.cardPayments.resume((charge) => followPayment(root, charge));
