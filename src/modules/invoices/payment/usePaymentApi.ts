import { Refusal } from '@/core/gateway/ask';
import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { InvoiceRoutes } from '../routeNames';
import { followPayment } from './followPayment';
import { requestForm } from './requestForm';
import { paymentKindOf } from './rules';
import type { Payment, PaymentForm } from './types';

export const noForm: PaymentForm = { isNoUrlError: true, uri: '' };

/** The way from a pay button to the card provider's word: one payment for each account. For an observer. */
export function usePaymentApi(payment: Payment) {
  const root = useStores();
  const isThere = useIsThere();
  const { payments, providerPage } = root.invoicesStore;
  const order = payments.at(payment.accountId ?? '');

  /** `open` shows the provider's form, unless the customer has left meanwhile. */
  async function pay(open: (form: PaymentForm) => void): Promise<void> {
    if (!isThere()) return;
    let isOpen = false;
    const following = followPayment(root, payment);
    const { outcome } = await order.send(
      async () => {
        const form = await requestForm(root, payment);
        if (!isThere()) throw new Refusal('The customer left before the form was there');
        isOpen = true;
        const word = providerPage.follow();
        open(form);
        return word;
      },
      {
        ...following,
        isThere: () => isThere() || providerPage.isOnView(),
        // Nobody needs to hear of a form that was never shown.
        news: (end) => (isOpen ? following.news?.(end) : undefined),
      },
    );
    if (outcome === 'refused' && !isOpen) open(noForm);
  }

  const goToPayment = () =>
    pay((form) => {
      const variablesSpecifiques = paymentKindOf(payment.tableInvoice);
      navigate(InvoiceRoutes.INVOICE_PAYMENT_WEBVIEW, { ...payment, form, variablesSpecifiques });
    });

  return { goToPayment, order, pay };
}
