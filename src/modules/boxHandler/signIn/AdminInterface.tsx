/*
 * Leads to the box's administration in one of two layouts, chosen by hasAdminPassword. With a
 * password, the customer can log in or go to the gate to reset it; without one, a single button
 * starts the way to creating it. Both layouts share pwdLogin, which tags the click and hands over
 * to useAdminNav. The button to postpone appears only during onboarding.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { useStores } from '@/core/stores';
import { Button, Divider, IconName, List, ListItem, Text, Title } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { navigate } from '@/navigation/navigate';
import { useTracking1502 } from '@/screenHelpers/tags/tagPlan';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Picture } from '../components/pieces';
import { useBoxParams } from '../navigation/useBoxParams';
import { OnboardingTemplate } from '../setUp/OnboardingTemplate';
import { managementPage } from '../tagPages';
import { useAdminNav } from './useAdminNav';
import { t } from './wording.fr';

const picture = require('@/assets/heroOnboarding/adminInterface.webp') as ImageSource;
const withPwd = 'onboardingFix.adminInterface.withPwd';
const noPwd = 'onboardingFix.adminInterface.noPwd';

/**
 * The number completes the wording keys: 1 reads subtitle1 and description1 under withPwd. A
 * further choice needs both texts.
 */
const Choice = ({ number }: { number: number }) => (
  <View>
    <Text level="ONE" typo="has-text-weight-semibold">
      {t(`${withPwd}.subtitle${number}`)}
    </Text>
    <Text>{t(`${withPwd}.description${number}`)}</Text>
  </View>
);

/** The step that leads into the box's administration. */
export const AdminInterface = observer(function AdminInterface() {
  const { hasAdminPassword } = useStores().dataStore;
  const { isOnboarding, parentScreen } = useBoxParams();
  const { goToAdministration, isBusy } = useAdminNav();
  const tagClick = useClickTag(managementPage('Se_connecter_espace_admin_kubo'));
  useTracking1502(parentScreen);

  // Serves both layouts, so the tag has to say which one was pressed: Je_me_connecte_connexion
  // with a password, Je_me_connecte_Creation_mdp without.
  function pwdLogin() {
    tagClick({
      categorieclic: 'Gestion_Kubo',
      nomclic: `Je_me_connecte_${hasAdminPassword ? 'connexion' : 'Creation_mdp'}`,
    });
    // Not awaited; isBusy from the same hook shows the progress on the button.
    void goToAdministration();
  }

  function resetPassword() {
    navigate(boxHandlerScreenList.GATE);
    tagClick({ categorieclic: 'Gestion_Kubo', nomclic: 'Reinitialiser_mdp' });
  }

  // The two actions sit in the content, each under its own explanation, so no buttonFn goes to the
  // template. Outside onboarding that leaves the screen without a footer.
  if (hasAdminPassword) {
    return (
      <OnboardingTemplate buttonConfigureLater={isOnboarding}>
        <Picture src={picture} />
        <Title level="TWO">{t(`${withPwd}.title`)}</Title>
        <Choice number={1} />
        <Button variant="PRIMARY" loading={isBusy} onClick={pwdLogin}>
          {t(`${withPwd}.button1`)}
        </Button>
        <Divider content={t(`${withPwd}.separator`)} />
        <Choice number={2} />
        <Button variant="SECONDARY" onClick={resetPassword}>
          {t(`${withPwd}.button2`)}
        </Button>
      </OnboardingTemplate>
    );
  }
  // Also the layout while hasAdminPassword is undefined or otherwise falsy. Here the one action
  // goes to the template, which keeps it in view below the list. The list needs the texts item1 to
  // item4.
  return (
    <OnboardingTemplate
      testId="onBoardingConnexionScan"
      buttonFnText={t(`${noPwd}.buttonFn`)}
      buttonFn={pwdLogin}
      isButtonFnLoading={isBusy}
      buttonConfigureLater={isOnboarding}
    >
      <Picture src={picture} />
      <Title level="TWO">{t(`${noPwd}.title`)}</Title>
      <Text>{t(`${noPwd}.description`)}</Text>
      <List>
        {[1, 2, 3, 4].map((number) => (
          <ListItem
            key={number}
            iconName={IconName.CHECK}
            status="SUCCESS"
            description={t(`${noPwd}.item${number}`)}
          />
        ))}
      </List>
    </OnboardingTemplate>
  );
});
