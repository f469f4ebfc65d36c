import { confirmationOf, Refusal } from '@/core/gateway/ask';
import { orderPayments } from '@/core/gateway/SentRecords';
import { openForm } from '@/core/webview/openForm';
import { buildParams, fieldsOf, postedForm } from '@/core/webview/postedForm';
import type { FormField } from '@/core/webview/postedForm';
import { useIsThere, useIsWebArea, useResolverNavigate } from '@/packages/kit';
import { hostPage } from '@/platform/hostPage';
import { storage } from '@/platform/storage';

import { withoutErrors } from '../documents/gateway';
import { createTicket } from '../documents/payment';
import { apiExternalPaths } from '../externalUrls';
import type { OrderDetails } from '../models/OrderDetails';
import { usePlatform } from '../platform';
import { ProviderRefusal, readProviderReturn } from '../rules/providerReturn';
import { useStore } from '../stores';
import { useFollowing } from './useFollowing';

/** In the web customer area it tells the confirmation that the payment began here, and not in the shop. */
export const paymentCallback = {
  key: 'k715/payment-callback',
  value: JSON.stringify({ context: 'suivi-commande-V3' }),
};

/** A link closes the page before it leads away, in milliseconds: then it is known whether the customer stays. */
const leavingTime = 500;

interface PaymentParams {
  uri: string;
  formInput: FormField[];
}

/** The provider's form for an order that is to be paid. One of 0 € needs no more than its ticket. */
async function getPaymentParams({ id: orderId, shouldBePayed }: OrderDetails, paymentMode: string) {
  const answer = await createTicket({ orderId, integrationMode: 'PAGE', paymentMode }).catch((error) => {
    // Without the form nobody can have paid.
    throw shouldBePayed ? new Refusal(String(error)) : error;
  });
  const ticket = shouldBePayed
    ? withoutErrors(answer)
    : confirmationOf(answer, (data) => (data.creerTicketCaisse?.retourPSP?.formUrl ? data : null));
  const { formUrl: uri, formInput } = ticket.creerTicketCaisse?.retourPSP ?? {};
  if (!uri) throw new Refusal('The ticket has no form');
  return uri.endsWith(apiExternalPaths.merci) ? undefined : { uri, formInput: formInput ?? [] };
}

/** From the press on "pay" to the provider's word: once for each order, whichever screens are open. */
export function usePaymentApi(order: OrderDetails) {
  const { openUrl } = usePlatform();
  const navigate = useResolverNavigate();
  const isWebArea = useIsWebArea();
  const isThere = useIsThere();
  const follow = useFollowing(order);
  const ordersStore = useStore('ordersStore');
  const { id: orderId, payment } = order;
  const { sending } = payment;

  /** Resolves once the provider accepts. Whoever closes the page after its form was sent may have paid all the same. */
  function openProviderPage({ uri, formInput }: PaymentParams): Promise<void> {
    const form = openForm(orderPayments, { orderId });
    return new Promise((resolve, reject) => {
      let isOver = false;
      openUrl(uri, {
        ...postedForm(uri, formInput),
        title: 'Paiement commande',
        isAuthentSupport: false,
        onFormSent: form.send,
        onChangeUrl(url, close) {
          const result = readProviderReturn(url, orderId);
          if (!result) return;
          isOver = true;
          if (result.isPaid) {
            form.accept();
            resolve();
          } else {
            form.refuse();
            reject(new ProviderRefusal(result));
          }
          close();
        },
        onClose() {
          // Whoever steps back from the form has done nothing.
          if (!isOver && !form.isSent()) sending.reset();
          const end = new Error('The page was closed before the provider said anything');
          setTimeout(() => reject(end), leavingTime);
        },
      });
    });
  }

  async function leaveForProvider({ uri, formInput }: PaymentParams): Promise<never> {
    await storage.setItem(paymentCallback.key, paymentCallback.value);
    await hostPage.postForm(uri, fieldsOf(buildParams(formInput)));
    throw new Error('The provider has taken the place of this page');
  }

  /** Without a form there is nothing to pay, and the confirmation follows at once. */
  async function goToPaymentOrThanksPage(params: PaymentParams | undefined): Promise<void> {
    if (!params) return;
    if (!isThere()) throw new Refusal('The customer left before the form was there');
    await (isWebArea ? leaveForProvider(params) : openProviderPage(params));
  }

  async function pay(paymentMode = 'CB'): Promise<void> {
    const request = async () => goToPaymentOrThanksPage(await getPaymentParams(order, paymentMode));
    const result = await sending.send(request, { ...payment.follow(), ...follow('payment') });
    if (result.outcome === 'accepted')
      navigate({ name: 'PaymentConfirmation', params: { orderId }, replace: true });
    if (result.outcome === 'refused' && result.error instanceof ProviderRefusal) {
      const { status, code } = result.error;
      navigate({ name: 'PaymentStatus', params: { orderId, status, code }, replace: true });
    }
  }

  /** What is known of the order may be too old for a payment. */
  function checkAgain(): void {
    order.detail.markStale();
    void ordersStore.refreshOrder(order);
  }

  return { checkAgain, pay, sending };
}
