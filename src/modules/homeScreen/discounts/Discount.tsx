import type { Maybe } from '@/core/types/Answered';
import type { Benefit } from '@/core/types/benefits';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { Column, Columns, Price, PriceLevel, Text, TypographyBold } from '@/design/app';

import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.myDiscountDetails.content.discountCard';

/** What a discount is for, how long it lasts, and what it saves each month. */
export function Discount({ discount }: { discount: Maybe<Benefit> }) {
  if (!discount) return null;
  const { libelle, packFamille, dateFinValidite, remiseTTC } = discount;
  return (
    <Columns verticalAlign="ALIGNED_CENTER">
      <Column>
        <Text level="TWO" numberOfLines={2} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
          {libelle || (packFamille ? t(`${texts}.solvantaDiscTitle`) : '')}
        </Text>
        <Text level="THREE">
          {dateFinValidite
            ? t(`${texts}.limitedSavings`, { date: formatDate(dateFinValidite, { format: DATE }) })
            : t(`${texts}.permanentSavings`)}
        </Text>
      </Column>
      <Column narrow>
        {remiseTTC != null && (
          <Price
            amount={remiseTTC}
            level={PriceLevel.SEVEN}
            period={t(`${texts}.pricePeriod`)}
            align="ALIGNED_END"
          />
        )}
      </Column>
    </Columns>
  );
}
