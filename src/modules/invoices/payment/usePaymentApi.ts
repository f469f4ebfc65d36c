import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { getEnvConfig } from '@/core/config/environments';
import { Order } from '@/core/gateway/Order';
import type { HttpClient } from '@/core/http/httpClient';
import { useHttpClient } from '@/core/http/HttpClientProvider';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import type { Answered } from '@/core/types/Answered';
import { isWebPage } from '@/core/webview/isWebPage';
import { postedForm } from '@/core/webview/postedForm';
import type { FormField } from '@/core/webview/postedForm';
import { navigate } from '@/navigation/navigate';

import { InvoiceRoutes } from '../routeNames';
import { paymentKindOf } from './rules';
import type { Payment, PaymentForm } from './types';

type OrderResponse = Answered<{
  _actions: Answered<{
    payerCommande: Answered<{ action: string; input: Answered<{ idCommande: string }> }>;
  }>;
}>;
type FormResponse = Answered<{ form_url: string; form_input: FormField[] }>;

const traceName = 'Payment Api Call';

export const noForm: PaymentForm = { isNoUrlError: true, uri: '' };

/** Orders the payment, then asks for the order's form. Neither request is ever repeated. */
async function requestForm(root: RootStore, http: HttpClient, payment: Payment): Promise<PaymentForm> {
  const { authStore, kaleon, signOuts } = root;
  const { accountId, paymentAction, paymentElements } = payment;
  const isLasting = signOuts.watch();

  async function post<Data>(action: string, path: string, body: object): Promise<Data | undefined> {
    try {
      const headers = { Authorization: `Bearer ${authStore.authToken}`, 'Content-Type': 'application/json' };
      return (await http.post<Data>(getEnvConfig('api_base') + path, body, { headers })).data;
    } catch (error) {
      kaleon.traceError(error, traceName, { action });
      return undefined;
    }
  }

  if (!paymentAction?.action || !paymentElements?.length) return noForm;
  const order = await post<OrderResponse>('getPaymentAction', paymentAction.action, {
    noCompte: accountId,
    noPersonne: authStore.idPerson,
    objetsPaiement: paymentElements,
  });
  const { action, input } = order?._actions?.payerCommande ?? {};
  if (!action || !input?.idCommande || !isLasting()) return noForm;

  const form = await post<FormResponse>('getBody', action, {
    idCommande: input.idCommande,
    modeIntegrationPSP: 'IFRAME',
  });
  return form?.form_url && isWebPage(form.form_url) ? postedForm(form.form_url, form.form_input) : noForm;
}

/** The way from a pay button to the provider's form, one run at a time. For an observer. */
export function usePaymentApi(payment: Payment) {
  const root = useStores();
  const http = useHttpClient();
  const navigation = useNavigation();
  const [order] = useState(() => new Order<PaymentForm>(root.kaleon, traceName));

  /** Null for a second press, and for a customer who has left the screen meanwhile. */
  async function getPaymentParams(): Promise<PaymentForm | null> {
    if (!navigation.isFocused()) return null;
    const isLasting = root.signOuts.watch();
    const result = await order.send(() => requestForm(root, http, payment));
    if (result.outcome === 'ignored' || !isLasting() || !navigation.isFocused()) return null;
    return result.outcome === 'accepted' ? result.value : noForm;
  }

  async function goToPayment(): Promise<void> {
    const form = await getPaymentParams();
    if (!form) return;
    const variablesSpecifiques = paymentKindOf(payment.tableInvoice);
    navigate(InvoiceRoutes.INVOICE_PAYMENT_WEBVIEW, { ...payment, form, variablesSpecifiques });
  }

  return { getPaymentParams, goToPayment, isBusy: order.isBusy };
}
