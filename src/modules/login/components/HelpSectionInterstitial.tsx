import { IconName } from '@/design/app';

import { useSitePage } from '../helpers/useSitePage';
import { t } from '../wording.fr';
import { PageRow } from './PageRow';

export function HelpSectionInterstitial() {
  const openPage = useSitePage();
  const label = t('modules.interstitial.btnGettingHelp');
  const getHelp = () =>
    openPage(
      { uriKey: 'unconnectedAssistance', title: t('common.support') },
      { categorieclic: 'Assistance_non_connecte', label },
    );
  return <PageRow iconName={IconName.QUESTION_CIRCLE} label={label} onClick={getHelp} />;
}
