import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Slider, SliderItem, SpacerSize, Title, TitleLevels } from '@/design/app';

import { stores } from '@/packages/invoices';

import { t } from '../wording.fr';
import { getDebts } from './debts';
import { UnpaidNotification } from './UnpaidNotification';

/** One notice for each account that owes something, above the list. */
export const UnpaidHeader = observer(function UnpaidHeader() {
  // After a payment, nobody is told that they owe it until that has been read.
  const debts = stores.invoicesStore.isOutdated ? [] : (getDebts() ?? []);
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
      {notices.length === 1 ? notices : <Slider showNextSlide>{notices}</Slider>}
    </View>
  );
});

const styles = StyleSheet.create({ header: { gap: SpacerSize.THREE, marginBottom: SpacerSize.FIVE } });
