/*
 * Tests the segment control through its tab roles: how many segments it draws, which one is
 * selected, and what a press changes. Each test renders a control with its items and checks the
 * selection with `expectActive`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { SegmentControl, SegmentControlItem } from './SegmentControl';

/**
 * Counts the selected tabs first, so a second one selected by mistake fails the test too.
 */
function expectActive(name: string) {
  expect(screen.getAllByRole('tab', { selected: true })).toHaveLength(1);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(name);
}

describe('SegmentControl', () => {
  it('draws five segments at most, and marks the pressed one', () => {
    const onClick = jest.fn<void, [string]>();
    render(
      <SegmentControl activeIndex={1}>
        {['A', 'B', 'C', 'D', 'E', 'F', 'G'].map((name) => (
          <SegmentControlItem key={name} onClick={() => onClick(name)}>
            {name}
          </SegmentControlItem>
        ))}
      </SegmentControl>,
    );
    // Seven children go in, and F and G are dropped.
    expect(screen.getAllByRole('tab')).toHaveLength(5);
    expectActive('B');
    fireEvent.press(screen.getByText('D'));
    expectActive('D');
    expect(onClick).toHaveBeenCalledWith('D');
  });

  // Without an `activeIndex` the control holds place 0, so the items' own `active` props decide
  // and B is selected although A comes first.
  it('leaves the choice to the segments while it holds the first one', () => {
    render(
      <SegmentControl>
        <SegmentControlItem active={false}>A</SegmentControlItem>
        {null}
        <SegmentControlItem active>B</SegmentControlItem>
      </SegmentControl>,
    );
    expectActive('B');
  });

  it('moves nothing when disabled, but lets the segment answer', () => {
    const onClick = jest.fn();
    render(
      <SegmentControl disabled>
        <SegmentControlItem>A</SegmentControlItem>
        <SegmentControlItem onClick={onClick}>B</SegmentControlItem>
      </SegmentControl>,
    );
    // The press reaches B's handler, yet A stays selected.
    fireEvent.press(screen.getByText('B'));
    expectActive('A');
    expect(onClick).toHaveBeenCalledTimes(1);
  });
});
