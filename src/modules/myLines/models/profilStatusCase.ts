import { UserRight } from '@/core/UserRight';

import { t } from './wording.fr';

const words: Record<string, string> = {
  [UserRight.DELEGATED]: 'delegated',
  [UserRight.RESTRICTED]: 'restricted',
};

/** Says what somebody's right on a line allows. */
export const profilStatusCase = (right: string): string =>
  t(`modules.myLines.manageAndSetup.mobile.whoUseMyLine.info.${words[right] ?? 'holder'}`);
