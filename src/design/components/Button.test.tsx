/*
 * Checks `Button` by what it renders: its colours for each variant, when a press counts, what the
 * loading states show, and the names by which it is found and spoken. `draw` renders it with a
 * shared mock, and `press` taps the button that was drawn last, so a case draws before it presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Button, type ButtonProps } from './Button';

const onClick = jest.fn();
/**
 * `props` comes last, so a case can replace the mock or the test id.
 */
const draw = (props: ButtonProps) => render(<Button onClick={onClick} testId="button" {...props} />);
const press = () => fireEvent.press(screen.getByTestId('button'));

// The mock is shared by the whole file: without this, the counts of one case would run into the
// next.
beforeEach(() => onClick.mockClear());

describe('Button', () => {
  // The last column is the colour of the label. The row with 'LOADED' shows that this state keeps
  // the colour of the variant but takes the fixed height of 52.
  it.each<[ButtonProps, box: object, front: string]>([
    [{ variant: 'PRIMARY' }, { backgroundColor: '#25465f', padding: 13 }, '#fff'],
    [{}, { backgroundColor: '#25465f', padding: 15 }, '#fff'],
    [{ variant: 'SECONDARY' }, { backgroundColor: '#eff2f8', padding: 15 }, '#25465f'],
    [{ variant: 'CONVERSION' }, { backgroundColor: '#cc4e01' }, '#fff'],
    [{ variant: 'GHOST', iconName: 'tsr-plus' }, { backgroundColor: '#fff' }, '#25465f'],
    [{ variant: 'CONVERSION', loading: 'LOADED' }, { backgroundColor: '#cc4e01', height: 52 }, '#fff'],
    [{ disabled: true, iconName: 'tsr-plus' }, { backgroundColor: '#F8F9FA' }, '#818283'],
  ])('%j has its colours', (props, box, front) => {
    draw({ ...props, children: 'Payer' });
    expect(screen.getByTestId('button')).toHaveStyle(box);
    expect(screen.getByText('Payer')).toHaveStyle({ color: front, fontFamily: 'valmorin_read_semibold' });
  });

  it('answers a press, unless it is disabled or loading', () => {
    draw({ children: 'Payer' });
    press();
    expect(onClick).toHaveBeenCalledTimes(1);
    // The count stays at 1 from the first press, so a press let through in one of these states
    // would raise it and fail the case.
    for (const state of [{ disabled: true }, { loading: true }, { loading: 'LOADED' }] as const) {
      draw({ children: 'Payer', ...state });
      press();
    }
    expect(onClick).toHaveBeenCalledTimes(1);
  });

  it('shows a spinner in place of the label while it is loading', () => {
    // With both states at once, the grey of a disabled button wins over that of loading, yet the
    // spinner still replaces the label. The name stays "Payer", as it is spoken even when it is
    // not drawn.
    draw({ children: 'Payer', loading: true, disabled: true });
    expect(screen.queryByText('Payer')).toBeNull();
    expect(screen.getByTestId('activity-indicator')).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Payer', busy: true, disabled: true })).toHaveStyle({
      height: 52,
      backgroundColor: '#F8F9FA',
    });
    draw({ children: 'Payer', loading: 'LOADED' });
    expect(screen.getByText('Payer')).toBeTruthy();
  });

  it('is found by its text, and speaks only words', () => {
    // Texts and numbers are joined into one label, which also serves as test id and spoken name. A
    // view has no text: it is not drawn, and the test id falls back to "NotSpecified", which must
    // not be spoken.
    render(<Button>{['Payer ', 12, ' €']}</Button>);
    expect(screen.getByTestId('Payer 12 €')).toBe(screen.getByRole('button', { name: 'Payer 12 €' }));
    render(
      <Button>
        <View testID="inside" />
      </Button>,
    );
    expect(screen.queryByTestId('inside')).toBeNull();
    expect(screen.getByTestId('NotSpecified')).toBeTruthy();
    expect(screen.queryByLabelText('NotSpecified')).toBeNull();
  });

  it('shows an icon without a label', () => {
    draw({ iconName: 'tsr-plus', accessibilityLabel: 'Ajouter' });
    expect(screen.getByTestId('button-icon')).toBeTruthy();
  });
});
