import { IconName } from '@/design/app';

import { t } from '../wording.fr';
import { PageRow } from './PageRow';

export function HelpSectionInterstitial() {
  return (
    <PageRow
      iconName={IconName.QUESTION_CIRCLE}
      label={t('modules.interstitial.btnGettingHelp')}
      onClick={() => {}}
    />
  );
}
