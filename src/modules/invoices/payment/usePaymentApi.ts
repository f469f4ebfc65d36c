import { Refusal } from '@/core/gateway/ask';
import { useStores } from '@/core/stores';
import { openForm } from '@/core/webview/openForm';
import { navigate } from '@/navigation/navigate';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { InvoiceRoutes } from '../routeNames';
import { followPayment, newsOf } from './followPayment';
import { ProviderPage } from './ProviderPage';
import { requestForm } from './requestForm';
import { paymentKindOf } from './rules';
import type { Payment, PaymentForm } from './types';

export const noForm: PaymentForm = { isNoUrlError: true, uri: '' };

const paidBy = ({ accountId, paymentElements, tableInvoice }: Payment) => ({
  accountId: accountId ?? '',
  invoiceId: tableInvoice?.id,
  sums: (paymentElements ?? []).flatMap(({ id }) => id || []),
});

/** The way from a pay button to the card provider's word, and how the payments of the same sums stand. For an observer. */
export function usePaymentApi(payment: Payment) {
  const root = useStores();
  const isThere = useIsThere();
  const { payments } = root.invoicesStore;
  const paid = paidBy(payment);

  /** `open` shows the provider's form, unless the customer has left meanwhile. */
  async function pay(open: (form: PaymentForm) => void): Promise<void> {
    const order = isThere() ? payments.begin(paid.sums) : undefined;
    if (!order) return;
    let page: ProviderPage | undefined;
    const about = { ...paid, owed: payment.amount ?? 0 };
    const { outcome } = await order.send(
      async () => {
        const form = await requestForm(root, payment);
        if (!isThere()) throw new Refusal('The customer left before the form was there');
        // Only one is on view: another payment's is left by this.
        payments.providerPage?.end();
        const personId = root.authStore.idPerson;
        page = new ProviderPage(openForm(payments.forms, { ...about, personId }));
        payments.providerPage = page;
        open(form);
        // Whoever steps back from it has done nothing, and nothing is said of it.
        return page.follow(() => order.reset());
      },
      {
        ...followPayment(root, about),
        isThere: () => isThere() || !!page?.isOnView(),
        // Nobody needs to hear of a form that was never shown.
        news: (end) => (page ? newsOf(end, payment.amount) : undefined),
      },
    );
    if (outcome === 'refused' && !page) open(noForm);
  }

  const goToPayment = () =>
    pay((form) => {
      const variablesSpecifiques = paymentKindOf(payment.tableInvoice);
      navigate(InvoiceRoutes.INVOICE_PAYMENT_WEBVIEW, { ...payment, form, variablesSpecifiques });
    });

  return { goToPayment, paid, pay, state: payments.stateOf(paid.sums) };
}
