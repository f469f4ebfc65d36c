import { StyleSheet } from 'react-native';

import type { TagFields } from '@/core/tags/pageVariables';
import { addEuros, formatAmount } from '@/core/utils/money';
import {
  Accordion,
  Box,
  BoxContent,
  Divider,
  PriceLevel,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyAlign,
  TypographyBold,
} from '@/design/app';
import { formatDate } from '@/packages/invoices';
import type { InvoiceRow, InvoicesStatus } from '@/packages/invoices';

import { InvoiceStatus } from '../components/cards/InvoiceStatus';
import { t } from '../wording.fr';
import { AmountRow } from './AmountRow';
import { DetailRow } from './DetailRow';
import type { InvoiceDetail } from './InvoiceDetail';
import { nextDebitOf } from './nextDebit';

interface InvoiceSummaryProps {
  detail: InvoiceDetail;
  /** What is left to pay was read, and can be relied on. */
  isDueKnown: boolean;
  status: InvoicesStatus | undefined;
  tableInvoice: InvoiceRow;
  pageParams: TagFields;
}

const texts = 'modules.invoices.myInvoice.detail';

function Outstanding({ detail, tableInvoice }: Pick<InvoiceSummaryProps, 'detail' | 'tableInvoice'>) {
  const { amount, disputed, due, invoice, shouldPay } = detail;
  const debited = shouldPay ? addEuros([due, -disputed, -amount]) : 0;
  const debitDate = nextDebitOf(invoice, tableInvoice);
  return (
    <>
      <Divider />
      <AmountRow amount={due} level={PriceLevel.FIVE} testId="myInvoiceDetailMyInvoiceTotalOutstandingPrice">
        <Title level={TitleLevels.FIVE} testId="myInvoiceDetailMyInvoiceTotalOutstanding">
          {t(`${texts}.totalOutstanding`)}
        </Title>
      </AmountRow>
      {disputed > 0 && (
        <Text level={TextLevels.TWO}>{t(`${texts}.disputed`, { amount: formatAmount(disputed) })}</Text>
      )}
      {debited > 0 && (
        <Text level={TextLevels.TWO}>{t(`${texts}.debited`, { amount: formatAmount(debited) })}</Text>
      )}
      {shouldPay && !!debitDate && (
        <Text
          level={TextLevels.TWO}
          typo={TypographyAlign.TEXT_CENTERED}
          testId="myInvoiceDetailNextSamplingScheduledOn"
        >
          {t(`${texts}.nextSamplingScheduledOn`, { date: debitDate })}
        </Text>
      )}
    </>
  );
}

/** The invoice itself, line by line. */
export function InvoiceSummary({
  detail,
  isDueKnown,
  status,
  tableInvoice,
  pageParams,
}: InvoiceSummaryProps) {
  const { invoice, invoiceData } = detail;
  const { mntTotFacture: ownAmount } = invoiceData;
  const earlierBalance = addEuros([invoice.total, ownAmount && -ownAmount]);
  return (
    <Box>
      <BoxContent style={styles.content}>
        <InvoiceStatus status={status} />
        <Title level={TitleLevels.FOUR} testId="myInvoiceDetailInvoiceOf">
          {t(`${texts}.invoiceOf`, { date: formatDate(invoice.date) })}
        </Title>
        <Accordion>
          {invoice.lines.map((line, index) => (
            <DetailRow
              key={`${line.number}-${index}`}
              line={line}
              isOpen={index === 0}
              detail={detail}
              pageParams={pageParams}
            />
          ))}
        </Accordion>
        <Divider />
        {invoice.credit < 0 && (
          <AmountRow amount={invoice.credit}>
            <Text level={TextLevels.TWO}>{t(`${texts}.credit`)}</Text>
          </AmountRow>
        )}
        {!!earlierBalance && earlierBalance > 0 && (
          <AmountRow amount={earlierBalance}>
            <Text level={TextLevels.TWO}>{t(`${texts}.earlierBalance`)}</Text>
          </AmountRow>
        )}
        <AmountRow amount={invoice.total} level={PriceLevel.SIX} testId="myInvoiceDetailMyInvoicePrice">
          <Text
            level={TextLevels.ONE}
            typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}
            testId="myInvoiceDetailMyInvoiceAmount"
          >
            {t(`${texts}.myInvoiceAmount`)}
          </Text>
        </AmountRow>
        {isDueKnown && <Outstanding detail={detail} tableInvoice={tableInvoice} />}
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { gap: SpacerSize.THREE } });
