import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';

test('notices that could not be loaded are not told as "nothing new"', async () => {
  const operator = new Operator();
  operator.switches.turn({ on: 'Notifications', do: 'refusing' });
  await showLine(operator, '81002001', 'Notifications');
  expect(await screen.findByText('Ces informations sont indisponibles')).toBeOnTheScreen();
  expect(screen.queryByText('Rien de nouveau')).toBeNull();

  operator.switches.reset();
  await userEvent.press(screen.getByText('Réessayer'));
  await waitFor(() => expect(screen.queryByText('Ces informations sont indisponibles')).toBeNull());
});
