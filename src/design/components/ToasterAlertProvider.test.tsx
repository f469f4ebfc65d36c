/*
 * Drives the toaster through its provider under fake timers: a small screen takes the toaster out
 * of the context, the tests call it, move the clock and read what is drawn. The provider imports
 * its host with the first toast, so a toast can be looked up only after an awaited step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';

import { ToasterAlertProvider } from './ToasterAlertProvider';
import { ToasterContext, type Toaster } from './ToasterContext';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

let toaster: Toaster;

function Screen() {
  toaster = useContext(ToasterContext);
  return null;
}

/**
 * The async form also lets promises settle between timers, which the import of the host needs.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

async function show(options: Parameters<Toaster['show']>[0]) {
  act(() => toaster.show(options));
  await pass(0);
}

/**
 * A hidden toast may stay drawn with `aria-hidden`; queries pass over such elements by default, so
 * null means out of sight rather than unmounted.
 */
const isShown = (title: string) => screen.queryByText(title) !== null;

describe('ToasterAlertProvider', () => {
  beforeEach(() => {
    render(
      <ToasterAlertProvider>
        <Screen />
      </ToasterAlertProvider>,
    );
  });

  // A duration of 0 falls back to 5000 just as a missing one does.
  it.each([
    [undefined, 5000],
    [0, 5000],
    [2000, 2000],
  ])('shows a toast of duration %s for %s ms', async (duration, time) => {
    const onHide = jest.fn();
    await show({ title: 'Adresse modifiée', duration, onHide });
    await pass(time - 100);
    expect(isShown('Adresse modifiée')).toBe(true);
    expect(onHide).not.toHaveBeenCalled();
    await pass(200);
    expect(isShown('Adresse modifiée')).toBe(false);
    // The toast has gone by its own timer already: hiding it again must not report it a second
    // time.
    act(() => toaster.hide());
    expect(onHide).toHaveBeenCalledTimes(1);
  });

  // `toString` is a name that plain objects inherit: a careless lookup would find a function there
  // instead of no state.
  it.each([
    ['ERROR', '#D42D02'],
    ['SUCCESS', '#007B52'],
    ['toString', '#0C7B91'],
    [undefined, '#0C7B91'],
  ])('colours a toast by its state %s', async (alert, borderColor) => {
    await show({ title: 'Adresse modifiée', alert });
    expect(screen.getByTestId('toast')).toHaveStyle({ borderColor });
  });

  it('has a cross that hides the toast, then tells the screen', async () => {
    const closable = jest.fn();
    await show({ title: 'Adresse modifiée', closable });
    fireEvent.press(screen.getByRole('button', { name: 'Fermer' }));
    expect(closable).toHaveBeenCalledTimes(1);
    expect(isShown('Adresse modifiée')).toBe(false);
  });

  it('shows the last of two toasts for its whole time', async () => {
    const onHide = jest.fn();
    await show({ title: 'Premier', onHide });
    await pass(4000);
    await show({ title: 'Second' });
    expect(onHide).toHaveBeenCalledTimes(1);
    // The clock stands at 8000 ms, but the second toast has had only 4000 of its 5000. A timer
    // left over from the first would have hidden it at 5000.
    await pass(4000);
    expect(isShown('Premier')).toBe(false);
    expect(isShown('Second')).toBe(true);
  });
});
