import { fireEvent, screen } from '@testing-library/react-native';

import { ToasterContext } from '@/design/app';
import { isBoxAnswering } from '@/modules/boxHandler/api/initBoxHandler';
import { becomeAdministrator } from '@/testing/boxStores';
import { operatorStores } from '@/testing/operatorStores';
import { showScreen } from '@/testing/showScreen';

import { Operator } from '../../../../operator/operator';
import { MenuBoxHandler } from './MenuBoxHandler';

test('the typed address is the whole base of the requests, until it is switched back', async () => {
  const operator = new Operator();
  const stores = await operatorStores(operator);
  showScreen(MenuBoxHandler, stores);

  fireEvent.changeText(
    screen.getByLabelText('Custom box connection URL'),
    'https://www.valmorin.example/v2/',
  );
  fireEvent.press(screen.getByText('Connection set to default'));
  await isBoxAnswering(stores);
  fireEvent.press(screen.getByText('Connection set to https://www.valmorin.example/v2/'));
  await isBoxAnswering(stores);

  const probes = operator.journal.filter(({ path }) => path.endsWith('/summary'));
  expect(probes.map(({ host, path }) => host + path)).toEqual([
    'www.valmorin.example/v2/summary',
    'mabox.kubo.example/api/summary',
  ]);
});

test('the way to the administration step drops the rights that are held', async () => {
  const stores = await operatorStores(new Operator());
  stores.authStore.setAuthToken('token');
  await becomeAdministrator(stores);
  showScreen(MenuBoxHandler, stores);
  fireEvent.press(screen.getByText('Admin Box Connection'));
  expect([stores.boxLoginStore.isAuthenticatedAsAdmin, stores.dataStore.isBoxAccessible]).toEqual([
    false,
    true,
  ]);
});

test('before a sign-in, a tile that leads to a customer’s screen says why it stays', async () => {
  const toaster = { show: jest.fn(), hide: jest.fn() };
  const WithToasts = () => (
    <ToasterContext value={toaster}>
      <MenuBoxHandler />
    </ToasterContext>
  );
  showScreen(WithToasts, await operatorStores(new Operator()));
  fireEvent.press(screen.getByText('Launch it'));
  expect(toaster.show).toHaveBeenCalledWith(expect.objectContaining({ title: 'Sign in first' }));
});
