import { observer } from 'mobx-react-lite';
import type { ListRenderItemInfo } from 'react-native';

import { sendingButton } from '@/components/sendings/sendingButton';
import { useSendAgain } from '@/components/sendings/useSendAgain';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { formatAmount } from '@/core/utils/money';
import { Alert, Button, ButtonVariant, StatusState } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';
import { stores, UnpaidType } from '@/packages/invoices';
import type { InvoiceRow, UnpaidParams } from '@/packages/invoices';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { InvoiceContainer } from '../components/cards/InvoiceContainer';
import { keyOf } from '../components/InvoiceList';
import { InvoiceBoxSkeleton } from '../components/InvoiceSkeleton';
import { backTestID } from '../constants';
import { refreshInvoices } from '../loadInvoices';
import { PaymentNotice } from '../payment/PaymentNotice';
import type { Payment } from '../payment/types';
import { usePaymentApi } from '../payment/usePaymentApi';
import { useLoadOnVisit } from '../useInvoicesList';
import { t } from '../wording.fr';
import { getDebts, hasDebtFailed, undisputedOf } from './debts';
import { UnpaidNotification } from './UnpaidNotification';
import { useDebtInvoices } from './useDebtInvoices';

const texts = 'modules.invoices.unpaidInvoice';

const page = {
  page: 'Facture_detaillee_impaye',
  pageCategorie: 'Information',
  parcours: 'Factures',
  univers: 'Factures',
};

const variants: Partial<Record<UnpaidType, string>> = {
  [UnpaidType.PARTIAL_DISPUTE]: 'Litige',
  [UnpaidType.MORATORY]: 'Moratoire',
};

const renderCard = ({ item }: ListRenderItemInfo<InvoiceRow>) => <InvoiceContainer invoice={item} />;

const paymentOf = (debt: UnpaidParams): Payment => ({
  accountId: debt.idAccount,
  amount: undisputedOf(debt),
  isDetailOrigin: true,
  paymentAction: {
    action: `/comptes-facturation/${encodeURIComponent(debt.idAccount ?? '')}/demandes-paiement`,
  },
  paymentElements: debt.unpaidPaymentActionParams.objetsPaiement ?? [],
});

const PayButton = observer(function PayButton({ debt }: { debt: UnpaidParams }) {
  const root = useStores();
  const { goToPayment, state } = usePaymentApi(paymentOf(debt));
  const sending = {
    ...state,
    // Otherwise a payment of another account would hold this one up.
    isChecking: state.isChecking || (state.mayStand && stores.invoicesStore.isOutdated),
    checkAgain() {
      stores.invoicesStore.markStale();
      void refreshInvoices(root);
    },
  };
  const label = t(`${texts}.payButton`, { amount: formatAmount(undisputedOf(debt)) });
  const { press, question } = useSendAgain(sending, label, () => void goToPayment());
  return (
    <>
      <Button variant={ButtonVariant.CONVERSION} {...sendingButton(sending, label)} onClick={press} />
      {question}
    </>
  );
});

/** What the account owes, unless that has just been paid and doesn't show yet. */
const DebtNotice = observer(function DebtNotice({ debt }: { debt: UnpaidParams }) {
  const { state } = usePaymentApi(paymentOf(debt));
  return (
    <>
      {debt.unpaidType !== UnpaidType.MORATORY && <PaymentNotice {...state} />}
      {!state.isChecking && <UnpaidNotification unpaidParams={debt} isUnpaidList />}
    </>
  );
});

function ScheduleButton() {
  const tagClick = useClickTag(page);
  const openPage = useWebView();

  function open() {
    tagClick({ categorieclic: 'Paiement_facture', nomclic: 'Acceder_echeancier' });
    void openPage({
      params: { uriKey: 'invoicesList', title: t('modules.invoices.title.myBills') },
      pageParams: page,
    });
  }

  return (
    <Button variant={ButtonVariant.PRIMARY} onClick={open}>
      {t(`${texts}.moratoryButton`)}
    </Button>
  );
}

/** What one account owes, and the way to settle it. It follows the list: an invoice can be paid from here. */
export const UnpaidInvoicesScreen = observer(function UnpaidInvoicesScreen() {
  const root = useStores();
  useLoadOnVisit();
  const opened = useRouteParams<'UnpaidInvoicesScreen'>()?.unpaidParams;
  const hasFailed = hasDebtFailed(opened?.idAccount);
  const debt = getDebts()?.find(({ idAccount }) => idAccount === opened?.idAccount);
  const { rows, others, load } = useDebtInvoices(debt);
  const variant = (opened && variants[opened.unpaidType]) ?? 'Impaye';
  usePageTag({ ...page, pageVariante: `statutFactures=${variant}` }, 'focus');

  return (
    <Screen
      title={t(`${texts}.title`)}
      backTestID={backTestID}
      list={{
        data: rows,
        keyExtractor: keyOf,
        renderItem: renderCard,
        ListFooterComponent: others && (
          <LoadSwitch entry={others} onRetry={load} skeleton={<InvoiceBoxSkeleton />} />
        ),
      }}
      footer={
        debt &&
        !hasFailed &&
        (debt.unpaidType === UnpaidType.MORATORY ? <ScheduleButton /> : <PayButton debt={debt} />)
      }
    >
      <LoadSwitch
        hasFailed={hasFailed}
        isLoading={stores.invoicesStore.isAwaited}
        isEmpty={!debt}
        onRetry={() => refreshInvoices(root)}
        skeleton={<InvoiceBoxSkeleton />}
        empty={<Alert status={StatusState.SUCCESS} title={t(`${texts}.settled`)} />}
      >
        {debt && <DebtNotice debt={debt} />}
      </LoadSwitch>
    </Screen>
  );
});
