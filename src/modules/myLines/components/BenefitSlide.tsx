/*
 * Draws one benefit as a slide: a large icon beside the title, a status tag and a line styled as a
 * link. The whole box takes the press and hands it to `onClick`, so the line that looks like a
 * link has no handler of its own, and the parent decides which page opens. The status becomes text
 * through `getOfferStatusElements`, which is given the labels below.
 */
import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconName,
  IconSize,
  SliderItem,
  Tag,
  TagVariant,
  Text,
  TextLevels,
  TypographyBold,
  TypographyColor,
} from '@/design/app';

import { getOfferStatusElements } from '../helpers/getOfferStatusElements';
import type { BonusEntry } from '../types';
import { t } from '../wording.fr';
import { cardStyles } from './cardStyles';

const texts = 'modules.myLines.benefits';

/**
 * Resolved once, when the module loads, and shared by all slides. The keys are passed to the
 * helper as they are spelled here.
 */
const statusLabels = {
  active: t(`${texts}.status.active`),
  cancellationInProgess: t(`${texts}.status.cancellationInProgess`),
  subscriptionInProgress: t(`${texts}.status.subscriptionInProgress`),
  unknown: t(`${texts}.status.unknown`),
};

/** One benefit of a line, which leads to its page. */
export const BenefitSlide = ({ benefit, onClick }: { benefit: BonusEntry; onClick: () => void }) => (
  <SliderItem>
    <Box fullheight chevron={false} onClick={onClick}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon circled name={IconName.SAMPLES} size={IconSize.LARGE} />
          </Column>
          <Column style={cardStyles.spread}>
            <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {benefit.title}
            </Text>
            <Tag
              small
              iconName={IconName.CHECK_CIRCLE}
              label={getOfferStatusElements(benefit.status, statusLabels).statusString}
              variant={TagVariant.SUCCESS}
            />
            <Text link level={TextLevels.TWO} typo={TypographyColor.TEXT_INFO}>
              {t(`${texts}.moreLinkTitle`)}
            </Text>
          </Column>
        </Columns>
      </BoxContent>
    </Box>
  </SliderItem>
);
