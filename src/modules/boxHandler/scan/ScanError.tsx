import { Icon, IconName, IconSize, Text } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { useTracking1512 } from '@/screenHelpers/tags/tagPlan';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { CenteredText, CenteredTitle, IconRow, Panel } from '../components/pieces';
import { useBoxParams } from '../navigation/useBoxParams';
import { OnboardingTemplate } from '../setUp/OnboardingTemplate';
import { managementPage } from '../tagPages';
import { t } from './wording.fr';

const pageParams = managementPage('Echec_appairage');

/** The label did not lead to the box. */
export function ScanError() {
  const { isOnboarding, parentScreen } = useBoxParams();
  const openPage = useWebView();
  const tagClick = useClickTag(pageParams);
  useTracking1512(parentScreen);

  function openHelp() {
    void openPage({
      params: { uriKey: 'wifiMobile', title: t('modules.boxHandler.connectToWifi') },
      pageParams,
    });
    tagClick({ categorieclic: 'Gestion_Kubo', nomclic: 'Acceder_assistance_en_ligne' });
  }

  return (
    <OnboardingTemplate
      isCentered
      buttonFnText={t('common.genericError.retry')}
      buttonFn={goBack}
      buttonConfigureLater={isOnboarding}
    >
      <Icon name={IconName.EXCLAMATION_CIRCLE} size={IconSize.LARGE} align="ALIGNED_CENTER" />
      <CenteredTitle level="ONE">{t('modules.boxHandler.connectionFailed')}</CenteredTitle>
      <CenteredText level="ONE">{t('modules.boxHandler.scanError.description1')}</CenteredText>
      <CenteredText level="ONE">{t('modules.boxHandler.scanError.description2')}</CenteredText>
      <Panel flat onClick={openHelp}>
        <IconRow icon={IconName.QUESTION_CIRCLE}>
          <Text typo="has-text-weight-semibold">{t('modules.interstitial.btnGettingHelp')}</Text>
        </IconRow>
      </Panel>
    </OnboardingTemplate>
  );
}
