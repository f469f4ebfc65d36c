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

const payableOf = ({ accountId, paymentElements, tableInvoice }: Payment) => ({
  accountId: accountId ?? '',
  invoiceId: tableInvoice?.id,
  sums: (paymentElements ?? []).flatMap(({ id }) => id || []),
});

/**
 * The way of a card payment begins here, and how the payments of the same sums stand. For an observer.
 *
 * 1. The button is in `ActionButtonsSection.tsx` for an invoice, and in `UnpaidInvoicesScreen.tsx` for all that an account
 *    owes. It asks first when an earlier payment may stand.
 * 2. `pay` begins a `Sending` for these sums (`Payments.ts`). `requestForm.ts` orders the payment at the operator, and
 *    gets the card provider's form.
 * 3. `PaymentScreen.tsx` shows the form. `ProviderPage.ts` waits for the provider's word, and `openForm.ts` keeps that the
 *    form was sent, for the next start.
 * 4. `followPayment.ts` reads until `owed.ts` finds nothing left of the sums: only that makes them paid.
 * 5. Whoever is there sees `PaymentModal.tsx`; whoever has left is told by the news. `PaymentNotice.tsx` and
 *    `useShownStatus.ts` speak of it for as long as it doesn't show.
 */
export function usePaymentApi(payment: Payment) {
  const root = useStores();
  const isThere = useIsThere();
  const { cardPayments } = root.invoicesStore;
  const payable = payableOf(payment);

  /** `open` shows the provider's form, unless the customer has left meanwhile. */
  async function pay(open: (form: PaymentForm) => void): Promise<void> {
    const sending = isThere() ? cardPayments.begin(payable.sums) : undefined;
    if (!sending) return;
    let page: ProviderPage | undefined;
    const about = { ...payable, owed: payment.amount ?? 0 };
    const { outcome } = await sending.send(
      async () => {
        const form = await requestForm(root, payment);
        if (!isThere()) throw new Refusal('The customer left before the form was there');
        // Only one is on view: another payment's is left by this.
        cardPayments.providerPage?.end();
        const personId = root.authStore.idPerson;
        page = new ProviderPage(openForm(cardPayments.forms, { ...about, personId }));
        cardPayments.providerPage = page;
        open(form);
        // Whoever steps back from it has done nothing, and nothing is said of it.
        return page.follow(() => sending.reset());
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

  return { goToPayment, payable, pay, state: cardPayments.stateOf(payable.sums) };
}
