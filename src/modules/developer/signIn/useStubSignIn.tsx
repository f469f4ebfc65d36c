import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { buildSettings } from '@/core/config/buildSettings';
import { currentEnvType, currentURIsType } from '@/core/config/environments';
import { useStores } from '@/core/stores';
import { BioFirstLoginModal } from '@/modules/login';
import { storage } from '@/platform/storage';

import { loginDevStoreOf } from './LoginDevStore';
import { makeRoomFor } from './makeRoomFor';
import type { StubAccount } from './stubAccounts';

const Offer = observer(function Offer(props: { openModal: boolean; onClose: () => void }) {
  return <BioFirstLoginModal fromDev login={useStores().authStore.login} {...props} />;
});

/** Signs in as a stub account. The screen draws `offer`, whose answer lets the person in. */
export function useStubSignIn() {
  const stores = useStores();
  const { envStore, kaleon } = stores;
  const { getStubsUserAuthAndData } = useAppFlow();
  const [isOffered, setOffered] = useState(false);
  const trace = (error: unknown) => kaleon.traceError(error, 'useStubSignIn');

  /** The stub sign-in reads there whose data to ask for. */
  const persistLocalUserData = ({ idPersonne, scope }: StubAccount) =>
    storage.setItem('localLoginUser', JSON.stringify({ loginUser: idPersonne, scope })).catch(trace);

  function remember({ idPersonne: login = '', login: name = '' }: StubAccount, pwd: string) {
    const credential = { login, name, pwd, envType: currentEnvType, urisType: currentURIsType };
    return loginDevStoreOf(kaleon).addCredential(credential);
  }

  async function signIn(account: StubAccount, pwd = buildSettings.STUB_PASSWORD): Promise<boolean> {
    const { idPersonne, login, scope } = account;
    await makeRoomFor(stores, idPersonne);
    if (scope !== undefined) envStore.setStubsScope(scope);
    await persistLocalUserData(account);
    const credentials = { authentName: login, login: idPersonne, pwd, tryRme: false };
    const isSignedIn = await getStubsUserAuthAndData(credentials).catch((error: unknown) => {
      // Only the loading of the data rejects, which follows a sign-in.
      trace(error);
      return true;
    });
    envStore.setStubsScope(isSignedIn ? (scope ?? '') : '');
    if (isSignedIn) await remember(account, pwd);
    setOffered(true);
    return isSignedIn;
  }

  return { signIn, offer: <Offer openModal={isOffered} onClose={() => setOffered(false)} /> };
}
