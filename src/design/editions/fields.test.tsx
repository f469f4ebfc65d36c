/*
 * Checks how text fields behave in the editions that `inEveryEdition` supplies: what they report,
 * how they judge a text, and when they suggest items. The small helpers below type into the input
 * on the screen, count the open suggestions and move the clock. Where editions differ on purpose,
 * the expectation depends on `name`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { DeviceEventEmitter, type TextInput } from 'react-native';

import { inEveryEdition } from '@/testing/inEveryEdition';

// Pauses and late answers are timed below, so the clock has to stand still until `wait` moves it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const type = (text: string) => fireEvent.changeText(screen.getByTestId('input-id'), text);
/**
 * Uses `queryAll`, which gives an empty list for a closed menu where `getAll` would throw.
 */
const suggested = () => screen.queryAllByRole('menuitem').length;
/**
 * The async form lets promises settle as well, so `wait()` without a time is enough for an answer
 * that comes at once.
 */
const wait = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

inEveryEdition(({ AutoComplete, Input, Otp, Textarea }, name) => {
  describe('Input', () => {
    // A change event brings the new text only, so the caret is worked out from both texts. It
    // stands behind what was inserted ("Lon" to "Lyon" gives 2) or where something was taken out
    // ("Lyon" to "Lon" gives 1).
    it.each([
      ['Lyo', 'Lyon', 4],
      ['Lon', 'Lyon', 2],
      ['Lyon', 'Lon', 1],
      ['Lyon', '', 0],
    ])('reports the edit from "%s" to "%s" with the caret at %i', (value, inputValue, caret) => {
      const onChange = jest.fn();
      render(<Input name="town" value={value} onChange={onChange} />);
      type(inputValue);
      expect(onChange.mock.calls).toEqual([[{ inputName: 'town', inputValue, inputSelectionStart: caret }]]);
    });

    // A pattern with the `g` flag remembers where it stopped between calls to `test`, so it must
    // still accept a text that is checked repeatedly. A pattern that cannot be compiled counts as
    // none, an empty text is not too short, and an explicit success outranks a length that fails.
    it.each([
      [{ patternValidator: /^0\d{9}$/g }, '0612345678', '#9B9B9B'],
      [{ patternValidator: '^0[0-9]{9}$' }, '12', '#D42D02'],
      [{ patternValidator: '(' }, '12', '#9B9B9B'],
      [{ minLength: 5, status: 'default' }, '750', '#D42D02'],
      [{ minLength: 5, status: 'success' }, '750', '#007B52'],
      [{ minLength: 5 }, '', '#9B9B9B'],
      [{ status: 'danger' }, '', '#D42D02'],
    ] as const)('with %o, left with "%s", has a frame in %s', (props, text, borderColor) => {
      render(<Input {...props} />);
      type(text);
      fireEvent(screen.getByTestId('input-id'), 'blur');
      expect(screen.getByTestId('input-wrapper-id')).toHaveStyle({ borderColor });
    });

    // Both bounds are inclusive: 12 passes for a maximum of 12. Without a minimum nothing passes,
    // neither an empty password under a maximum nor five characters under no bounds.
    it.each([
      [{ min: 8, max: 12 }, 7, false],
      [{ min: 8, max: 12 }, 12, true],
      [{ min: 8, max: 12 }, 13, false],
      [{ max: 12 }, 0, false],
      [{}, 5, false],
    ])('checks a password against %o: %i characters pass: %s', (length, count, passes) => {
      // Length is the one rule given, so the gauge is either full or empty.
      render(<Input type="password" dataVerifies={{ length }} value={'a'.repeat(count)} />);
      expect(screen.getByTestId('gauge-bar')).toHaveStyle({ width: passes ? '100%' : '0%' });
    });
  });

  it('a text area follows its value, reports typing, and can be cleared', () => {
    const onChange = jest.fn();
    const ref = createRef<TextInput>();
    const draw = (value: string) => (
      <Textarea {...{ ref, value, onChange }} name="note" placeholder="Message" maxLength={20} />
    );
    render(draw('Bon'));
    // The second value must replace the first in the field: "Bonjour" has the 7 characters that
    // the counter shows.
    screen.rerender(draw('Bonjour'));
    expect(screen.getByText('7 / 20')).toBeOnTheScreen();
    fireEvent.changeText(screen.getByLabelText('Message'), 'Salut');
    expect(onChange.mock.calls).toEqual([[{ textareaName: 'note', textareaValue: 'Salut' }]]);
    // Clearing through the ref must bring the counter to 0 although the `value` property is still
    // "Bonjour".
    act(() => ref.current?.clear());
    expect(screen.getByText('0 / 20')).toBeOnTheScreen();
  });

  describe('AutoComplete', () => {
    it('narrows its items, and reports the chosen one by its place among all', () => {
      const onItemSelected = jest.fn();
      const onChange = jest.fn();
      render(<AutoComplete data={['Brest', 'Lille', 'Lyon']} {...{ onItemSelected, onChange }} />);
      fireEvent(screen.getByTestId('input-id'), 'focus');
      expect(suggested()).toBe(3);
      // Capitals do not matter: "LY" leaves only "Lyon".
      type('LY');
      expect(suggested()).toBe(1);
      type('');
      // In three editions an emptied field offers the whole list again; in the others the list
      // stays as "LY" narrowed it.
      expect(suggested()).toBe(['offerChange', 'restitution', 'remoteContent'].includes(name) ? 3 : 1);
      fireEvent.press(screen.getByText('Lyon'));
      // The index counts in `data`, where "Lyon" is at 2, not in the narrowed list.
      expect(onItemSelected.mock.calls).toEqual([[{ value: 'Lyon', index: 2 }]]);
      // The two calls are for the two typed texts; the choice adds none.
      expect(onChange).toHaveBeenCalledTimes(2);
      expect(screen.getByTestId('input-id')).toHaveProp('value', 'Lyon');
      expect(suggested()).toBe(0);
    });

    it('asks once after a pause, and not again for a choice', async () => {
      const getSuggestions = jest.fn(async () => ['Lille', 'Lyon']);
      const onItemSelected = jest.fn();
      render(<AutoComplete debounceSuggestionsTimeout={500} {...{ getSuggestions, onItemSelected }} />);
      // No time passes between the three texts, so only the last one outlasts the pause of 500.
      ['l', 'ly', 'lyo'].forEach(type);
      await wait(500);
      fireEvent.press(screen.getByText('Lyon'));
      // A second full pause shows that filling in the chosen text does not start another request.
      await wait(500);
      expect(getSuggestions.mock.calls).toEqual([['lyo']]);
      expect(onItemSelected).toHaveBeenCalledWith({ value: 'Lyon', index: 1 });
      expect(suggested()).toBe(0);
    });

    it('keeps its suggestions against a late answer and a failure', async () => {
      const getSuggestions = async (text: string) => {
        // This answer takes 100, so it would come after the one for "quick" and must not replace
        // it.
        if (text === 'slow') await new Promise((resolve) => setTimeout(resolve, 100));
        if (text === 'broken') throw new Error('No answer');
        return [text];
      };
      render(<AutoComplete getSuggestions={getSuggestions} />);
      type('slow');
      type('quick');
      await wait(100);
      type('broken');
      await wait();
      // `getByRole` throws unless exactly one item is found, so this also shows that the failed
      // request neither emptied nor extended the list.
      expect(screen.getByRole('menuitem')).toHaveTextContent('quick');
    });

    it('opens with its own keyboard only', () => {
      // Keyboard events go to the whole application, whichever field opened it, so a field has to
      // tell whether it is its own.
      const keyboard = (event: string) => act(() => DeviceEventEmitter.emit(event, {}));
      render(<AutoComplete data={['Brest']} />);
      keyboard('keyboardDidShow');
      expect(suggested()).toBe(0);
      fireEvent(screen.getByTestId('input-id'), 'focus');
      keyboard('keyboardDidHide');
      // A hidden keyboard closes the list although the field keeps its focus; the next one opens
      // it again.
      expect(suggested()).toBe(0);
      keyboard('keyboardDidShow');
      expect(suggested()).toBe(1);
    });
  });

  it('a code is complete once, even when the screen disables it while it is checked', () => {
    const onCompleted = jest.fn();
    const onFocus = jest.fn();
    const draw = (props = {}) => <Otp codeSize={4} {...{ onCompleted, onFocus }} {...props} />;
    render(draw());
    const code = screen.getByTestId('otp-id');
    fireEvent(code, 'focus');
    // Only the digits count: "-1.234" becomes "1234", which fills the four places.
    fireEvent.changeText(code, '-1.234');
    fireEvent(code, 'blur');
    screen.rerender(draw({ code: '1234' }));
    // While disabled, the field keeps the code it has and ignores the "9" from outside.
    screen.rerender(draw({ code: '9', disabled: true }));
    expect(code).toHaveProp('value', '1234');
    screen.rerender(draw({ code: '1234' }));
    // The same code coming back after the pause must not be reported a second time.
    expect(onCompleted.mock.calls).toEqual([['1234']]);
    expect(onFocus.mock.calls).toEqual([[true], [false]]);
  });
});
