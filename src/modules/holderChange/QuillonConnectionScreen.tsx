import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { Alert, Button, Icon, IconName, IconSize, StatusState, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens, RootScreens } from '@/navigation/routeNames';
import { useIgnoredBackKey } from '@/screenHelpers/screen/useBackKey';
import { useHealing } from '@/screenHelpers/screen/useHealing';
import { useDeconnection } from '@/screenHelpers/session/useDeconnection';

import { t } from './wording.fr';

const text = (name: string) => t(`common.quillonConnection.${name}`);

/** Asks the operator again. `pending` says that it answered, and the screen is still there. */
function useCheck() {
  const { homeStore, kaleon } = useStores();
  const client = useProvidedGraphClient();
  const [state, setState] = useState<'idle' | 'busy' | 'pending' | 'failed'>('idle');

  async function check() {
    setState('busy');
    try {
      await homeStore.refreshPersonData(client);
      setState('pending');
    } catch (error) {
      kaleon.traceError(error, 'QuillonConnectionScreen');
      setState('failed');
    }
  }

  useHealing(state === 'failed', check);
  return { state, check };
}

/** Stands before everything else while the person's landline passes to another holder. */
export const QuillonConnectionScreen = observer(function QuillonConnectionScreen() {
  const isChanging = !!useStores().homeStore.getChangeOwnerLandline();
  const { state, check } = useCheck();
  const { signOut } = useDeconnection();

  useIgnoredBackKey();
  useEffect(() => {
    if (!isChanging) navigate(RootScreens.BOTTOM_TAB_NAVIGATOR, { screen: BottomTapScreens.HOME_SCREEN });
  }, [isChanging]);

  const buttons = (
    <>
      <Button testId="buttonRetry" loading={state === 'busy'} onClick={() => void check()}>
        {text('buttonRetry')}
      </Button>
      <Button testId="buttonGoBack" variant="SECONDARY" onClick={() => void signOut()}>
        {text('buttonGoBack')}
      </Button>
    </>
  );

  return (
    <Screen header="none" background="white" scroll={{ centerContent: true }} footer={buttons}>
      <Icon name={IconName.SUCCESSION_PLAN} size={IconSize.HUGE} align="ALIGNED_CENTER" />
      <Title level="TWO" typo="has-text-centered">
        {text('title')}
      </Title>
      <Text level="ONE" typo="has-text-centered">
        {text('description')}
      </Text>
      {state === 'pending' && isChanging && <Alert status={StatusState.INFO} title={text('pending')} />}
      {state === 'failed' && <Alert status={StatusState.WARNING} title={text('failed')} />}
    </Screen>
  );
});
