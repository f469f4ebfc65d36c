/*
 * Puts the button through the same checks in the editions that inEveryEdition supplies, each with
 * its exports and its name. The cases pair props with the expected background and label colour,
 * then cover the accessibility flag and presses during loading. Only shopBanner has expectations
 * of its own, for both loading states.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { inEveryEdition } from '@/testing/inEveryEdition';

inEveryEdition(({ Button }, name) => {
  // An alert outranks the variant, so TERTIARY with ERROR is #D42D02; an unknown alert leaves the
  // variant's colours, and disabled outranks inverted.
  it.each([
    [{}, '#CC4E0A', '#FFFFFF'],
    [{ variant: 'SECONDARY' }, '#0C7B91', '#FFFFFF'],
    [{ variant: 'TERTIARY' }, '#FFFFFF', '#0C7B91'],
    [{ variant: 'TERTIARY', alert: 'ERROR' }, '#D42D02', '#FFFFFF'],
    [{ inverted: true }, '#FFFFFF', '#CC4E0A'],
    [{ inverted: true, variant: 'SECONDARY' }, '#FFFFFF', '#0C7B91'],
    [{ inverted: true, alert: 'ERROR' }, '#FFFFFF', '#D42D02'],
    [{ alert: 'unknown' as never, variant: 'SECONDARY' }, '#0C7B91', '#FFFFFF'],
    [{ loading: 'LOADED' }, name === 'shopBanner' ? '#7F7F7F' : '#CC4E0A', '#FFFFFF'],
    [{ disabled: true, inverted: true }, '#E1E1E1', '#5A5A5A'],
  ] as const)('a button with %o is %s and says its label in %s', (props, background, front) => {
    render(
      <Button testId="it" {...props}>
        Valider
      </Button>,
    );
    expect(screen.getByTestId('it')).toHaveStyle({ backgroundColor: background });
    expect(screen.getByText('Valider')).toHaveStyle({ color: front });
  });

  it('is no element for screen readers where the screen says so', () => {
    render(<Button accessibilityActivate={false}>Valider</Button>);
    // No testId is given, so the button is found by its label.
    expect(screen.getByTestId('Valider')).toHaveProp('accessible', false);
  });

  it('answers while it is loading, unless the edition refuses that', () => {
    const onClick = jest.fn();
    render(
      <Button testId="it" loading inverted onClick={onClick}>
        Valider
      </Button>,
    );
    fireEvent.press(screen.getByTestId('it'));
    // White is the colour of an inverted button at rest; shopBanner turns grey and drops the
    // press.
    const steady = name === 'shopBanner';
    expect(onClick).toHaveBeenCalledTimes(steady ? 0 : 1);
    expect(screen.getByTestId('it')).toHaveStyle({ backgroundColor: steady ? '#7F7F7F' : '#FFFFFF' });
  });
});
