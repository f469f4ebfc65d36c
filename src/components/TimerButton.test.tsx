import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { TimerButton } from './TimerButton';

jest.useFakeTimers();

const onEnd = jest.fn();
const buttonClicked = jest.fn();
const button = (waitValue: number) => (
  <TimerButton wording="Valider" waitValue={waitValue} onEnd={onEnd} buttonClicked={buttonClicked} />
);
/** Second by second, since each one begins when the one before has been drawn. */
const wait = (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) act(() => jest.advanceTimersByTime(1000));
};

beforeEach(() => jest.clearAllMocks());

test('it is locked until the wait is over, and says so once', () => {
  render(button(61));
  expect(screen.getByText('Réessayer dans 01 min 01 sec')).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(buttonClicked).not.toHaveBeenCalled();
  wait(60);
  expect(screen.getByText('Réessayer dans 01 sec')).toBeTruthy();
  expect(onEnd).not.toHaveBeenCalled();
  wait(5);
  expect(onEnd).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Valider'));
  expect(buttonClicked).toHaveBeenCalledTimes(1);
});

test('another wait replaces the one that runs, and none ends it without a word', () => {
  const { rerender, unmount } = render(button(3));
  wait(2);
  rerender(button(10));
  wait(9);
  expect(screen.getByText('Réessayer dans 01 sec')).toBeTruthy();
  rerender(button(0));
  expect(screen.getByText('Valider')).toBeTruthy();
  rerender(button(1));
  unmount();
  wait(2);
  expect(onEnd).not.toHaveBeenCalled();
});
