import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Slider, SliderItem, SpacerSize, Title, TitleLevels } from '@/design/app';

import { t } from '../wording.fr';
import { getDebts, sumsOf } from './debts';
import { UnpaidNotification } from './UnpaidNotification';

/** One notice for each account that owes something, above the list. */
export const UnpaidHeader = observer(function UnpaidHeader() {
  const { cardPayments } = useStores().invoicesStore;
  // Nobody is told that they owe what they may just have paid.
  const debts = getDebts()?.filter((debt) => !cardPayments.isChecking(sumsOf(debt))) ?? [];
  const notices = debts.map((debt, index) => (
    <SliderItem key={debt.idAccount ?? index}>
      <UnpaidNotification unpaidParams={debt} />
    </SliderItem>
  ));
  if (notices.length === 0) return null;
  return (
    <View style={styles.header}>
      <Title level={TitleLevels.FOUR} testId="unpaidInvoiceTitleAlert">
        {t('modules.invoices.unpaidInvoice.titleAlert')}
      </Title>
      {notices.length === 1 ? (
        notices
      ) : (
        <Slider showNextSlide doted>
          {notices}
        </Slider>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ header: { gap: SpacerSize.THREE, marginBottom: SpacerSize.FIVE } });
