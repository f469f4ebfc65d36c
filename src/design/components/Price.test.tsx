/*
 * Checks what a price shows as text, what it says to a screen reader and which colour it takes
 * from the surrounding context.
 */
import { render, screen } from '@testing-library/react-native';

import { Price, type PriceProps } from './Price';
import { StatesContext } from './StatesContext';

describe('Price', () => {
  // Whole euros and cents are separate texts, joined here without a space. A former price comes
  // first, hence '29€9919€99', and NaN draws no figures at all.
  it.each<[PriceProps, string]>([
    [{ amount: 29.99, period: 'mois' }, '29€99/mois'],
    [{ amount: -0.5 }, '-0€50'],
    [{ amount: 0 }, '0€00'],
    [{ amount: 9.99, hideCents: true, mention: '*' }, '9€*'],
    [{ amount: 19.99, oldAmount: 29.99 }, '29€9919€99'],
    [{ oldAmount: 29.99 }, '29€99'],
    [{ amount: NaN }, ''],
  ])('%j reads %s', (props, text) => {
    render(<Price testId="it" {...props} />);
    expect(screen.getByTestId('it')).toHaveTextContent(text);
  });

  // With both amounts given, only the current one is spoken; the former needs its own words once
  // it is alone.
  it('speaks the price, or the former one where it stands alone', () => {
    render(<Price amount={12.5} oldAmount={20} period="mois" />);
    expect(screen.getByLabelText('12€50 / mois')).toBeTruthy();
    screen.rerender(<Price oldAmount={20} />);
    expect(screen.getByLabelText('Ancien prix : 20€')).toBeTruthy();
  });

  it('is light in a block with a dark background', () => {
    render(
      <StatesContext value={{ inverted: true }}>
        <Price amount={12} />
      </StatesContext>,
    );
    expect(screen.getByText('12')).toHaveStyle({ color: '#fff' });
  });
});
