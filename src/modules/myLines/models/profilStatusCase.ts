import { UserRight } from '@/core/UserRight';

import { t } from './wording.fr';

const words: Record<string, string> = {
  [UserRight.DELEGATED]: 'delegated',
  [UserRight.RESTRICTED]: 'restricted',
};

/** What somebody's right on a line is called. */
export const profilStatusCase = (right: string): string =>
  t(`modules.myLines.manageAndSetup.mobile.whoUseMyLine.info.${words[right] ?? 'holder'}`);
