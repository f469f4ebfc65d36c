import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { formatDateToDayMonth } from '@/core/utils/dateTexts';
import { SpacerSize, Text } from '@/design/app';
import { useInvoices } from '@/screenHelpers/customer/useInvoices';

import { amountText } from '../amountText';
import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.myLines.lineCard';

export const LastInvoiceText = observer(function LastInvoiceText({
  contractId,
  testId,
}: {
  contractId: string;
  testId: string;
}) {
  const { amount, date } = useInvoices(contractId).displayedInvoice ?? {};
  return (
    <Text level="TWO" numberOfLines={2} testId={testId} style={styles.text}>
      {amount != null && date
        ? t(`${texts}.lastInvoice`, {
            amountLastInvoice: amountText(amount),
            dateLastInvoice: formatDateToDayMonth(date),
          })
        : t(`${texts}.noInvoice`)}
    </Text>
  );
});

const styles = StyleSheet.create({ text: { marginTop: SpacerSize.TWO } });
