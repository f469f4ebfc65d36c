/*
 * Shows how a payment stands above an invoice, and below it the buttons that pay and download it.
 * The notice and the pay button each read the detail of the same invoice and turn it into a
 * payment with paymentOf, so that usePaymentApi reports on the same sums to both. A press on an
 * invoice that is debited opens a warning first, and its button leads on to the same press that
 * other invoices reach directly. That press is wrapped by useSendAgain, whose question is rendered
 * beside the button.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { useSendAgain } from '@/components/sendings/useSendAgain';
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
import { PaymentNotice } from './PaymentNotice';
import type { Payment } from './types';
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

/**
 * The flag isDetailOrigin makes the payment screen return to the detail tab of this invoice after
 * a success, instead of the list.
 */
const paymentOf = (
  { accountId, amount, paymentAction, payableElements: paymentElements }: InvoiceDetail,
  tableInvoice: InvoiceRow,
): Payment => ({ accountId, amount, paymentAction, paymentElements, tableInvoice, isDetailOrigin: true });

/** Stands above both tabs of an invoice. */
export const InvoicePaymentNotice = observer(function InvoicePaymentNotice({
  tableInvoice,
}: {
  tableInvoice: InvoiceRow;
}) {
  const { detail, hasFailed } = useInvoiceDetail(tableInvoice);
  // Hooks must run on each render, so an empty payment is passed until the detail is there;
  // nothing is shown for it.
  const { state } = usePaymentApi(detail ? paymentOf(detail, tableInvoice) : {});
  return detail?.shouldPay && !hasFailed ? <PaymentNotice {...state} /> : null;
});

const PaymentButton = observer(function PaymentButton({ detail, tableInvoice }: PaymentButtonProps) {
  const { amount: euros } = detail;
  const { checkAgain, isOutdated } = useInvoiceDetail(tableInvoice);
  const { goToPayment, state } = usePaymentApi(paymentOf(detail, tableInvoice));
  // An outdated detail counts as a check under way, because its amount may no longer be what is
  // owed. The spread comes first, so that this value replaces the one in state.
  const sending = { ...state, checkAgain, isChecking: isOutdated || state.isChecking };
  const tagClick = useClickTag(page);
  const [isWarning, setWarning] = useState(false);
  const isDebited = isPaymentPA(detail.invoice);
  const amount = formatAmount(euros);
  const label = t(`modules.invoices.myInvoice.detail.${isDebited ? 'pay' : 'payByCreditCard'}`, { amount });
  const { press, question } = useSendAgain(sending, label, () => void goToPayment());
  const tagPress = (nomclic: string) => tagClick({ categorieclic: 'Paiement_facture', nomclic });

  // A debited invoice with no payment that may stand opens the warning; with one, or when the
  // invoice isn't debited, the press goes straight on.
  function handlePaymentClick() {
    tagPress(isDebited ? 'Payer' : 'Payer par carte');
    // Whoever may have paid by card has seen the warning.
    if (isDebited && !sending.mayStand) setWarning(true);
    else press();
  }

  function payByCard() {
    tagPress('Payer_par_CB');
    // Closes the warning before the press, so that it doesn't stay open beside a question or the
    // payment.
    setWarning(false);
    press();
  }

  return (
    <>
      <Button
        variant={ButtonVariant.CONVERSION}
        {...sendingButton(sending, label)}
        onClick={handlePaymentClick}
        testId={isDebited ? 'myInvoiceDetailPay' : 'myInvoiceDetailPayByCreditCard'}
      />
      {isDebited && (
        <DirectDebitBottomModal
          isOpenModal={isWarning}
          amount={amount}
          closeModal={() => setWarning(false)}
          buttonFn={payByCard}
        />
      )}
      {question}
    </>
  );
});

/** The foot of both tabs of an invoice: paying it, and downloading it. */
export const ActionButtonsSection = observer(function ActionButtonsSection({
  tableInvoice,
}: {
  tableInvoice: InvoiceRow;
}) {
  const { detail, hasFailed } = useInvoiceDetail(tableInvoice);
  const tagClick = useClickTag(page);
  return (
    <>
      {/* An amount that could not be read again may have been paid. */}
      {detail?.shouldPay && !hasFailed && <PaymentButton detail={detail} tableInvoice={tableInvoice} />}
      <DownloadLink
        invoice={tableInvoice}
        tagClicDownload={() =>
          tagClick({ categorieclic: 'Facture_detaillee', nomclic: 'Telecharger_facture' })
        }
      />
    </>
  );
});
