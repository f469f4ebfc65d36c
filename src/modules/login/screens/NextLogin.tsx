import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { NotificationError } from '@/components/errors/NotificationError';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { capitalizeEachFirstLetterAndMinimize } from '@/core/utils/texts';
import { Link, Spacer, SpacerSize, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useTraces } from '@/screenHelpers/tags/useTraces';

import { BiometryBox } from '../components/BiometryBox';
import { LegalNoticesInterstitial } from '../components/LegalNoticesInterstitial';
import { WelcomeLayout } from '../components/WelcomeLayout';
import { pageParams } from '../helpers/pageParams';
import { useRenewedSecrets } from '../helpers/useRenewedSecrets';
import { useSwitchUser } from '../helpers/useSwitchUser';
import { t } from '../wording.fr';

const pageTag = { ...pageParams, pageVariante: '[typeClient=disconnectedUser]' };

/** The name by which the phone remembers its customer; empty until it is read. */
function useUserName(): string {
  const { biometryStore } = useStores();
  const [name, setName] = useState('');
  useEffect(() => {
    void biometryStore.getValueFromBiometry(Service.USERNAME).then((value) => value && setName(value.secret));
  }, [biometryStore]);
  return name;
}

/** Greets a customer whose sign-in is kept behind their biometry, and lets them in by it. */
export const NextLogin = observer(function NextLogin() {
  const { deepLinkStore, kaleon } = useStores();
  const { signInEnd } = deepLinkStore;
  const { requestInfo, reset } = useAppFlow();
  const { sendTags } = useTags();
  const name = useUserName();
  useTraces('NextLogin');
  const [isError, setError] = useState(false);
  const [hasSignedIn, setSignedIn] = useState(false);
  const switchUser = useSwitchUser();
  useRenewedSecrets(hasSignedIn);

  useEffect(() => {
    kaleon.traceScreen('NextLogin');
    void sendTags(TagCoType.PAGE, pageTag);
  }, [kaleon, sendTags]);

  // A sign-in in the browser had begun here, and goes on there.
  useEffect(() => {
    if (signInEnd) navigate(LoginScreens.INTERSTITIAL_SCREEN);
  }, [signInEnd]);

  useFocusEffect((isFocused) => {
    // An error screen has told of the failure.
    if (isFocused && requestInfo.isError) reset();
  }, []);

  return (
    <WelcomeLayout footer={<LegalNoticesInterstitial pageParams={pageTag} />}>
      <Title level="FOUR" typo="has-text-centered">
        {t('modules.connection.nextScreenTitle', { name: capitalizeEachFirstLetterAndMinimize(name) })}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      <Text level="TWO" typo="has-text-centered">
        {t('modules.connection.howToIdentify')}
      </Text>
      <Spacer size={SpacerSize.FIVE} />
      <NotificationError
        customError={{ open: isError, title: t('modules.connection.securedNotifErrorBiometry') }}
      />
      <BiometryBox userName={name} isError={isError} biometryError={setError} biometryFailed={setSignedIn} />
      <Spacer size={SpacerSize.FIVE} />
      <Link typo="has-text-centered" onClick={switchUser}>
        {t('modules.connection.switchUser')}
      </Link>
    </WelcomeLayout>
  );
});
