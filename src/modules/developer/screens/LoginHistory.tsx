import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { setCurrentEnv, setCurrentURIs } from '@/core/config/environments';
import { useStores } from '@/core/stores';
import { Alert, Icon, IconName, IconSize, SpacerSize, Text, Title } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';

import { Line, Panel } from '../components/pieces';
import { ToolList } from '../components/ToolList';
import { loginDevStoreOf } from '../signIn/LoginDevStore';
import type { Credential, LoginDevStore } from '../signIn/LoginDevStore';
import { mask } from '../texts';

function CredentialRow({ store, credential }: { store: LoginDevStore; credential: Credential }) {
  const { login, name, envType, urisType } = credential;
  const [masked, setMasked] = useState('');
  useEffect(() => void store.passwordOf(credential).then((pwd) => setMasked(mask(pwd))), [store, credential]);

  async function open() {
    if (envType) setCurrentEnv(envType);
    if (urisType) setCurrentURIs(urisType);
    navigate(LoginScreens.LOGIN_SCREEN, { login, name, pwd: await store.passwordOf(credential) });
  }

  const actions = (
    <>
      <Icon
        name={IconName.AIR_TRAVEL}
        size={IconSize.MEDIUM}
        accessibilityLabel={`Login as ${login}`}
        onClick={() => void open()}
      />
      <Icon
        name={IconName.MINUS_CIRCLE}
        size={IconSize.MEDIUM}
        accessibilityLabel={`Remove ${login}`}
        onClick={() => void store.removeCredential(login)}
      />
    </>
  );
  return (
    <Panel>
      <Line end={actions}>
        <Title level="THREE">{login}</Title>
        <Text level="THREE">{name}</Text>
        <Text level="THREE">{masked}</Text>
        <Text level="THREE">{`${envType ?? ''}/${urisType ?? ''}`}</Text>
      </Line>
    </Panel>
  );
}

/** The accounts that were signed in with, each a press away. */
export const LoginHistory = observer(function LoginHistory() {
  const store = loginDevStoreOf(useStores().kaleon);
  return (
    <ToolList
      gap={SpacerSize.FIVE}
      data={store.credentials}
      keyExtractor={({ login }) => login}
      renderItem={({ item }) => <CredentialRow store={store} credential={item} />}
      ListEmptyComponent={<Alert status="INFO" title="No history" />}
    />
  );
});
