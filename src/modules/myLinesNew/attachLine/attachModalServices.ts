import { formatAmount } from '@/core/utils/money';
import { IconName } from '@/design/icons/iconNames';

import { t } from '../wording.fr';
import { lpChoice } from './lpChoice';

/** What the account lacks, and why it is spoken of. */
export interface AttachOffer {
  showMobileLine: boolean;
  showBoxLine: boolean;
  /** The customer came to save money with one more line. */
  isAddingPackage?: boolean | undefined;
  /** What all discounts then come to each month, in euros: negative, as the gateway writes what is saved. */
  amount?: number | undefined;
}

const texts = 'modules.myLinesNew.solvantaCockpit.attachLine.modal';

export function attachExistingLine({ isAddingPackage, showMobileLine }: AttachOffer): string {
  const kind = showMobileLine ? '.addMobile' : '.addBox';
  return t(`${texts}${isAddingPackage ? kind : ''}.attachExistingLine`);
}

/** The ways to one more line, in their order. */
export const getLineTypes = (offer: AttachOffer) => [
  {
    key: 'mobilen&vox',
    lpChoice: lpChoice.MOBILEN_VOX,
    icon: IconName.SIM_CARD,
    description: t(`${texts}.mobilen&vox`),
    show: offer.showMobileLine,
  },
  {
    key: 'mobile',
    lpChoice: lpChoice.MOBILE,
    icon: IconName.MOBILE,
    description: t(`${texts}.mobile`),
    show: offer.showMobileLine,
  },
  {
    key: 'box',
    lpChoice: lpChoice.BOX,
    icon: IconName.BOX,
    description: t(`${texts}.box`),
    show: offer.showBoxLine,
  },
  {
    key: 'existing',
    lpChoice: lpChoice.EXISTING_LINE,
    icon: IconName.LOGO,
    description: attachExistingLine(offer),
    show: true,
  },
];

/** What stands above the ways. The description can be empty. */
export function headingOf({ isAddingPackage, showMobileLine, showBoxLine, amount }: AttachOffer) {
  const kind = (showMobileLine && 'addMobile') || (showBoxLine && 'addBox');
  if (!isAddingPackage || !kind) return { title: t(`${texts}.title`), description: '' };
  const description = amount
    ? t(`${texts}.${kind}.description`, { amount: formatAmount(Math.abs(amount)) })
    : t(`${texts}.${kind}.descriptionWithoutAmount`);
  return { title: t(`${texts}.${kind}.title`), description };
}
