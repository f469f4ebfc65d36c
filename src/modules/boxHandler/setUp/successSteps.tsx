/*
 * Shows the confirmation screens that close the stages of the set-up. The first two share
 * SuccessStep, which can be postponed and leads on to the next stage; the last one ends the set-up
 * through leaveSetUp. That last one also watches the wireless store, because a new access has to
 * be dealt with before the end.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Icon, IconColor, IconName, IconSize, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { CenteredTitle } from '../components/pieces';
import { NewWifi } from '../scan/NewWifi';
import { leaveSetUp } from './leaveSetUp';
import { OnboardingTemplate } from './OnboardingTemplate';
import { t } from './wording.fr';

export const SuccessTitle = ({ children }: { children: string }) => (
  <>
    <Icon name={IconName.CHECK_CIRCLE} size={IconSize.LARGE} color={IconColor.INFO} align="ALIGNED_CENTER" />
    <CenteredTitle level="TWO">{children}</CenteredTitle>
  </>
);

/**
 * The texts prefix must have both a title and a buttonFn beneath it in the wording, as the two
 * keys are built from it.
 */
const SuccessStep = ({ texts, onContinue }: { texts: string; onContinue: () => void }) => (
  <OnboardingTemplate
    isCentered
    buttonConfigureLater
    buttonFnText={t(`${texts}.buttonFn`)}
    buttonFn={onContinue}
  >
    <SuccessTitle>{t(`${texts}.title`)}</SuccessTitle>
  </OnboardingTemplate>
);

export const AdminInterfaceConnectSuccess = () => (
  <SuccessStep
    texts="onboardingFix.adminInterface.success"
    onContinue={() => navigate(boxHandlerScreenList.WIFI_TUTO)}
  />
);

export const GateOpenedSuccess = () => (
  <SuccessStep
    texts="modules.boxHandler.gateScreen.success"
    onContinue={() => navigate(boxHandlerScreenList.PASSWORD)}
  />
);

export const WifiPasswordChangeSuccess = observer(function WifiPasswordChangeSuccess() {
  const { newAccess } = useStores().wirelessStore;
  const { localizedValue } = useLocalizedValue();
  const texts = 'onboardingFix.customPassword.success';
  // Takes precedence over the success message for as long as newAccess is set. Postponing from
  // there ends the set-up just as the final button does.
  if (newAccess) return <NewWifi access={newAccess} onLater={leaveSetUp} />;
  // No button to postpone here: nothing is left to resume.
  return (
    <OnboardingTemplate isCentered buttonFnText={t(`${texts}.buttonFn`)} buttonFn={leaveSetUp}>
      <SuccessTitle>{t(`${texts}.title`)}</SuccessTitle>
      <Text typo="has-text-centered">{localizedValue(`${texts}.description`)}</Text>
    </OnboardingTemplate>
  );
});
