import { act, render, screen } from '@testing-library/react-native';

import { Text } from '@/design/app';

import { lazyScreen } from './routes';

const Invoice = () => <Text>La facture</Text>;
const hasPlaceholder = () => screen.queryAllByLabelText('Chargement en cours').length > 0;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const showAfter = (milliseconds: number) => {
  const Lazy = lazyScreen(
    () => new Promise<typeof Invoice>((resolve) => setTimeout(() => resolve(Invoice), milliseconds)),
  );
  return render(<Lazy />);
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a screen has a placeholder only if its code takes long, and the next one goes on with it', async () => {
  const quick = showAfter(100);
  await pass(90);
  expect(hasPlaceholder()).toBe(false);
  await pass(10);
  expect(screen.getByText('La facture')).toBeOnTheScreen();
  quick.unmount();

  showAfter(1000);
  await pass(990);
  expect(hasPlaceholder()).toBe(true);
  await pass(10);
  expect(screen.getByText('La facture')).toBeOnTheScreen();
  expect(hasPlaceholder()).toBe(false);

  showAfter(1000);
  expect(hasPlaceholder()).toBe(true);
});
