import { act, renderHook } from '@testing-library/react-native';

import { usePresence } from './usePresence';

const pace = { enter: 500, leave: 250, useNativeDriver: false };
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function show() {
  const { result, rerender } = renderHook(({ shown }: { shown: boolean }) => usePresence(shown, pace), {
    initialProps: { shown: true },
  });
  return { current: () => result.current, setShown: (shown: boolean) => rerender({ shown }) };
}

test('a finger that pulls at what is on its way out keeps it no longer', () => {
  const sheet = show();
  pass(600);
  sheet.setShown(false);
  pass(100);
  expect(sheet.current().present).toBe(true);
  act(() => sheet.current().progress.setValue(0.5));
  expect(sheet.current().present).toBe(false);
});

test('what is shown again on its way out stays', () => {
  const sheet = show();
  pass(600);
  sheet.setShown(false);
  pass(100);
  sheet.setShown(true);
  expect(sheet.current()).toMatchObject({ present: true, moving: true });
  pass(600);
  expect(sheet.current()).toMatchObject({ present: true, moving: false });
});
