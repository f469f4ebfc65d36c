import { formatAmount } from '@/core/utils/money';
import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  SliderItem,
  Text,
  TextLevels,
  TypographyBold,
  TypographyColor,
} from '@/design/app';

import { getOfferStatusElements } from '../helpers/getOfferStatusElements';
import type { LineOption } from '../types';
import { t } from '../wording.fr';
import { cardStyles } from './cardStyles';

const texts = 'modules.myLines.options';

/** What an option costs each month. */
export const getPriceStatus = (price: number): string =>
  price === 0 ? t(`${texts}.price.free`) : t(`${texts}.price.suffix`, { price: formatAmount(price) });

const statusLabels = {
  active: t(`${texts}.status.active`),
  cancellationInProgess: t(`${texts}.status.cancellationInProgess`),
  subscriptionInProgress: t(`${texts}.status.subscriptionInProgress`),
  unknown: t(`${texts}.status.unknown`),
};

/** One option of a line, which leads to its page. */
export function OptionSlide({ option, onClick }: { option: LineOption; onClick: () => void }) {
  const { iconColor, iconName, statusString } = getOfferStatusElements(option.status, statusLabels);
  return (
    <SliderItem>
      <Box fullheight chevron={false} onClick={onClick}>
        <BoxContent style={cardStyles.spread}>
          <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
            {option.label}
          </Text>
          {!!option.price && <Text level={TextLevels.TWO}>{getPriceStatus(option.price)}</Text>}
          <Columns verticalAlign="ALIGNED_CENTER">
            <Column narrow>
              <Icon name={iconName} color={iconColor} />
            </Column>
            <Column>
              <Text level={TextLevels.TWO}>{statusString}</Text>
            </Column>
          </Columns>
          <Text link level={TextLevels.TWO} typo={TypographyColor.TEXT_INFO} style={cardStyles.atFoot}>
            {t(`${texts}.moreLinkTitle`)}
          </Text>
        </BoxContent>
      </Box>
    </SliderItem>
  );
}
