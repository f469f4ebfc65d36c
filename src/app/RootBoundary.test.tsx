import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { PartialAppContext } from '@/core/appContext';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../operator/operator';
import { RootBoundary } from './RootBoundary';

test('a crash above the navigators is told, and its retry starts without the kept answers', async () => {
  const rootStore = await operatorStores(new Operator());
  rootStore.globalDataStore.setGlobalData({ consulterPersonne: {} });
  const traceError = jest.fn();
  const context = { rootStore, kaleon: { traceError } } as unknown as PartialAppContext;
  jest.spyOn(console, 'error').mockImplementation(() => {});

  function Provider() {
    if (rootStore.globalDataStore.globalData) throw new Error('Broken');
    return <Text>Bienvenue</Text>;
  }
  render(
    <RootBoundary partialAppContext={context}>
      <Provider />
    </RootBoundary>,
  );
  expect(screen.queryByText('Bienvenue')).toBeNull();
  expect(traceError).toHaveBeenCalledWith(new Error('Broken'), 'RootBoundary');
  fireEvent.press(screen.getByText('Réessayer'));
  expect(screen.getByText('Bienvenue')).toBeTruthy();
});
