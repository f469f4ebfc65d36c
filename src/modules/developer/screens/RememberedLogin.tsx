import { useState } from 'react';

import { Alert, Button, InputType, Text, Title } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';

import { Field, Panel } from '../components/pieces';
import { ToolPage } from '../components/ToolPage';
import { useStubAccounts } from '../signIn/stubAccounts';
import { useStubSignIn } from '../signIn/useStubSignIn';

/** Signs in again as an account of the history. */
export function RememberedLogin() {
  const { login, name, pwd: remembered = '' } = useRouteParams<'Login'>() ?? {};
  // The history does not know which data is the account's.
  const { scope } = useStubAccounts().find(({ idPersonne }) => idPersonne === login) ?? {};
  const { signIn, offer } = useStubSignIn();
  const [pwd, setPwd] = useState(remembered);
  const [step, setStep] = useState<'waiting' | 'sent' | 'failed'>('waiting');

  async function send() {
    setStep('sent');
    const isSignedIn = await signIn({ idPersonne: login, login: name, scope }, pwd);
    setStep(isSignedIn ? 'waiting' : 'failed');
  }

  return (
    <ToolPage>
      <Panel>
        {step === 'failed' && <Alert status="INFO" title="Login failed" />}
        <Title level="THREE">{login}</Title>
        <Text level="TWO">{name}</Text>
        <Field placeholder="Password" type={InputType.PASSWORD} value={pwd} onType={setPwd} />
        <Button
          variant="PRIMARY"
          disabled={scope === undefined || !pwd}
          loading={step === 'sent'}
          onClick={() => void send()}
        >
          Login
        </Button>
        {scope === undefined && <Text level="THREE">Waiting for the stub server to list this account.</Text>}
      </Panel>
      {offer}
    </ToolPage>
  );
}
