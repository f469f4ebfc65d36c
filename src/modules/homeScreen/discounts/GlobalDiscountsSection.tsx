import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import {
  Box,
  BoxContent,
  Column,
  Columns,
  GapSize,
  Price,
  PriceLevel,
  Section,
  SpacerSize,
  TesseraColor,
  Text,
} from '@/design/app';

import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.myDiscountDetails.header';

const HeaderCard = ({ desc, value }: { desc: string; value: number }) => (
  <Column>
    <Box shadowless>
      <BoxContent style={styles.content}>
        <Price amount={value} level={PriceLevel.FOUR} period={t(`${texts}.period`)} align="ALIGNED_CENTER" />
        <Text typo="has-text-centered">{desc}</Text>
      </BoxContent>
    </Box>
  </Column>
);

/** The totals of both kinds of discounts, as far as there are any. */
export const GlobalDiscountsSection = observer(function GlobalDiscountsSection() {
  const { totalBenefitsSolvanta: family, totalBenefitsNonSolvanta: others } = useStores().homeStore;
  if (!family && !others) return null;
  return (
    <Section backgroundColor={TesseraColor.MAIN}>
      <Columns verticalAlign="ALIGNED_CENTER" gap={GapSize.THREE}>
        {!!family && <HeaderCard desc={t(`${texts}.solvantaDiscounts`)} value={family} />}
        {!!others && <HeaderCard desc={t(`${texts}.otherDiscounts`)} value={others} />}
      </Columns>
    </Section>
  );
});

// On a narrow phone too, each name holds on one line, and both cards are as high.
const styles = StyleSheet.create({ content: { paddingHorizontal: SpacerSize.ONE } });
