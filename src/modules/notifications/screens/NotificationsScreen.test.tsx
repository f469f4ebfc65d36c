import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { press, showLine } from '@/testing/showLine';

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

test('the details of a notice follow it', async () => {
  const { notificationsStore } = await showLine(new Operator(), '81001001', 'Notifications');
  const tell = (label: string) => {
    const notice = { id: 'panne', keyWording: 'alerte_incident_global', title: 'Une panne', label };
    const items = [{ ...notice, shortLabel: 'Une panne touche votre quartier.' }];
    return act(() => notificationsStore.list.reload(() => notificationsStore.arrange({ items })));
  };
  await tell('Rétablissement à 18 h.');
  await press('Une panne touche votre quartier.');
  await screen.findByText('Rétablissement à 18 h.');
  await tell('Rétablissement à 20 h.');
  await screen.findByText('Rétablissement à 20 h.');
});
