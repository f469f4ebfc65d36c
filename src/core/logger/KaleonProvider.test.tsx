/*
 * Renders a reader under the provider and checks which handler it receives. The partial context is
 * the shared state: a handler already there is adopted, and a new one is written back to it.
 */
import { render } from '@testing-library/react-native';

import type { PartialAppContext } from '../appContext';
import { KaleonHandler } from './KaleonHandler';
import { KaleonProvider, useKaleon } from './KaleonProvider';

function provided(partialAppContext: PartialAppContext): KaleonHandler {
  let kaleon: KaleonHandler | undefined;
  function Reader() {
    kaleon = useKaleon();
    return null;
  }
  render(<KaleonProvider partialAppContext={partialAppContext} children={<Reader />} />);
  return kaleon!;
}

test('adopts the logger of a push handler that ran first', () => {
  const kaleon = new KaleonHandler();
  expect(provided({ kaleon })).toBe(kaleon);
});

test('shares the logger that it makes', () => {
  const context: PartialAppContext = {};
  const kaleon = provided(context);
  expect(context.kaleon).toBe(kaleon);
  // A second mount with the same context must find the first one's handler.
  expect(provided(context)).toBe(kaleon);
});
