import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Spacer, SpacerSize, Text, Title } from '@/design/app';
import { useSignedInServices } from '@/navigation/useSignedInServices';
import { useDeconnection } from '@/screenHelpers/useDeconnection';

import { LegalNoticesInterstitial } from '../components/LegalNoticesInterstitial';
import { WelcomeLayout } from '../components/WelcomeLayout';
import { t } from '../wording.fr';

/** Greets a customer who is signed in. It stands where the customer's own screens will be. */
export const SignedInScreen = observer(function SignedInScreen() {
  const { homeStore } = useStores();
  const { onDisconnectClick } = useDeconnection();
  const [isLeaving, setLeaving] = useState(false);
  useSignedInServices();

  async function signOut() {
    setLeaving(true);
    await onDisconnectClick();
    setLeaving(false);
  }

  return (
    <WelcomeLayout footer={<LegalNoticesInterstitial />}>
      <Title level="FOUR" typo="has-text-centered">
        {t('modules.connection.nextScreenTitle', { name: homeStore.getName() })}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      <Text level="TWO" typo="has-text-centered">
        {t('modules.login.signedIn.text')}
      </Text>
      <Spacer size={SpacerSize.FIVE} />
      <Button variant="SECONDARY" loading={isLeaving} onClick={() => void signOut()}>
        {t('modules.login.signedIn.signOut')}
      </Button>
    </WelcomeLayout>
  );
});
