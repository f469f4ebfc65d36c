/*
 * Checks check boxes, radios, options, switches, selects and ranges in the editions supplied by
 * inEveryEdition, mostly by what their handlers report. The helper listen gathers the calls of
 * onClick and onChange in one list, and both builds the pair expected there, so one comparison
 * covers the reported change and the order, click before change. Check boxes and radios go through
 * three layouts, and a few expectations depend on the edition's name.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { inEveryEdition } from '@/testing/inEveryEdition';

const forms = [{}, { tile: true }, { horizontalTile: true }];

/** Both handlers of a choice, and what they heard in which order. */
function listen() {
  // One list shared by both handlers keeps their order, which two separate mocks would not show in
  // their own calls.
  const heard: unknown[] = [];
  const hear = (handler: string) => (change: object) => void heard.push([handler, change]);
  return { heard, handlers: { onClick: hear('click'), onChange: hear('change') } };
}

const both = (change: object) => [
  ['click', change],
  ['change', change],
];

inEveryEdition((edition, name) => {
  const { Checkbox, OptionsItem, Radio, Range, Select, SelectOption, Switch, View } = edition;

  describe.each(forms)('in the form %o', (form) => {
    it('a check box flips, and follows the screen', () => {
      const { heard, handlers } = listen();
      render(<Checkbox {...form} {...handlers} id="terms" label="J’accepte" />);
      fireEvent.press(screen.getByText('J’accepte'));
      expect(heard).toEqual(
        both({ checkboxId: 'terms', checkboxValue: '', checkboxName: '', checkboxChecked: true }),
      );
      expect(screen.getByRole('checkbox')).toBeChecked();
      // After the press the box is checked by its own state. Passing true and then false makes the
      // second render a real change of the prop, which the box has to follow.
      screen.rerender(<Checkbox {...form} checked />);
      screen.rerender(<Checkbox {...form} checked={false} />);
      expect(screen.getByRole('checkbox')).not.toBeChecked();
    });

    // What is reported and what is then shown can differ. A radio with a value ends up checked
    // even when it reports false, as in the second row; one without a value reports false as its
    // radioValue and ends up unchecked.
    it.each([
      [{ value: 'home' }, 'home', true, true],
      [{ value: 'home', checked: true }, 'home', false, true],
      [{}, false, true, false],
      [{ checked: true }, false, false, false],
    ])('a radio with %o reports %s and %s, and is then checked: %s', (...row) => {
      const [props, radioValue, radioChecked, isChecked] = row;
      const { heard, handlers } = listen();
      render(<Radio {...form} {...handlers} {...props} id="it" name="mode" />);
      fireEvent.press(screen.getByTestId('it'));
      expect(heard).toEqual(both({ radioId: 'it', radioName: 'mode', radioValue, radioChecked }));
      expect(screen.getByRole('radio', { checked: isChecked })).toBeOnTheScreen();
    });

    it.each([{ disabled: true }, { readonly: true }])('%o ignores presses', (state) => {
      const { heard, handlers } = listen();
      const props = { ...form, ...handlers, ...state, label: 'Choix', value: 'a' };
      render(
        <View>
          <Checkbox {...props} />
          <Radio {...props} />
          <OptionsItem {...handlers} {...state} label="Choix" />
        </View>,
      );
      // The three controls carry the same label, so each of them gets a press.
      screen.getAllByText('Choix').forEach((label) => fireEvent.press(label));
      expect(heard).toEqual([]);
    });
  });

  it('the label shows the choice too, in the latest edition', () => {
    render(<Checkbox checked label="Choix" />);
    expect(screen.getByText('Choix')).toHaveStyle({ color: name === 'shopBanner' ? '#0C7B91' : '#25465f' });
  });

  // A string makes the option a radio, while a list or nothing at all makes it a check box.
  // Strings are compared whole, so 'ab' does not choose 'a'. The last column is true where nothing
  // was chosen before.
  it.each([
    ['a', 'radio', true, false],
    ['ab', 'radio', false, false],
    ['', 'radio', false, true],
    [['b', 'a'], 'checkbox', true, false],
    [['b'], 'checkbox', false, false],
    [undefined, 'checkbox', false, true],
  ])('an option among %j is a %s, checked: %s, and the first one: %s', (checked, role, is, isFirst) => {
    const { heard, handlers } = listen();
    render(<OptionsItem id="it" value="a" label="Matin" checked={checked} {...handlers} />);
    fireEvent.press(screen.getByText('Matin'));
    // In chat and offerChange the option reports its own flipped state; elsewhere it reports
    // whether the choice was empty before. Pressing 'a' while ['b'] is chosen thus gives true in
    // the former and false in the latter.
    const optionChecked = ['chat', 'offerChange'].includes(name) ? !is : isFirst;
    expect(heard).toEqual(both({ optionId: 'it', optionValue: 'a', optionName: '', optionChecked }));
    expect(screen.getByRole(role, { checked: is })).toBeOnTheScreen();
  });

  it('a read-only switch reports, and keeps its position until it is freed', () => {
    const onChange = jest.fn();
    render(<Switch readonly name="sms" onChange={onChange} />);
    fireEvent(screen.getByTestId('switch-id'), 'valueChange', true);
    expect(onChange.mock.calls).toEqual([[{ switchState: true, switchName: 'sms' }]]);
    screen.rerender(<Switch readonly checked />);
    // The new checked value arrives while the switch is still read-only, so its position holds;
    // the next render frees it, and the same value takes effect.
    expect(screen.getByTestId('switch-id')).toHaveProp('on', false);
    screen.rerender(<Switch checked />);
    expect(screen.getByTestId('switch-id')).toHaveProp('on', true);
  });

  it('a select starts at the option that says so, and tells the option and the screen of a pick', () => {
    const onClick = jest.fn();
    const onChange = jest.fn();
    render(
      <Select testId="it" onChange={onChange}>
        <SelectOption value="open" label="En cours" onClick={onClick} />
        <SelectOption value="done" selected>
          Livrée
        </SelectOption>
      </Select>,
    );
    // Options count from 0, so 1 is the second one, Livrée.
    expect(screen.getByTestId('it')).toHaveProp('selected', 1);
    // The event carries the option's index as a string: '0' leads to the first option, whose
    // onClick runs and whose value 'open' goes to onChange.
    fireEvent(screen.getByTestId('it'), 'valueChange', '0');
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(onChange.mock.calls).toEqual([['open']]);
  });

  it('a range says the unit of its values', () => {
    render(<Range min={1} max={9} labelValueCursorMax="Go" />);
    const blank = ['offerChange', 'remoteContent', 'restitution'].includes(name) ? ' ' : '';
    expect(screen.getByText(`9${blank}Go`, { includeHiddenElements: true })).toBeTruthy();
  });

  it('a range starts at its bounds, moves by whole steps, and its thumbs never meet', () => {
    const onChange = jest.fn();
    render(<Range min={10} max={50} onChange={onChange} />);
    // A width of 400 for the 40 values between 10 and 50 makes one step 10 points wide. Without
    // this layout event the track would have no width to reckon with.
    fireEvent(screen.getByTestId('range-track'), 'layout', { nativeEvent: { layout: { width: 400 } } });
    const low = screen.getByRole('slider', { name: 'Minimum' });
    const high = screen.getByRole('slider', { name: 'Maximum' });
    // The upper thumb moves from 50 to 49 first, which then limits the lower one.
    fireEvent(high, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
    fireEvent(low, 'responderGrant', { nativeEvent: { pageX: 20 } });
    // Distances count from the grant at 20. Moving to 22 is 2 points, less than a step, and
    // reports nothing; 73 is 53 points, so five whole steps lead from 10 to 15; 900 lies far
    // beyond the upper thumb, and the lower one stops at 48.
    for (const pageX of [22, 73, 900]) fireEvent(low, 'responderMove', { nativeEvent: { pageX } });
    const pairs = [
      [10, 49],
      [15, 49],
      [48, 49],
    ];
    expect(onChange.mock.calls).toEqual(pairs.map((inputValue) => [{ inputName: 'range', inputValue }]));
  });
});
