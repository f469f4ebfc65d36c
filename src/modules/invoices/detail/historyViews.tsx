import { StyleSheet } from 'react-native';

import { format } from '@/core/utils/money';
import {
  Alert,
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  PriceLevel,
  SpacerSize,
  StatusState,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyAlign,
  TypographyBold,
} from '@/design/app';
import { formatDate } from '@/packages/invoices';
import type { HistoryItem, InvoiceDetails, InvoiceRow } from '@/packages/invoices';

import { getStatusInvoice, isLastPayementRejected, isPayementRejected, isPaymentPA } from '../statuses';
import { t } from '../wording.fr';
import { AmountRow } from './AmountRow';
import { nextDebitOf } from './nextDebit';

const texts = 'modules.invoices.myInvoice.payment';
const centered = TypographyAlign.TEXT_CENTERED;

const reasonOf = (item?: HistoryItem) =>
  item?.rejectionReason ?? t(`${texts}.notifPrelevementRejete.description`);

function PaymentBox({ item, showsReason }: { item: HistoryItem; showsReason: boolean }) {
  const date = formatDate(item.date);
  const sentence = t(`${texts}.historyItemInvoice.moyenPaiement`, {
    date,
    moyen: item.label ?? '',
    status: getStatusInvoice(item),
    total: format(item.amount ?? item.total),
  });
  return (
    <Box>
      <BoxContent style={styles.content}>
        <AmountRow amount={item.total} level={PriceLevel.SIX} testId="historyItemPrice">
          <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} testId="historyItemDate">
            {date}
          </Text>
          <Text level={TextLevels.THREE}>{item.reference}</Text>
        </AmountRow>
        <Text level={TextLevels.TWO} testId="historyItemInvoiceMoyenPaiement">
          {sentence.trim()}
        </Text>
        {showsReason && <Text level={TextLevels.TWO}>{reasonOf(item)}</Text>}
      </BoxContent>
    </Box>
  );
}

interface HistoryItemViewProps {
  historyItems: HistoryItem[];
  invoice: InvoiceDetails;
}

/** The reason of a rejected direct debit stands above the list for the latest payment, in its box for older ones. */
export function HistoryItemView({ historyItems, invoice }: HistoryItemViewProps) {
  const isDebited = isPaymentPA(invoice);
  return (
    <>
      {isDebited && isLastPayementRejected(historyItems) && (
        <Alert
          status={StatusState.WARNING}
          iconName={IconName.CREDIT_CARD}
          title={t(`${texts}.notifPrelevementRejete.title`)}
          description={<Text testId="notifPrelevementRejeteDescription">{reasonOf(historyItems[0])}</Text>}
        />
      )}
      {historyItems.map((item, index) => (
        <PaymentBox
          key={`${item.reference}-${index}`}
          item={item}
          showsReason={isDebited && index > 0 && isPayementRejected(item)}
        />
      ))}
    </>
  );
}

interface NoHistoryItemViewProps {
  invoice: InvoiceDetails | undefined;
  tableInvoice: InvoiceRow;
}

export function NoHistoryItemView({ invoice, tableInvoice }: NoHistoryItemViewProps) {
  const date = nextDebitOf(invoice, tableInvoice);
  return (
    <Box>
      <BoxContent style={styles.content}>
        <Icon name={IconName.CREDIT_CARD} size={IconSize.MEDIUM} align="ALIGNED_CENTER" />
        {date ? (
          <>
            <Title level={TitleLevels.FIVE} typo={centered} testId="nextPAInvoiceTitle">
              {t(`${texts}.nextPAInvoice.title`)}
            </Title>
            <Title level={TitleLevels.SIX} typo={centered} testId="nextPAInvoiceSubTitle">
              {t(`${texts}.nextPAInvoice.subTitle`, { date })}
            </Title>
            <Text level={TextLevels.TWO} typo={centered} testId="nextPAInvoiceDescription">
              {t(`${texts}.nextPAInvoice.description`)}
            </Text>
          </>
        ) : (
          <Title level={TitleLevels.FIVE} typo={centered} testId="aucunPaiement">
            {t(`${texts}.aucunPaiement`)}
          </Title>
        )}
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { gap: SpacerSize.TWO } });
