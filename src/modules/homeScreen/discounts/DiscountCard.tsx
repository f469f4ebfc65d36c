import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import {
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  Columns,
  Column,
  SpacerSize,
  Title,
  TitleLevels,
  TypographyBold,
} from '@/design/app';

import { CardRow } from '../components/CardRow';
import { Discount } from './Discount';

/** A line's discounts. */
export const DiscountCard = observer(function DiscountCard({ contract }: { contract: KnownContract }) {
  const { homeStore, lineSelectoreStore } = useStores();
  const discounts = homeStore.contractDiscountInformation(contract.id);
  if (discounts?.length === 0) return null;
  return (
    <CardRow>
      <Box testId={`discountCard-${contract.id}`}>
        <BoxContent style={styles.content}>
          <Columns verticalAlign="ALIGNED_CENTER">
            <Icon name={isMobile(contract) ? IconName.MOBILE : IconName.BOX_ZOLV} size={IconSize.SMALL} />
            <Column>
              <Title level={TitleLevels.FIVE} typo={TypographyBold.TEXT_WEIGHT_MEDIUM}>
                {lineSelectoreStore.getLineNameOrNumber(contract)}
              </Title>
            </Column>
          </Columns>
          {discounts?.map((discount, index) => (
            <Discount key={discount?.idOffre ?? index} discount={discount} />
          ))}
        </BoxContent>
      </Box>
    </CardRow>
  );
});

const styles = StyleSheet.create({ content: { gap: SpacerSize.THREE } });
