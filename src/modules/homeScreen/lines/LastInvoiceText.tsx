import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { formatDateToDayMonth } from '@/core/utils/dateTexts';
import { formatAmount } from '@/core/utils/money';
import { SpacerSize, Text } from '@/design/app';
import { useInvoices } from '@/screenHelpers/customer/useInvoices';

import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.myLines.lineCard';

/** "None" is only said when the operator said so. Until it answers, the text keeps its place. */
function useTextWithoutAmount(hasInvoice: boolean): string {
  const { homeStore, invoicesStore } = useStores();
  if (hasInvoice || invoicesStore.hasError || invoicesStore.hasLostInvoices)
    return t(`${texts}.invoiceUnavailable`);
  return homeStore.areLastInvoicesCurrent ? t(`${texts}.noInvoice`) : '\u00a0';
}

export const LastInvoiceText = observer(function LastInvoiceText({
  contractId,
  testId,
}: {
  contractId: string;
  testId: string;
}) {
  const { displayedInvoice } = useInvoices(contractId);
  const { amount, date } = displayedInvoice ?? {};
  const textWithoutAmount = useTextWithoutAmount(!!displayedInvoice);
  return (
    <Text level="TWO" testId={testId} style={styles.text}>
      {amount != null && Number.isFinite(amount) && date
        ? t(`${texts}.lastInvoice`, {
            amountLastInvoice: formatAmount(amount),
            dateLastInvoice: formatDateToDayMonth(date),
          })
        : textWithoutAmount}
    </Text>
  );
});

const styles = StyleSheet.create({ text: { marginTop: SpacerSize.TWO } });
