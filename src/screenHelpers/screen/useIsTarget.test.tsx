import { act, render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';

import { setCurrentEnv, stubbedEnvsConfig } from '@/core/config/environments';
import { GlobalDataStore } from '@/core/session/GlobalDataStore';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import type { GlobalData } from '@/core/types/globalData';
import { UserRight } from '@/core/UserRight';
import { UniqueIdStore } from '@/modules/uniqueID/UniqueIdStore';
import { navigate } from '@/navigation/navigate';

import { useIsTarget } from './useIsTarget';

jest.mock('@/navigation/navigate', () => ({ navigate: jest.fn() }));

const { HOLDER, RESTRICTED } = UserRight;
const byMail = (personnalisation: boolean): GlobalData => ({
  consulterEligibiliteChangementCoordonneesMailContact: { personnalisation },
});
const byIdentity = (cible: boolean): GlobalData => ({
  consulterEligibiliteChangementCoordonneesContact: { identite: { cible } },
});

let globalDataStore: GlobalDataStore;
let isTarget: boolean;
const Tabs = observer(function Tabs() {
  isTarget = useIsTarget();
  return null;
});

function show(clientCategory = HOLDER, isNewer = false) {
  const stores = {
    authStore: { authToken: 'token', idPerson: '12' },
    benchStore: {},
    distantConfigStore: { isToggleActive: () => isNewer },
    globalDataStore,
    lineSelectoreStore: { clientCategory },
    uniqueIdStore: new UniqueIdStore({ traceError() {} }),
  };
  return render(
    <StoresContext value={stores as unknown as RootStore}>
      <Tabs />
    </StoresContext>,
  );
}
const know = (data: GlobalData) => act(() => globalDataStore.setGlobalData(data));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(navigate).mockClear();
  globalDataStore = new GlobalDataStore();
});
afterEach(() => {
  stubbedEnvsConfig.value = null;
  setCurrentEnv('PROD');
});

test.each([
  ['a holder without a login of their own', HOLDER, false, byIdentity(false), 1],
  ['a holder with one', HOLDER, false, byIdentity(true), 0],
  ['a restricted user', RESTRICTED, false, byIdentity(false), 0],
  ['anybody asked by the newer service', RESTRICTED, true, byMail(true), 1],
  ['nobody else', HOLDER, true, { ...byMail(false), ...byIdentity(false) }, 0],
])('%s', (_, right, isNewer, data, times) => {
  show(right, isNewer);
  know(data);
  pass(499);
  expect([isTarget, jest.mocked(navigate).mock.calls]).toEqual([times === 1, []]);
  pass(1);
  expect(navigate).toHaveBeenCalledTimes(times);
  expect(isTarget).toBe(false);
});

test('whoever goes back is not led away again', () => {
  show();
  know(byIdentity(false));
  pass(500);
  expect(navigate).toHaveBeenCalledWith('UniqueIdScreen', {});
  know(byIdentity(false));
  pass(500);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test.each([
  ['somebody who has left the tabs', 'PROD'],
  ['a developer in the local environment', 'LOCAL'],
])('%s stays there', (_, environment) => {
  stubbedEnvsConfig.value = {
    envs: [{ name: environment, config: [], uris: [environment] }],
    uris: [{ name: environment, config: [] }],
  };
  setCurrentEnv(environment);
  const { unmount } = show();
  know(byIdentity(false));
  pass(499);
  expect(isTarget).toBe(environment === 'PROD');
  if (environment === 'PROD') unmount();
  pass(500);
  expect(navigate).not.toHaveBeenCalled();
});
