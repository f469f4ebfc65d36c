/*
 * Checks the countdown against a faked clock: its end event, its single timer, its separators and
 * a deadline already past. Deadlines are set from the same clock that the tests move on, so no
 * test waits in real time.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Countdown } from './Countdown';

/**
 * Call this inside a test: only there is `Date.now()` the faked clock.
 */
const seconds = (count: number) => new Date(Date.now() + count * 1000);
const pass = (count: number) => act(() => jest.advanceTimersByTime(count * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('Countdown', () => {
  it('tells once that the time is over, and stays at zero', () => {
    const event = jest.fn();
    render(<Countdown deadline={seconds(3)} format="mm-ss" event={event} />);
    expect(screen.getByRole('timer')).toHaveTextContent('0m3s');
    pass(2);
    expect(screen.getByRole('timer')).toHaveTextContent('0m1s');
    pass(10);
    expect(screen.getByRole('timer')).toHaveTextContent('0m0s');
    // Ticks go on after zero, so this also proves that they don't repeat the call.
    expect(event.mock.calls).toEqual([[null]]);
  });

  it('goes on while its parent is drawn again and again with new dates', () => {
    const deadline = seconds(60).getTime();
    render(<Countdown deadline={new Date(deadline)} format="ss" />);
    // Ten draws 0.7 seconds apart make 7 seconds, hence 53. A timer restarted at each draw would
    // never reach its first full second.
    for (let drawn = 0; drawn < 10; drawn++) {
      pass(0.7);
      screen.rerender(<Countdown deadline={new Date(deadline)} format="ss" />);
    }
    expect(screen.getByRole('timer')).toHaveTextContent('53s');
    expect(jest.getTimerCount()).toBe(1);
  });

  it('separates neighbours only', () => {
    // One day and 30 seconds leave hours and minutes at zero and hidden, so no two shown units are
    // neighbours.
    render(<Countdown deadline={seconds(24 * 3600 + 30)} format="dd" />);
    expect(screen.getByRole('timer')).toHaveTextContent('1j30s');
    expect(screen.queryByTestId(/-(day|min)-id$/)).toBeNull();
  });

  it('says nothing of a time that was over before', () => {
    const event = jest.fn();
    render(<Countdown deadline={seconds(-5)} format="dd" event={event} />);
    pass(3);
    expect(screen.getByRole('timer')).toHaveTextContent('0j');
    expect(event).not.toHaveBeenCalled();
  });
});
