import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { play } from '@/platform/standIn/outsideWorld';

import { RemoteImage } from './RemoteImage';

const draw = (src: string | undefined) => (
  <RemoteImage src={src} alt="La box" fallback={<Text>Icône</Text>} />
);
const isReplaced = () => screen.queryByText('Icône') !== null;

test('a picture that cannot be had is replaced, until another one is named or the customer comes back', () => {
  render(draw(undefined));
  expect(isReplaced()).toBe(true);
  screen.rerender(draw('https://content.valmorin.example/box.png'));
  fireEvent(screen.getByLabelText('La box'), 'error');
  expect(isReplaced()).toBe(true);
  screen.rerender(draw('https://content.valmorin.example/other.png'));
  expect(isReplaced()).toBe(false);
  fireEvent(screen.getByLabelText('La box'), 'error');
  act(() => {
    play('toBackground');
    play('toForeground');
  });
  expect(isReplaced()).toBe(false);
});
