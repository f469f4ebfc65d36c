/*
 * Connects the phone to the box, either by scanning its label or, when isZolvFromLine is set,
 * through the phone's own Wi-Fi settings. Store flags steer what is shown: isBoxAccessible moves
 * on to the administration home, and newAccess swaps the step for NewWifi. With handleKubo,
 * postponing simply goes back; without it, postponing leads out of the set-up.
 */
import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { Alert, Text, Title } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { goBack, navigate } from '@/navigation/navigate';
import { settings } from '@/platform/settings';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Picture } from '../components/pieces';
import { useBoxParams } from '../navigation/useBoxParams';
import { NewWifi } from '../scan/NewWifi';
import { setUpPage } from '../tagPages';
import { leaveSetUp } from './leaveSetUp';
import { OnboardingTemplate } from './OnboardingTemplate';
import { t } from './wording.fr';

const picture = require('@/assets/heroOnboarding/onBoardingConfigureKubo.webp') as ImageSource;
const page = setUpPage('Accueil');

/** The first step: the phone has to be on the box's Wi-Fi. It gives way as soon as it is. */
export const MyApp = observer(function MyApp() {
  const { dataStore, kaleon, wirelessStore } = useStores();
  const { isBoxAccessible, isZolvFromLine } = dataStore;
  const { handleKubo } = useBoxParams();
  const { localizedValue } = useLocalizedValue();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const tagClick = useClickTag(page);
  usePageTag(page, 'mount');

  // The replace takes this step out of the stack, so going back from the administration home does
  // not land on it. While another screen has the focus nothing is dispatched; isFocused is a
  // dependency, so the check runs again on return.
  useEffect(() => {
    if (isBoxAccessible && isFocused)
      navigation.dispatch(StackActions.replace(boxHandlerScreenList.ADMIN_HOME, {}));
  }, [isBoxAccessible, isFocused, navigation]);

  function scan() {
    tagClick({ categorieclic: 'Gestion_Kubo', nomclic: 'Je_scanne_l_etiquette' });
    navigate(boxHandlerScreenList.CAMERA);
  }

  // A rejected promise is traced here, because the button that calls this does not wait for it.
  const openSettings = () =>
    void settings.openWifiPage().catch((error: unknown) => kaleon.traceError(error, 'MyApp'));

  // The label carries the old name and key.
  const { newAccess } = wirelessStore;
  // This return has to stay below every hook, since newAccess can change between renders and the
  // hook order must not.
  if (newAccess) return <NewWifi access={newAccess} onLater={handleKubo ? goBack : leaveSetUp} />;
  // An undefined buttonConfigureLaterClick makes the template fall back on its own question before
  // leaving.
  return (
    <OnboardingTemplate
      testId="onBoardingConnexionScan"
      buttonFnText={t(isZolvFromLine ? 'onBoardingMyApp.Zolv.buttonFn' : 'onBoardingMyApp.buttonFn')}
      buttonFn={isZolvFromLine ? openSettings : scan}
      buttonConfigureLater
      buttonConfigureLaterClick={handleKubo ? goBack : undefined}
    >
      <Picture src={picture} />
      <Title level="TWO">{t('onBoardingMyApp.title')}</Title>
      {localizedValue(isZolvFromLine ? 'onBoardingMyApp.Zolv.description1' : 'onBoardingMyApp.description')}
      {isZolvFromLine && <Text>{t('onBoardingMyApp.Zolv.description2')}</Text>}
      {handleKubo && !isZolvFromLine && <Alert title={t('onBoardingMyApp.changedWifi')} />}
    </OnboardingTemplate>
  );
});
