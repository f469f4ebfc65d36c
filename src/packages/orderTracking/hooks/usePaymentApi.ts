import { useEffect, useRef, useState } from 'react';

import { Order as Operation } from '@/core/gateway/Order';
import { postedForm } from '@/core/webview/postedForm';
import type { FormField } from '@/core/webview/postedForm';
import { tracerOf, useIsWebArea, useKaleon, useResolverNavigate } from '@/packages/kit';
import { hostPage } from '@/platform/hostPage';
import { storage } from '@/platform/storage';

import { withoutErrors } from '../documents/gateway';
import { createTicket } from '../documents/payment';
import type { TicketRequest } from '../documents/payment';
import { apiExternalPaths } from '../externalUrls';
import type { OrderDetails } from '../models/OrderDetails';
import { usePlatform } from '../platform';
import { readProviderReturn } from '../rules/providerReturn';
import { useStore } from '../stores';

/** In the web customer area it tells the confirmation that the payment began here, and not in the shop. */
export const paymentCallback = {
  key: 'k715/payment-callback',
  value: JSON.stringify({ context: 'suivi-commande-V3' }),
};

interface PaymentParams {
  uri: string;
  /** Absent when there is nothing to pay. */
  formInput?: FormField[];
}

async function getPaymentParams(request: TicketRequest): Promise<PaymentParams> {
  const { formUrl, formInput } =
    withoutErrors(await createTicket(request)).creerTicketCaisse?.retourPSP ?? {};
  if (!formUrl) throw new Error('The ticket has no form');
  return formUrl.endsWith(apiExternalPaths.merci)
    ? { uri: formUrl }
    : { uri: formUrl, formInput: formInput ?? [] };
}

/** From the press on "pay" to the provider's word. For observers. */
export function usePaymentApi(order: OrderDetails) {
  const { logger } = useKaleon();
  const { openUrl } = usePlatform();
  const navigate = useResolverNavigate();
  const isWebArea = useIsWebArea();
  const ordersStore = useStore('ordersStore');
  const [ticket] = useState(() => new Operation<PaymentParams>(tracerOf(logger), 'createTicket'));
  const [providerPage, setProviderPage] = useState<'open' | 'left'>();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      ticket.reset();
    };
  }, [ticket]);
  const { id: orderId, payment } = order;

  const leaveFor = (name: string, params?: object) =>
    isOpen.current && navigate({ name, params: { orderId, ...params }, replace: true });

  function watch(url: string, close: () => void): void {
    const result = readProviderReturn(url, orderId);
    if (!result) return;
    if (result.isPaid) payment.markPaid();
    close();
    if (result.isPaid) leaveFor('PaymentConfirmation');
    else leaveFor('PaymentStatus', { status: result.status, code: result.code });
  }

  /** Whoever closes the page by hand may have paid all the same: until the order says so, none pays again. */
  async function onClose(): Promise<void> {
    await ordersStore.refreshOrder(order);
    setProviderPage('left');
  }

  function goToPaymentOrThanksPage({ uri, formInput }: PaymentParams): void {
    if (!formInput) {
      payment.markPaid();
      void ordersStore.refreshOrder(order);
      leaveFor('PaymentConfirmation');
    } else if (!isWebArea) {
      setProviderPage('open');
      openUrl(uri, {
        ...postedForm(uri, formInput),
        title: 'Paiement commande',
        isAuthentSupport: false,
        onChangeUrl: watch,
        onClose: () => void onClose(),
      });
    }
  }

  async function pay(paymentMode = 'CB'): Promise<void> {
    if (providerPage === 'open') return;
    if (!payment.shouldBePayed && !payment.noPaymentNeeded) return void leaveFor('PaymentConfirmation');
    const result = await ticket.send(async () => {
      const params = await getPaymentParams({ orderId, integrationMode: 'PAGE', paymentMode });
      if (isWebArea && params.formInput) {
        await storage.setItem(paymentCallback.key, paymentCallback.value);
        await hostPage.postForm(
          params.uri,
          params.formInput.map(({ nom, valeur }) => [nom ?? '', valeur ?? '']),
        );
      }
      return params;
    });
    if (result.outcome === 'accepted') goToPaymentOrThanksPage(result.value);
  }

  return {
    pay,
    isBusy: ticket.isBusy || providerPage === 'open',
    hasFailed: ticket.hasFailed,
    /** The provider's page was closed before it told of an outcome. */
    isUnsettled: providerPage === 'left' && !ticket.hasFailed,
  };
}
