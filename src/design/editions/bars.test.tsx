/*
 * Runs one set of cases for bars, pagination and breadcrumbs over every edition, so that they
 * behave alike whatever they look like. The helpers find the active item by its role and state,
 * never by its style. Where editions or kinds of bar differ on purpose, the expected value is
 * chosen by name inside the test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { links } from '@/platform/links';
import { inEveryEdition } from '@/testing/inEveryEdition';

/**
 * Some bars are made of tabs and others of radios, so either role counts as active.
 */
const isActive = (name: string) =>
  screen.queryByRole('tab', { name, selected: true }) !== null ||
  screen.queryByRole('radio', { name, checked: true }) !== null;
const active = () => ['A', 'B', 'C'].filter(isActive);
const press = (text: string) => fireEvent.press(screen.getByText(text));

inEveryEdition((edition, name) => {
  const { Breadcrumb, BreadcrumbItem, Pagination } = edition;

  describe.each([
    ['Selector', edition.Selector, edition.SelectorItem],
    ['SegmentControl', edition.SegmentControl, edition.SegmentControlItem],
    ['Tabs', edition.Tabs, edition.TabsItem],
  ] as const)('%s', (kind, Bar, Item) => {
    // Disabling a bar silences the bar and keeps its choice on A, yet the item's own handler still
    // hears the press. When enabled, the bar hears it before the item does.
    it.each([
      [false, ['bar', 'item'], 'B'],
      [true, ['item'], 'A'],
    ])('disabled: %s, a press is heard by %j and leaves %s active', (disabled, expected, label) => {
      const heard: string[] = [];
      render(
        <Bar activeIndex={0} disabled={disabled} onClick={() => heard.push('bar')}>
          <Item>A</Item>
          <Item onClick={() => heard.push('item')}>B</Item>
        </Bar>,
      );
      press('B');
      expect(heard).toEqual(expected);
      expect(active()).toEqual([label]);
    });

    // Here no `activeIndex` is given and B marks itself. After a press on C, tabs still obey the
    // `active` of their items, while the other two move on.
    it('lets items decide: tabs always, others while the first place is held', () => {
      render(
        <Bar>
          <Item active={false}>A</Item>
          <Item active>B</Item>
          <Item active={false}>C</Item>
        </Bar>,
      );
      expect(active()).toEqual(['B']);
      press('C');
      expect(active()).toEqual([kind === 'Tabs' ? 'B' : 'C']);
    });

    // Null, false and the empty text take no place, so index 1 is B and not the text A that stands
    // second in the list.
    it('takes texts as items and skips gaps; only a selector follows a later index', () => {
      const draw = (index: number) => <Bar activeIndex={index}>{[null, 'A', false, '', 'B', 'C']}</Bar>;
      render(draw(1));
      expect(active()).toEqual(['B']);
      screen.rerender(draw(0));
      // The index went from 1 to 0 after the first render: only the selector moves to A, the
      // others treat it as a starting value.
      expect(active()).toEqual([kind === 'Selector' ? 'A' : 'B']);
      press('C');
      expect(active()).toEqual(['C']);
    });
  });

  it('the end of a selector is an action, and no choice', () => {
    const onClick = jest.fn();
    render(<edition.Selector end={{ message: 'Plus', onClick }}>A</edition.Selector>);
    fireEvent.press(screen.getByRole('button', { name: 'Plus' }));
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(active()).toEqual(['A']);
  });

  describe('Pagination', () => {
    // With 95 entries there are 10 pages, and five are shown at once. Page 4 stands in the middle
    // of 2 to 6; page 7 would be followed by more, but the window stops at 10. Page 40 does not
    // exist and is held at the last one, and no entries give no pages at all.
    it.each([
      [95, 3, '12345…'],
      [95, 4, '…23456…'],
      [95, 7, '…678910'],
      [95, 40, '…678910'],
      [45, 5, '12345'],
      [0, 1, ''],
    ])('of %i entries shows on page %i "%s"', (count, page, shown) => {
      render(<Pagination testID="it" count={count} defaultPage={page} />);
      expect(screen.getByTestId('it')).toHaveTextContent(shown);
    });

    it('reports each page once, whatever handler it is given', () => {
      const heard = jest.fn();
      // Each draw makes a new handler, so drawing again must not count as a new page.
      const draw = () => <Pagination count={50} pageSize={25} onClick={(pager) => void heard(pager)} />;
      render(draw());
      screen.rerender(draw());
      // Of these four presses only the first "next" changes anything: there is no page before 1,
      // page 1 is current already, and page 2 of 2 is the last.
      for (const label of ['Page précédente', 'Page 1, page actuelle', 'Page suivante', 'Page suivante'])
        fireEvent.press(screen.getByLabelText(label));
      const pager = { pageSize: 25, totalPages: 2, endPage: 2, pages: [1, 2] };
      // Page 1 is reported without any press, except in `shopBanner`, which reports only the move
      // to page 2.
      const reported = name === 'shopBanner' ? [2] : [1, 2];
      expect(heard.mock.calls).toEqual(reported.map((currentPage) => [{ ...pager, currentPage }]));
    });
  });

  it('a step of a breadcrumb opens its address, and then tells the screen', () => {
    const heard: string[] = [];
    // The stub records the address in the same list as the screen's handler, so the order of the
    // two can be checked and nothing is really opened.
    const open = jest.spyOn(links, 'open').mockImplementation(async (to) => void heard.push(to));
    render(
      <Breadcrumb>
        <BreadcrumbItem to="https://example.org" onClick={() => heard.push('screen')}>
          Accueil
        </BreadcrumbItem>
        <BreadcrumbItem active>Suivi</BreadcrumbItem>
        {false}
      </Breadcrumb>,
    );
    press('Accueil');
    open.mockRestore();
    expect(heard).toEqual(['https://example.org', 'screen']);
    // Two steps have one arrow between them; the `false` child must not add another.
    expect(screen.getAllByTestId('breadcrumb-arrow')).toHaveLength(1);
  });
});
