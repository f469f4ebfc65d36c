import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { formatAmount } from '@/core/utils/money';
import { Button, ButtonVariant } from '@/design/app';
import type { InvoiceRow } from '@/packages/invoices';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { DownloadLink } from '../components/DownloadLink';
import type { InvoiceDetail } from '../detail/InvoiceDetail';
import { useInvoiceDetail } from '../detail/useInvoiceDetail';
import { isPaymentPA } from '../statuses';
import { t } from '../wording.fr';
import { DirectDebitBottomModal } from './DirectDebitBottomModal';
import { usePaymentApi } from './usePaymentApi';

const page = {
  page: 'Facture_detaillee',
  pageCategorie: 'Information',
  parcours: 'Factures',
  univers: 'Factures',
};

interface PaymentButtonProps {
  detail: InvoiceDetail;
  tableInvoice: InvoiceRow;
}

const PaymentButton = observer(function PaymentButton({ detail, tableInvoice }: PaymentButtonProps) {
  const { accountId, paymentAction, paymentElements } = detail;
  const { goToPayment, isBusy } = usePaymentApi({
    accountId,
    paymentAction,
    paymentElements,
    tableInvoice,
    isDetailOrigin: true,
  });
  const tagClick = useClickTag(page);
  const [isWarning, setWarning] = useState(false);
  const isDebited = isPaymentPA(detail.invoice);
  const amount = formatAmount(detail.amount);

  function pay(nomclic: string) {
    tagClick({ categorieclic: 'Paiement_facture', nomclic });
    setWarning(false);
    void goToPayment();
  }

  function warn() {
    tagClick({ categorieclic: 'Paiement_facture', nomclic: 'Payer' });
    setWarning(true);
  }

  return (
    <>
      <Button
        variant={ButtonVariant.CONVERSION}
        loading={isBusy}
        onClick={isDebited ? warn : () => pay('Payer par carte')}
        testId={isDebited ? 'myInvoiceDetailPay' : 'myInvoiceDetailPayByCreditCard'}
      >
        {t(`modules.invoices.myInvoice.detail.${isDebited ? 'pay' : 'payByCreditCard'}`, { amount })}
      </Button>
      {isDebited && (
        <DirectDebitBottomModal
          isOpenModal={isWarning}
          amount={amount}
          closeModal={() => setWarning(false)}
          buttonFn={() => pay('Payer_par_CB')}
        />
      )}
    </>
  );
});

/** The foot of both tabs of an invoice: paying it, and downloading it. */
export const ActionButtonsSection = observer(function ActionButtonsSection({
  tableInvoice,
}: {
  tableInvoice: InvoiceRow;
}) {
  const { detail } = useInvoiceDetail(tableInvoice.id);
  const tagClick = useClickTag(page);
  return (
    <>
      {detail?.shouldPay && <PaymentButton detail={detail} tableInvoice={tableInvoice} />}
      <DownloadLink
        invoice={tableInvoice}
        tagClicDownload={() =>
          tagClick({ categorieclic: 'Facture_detaillee', nomclic: 'Telecharger_facture' })
        }
      />
    </>
  );
});
