import { useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { buildSettings } from '@/core/config/buildSettings';
import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { Alert, Button, InputType, Title } from '@/design/app';

import { Field, Panel } from '../components/pieces';
import { ToolPage } from '../components/ToolPage';
import { makeRoomFor } from '../signIn/makeRoomFor';

/** That of the sign-on's access tokens. */
const tokenLength = 39;

/** Signs in by an access token that was obtained elsewhere. */
export function LoginAsOther() {
  const stores = useStores();
  const { authStore, biometryStore, kaleon } = stores;
  const { sendGraphqlData } = useAppFlow();
  const [idPerson, setIdPerson] = useState('');
  const [token, setToken] = useState('');
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  async function loginAsOther() {
    setLoading(true);
    await makeRoomFor(stores, idPerson);
    authStore.setAuthToken(token);
    authStore.setIdPersonne(idPerson);
    const isLoaded = await sendGraphqlData(idPerson).catch((error: unknown) =>
      kaleon.traceError(error, 'LoginAsOther'),
    );
    // Nobody is let in without an entry in the keychain.
    if (isLoaded)
      await biometryStore.setValueBiometric(false, buildSettings.STUB_REFRESH_TOKEN, Service.REFRESH_TOKEN);
    else setFailed(true);
    setLoading(false);
  }

  return (
    <ToolPage>
      <Panel>
        {hasFailed && <Alert status="INFO" title="Graphql request failed" />}
        <Title level="SIX">IdPerson</Title>
        <Field accessibilityLabel="IdPerson" value={idPerson} onType={setIdPerson} />
        <Title level="SIX">Token</Title>
        <Field accessibilityLabel="Token" type={InputType.PASSWORD} value={token} onType={setToken} />
        <Button
          variant="PRIMARY"
          disabled={token.length !== tokenLength || !idPerson}
          loading={isLoading}
          onClick={() => void loginAsOther()}
        >
          Login
        </Button>
      </Panel>
    </ToolPage>
  );
}
