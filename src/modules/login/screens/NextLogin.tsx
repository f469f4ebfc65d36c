import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { Button, Spacer, SpacerSize, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';

import { LegalNoticesInterstitial } from '../components/LegalNoticesInterstitial';
import { WelcomeLayout } from '../components/WelcomeLayout';
import { t } from '../wording.fr';

/** Greets a customer whose sign-in is kept behind their biometry. */
export const NextLogin = observer(function NextLogin() {
  const { biometryStore } = useStores();
  const [name, setName] = useState('');

  useEffect(() => {
    void biometryStore.getValueFromBiometry(Service.USERNAME).then((value) => value && setName(value.secret));
  }, [biometryStore]);

  return (
    <WelcomeLayout footer={<LegalNoticesInterstitial />}>
      <Title level="FOUR" typo="has-text-centered">
        {t('modules.connection.nextScreenTitle', { name })}
      </Title>
      <Spacer size={SpacerSize.FIVE} />
      <Button variant="SECONDARY" onClick={() => navigate(LoginScreens.INTERSTITIAL_SCREEN)}>
        {t('modules.connection.switchUser')}
      </Button>
    </WelcomeLayout>
  );
});
