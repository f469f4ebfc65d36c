/*
 * Renders the field, price and tile of the blocked calls edition. Label and former price colours
 * are set against those of the application edition, which this one re-exports and partly
 * overrides.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import * as app from '../app';
import * as blockedCalls from './blockedCalls';

it.each([
  ['the application', app, '#6f6f6f', '#eff2f8'],
  ['blocked calls', blockedCalls, '#25465f', '#BBC6CD'],
])('%s: the colours of a field’s label and of a former price', (_name, { Input, Price }, label, former) => {
  render(<Input label="Numéro" />);
  expect(screen.getByText('Numéro')).toHaveStyle({ color: label });
  render(<Price inverted oldAmount={15} />);
  expect(screen.getByText('15')).toHaveStyle({ color: former });
});

it('a tile with a sticker is one check box', () => {
  // The press reports the state it leads to; value and name, not given here, come back as empty
  // strings.
  const { CheckboxTile } = blockedCalls;
  const onChange = jest.fn();
  render(<CheckboxTile id="it" label="Démarchage" sticker="Conseillé" onChange={onChange} />);
  fireEvent.press(screen.getByText('Démarchage'));
  expect(onChange.mock.calls).toEqual([
    [{ checkboxId: 'it', checkboxValue: '', checkboxName: '', checkboxChecked: true }],
  ]);
  // The sticker's text must lie inside the check box element itself.
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent(/Conseillé/);
});
