import { formatAmount } from '@/core/utils/money';
import { IconName, Spacer, SpacerSize, Sticker, TagVariant } from '@/design/app';

import { t } from './wording.fr';

/** What the line costs less each month for being one of several. */
export const SolvantaPackageTag = ({ discount }: { discount: number }) => (
  <>
    <Spacer size={SpacerSize.THREE} />
    <Sticker
      small
      iconName={IconName.USERS_FAMILY}
      label={t('modules.myLinesNew.solvantaCockpit.packageBox.solvantaTag', {
        discount: formatAmount(discount),
      })}
      variant={TagVariant.INFO}
    />
  </>
);
