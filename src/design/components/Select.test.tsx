import { fireEvent, render, screen } from '@testing-library/react-native';

import { Select, type SelectProps } from './Select';
import { SelectOption } from './SelectOption';

const onClick = jest.fn();
const draw = (props: SelectProps) => (
  <Select testId="list" {...props}>
    <SelectOption label="Un" value={1} onClick={onClick} />
    <SelectOption label="Deux" value="2" />
  </Select>
);
const pick = (place: number) =>
  fireEvent(screen.getByTestId('list'), 'select', { nativeEvent: { position: place } });
const expectShown = (place: number) => expect(screen.getByTestId('list')).toHaveProp('selected', place);

describe('Select', () => {
  it('gives back the value of the chosen option as it is, and shows it', () => {
    const onChange = jest.fn();
    render(draw({ selected: '2', onChange }));
    expectShown(1);
    pick(0);
    expect(onChange.mock.calls).toEqual([[1]]);
    expect(onClick).toHaveBeenCalledTimes(1);
    expectShown(0);
  });

  it('offers the first option for a choice too, as long as nothing is chosen', () => {
    const onChange = jest.fn();
    render(draw({ onChange }));
    pick(1);
    expect(onChange.mock.calls).toEqual([[1]]);
  });
});
