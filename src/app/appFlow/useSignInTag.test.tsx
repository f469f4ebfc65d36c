import { renderHook } from '@testing-library/react-native';

import { Service } from '@/core/enums';
import { userState } from '@/core/session/userState';
import { StoresContext } from '@/core/stores';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { useSignInTag } from './useSignInTag';

const { connected, disconnected, firstLaunch } = userState;

test.each([
  ['a first sign-in', firstLaunch, false, [false, true], 'firstConnexion_Classic'],
  ['a finger', disconnected, true, [true, false], 'disconnectedUser_TouchID'],
  ['a password, after a sign-out', disconnected, false, [false, true], 'disconnectedUser_Classic'],
  ['the start of the application', connected, true, [true, false], undefined],
  ['a renewal', disconnected, true, [false, false], undefined],
] as const)('%s', async (_, state, isProtected, [useKeychain, useLoginPwd], name) => {
  const stores = await operatorStores(new Operator());
  stores.appFlowStore.setUserState(state);
  await stores.biometryStore.setValueBiometric(isProtected, 'token', Service.REFRESH_TOKEN);
  const send = jest.spyOn(tagManager, 'send').mockClear();
  const { result } = renderHook(useSignInTag, {
    wrapper: ({ children }) => <StoresContext value={stores}>{children}</StoresContext>,
  });
  result.current(useKeychain, useLoginPwd);
  await new Promise((resolve) => setTimeout(resolve));
  const names = send.mock.calls.map(([record]) => (record as { nomclic?: string }).nomclic);
  expect(names).toEqual(name ? [`Connexion_reussie_${name}`] : []);
});
