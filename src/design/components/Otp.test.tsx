/*
 * Drives the one-time code field through its single text input, found by its test id, and watches
 * which calls come out. It covers the filtering of typed text, the single report of a complete
 * code and the silence of a disabled field.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Otp } from './Otp';

const type = (text: string) => fireEvent.changeText(screen.getByTestId('otp-id'), text);

describe('Otp', () => {
  // With '12' held, '12a' and '12-' both reduce to '12' again, so they report no change. '123
  // 4567' loses its space and then its seventh digit.
  it('takes digits only, and no more than the code has', () => {
    const onChange = jest.fn();
    render(<Otp onChange={onChange} />);
    type('12');
    type('12a');
    type('12-');
    expect(onChange.mock.calls).toEqual([['12']]);
    type('123 4567');
    expect(screen.getByTestId('otp-id')).toHaveProp('value', '123456');
  });

  // The emptied value in between makes the second report possible: it clears the remembered code,
  // without which the repeated '123456' would count as already reported.
  it('reports each complete code once, however often the screen hands it back', () => {
    const onCompleted = jest.fn();
    const draw = (value: string) => <Otp value={value} onCompleted={(code) => void onCompleted(code)} />;
    render(draw('12345'));
    type('123456');
    screen.rerender(draw('123456'));
    screen.rerender(draw('123456'));
    expect(onCompleted.mock.calls).toEqual([['123456']]);

    // The code was refused, and the same one is typed again.
    screen.rerender(draw(''));
    type('123456');
    expect(onCompleted).toHaveBeenCalledTimes(2);
  });

  it('waits while it is disabled', () => {
    const onCompleted = jest.fn();
    render(<Otp value="123456" disabled onCompleted={onCompleted} />);
    expect(onCompleted).not.toHaveBeenCalled();
  });
});
