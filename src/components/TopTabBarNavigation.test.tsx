import { fireEvent, render, screen } from '@testing-library/react-native';

import { TopTabBarNavigation } from './TopTabBarNavigation';

const routes = [
  { key: 'a', name: 'Detail' },
  { key: 'b', name: 'Payment' },
  { key: 'c', name: 'Wifi' },
];
const descriptors = {
  a: { options: { tabBarLabel: 'Détail', title: 'Titre' } },
  b: { options: { title: 'Paiement' } },
  c: { options: {} },
};

test('names its tabs, and leads to the one that is pressed unless somebody prevents it', () => {
  const navigation = { emit: jest.fn(() => ({ defaultPrevented: false })), navigate: jest.fn() };
  render(
    <TopTabBarNavigation state={{ index: 0, routes }} descriptors={descriptors} navigation={navigation} />,
  );

  fireEvent.press(screen.getByRole('tab', { name: 'Détail', selected: true }));
  expect(navigation.emit).toHaveBeenLastCalledWith({
    type: 'tabPress',
    target: 'a',
    canPreventDefault: true,
  });
  navigation.emit.mockReturnValueOnce({ defaultPrevented: true });
  fireEvent.press(screen.getByRole('tab', { name: 'Wifi' }));
  expect(navigation.navigate).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('tab', { name: 'Paiement' }));
  expect(navigation.navigate).toHaveBeenCalledWith('Payment');
});
