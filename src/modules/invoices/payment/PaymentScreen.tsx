import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';

import { ErrorView } from '@/components/errors/ErrorView';
import { Screen } from '@/components/screen/Screen';
import { TagCoType } from '@/core/tags/enums';
import { navigate } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { WebPage } from '@/platform/webView';
import { useTags } from '@/screenHelpers/tags/useTags';

import { backTestID, PAYMENT_STATUS } from '../constants';
import { InvoiceRoutes, InvoicesScreens, InvoiceTabs } from '../routeNames';
import { t } from '../wording.fr';
import { cancellation, noFormError, pageError, refusal } from './errors';
import { outcomeOf, paymentPage, sumIdsOf } from './rules';
import type { PaymentRoute } from './types';
import { noForm, usePaymentApi } from './usePaymentApi';
import { useRefreshAfter } from './useRefreshAfter';

/** Returns to the screen that confirms the payment. */
function confirm(route: Partial<PaymentRoute>) {
  const { isDetailOrigin, tableInvoice: invoice, variablesSpecifiques = '' } = route;
  const params = { isPaymentSuccess: true, settledIds: sumIdsOf(route), variablesSpecifiques };
  if (isDetailOrigin && invoice)
    navigate(InvoiceRoutes.MY_INVOICE, { invoice, screen: InvoiceTabs.DETAIL, params });
  else navigate(InvoicesScreens.INVOICES_SCREEN, params);
}

/** Posts the provider's form, and reads the outcome from the addresses that its pages lead to. */
export const PaymentScreen = observer(function PaymentScreen() {
  const route = useRouteParams<'InvoicePaymentWebview'>() ?? {};
  const isOneInvoice = !!route.tableInvoice;
  const { getPaymentParams, isBusy } = usePaymentApi(route);
  const { sendTags } = useTags();
  const [form, setForm] = useState(route.form?.uri ? route.form : noForm);
  const [outcome, setOutcome] = useState<PAYMENT_STATUS>();
  const [hasPageFailed, setPageFailed] = useState(false);
  // A web view reports one address several times, also before the next render.
  const hasEnded = useRef(false);

  // Whoever leaves before an outcome may have paid all the same.
  useRefreshAfter(true, () => (form.isNoUrlError || hasEnded.current ? undefined : sumIdsOf(route)));

  function follow(url: string) {
    const reached = outcomeOf(url);
    if (!reached || hasEnded.current) return;
    hasEnded.current = true;
    if (reached === PAYMENT_STATUS.OK) return confirm(route);
    setOutcome(reached);
    const page = reached === PAYMENT_STATUS.KO ? 'Paiement_refuse' : 'Paiement_annule';
    void sendTags(TagCoType.PAGE, paymentPage(page, route.variablesSpecifiques));
  }

  /** A refused order is never posted again. */
  async function resendRequest() {
    const fresh = await getPaymentParams();
    if (!fresh) return;
    hasEnded.current = false;
    setForm(fresh);
    setOutcome(undefined);
    setPageFailed(false);
  }

  function renderBody() {
    if (form.isNoUrlError) return <ErrorView {...noFormError(isOneInvoice)} />;
    if (outcome === PAYMENT_STATUS.KO)
      return <ErrorView {...refusal(isOneInvoice, () => void resendRequest())} isBusy={isBusy} />;
    if (outcome) return <ErrorView {...cancellation(isOneInvoice)} />;
    if (hasPageFailed) return <ErrorView {...pageError(isOneInvoice)} />;
    const { uri, method, header: headers, body } = form;
    const fail = () => setPageFailed(!hasEnded.current);
    return (
      <WebPage
        source={{ uri, method, headers, body }}
        onAddress={follow}
        onError={fail}
        onHttpError={fail}
        testID="paymentPage"
      />
    );
  }

  return (
    <Screen
      title={t('modules.invoices.payment.webviewTitle')}
      backTestID={backTestID}
      scroll={false}
      padded={false}
    >
      {renderBody()}
    </Screen>
  );
});
