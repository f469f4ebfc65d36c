import { IconName, Spacer, SpacerSize, Tag, TagVariant } from '@/design/app';

import { t } from './wording.fr';

/** Says that a line has faster data for the time being. */
export const BoostDataTag = () => (
  <>
    <Spacer size={SpacerSize.TWO} />
    <Tag
      small
      iconName={IconName.LIGHTBULB_ON}
      label={t('modules.myLinesNew.boostData.entryCard.onGoingBoost')}
      variant={TagVariant.SUCCESS}
    />
  </>
);
