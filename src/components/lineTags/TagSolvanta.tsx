import { IconName, Sticker, TagVariant } from '@/design/app';

import { TagPlace } from './TagPlace';
import type { TagPlaceProps } from './TagPlace';
import { t } from './wording.fr';

/** Says that a line's offer has family benefits. */
export const TagSolvanta = ({ isLineScreen }: TagPlaceProps) => (
  <TagPlace isLineScreen={isLineScreen}>
    <Sticker
      small
      id="solvantaTagOffer"
      iconName={IconName.USERS_FAMILY}
      label={t('modules.myLinesNew.solvantaCockpit.tags.offer')}
      variant={TagVariant.INFO}
    />
  </TagPlace>
);
