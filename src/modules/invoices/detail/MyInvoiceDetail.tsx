import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { OfferEvolutionNotifications } from '@/components/notifications/OfferEvolutionNotifications';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { SpacerSize, Title, TitleLevels } from '@/design/app';
import { isDebit } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { InvoiceBoxSkeleton } from '../components/InvoiceSkeleton';
import { ActionButtonsSection, InvoicePaymentNotice } from '../payment/ActionButtonsSection';
import { PaymentModal } from '../payment/PaymentModal';
import { t } from '../wording.fr';
import { DidYouKnow } from './DidYouKnow';
import { InvoiceSummary } from './InvoiceSummary';
import { UnderstandingBottomCards } from './UnderstandingBottomCards';
import { useInvoiceDetail } from './useInvoiceDetail';

/** Whether this opening offers another day for the direct debit. */
enum CcfInsertState {
  HAS_REACH = 'true',
  HAS_NOT_REACH = 'false',
  UNAVAILABLE = 'none',
}

const page = {
  page: 'Facture_detail',
  pageCategorie: 'Information',
  parcours: 'Consultation_facture',
  univers: 'Factures',
};

/** Counts the opening of a direct-debit invoice, once, as soon as it is known to be one. */
function useInsertState(paymentType: Maybe<string>): CcfInsertState | undefined {
  const { invoicesStore } = useStores();
  const [state, setState] = useState<CcfInsertState>();
  const isCounted = useRef(false);
  useEffect(() => {
    if (!paymentType || isCounted.current) return;
    isCounted.current = true;
    const count = () =>
      invoicesStore.getInvoiceDetailOpeningCount() ? CcfInsertState.HAS_REACH : CcfInsertState.HAS_NOT_REACH;
    setState(isDebit(paymentType) ? count() : CcfInsertState.UNAVAILABLE);
  }, [invoicesStore, paymentType]);
  return state;
}

function Skeleton() {
  return (
    <>
      <Title skeleton level={TitleLevels.FOUR} testId="lastBills">
        {t('modules.invoices.title.lastBills')}
      </Title>
      <InvoiceBoxSkeleton />
      <InvoiceBoxSkeleton />
    </>
  );
}

/** The first tab of an invoice: its lines, its amount, and what is left to pay. */
export const MyInvoiceDetail = observer(function MyInvoiceDetail({
  tableInvoice,
}: {
  tableInvoice: InvoiceRow;
}) {
  const { detail, hasFailed, retry, status } = useInvoiceDetail(tableInvoice);
  const insert = useInsertState(detail?.invoiceData.typePaieFacture);
  const hasVariant = insert && insert !== CcfInsertState.UNAVAILABLE;
  const pageParams = hasVariant ? { ...page, pageVariante: `encartCCF=${insert}` } : page;
  usePageTag(insert && pageParams, 'focus');

  return (
    <Screen
      header="none"
      scroll={{ id: 'myInvoiceDetailsScrollView' }}
      footer={<ActionButtonsSection tableInvoice={tableInvoice} />}
    >
      <PaymentModal isOneInvoice />
      <InvoicePaymentNotice tableInvoice={tableInvoice} />
      <LoadSwitch
        hasFailed={hasFailed && !detail}
        isLoading
        isEmpty={!detail}
        onRetry={retry}
        skeleton={<Skeleton />}
      >
        {detail && (
          <>
            {(hasFailed || detail.hasLostCharges) && (
              <ErrorNotification
                title={t(`modules.invoices.myInvoice.detail.${hasFailed ? 'amountError' : 'chargesError'}`)}
                onRetry={retry}
              />
            )}
            <View>
              <OfferEvolutionNotifications />
              <View style={styles.cards}>
                <DidYouKnow isShow={insert === CcfInsertState.HAS_REACH} pageParams={pageParams} />
                <InvoiceSummary
                  detail={detail}
                  isDueKnown={detail.isComplete && !hasFailed}
                  status={status}
                  tableInvoice={tableInvoice}
                  pageParams={pageParams}
                />
                <UnderstandingBottomCards pageParams={pageParams} />
              </View>
            </View>
          </>
        )}
      </LoadSwitch>
    </Screen>
  );
});

const styles = StyleSheet.create({ cards: { gap: SpacerSize.FOUR } });
