/*
 * Checks what the controls of choice report and who holds their state: radios report every press,
 * checkboxes move by themselves yet follow a changed property, and a switch waits for its screen.
 * One mock serves all the tests, and its calls are cleared before each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { Checkbox } from './Checkbox';
import { CheckboxTile } from './CheckboxTile';
import { Radio } from './Radio';
import { RadioTile } from './RadioTile';
import { Switch } from './Switch';

const onChange = jest.fn();
// Clearing keeps the same function, which matters because the elements in the table of disabled
// controls are built once, when the tests are declared, and hold on to it.
beforeEach(() => onChange.mockClear());

describe('Radio, RadioTile', () => {
  it.each([Radio, RadioTile])('%p reports its choice, even when it is checked already', (Choice) => {
    render(<Choice label="Oui" name="answer" value="yes" checked onChange={onChange} />);
    fireEvent.press(screen.getByRole('radio', { name: 'Oui', checked: true }));
    fireEvent.press(screen.getByRole('radio'));
    // Takes the first argument of each of the two calls; a missing second call would make this
    // line throw.
    const [[first], [second]] = onChange.mock.calls;
    expect(first).toEqual({
      radioId: expect.any(String),
      radioName: 'answer',
      radioValue: 'yes',
      radioChecked: true,
    });
    expect(second).toEqual(first);
  });

  // Border and padding add up to 17 both times, 1 + 16 and 2 + 15, so the content does not shift
  // when the tile is chosen.
  it('keeps its size when it is checked', () => {
    render(<RadioTile testId="it" />);
    expect(screen.getByTestId('it')).toHaveStyle({ borderWidth: 1, padding: 16 });
    screen.rerender(<RadioTile testId="it" checked />);
    expect(screen.getByTestId('it')).toHaveStyle({ borderWidth: 2, padding: 15 });
  });
});

describe('Checkbox, CheckboxTile', () => {
  it.each([Checkbox, CheckboxTile])('%p moves by itself, and follows its screen', (Box) => {
    render(<Box label="Oui" name="answer" checked={false} onChange={onChange} />);
    fireEvent.press(screen.getByRole('checkbox', { checked: false }));
    // The property is still false here: the box has turned by its own state.
    expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy();
    expect(onChange).toHaveBeenCalledWith({
      checkboxId: expect.any(String),
      checkboxName: 'answer',
      checkboxValue: '',
      checkboxChecked: true,
    });
    // The property was false from the start, so passing false again would change nothing. Going
    // through true first makes the last step a real change that the box has to follow.
    screen.rerender(<Box label="Oui" checked />);
    screen.rerender(<Box label="Oui" checked={false} />);
    expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy();
  });
});

// The press is fired on the label, and the event climbs from there to the nearest handler that is
// enabled. A control that blocked only its box and not its text would fail.
it.each<[string, ReactElement]>([
  ['a disabled Radio', <Radio label="Oui" disabled onChange={onChange} />],
  ['a disabled RadioTile', <RadioTile label="Oui" disabled onChange={onChange} />],
  ['a RadioTile to read only', <RadioTile label="Oui" readonly onChange={onChange} />],
  ['a disabled Checkbox', <Checkbox label="Oui" disabled onChange={onChange} />],
  ['a Checkbox to read only', <Checkbox label="Oui" readonly onChange={onChange} />],
  ['a disabled CheckboxTile', <CheckboxTile label="Oui" disabled onChange={onChange} />],
])('%s ignores presses', (_name, element) => {
  render(element);
  fireEvent.press(screen.getByText('Oui'));
  expect(onChange).not.toHaveBeenCalled();
});

it('leaves the position of a Switch to its screen', () => {
  render(<Switch name="alerts" checked={false} onChange={onChange} />);
  fireEvent(screen.getByTestId('switch-id'), 'valueChange', true);
  expect(onChange).toHaveBeenCalledWith({ switchState: true, switchName: 'alerts' });
  // The change was reported, but `checked` is still false, so the switch must not have moved.
  expect(screen.getByTestId('switch-id')).toHaveProp('on', false);
});
