/*
 * Draws the card of a monthly invoice and decides whether it asks for payment. The shown status
 * comes from a hook; a due one leads to a look at what is left, and both together choose the
 * button, the reported click and the extra texts. The button and the card around it share one
 * handler, which reports the press and then opens the invoice's screen. Nothing is paid from here.
 */
import { observer } from 'mobx-react-lite';

import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { formatAmount } from '@/core/utils/money';
import { ButtonVariant, Text, TextLevels, TypographyBold } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { InvoicesStatus } from '@/packages/invoices';

import { INVOICE_CARD_BUTTON } from '../../constants';
import { InvoiceRoutes } from '../../routeNames';
import { useShownStatus } from '../../payment/useShownStatus';
import { isPaymentPA } from '../../statuses';
import { leftOf } from '../../unpaid/debts';
import { t } from '../../wording.fr';
import { BilledLines } from './BilledLines';
import { ButtonsWithoutPay, ButtonsWithPay } from './buttons';
import { BillingMonth, InvoiceCard } from './InvoiceCard';
import type { InvoiceProps } from './InvoiceCard';
import { InvoiceStatus } from './InvoiceStatus';

const texts = 'modules.invoices.invoice';

/**
 * Only an awaited payment has a date worth showing. The wording depends on isPaymentPA: either the
 * day of the debit or the last day to pay. An empty date draws nothing.
 */
function DueDate({ invoice }: InvoiceProps) {
  const isAwaited =
    invoice.status === InvoicesStatus.PENDING || invoice.status === InvoicesStatus.IN_PROGRESS;
  const date = formatDate(invoice.debitDate, { format: DATE });
  if (!isAwaited || !date) return null;
  return (
    <Text level={TextLevels.TWO} testId="inDebitDate">
      {t(`${texts}.${isPaymentPA(invoice) ? 'inDebitDate' : 'toPayDate'}`, { date })}
    </Text>
  );
}

/** Of an invoice that was paid or contested in part, its amount alone would ask for too much. */
function LeftToPay({ invoice, left }: InvoiceProps & { left: ReturnType<typeof leftOf> }) {
  // Nothing is added when there is no remainder to tell of, or when it equals the amount already
  // on the card.
  if (!left || left.amount === invoice.amount) return null;
  // Of 23.99, with 10 left and nothing disputed, it is leftToPay; with 10 left and 5 disputed,
  // leftBesideDispute; with 0 left and 5 disputed, onlyDisputed.
  const key = !left.disputed ? 'leftToPay' : left.amount > 0 ? 'leftBesideDispute' : 'onlyDisputed';
  const sums = { amount: formatAmount(left.amount), disputed: formatAmount(left.disputed) };
  return (
    <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} testId="leftToPay">
      {t(`${texts}.${key}`, sums)}
    </Text>
  );
}

/** The invoice of a month. Whoever wants to pay it does so from its own screen. */
export const MonthlyInvoice = observer(function MonthlyInvoice({
  invoice,
  tagClic,
  testId,
}: InvoiceProps & { testId?: string | undefined }) {
  const { amount, date, lines } = invoice;
  const status = useShownStatus(invoice);
  const isDue = status === InvoicesStatus.PENDING || status === InvoicesStatus.UNPAID;
  // Undefined means that nothing is known about a remainder, and a due invoice then still counts
  // as one to pay. Only an amount of exactly 0 takes the pay button away.
  const left = isDue ? leftOf(invoice) : undefined;
  // Nobody is asked for what they contest.
  const isToPay = isDue && left?.amount !== 0;

  // Reports the same choice that the button shows, so the two cannot disagree.
  function open() {
    tagClic?.(isToPay ? INVOICE_CARD_BUTTON.PAY : INVOICE_CARD_BUTTON.CONSULT);
    navigate(InvoiceRoutes.MY_INVOICE, { invoice });
  }

  // Shared by both sets of buttons, which differ in title, variant and order alone.
  const buttons = {
    invoice,
    testId,
    onClick: open,
    onDownlinkClick: () => tagClic?.(INVOICE_CARD_BUTTON.DOWNLOAD),
  };
  return (
    <InvoiceCard heading={<BillingMonth date={date} />} amount={amount} onClick={open}>
      <InvoiceStatus status={status} />
      {status && <DueDate invoice={invoice} />}
      <LeftToPay invoice={invoice} left={left} />
      <BilledLines lines={lines} />
      {isToPay ? (
        <ButtonsWithPay
          buttonTitle={t(`${texts}.actions.pay`)}
          variant={ButtonVariant.CONVERSION}
          {...buttons}
        />
      ) : (
        <ButtonsWithoutPay buttonTitle={t(`${texts}.actions.consult`)} {...buttons} />
      )}
    </InvoiceCard>
  );
});
