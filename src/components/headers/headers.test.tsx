import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { CenteredComponent } from '../layout/CenteredComponent';
import { CustomSection } from '../layout/CustomSection';
import { Header } from './Header';
import { standardHeader } from './standardHeader';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 40, bottom: 30, left: 0, right: 0 },
};
const show = (element: ReactElement) =>
  render(<SafeAreaProvider initialMetrics={metrics}>{element}</SafeAreaProvider>);
const goBack = jest.fn();

beforeEach(() => goBack.mockClear());

test('a modal is closed by its cross, and has a second control only when it is given one', () => {
  show(<Header title="Ma ligne" goBack={goBack} closeTestID="line" leftIcon={null} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByTestId('Header.goBackIcon_line'));
  expect(goBack).toHaveBeenCalledWith();
  show(<Header goBack={goBack} leftIcon="tsr-search" leftLabel="Rechercher" leftOnClick={goBack} />);
  fireEvent.press(screen.getByRole('button', { name: 'Rechercher' }));
  expect(goBack).toHaveBeenCalledTimes(2);
});

test.each([
  [true, 1],
  [false, 0],
])("with a screen to go back to: %s, a stack's header has %d arrow", (canGoBack, buttons) => {
  show(<>{standardHeader(goBack).headerLeft?.({ canGoBack })}</>);
  for (const button of screen.queryAllByRole('button', { name: 'Retour' })) fireEvent.press(button);
  expect(goBack).toHaveBeenCalledTimes(buttons);
});

test('the button of a centred page is there only when it is asked for', () => {
  show(<CenteredComponent buttonTitle="Continuer">Fini</CenteredComponent>);
  expect(screen.queryByRole('button')).toBeNull();
  show(
    <CenteredComponent shouldDisplayButton buttonTitle="Continuer" onClick={goBack}>
      Fini
    </CenteredComponent>,
  );
  fireEvent.press(screen.getByText('Continuer'));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test("a section loses the spacing that it is told to, and the screen's own style wins", () => {
  show(<CustomSection testID="section" paddingless={['TOP', 'BOTTOM']} style={{ paddingTop: 5 }} />);
  expect(screen.getByTestId('section')).toHaveStyle({ padding: 24, paddingTop: 5, paddingBottom: 0 });
});
