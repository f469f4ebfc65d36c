/*
 * Checks, with fake timers, how long the scroll view's refresh control reports that it is
 * refreshing after a pull.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { ScrollView } from './ScrollView';
import { Text } from './Text';

interface Drawn {
  props: { refreshControl: ReactElement<{ refreshing: boolean; onRefresh(): void }> };
}

/**
 * Reads the props anew on each call, because a render hands the list a new element.
 */
const refreshControl = () => (screen.getByTestId('list') as Drawn).props.refreshControl.props;

it('shows for two seconds that it refreshes, however fast that is', () => {
  jest.useFakeTimers();
  const onRefresh = jest.fn();
  render(
    <ScrollView id="list" refresh onRefresh={onRefresh}>
      <Text>Lignes</Text>
    </ScrollView>,
  );
  act(() => refreshControl().onRefresh());
  expect(onRefresh).toHaveBeenCalledTimes(1);
  // One millisecond before the end the sign must still show; the next step reaches exactly 2000.
  act(() => jest.advanceTimersByTime(1999));
  expect(refreshControl().refreshing).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(refreshControl().refreshing).toBe(false);
});
