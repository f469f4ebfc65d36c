import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  ScrollView,
  Section,
  SpacerSize,
  TesseraColor,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  View,
} from '@/design/app';

import { t } from '../wording.fr';

/** Stands for a card. Its texts are not seen: they give the bars their lengths. */
export function InvoiceBoxSkeleton() {
  return (
    <Box>
      <BoxContent style={styles.card}>
        <View style={styles.row}>
          <Text skeleton level={TextLevels.TWO}>
            21 Octobre
          </Text>
          <Title skeleton level={TitleLevels.ONE}>
            21
          </Title>
        </View>
        <Text skeleton>{t('modules.invoices.invoice.invoiceDate', { date: '11/04/2021' })}</Text>
        <Text skeleton>0707070707</Text>
        <View style={styles.row}>
          <Text skeleton level={TextLevels.THREE}>
            0707070707
          </Text>
          <Text skeleton level={TextLevels.THREE}>
            0707070707
          </Text>
        </View>
      </BoxContent>
    </Box>
  );
}

/** Stands for the list while it is loaded. */
export function InvoiceSkeleton() {
  return (
    <ScrollView aria-busy>
      <Section backgroundColor={TesseraColor.BACKGROUND} style={styles.block}>
        <Title skeleton inverted level={TitleLevels.TWO} testId="lastBills">
          {t('modules.invoices.title.lastBills')}
        </Title>
        <InvoiceBoxSkeleton />
      </Section>
      <Section backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.block}>
        <Title skeleton level={TitleLevels.FOUR} testId="myBills">
          {t('modules.invoices.title.myBills')}
        </Title>
        <InvoiceBoxSkeleton />
        <InvoiceBoxSkeleton />
        <InvoiceBoxSkeleton />
      </Section>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  block: { gap: SpacerSize.FOUR },
  card: { gap: SpacerSize.ONE },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
