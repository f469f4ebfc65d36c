import { act, fireEvent, render, screen } from '@testing-library/react-native';

import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  type AccordionItemProps,
} from './Accordion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const draw = (props: AccordionItemProps) =>
  render(
    <Accordion>
      <AccordionItem {...props}>
        <AccordionHeader>Question</AccordionHeader>
        <AccordionBody>Réponse</AccordionBody>
      </AccordionItem>
    </Accordion>,
  );

const press = () => {
  fireEvent.press(screen.getByRole('button', { name: 'Question' }));
  act(() => jest.advanceTimersByTime(500));
};

describe('AccordionItem', () => {
  it('opens and closes, and tells of each press', () => {
    const onClick = jest.fn();
    draw({ onClick });
    expect(screen.queryByText('Réponse')).toBeNull();
    press();
    expect(screen.getByText('Réponse')).toBeTruthy();
    expect(screen.getByRole('button', { expanded: true })).toBeTruthy();
    press();
    expect(screen.queryByText('Réponse')).toBeNull();
    expect(onClick).toHaveBeenCalledTimes(2);
  });

  it('starts as `open` says, and does not move when disabled', () => {
    draw({ open: true, disabled: true });
    press();
    expect(screen.getByText('Réponse')).toBeTruthy();
  });
});
