import { observer } from 'mobx-react-lite';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import type { InvoiceRow } from '@/packages/invoices';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { InvoiceBoxSkeleton } from '../components/InvoiceSkeleton';
import { ActionButtonsSection, InvoicePaymentNotice } from '../payment/ActionButtonsSection';
import { t } from '../wording.fr';
import { HistoryItemView, NoHistoryItemView } from './historyViews';
import { useInvoiceDetail } from './useInvoiceDetail';

const page = {
  page: 'Facture_statut_paiement',
  pageCategorie: 'Information',
  parcours: 'Consultation_facture',
  univers: 'Factures',
};

/** The second tab of an invoice: the payments that went towards it, the latest first. */
export const MyInvoicePayment = observer(function MyInvoicePayment({
  tableInvoice,
}: {
  tableInvoice: InvoiceRow;
}) {
  const { detail, hasHistoryFailed, retry } = useInvoiceDetail(tableInvoice);
  usePageTag(page, 'focus');

  return (
    <Screen header="none" footer={<ActionButtonsSection tableInvoice={tableInvoice} />}>
      <InvoicePaymentNotice tableInvoice={tableInvoice} />
      <LoadSwitch
        hasFailed={hasHistoryFailed}
        isLoading={!detail}
        isEmpty={!detail?.historyItems.length}
        onRetry={retry}
        errorTitle={t('modules.invoices.myInvoice.payment.historyError')}
        skeleton={<InvoiceBoxSkeleton />}
        empty={<NoHistoryItemView invoice={detail?.invoice} tableInvoice={tableInvoice} />}
      >
        {detail && <HistoryItemView historyItems={detail.historyItems} invoice={detail.invoice} />}
      </LoadSwitch>
    </Screen>
  );
});
