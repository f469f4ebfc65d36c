import { getEnvConfig } from '@/core/config/environments';
import { Refusal } from '@/core/gateway/ask';
import { askApi } from '@/core/gateway/askApi';
import type { RootStore } from '@/core/stores';
import type { Answered, Maybe } from '@/core/types/Answered';
import { isWebPage } from '@/core/webview/isWebPage';
import { postedForm } from '@/core/webview/postedForm';
import type { FormField } from '@/core/webview/postedForm';

import type { Payment, PaymentForm } from './types';

type OrderResponse = Answered<{
  _actions: Answered<{
    payerCommande: Answered<{ action: string; input: Answered<{ idCommande: string }> }>;
  }>;
}>;
type FormResponse = Answered<{ form_url: string; form_input: FormField[] }>;

/**
 * Orders the payment, then asks for the order's form. Neither request is ever repeated. Rejects without a form:
 * nothing can have been paid then.
 */
export async function requestForm(root: RootStore, payment: Payment): Promise<PaymentForm> {
  const { authStore, kaleon, signOuts } = root;
  const { accountId, paymentAction, paymentElements } = payment;
  const isLasting = signOuts.watch();

  async function post<Data>(action: string, path: string, body: object): Promise<Data> {
    try {
      return await askApi<Data>(root, getEnvConfig('api_base'), { path, body, isLasting });
    } catch (error) {
      kaleon.traceError(error, 'Payment Api Call', { action });
      throw new Refusal(`${action} failed`);
    }
  }

  if (!paymentAction?.action || !paymentElements?.length) throw new Refusal('There is nothing to pay');
  const order = await post<Maybe<OrderResponse>>('getPaymentAction', paymentAction.action, {
    noCompte: accountId,
    noPersonne: authStore.idPerson,
    objetsPaiement: paymentElements,
  });
  const { action, input } = order?._actions?.payerCommande ?? {};
  if (!action || !input?.idCommande) throw new Refusal('The payment has no order');

  const form = await post<Maybe<FormResponse>>('getBody', action, {
    idCommande: input.idCommande,
    modeIntegrationPSP: 'IFRAME',
  });
  if (!form?.form_url || !isWebPage(form.form_url)) throw new Refusal('The order has no form');
  return postedForm(form.form_url, form.form_input);
}
