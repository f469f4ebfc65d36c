/*
 * Draws one slide of the options: a product with its monthly price, or the card that leads to the
 * whole list.
 */
import { StyleSheet } from 'react-native';

import { amountOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { CurrencyPeriod } from '@/core/utils/money';
import { Box, BoxContent, Price, PriceLevel, SpacerSize, Text, TextLevels } from '@/design/app';

import { ProductRow } from '../components/ProductRow';
import { SeeMoreCard } from '../components/SeeMoreCard';
import type { OptionProduct } from '../types';
import { t } from '../wording.fr';

interface OptionItemShopProps {
  item: OptionProduct;
  /** It is the card that leads to all options. */
  isLastItem: boolean;
  /**
   * Called with the option's code for a product and with nothing for the last card. The parent
   * tells the two apart by that alone, so a product without a code opens the whole list too.
   */
  onClick: (gencode?: Maybe<string>) => void;
}

export function OptionItemShop({ item, isLastItem, onClick }: OptionItemShopProps) {
  // Returns before the item is read, which lets the parent pass an empty object for this card.
  if (isLastItem) return <SeeMoreCard title={t('modules.shopping.options.seeMore')} onClick={onClick} />;
  return (
    <Box fullheight chevron="corner" role="link" onClick={() => onClick(item.gencode)}>
      <BoxContent style={styles.content}>
        <ProductRow picture={item.small_image} name={item.name}>
          <Price
            amount={amountOf(item, 'final_price')}
            level={PriceLevel.FIVE}
            period={CurrencyPeriod.MONTH}
          />
          {!!item.pennant_text && (
            <Text level={TextLevels.THREE} numberOfLines={1}>
              {item.pennant_text}
            </Text>
          )}
        </ProductRow>
        <Text level={TextLevels.TWO}>{item.short_description}</Text>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { gap: SpacerSize.TWO } });
