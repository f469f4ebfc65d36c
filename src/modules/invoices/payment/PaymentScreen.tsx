/*
 * Shows the card provider's page in a web view and follows a payment to its outcome. Each address
 * that the page reaches goes through follow, which takes the first outcome, ends the shared
 * ProviderPage with it and keeps it in state for rendering. An accepted card leads back to the
 * screen that confirms it as soon as this one has the focus, while other outcomes become an error
 * view. After a refusal, a retry brings a fresh form and resets the state of the attempt.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';

import { ErrorView } from '@/components/errors/ErrorView';
import type { ErrorRecord } from '@/components/errors/ErrorView';
import { Screen } from '@/components/screen/Screen';
import { formSentScript } from '@/components/webview/formSentScript';
import { TagCoType } from '@/core/tags/enums';
import { useStores } from '@/core/stores';
import { onMessageType } from '@/core/webview/onMessageType';
import { navigate } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { WebPage } from '@/platform/webView';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';
import { useTags } from '@/screenHelpers/tags/useTags';

import { backTestID, PAYMENT_STATUS } from '../constants';
import { InvoiceRoutes, InvoicesScreens, InvoiceTabs } from '../routeNames';
import { t } from '../wording.fr';
import { cancellation, changedError, noFormError, pageError, refusal } from './errors';
import { owedFor } from './owed';
import { outcomeOf, paymentPage } from './rules';
import type { PaymentRoute } from './types';
import { noForm, usePaymentApi } from './usePaymentApi';

/** Returns to the screen that confirms the payment. */
function confirm(route: Partial<PaymentRoute>) {
  // Without an invoice, or when the payment didn't start from its detail, the list of invoices
  // confirms it.
  const { isDetailOrigin, tableInvoice: invoice, variablesSpecifiques = '' } = route;
  const params = { isPaymentSuccess: true, variablesSpecifiques };
  if (isDetailOrigin && invoice)
    navigate(InvoiceRoutes.MY_INVOICE, { invoice, screen: InvoiceTabs.DETAIL, params });
  else navigate(InvoicesScreens.INVOICES_SCREEN, params);
}

/** The provider's page on view, which a new attempt replaces. Whoever leaves it may have paid all the same. */
function useProviderPage() {
  const { cardPayments } = useStores().invoicesStore;
  const isThere = useIsThere();
  const page = useRef(cardPayments.providerPage);
  // Run on mount and again for a retry, so that the ref points to the page of the latest attempt.
  const take = useCallback(() => {
    page.current = cardPayments.providerPage;
    if (page.current) page.current.isOnView = isThere;
  }, [isThere, cardPayments]);
  useEffect(() => {
    take();
    // Reads the ref at cleanup on purpose, to end the page of the latest attempt. If an outcome
    // was already told, this call changes nothing.
    return () => page.current?.end();
  }, [take]);
  return { page, take };
}

/** Posts the provider's form, and reads the outcome from the addresses that its pages lead to. */
const PaymentPage = observer(function PaymentPage({ route }: { route: Partial<PaymentRoute> }) {
  const root = useStores();
  const isOneInvoice = !!route.tableInvoice;
  const { payable, pay, state } = usePaymentApi(route);
  const { page: providerPage, take } = useProviderPage();
  const { sendTags } = useTags();
  const [form, setForm] = useState(route.form?.uri ? route.form : noForm);
  const [outcome, setOutcome] = useState<PAYMENT_STATUS>();
  const [hasPageFailed, setPageFailed] = useState(false);
  // A web view reports one address several times, also before the next render.
  const hasEnded = useRef(false);

  // Whoever is elsewhere when the card is accepted sees it when they come back.
  useFocusEffect(
    (isFocused) => {
      if (isFocused && outcome === PAYMENT_STATUS.OK) confirm(route);
    },
    [outcome],
  );

  function follow(url: string) {
    const reached = outcomeOf(url);
    // Addresses without an outcome are steps on the way. The ref, unlike state, blocks a repeated
    // report at once.
    if (!reached || hasEnded.current) return;
    hasEnded.current = true;
    // Tells the outcome before the screen can be left, because ProviderPage keeps the first word
    // and leaving it counts as none.
    providerPage.current?.end(reached);
    setOutcome(reached);
    if (reached === PAYMENT_STATUS.OK) return;
    const page = reached === PAYMENT_STATUS.KO ? 'Paiement_refuse' : 'Paiement_annule';
    void sendTags(TagCoType.PAGE, paymentPage(page, route.variablesSpecifiques));
  }

  /** A refused payment is never posted again. */
  const resendRequest = () =>
    pay((fresh) => {
      // The new page must be taken before its form is shown, or its messages would reach the page
      // that was refused. With hasEnded still true, its outcome would be ignored too.
      take();
      hasEnded.current = false;
      setForm(fresh);
      setOutcome(undefined);
      setPageFailed(false);
    });

  function errorOf(): ErrorRecord | undefined {
    const isWaiting = state.isBusy || state.isChecking;
    const owed = root.invoicesStore.cardPayments.sendingsOf(payable.sums).at(-1)?.about?.owed;
    // Less is owed than at the press, for instance 20 now against 93.44 then. This is tested
    // before the refusal, so that no retry is offered for an old amount, and not while a sending
    // or check is still running.
    if (!isWaiting && owed && owedFor(root, payable) < owed) return changedError(isOneInvoice);
    if (form.isNoUrlError) return noFormError(isOneInvoice);
    if (outcome === PAYMENT_STATUS.KO)
      return { ...refusal(isOneInvoice, () => void resendRequest()), isBusy: isWaiting };
    if (outcome === PAYMENT_STATUS.ANNULE) return cancellation(isOneInvoice);
    return hasPageFailed ? pageError(isOneInvoice) : undefined;
  }

  function renderBody() {
    // An accepted payment lowers what is owed itself, which errorOf would take for a payment by
    // somebody else.
    const error = outcome === PAYMENT_STATUS.OK ? undefined : errorOf();
    if (error || form.isNoUrlError) return <ErrorView {...error} />;
    const { uri, method, header: headers, body } = form;
    // A load that fails after the outcome is known no longer matters, so it isn't shown as a page
    // error.
    const fail = () => setPageFailed(!hasEnded.current);
    return (
      <WebPage
        source={{ uri, method, headers, body }}
        onAddress={follow}
        // Nobody has paid on a form that was never sent.
        scriptBeforeContent={formSentScript}
        scriptAfterLoad={formSentScript}
        onMessage={(text) => {
          // Notes that the form has left, so that a page closed without an outcome is treated as a
          // payment that may stand, not as one never sent.
          if ((text as onMessageType) === onMessageType.FORM_SENT) providerPage.current?.noteSent();
        }}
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

/** A press on another pay button may find the page of an earlier payment still open. */
export function PaymentScreen() {
  const route = useRouteParams<'InvoicePaymentWebview'>() ?? {};
  const { form } = route;
  // Another form body mounts a new PaymentPage with fresh state. A retry keeps the key, since it
  // replaces the form in state and not in the route.
  return <PaymentPage key={form?.isNoUrlError ? '' : form?.body} route={route} />;
}
