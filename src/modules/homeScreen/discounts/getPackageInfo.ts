import type { Maybe } from '@/core/types/Answered';
import { formatAmount } from '@/core/utils/money';
import { IconName } from '@/design/icons/iconNames';

import { t } from './wording.fr';

export interface PackageInfo {
  title: string;
  description: string;
  buttonText: string;
  iconName: IconName;
}

const texts = 'common.solvantaHomeScreen.addPackage';

/** How the customer is invited to add a line: a mobile one when they have a box, and otherwise a box. */
export function getPackageInfo(
  totalBenefits: Maybe<number>,
  proposed: Maybe<number>,
  hasBox: boolean,
  amount: number,
): PackageInfo {
  const variant = (key: string, iconName: IconName): PackageInfo => ({
    title: t(`${texts}.${key}.title`, { amount: formatAmount(amount) }),
    description: t(`${texts}.${key}.description`),
    buttonText: t(`${texts}.${key}.button`),
    iconName,
  });
  const held = hasBox ? 'fix' : 'mobile';
  if (proposed != null && proposed < 0)
    return variant(`withoutSolvanta.withPropose.${held}`, IconName.SUN_EURO);
  if (proposed != null && totalBenefits === 0) {
    const icon = hasBox ? IconName.SIM_CARD : IconName.BOX_ZOLV;
    return { ...variant(`withoutSolvanta.withoutPropose.${held}`, icon), description: '' };
  }
  return variant('withSolvanta', IconName.SUN_EURO);
}
