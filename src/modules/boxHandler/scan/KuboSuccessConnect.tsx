import { IconName, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { IconRow, Panel } from '../components/pieces';
import { OnboardingTemplate } from '../setUp/OnboardingTemplate';
import { SuccessTitle } from '../setUp/successSteps';
import { managementPage } from '../tagPages';
import { t } from './wording.fr';

const Fact = ({ icon, name, value }: { icon: string; name: string; value: string }) => (
  <IconRow icon={icon}>
    <Text>{t(`onBoardingSuccessConnect.${name}`)}</Text>
    <Text typo="has-text-weight-semibold">{value}</Text>
  </IconRow>
);

/** The phone has joined the Wi-Fi of the label. */
export function KuboSuccessConnect() {
  const { ssid = '', pwd = '', isOnboarding } = useRouteParams<'KuboSuccessConnectScreen'>() ?? {};
  usePageTag(managementPage('Votre_telephone_est_connecte_a_votre_Kubo'), 'mount');
  return (
    <OnboardingTemplate
      isCentered
      buttonFnText={t('onBoardingSuccessConnect.cta')}
      buttonFn={() => navigate(boxHandlerScreenList.ADMIN_HOME)}
      buttonConfigureLater={isOnboarding}
    >
      <SuccessTitle>{t('onBoardingSuccessConnect.title')}</SuccessTitle>
      <Panel flat backgroundColor="NEUTRAL_FADE">
        <Title level="FIVE">{t('onBoardingSuccessConnect.myWifi')}</Title>
        <Fact icon={IconName.WIFI} name="ssid" value={ssid} />
        <Fact icon={IconName.LOCK} name="password" value={pwd} />
      </Panel>
    </OnboardingTemplate>
  );
}
