import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { getConfigParameter } from '@/core/config/appConfig';
import * as environments from '@/core/config/environments';
import { flag } from '@/core/config/tables/flag';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { ToasterContext } from '@/design/app';
import { storage } from '@/platform/storage';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../operator/operator';
import { breakable } from '../texts';
import { AppConfigOverrider } from './AppConfigOverrider';
import { EnvSwitcherScreen } from './EnvSwitcherScreen';
import { FlagComparisonList } from './FlagComparisonList';
import { LoginAsOther } from './LoginAsOther';
import { OverrideEnvs } from './OverrideEnvs';
import { TogvaneOverrider } from './TogvaneOverrider';

const toaster = { show: jest.fn(), hide: jest.fn() };
const appFlow = { sendGraphqlData: jest.fn(), getStubsUserAuthAndData: jest.fn() };
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const press = (caption: string) => fireEvent.press(screen.getByText(caption));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
let operator: Operator;
let stores: RootStore;

function show(Tool: ComponentType) {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <StoresContext value={stores}>
        <AppFlowContext value={appFlow as unknown as AppFlow}>
          <ToasterContext value={toaster}>
            <Tool />
          </ToasterContext>
        </AppFlowContext>
      </StoresContext>
    </SafeAreaInsetsContext>,
  );
}

beforeEach(async () => {
  jest.clearAllMocks();
  operator = new Operator();
  stores = await operatorStores(operator);
  await settle();
  environments.stubbedEnvsConfig.value = null;
  environments.setCurrentEnv('PROD');
});

test('a slip of the finger leaves a parameter as it is, and a number replaces it', async () => {
  const before = getConfigParameter('locked_login_timer');
  show(AppConfigOverrider);
  type('appconfig key', 'locked_login_timer');
  const update = () =>
    fireEvent.press(within(screen.getByTestId('config-locked_login_timer')).getByText('Update'));
  type('locked_login_timer', 'soon');
  update();
  expect(screen.getByText('"soon" is not a number')).toBeTruthy();
  expect(getConfigParameter('locked_login_timer')).toBe(before);

  type('locked_login_timer', '12.7');
  expect(screen.queryByText(/is not a number/)).toBeNull();
  update();
  expect(getConfigParameter('locked_login_timer')).toBe(12);
  expect(await storage.getItem('appConfig')).toContain('"locked_login_timer":12');
});

test('toggles are added, found and switched', () => {
  const { distantConfigStore } = stores;
  distantConfigStore.setDistantToggles([{ name: 'other', enabled: true }]);
  show(TogvaneOverrider);
  type('Add key', 'enable-esim-v2');
  press('Add');
  expect(distantConfigStore.isToggleActive('enable-esim-v2')).toBe(true);

  type('Search flag', 'esim');
  expect(screen.queryByText('other')).toBeNull();
  fireEvent(screen.getByLabelText('enable-esim-v2'), 'valueChange', false);
  expect(distantConfigStore.isToggleActive('enable-esim-v2')).toBe(false);
  expect(toaster.show).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Le flag enable-esim-v2 a bien été changé : ', description: 'false' }),
  );
});

test('flags whose toggle the operator does not send come first', () => {
  stores.distantConfigStore.setDistantToggles([{ name: flag.ENABLE_BLOCKED_CALLS, enabled: false }]);
  show(FlagComparisonList);
  type('Search flag', 'enable_b');
  const shown = screen.getAllByText(/^ENABLE_/);
  expect(shown.length).toBeGreaterThan(1);
  expect(shown.at(-1)).toHaveTextContent(breakable('ENABLE_BLOCKED_CALLS'));
  expect(screen.getAllByLabelText('present')).toHaveLength(1);
});

test('only whole tables replace those in force', () => {
  show(OverrideEnvs);
  press('Clean input');
  press('Update Schema');
  expect(toaster.show).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'Schema Invalid' }));
  expect(toaster.show).toHaveBeenLastCalledWith(expect.not.objectContaining({ duration: 100 }));
  expect(environments.availableEnvTypes()).toEqual(['PROD']);

  type('Schema', '{"envs":[{"name":"AP1","config":[],"uris":[]}],"uris":[]}');
  press('Update Schema');
  expect(environments.availableEnvTypes()).toEqual(['AP1']);
});

test('the local environment brings its accounts, and a refused one leaves no scope', async () => {
  const { envs, uris } = environments.defaultEnvsConfig;
  environments.stubbedEnvsConfig.value = {
    envs: [...envs, { name: 'LOCAL', config: envs[0]!.config, uris: ['LOCAL'] }],
    uris: [...uris, { name: 'LOCAL', config: [] }],
  };
  operator.switches.turn({ on: 'api.valmorin.example/graphql', do: 'failing' });
  show(EnvSwitcherScreen);
  expect(await screen.findByText('GraphQL: 🚨')).toBeTruthy();
  expect(screen.queryByTestId('claire')).toBeNull();

  operator.switches.reset();
  press('LOCAL');
  expect(await screen.findByText('GraphQL: ✅')).toBeTruthy();
  expect(screen.getByText('Environnement LOCAL, fronts LOCAL')).toBeTruthy();
  await screen.findByTestId('hugo');
  type('Filter', 'CLAI');
  expect(screen.queryByTestId('hugo')).toBeNull();

  appFlow.getStubsUserAuthAndData.mockResolvedValue(false);
  fireEvent.press(screen.getByTestId('claire'));
  await settle();
  expect(appFlow.getStubsUserAuthAndData).toHaveBeenCalledWith(
    expect.objectContaining({ login: '810010', authentName: 'claire@mail.example', tryRme: false }),
  );
  expect(await storage.getItem('localLoginUser')).toBe('{"loginUser":"810010","scope":"claire"}');
  expect(stores.envStore.stubsScope).toBe('');
});

test('a token of the right length is tried, and lets nobody in whose data does not come', async () => {
  appFlow.sendGraphqlData.mockRejectedValue(new Error('401'));
  show(LoginAsOther);
  type('IdPerson', '810010');
  type('Token', 't'.repeat(40));
  expect(screen.getByRole('button', { name: 'Login' })).toBeDisabled();
  type('Token', 't'.repeat(39));
  press('Login');
  expect(await screen.findByText('Graphql request failed')).toBeTruthy();
  expect(stores.biometryStore.isUserAllowRtkLogin).toBe(false);
});
