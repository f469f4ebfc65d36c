/*
 * Shows each preset in the design's own toaster and checks its border colour, its title and the
 * moment it goes. Fake timers move the clock, so the seconds are not really waited for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';

import { Button, ToasterContext, ToasterProvider } from '@/design/editions/offerChange';

import { toasterConfig, type ToasterConfig } from './toasters';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The context is found only below its provider, so show has to be read in a child component.
 */
function Screen({ toast }: { toast: ToasterConfig }) {
  const { show } = useContext(ToasterContext);
  return <Button onClick={() => show(toast)}>Valider</Button>;
}

it.each([
  [toasterConfig.ERROR, '#D42D02'],
  [toasterConfig.OPTION, '#007B52'],
])("a package's toaster shows preset %# for its time", async (toast, borderColor) => {
  render(
    <ToasterProvider>
      <Screen toast={toast} />
    </ToasterProvider>,
  );
  fireEvent.press(screen.getByText('Valider'));
  // Lets what is already due run, so that the toast is up before its time is measured.
  await act(() => jest.advanceTimersByTimeAsync(0));
  // The error is looked at after 4900 ms, when it still shows, and again after 5100, past its
  // 5000.
  await act(() => jest.advanceTimersByTimeAsync(toast.duration - 100));
  expect(screen.getByTestId('toast')).toHaveStyle({ borderColor });
  expect(screen.getByText(toast.title)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.queryByText(toast.title)).toBeNull();
});
