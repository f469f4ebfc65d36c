/*
 * Checks the layout components in the editions that `inEveryEdition` supplies: the styles they end
 * up with, where unnamed properties go, and how accordion items open. Differences between editions
 * are written into the expectations through `name`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { inEveryEdition } from '@/testing/inEveryEdition';

inEveryEdition((edition, name) => {
  const { BoxHeader, Columns, ColumnsItem, Divider, Hero, Icon, Link, Section, Text, View } = edition;
  const { Accordion, AccordionBody, AccordionHeader, AccordionItem } = edition;

  // The elements are built inside the callback because the components come from the edition under
  // test. A column without a size takes the full 12 parts. It shares a row by `flex`, but in a
  // strip it gets a fixed width, which depends on the window.
  it.each<[string, ReactElement, object]>([
    ['a View', <View id="it" color="TERTIARY" />, { backgroundColor: '#25465F', width: '100%' }],
    ['a Section', <Section testID="it" />, { backgroundColor: '#fff', padding: 24 }],
    [
      'a BoxHeader',
      <BoxHeader testID="it" />,
      { backgroundColor: ['offerChange', 'remoteContent'].includes(name) ? '#0C7B91' : '#25465F' },
    ],
    [
      'a centred BoxHeader',
      <BoxHeader testID="it" centered />,
      { [['offerChange', 'remoteContent'].includes(name) ? 'justifyContent' : 'alignItems']: 'center' },
    ],
    [
      'a Text without a level',
      <Text testId="it">Texte</Text>,
      { fontSize: name === 'remoteContent' ? 16 : 14 },
    ],
    ['a ColumnsItem', <ColumnsItem testID="it" />, { flex: 12 }],
    [
      'a ColumnsItem in a gapless row',
      <Columns gapless inlined>
        <ColumnsItem testID="it" size={4} verticalCenter />
      </Columns>,
      { flex: 4, justifyContent: 'center' },
    ],
    [
      'a ColumnsItem in a row with margins',
      <Columns marginSize={8}>
        <ColumnsItem testID="it" size={4} />
      </Columns>,
      { flex: 4, padding: 8 },
    ],
    [
      'a ColumnsItem with the flags of web pages',
      <Columns {...({ multiline: true } as object)}>
        <ColumnsItem testID="it" size={4} narrow />
      </Columns>,
      { flex: 4 },
    ],
    // The window is 750 wide in tests.
    [
      'a ColumnsItem in a strip',
      <Columns inlined marginSize={8}>
        <ColumnsItem testID="it" size={6} />
      </Columns>,
      { width: 335 },
    ],
  ])('%s is drawn as agreed', (_name, element, style) => {
    render(element);
    // Compares only the properties listed, so an edition may add others without failing here.
    expect(screen.getByTestId('it')).toHaveStyle(style);
  });

  it('gives an accordion’s header what its item does not name', () => {
    render(<AccordionItem headerItems="Titre" accessibilityHint="Affiche le détail" />);
    // The root is the item's outer view; its side padding differs by edition.
    expect(screen.root).toHaveStyle({ paddingHorizontal: ['chat', 'shopBanner'].includes(name) ? 0 : 5 });
    // The hint has to be on the element that is pressed, since that is the one a screen reader
    // announces.
    expect(screen.getByRole('button')).toHaveProp('accessibilityHint', 'Affiche le détail');
  });

  // `testID` serves as the unnamed property: if the component dropped it, the element could not be
  // found.
  it.each([
    ['a line', <Divider testID="it" />],
    ['an icon', <Icon testID="it" />],
    ['a link', <Link testID="it">Voir</Link>],
  ])('hands on to %s what it does not name', (_name, element) => {
    render(element);
    expect(screen.getByTestId('it')).toBeOnTheScreen();
  });

  it('keeps room in a hero for what overlaps it', () => {
    // Searches the whole drawn tree as text, so it does not matter which view inside the hero
    // carries the margin.
    expect(JSON.stringify(render(<Hero overlap />).toJSON())).toContain('"marginBottom":60');
  });

  // An item without `active` keeps its own state. One with `active` follows the screen: a press
  // calls `onOpen` but does not open it.
  it('opens an accordion item by a press, unless the screen decides', () => {
    jest.useFakeTimers();
    const onOpen = jest.fn();
    const item = (title: string, props: object) => (
      <AccordionItem {...props}>
        <AccordionHeader>{title}</AccordionHeader>
        <AccordionBody>{`Corps ${title}`}</AccordionBody>
      </AccordionItem>
    );
    render(
      <Accordion>
        {item('libre', {})}
        {item('tenu', { active: false, onOpen })}
        <AccordionItem active headerItems={<Text>Ouvert</Text>} bodyItems="Corps ouvert" />
      </Accordion>,
    );
    fireEvent.press(screen.getByText('libre'));
    fireEvent.press(screen.getByText('tenu'));
    // Runs whatever the presses have scheduled, inside `act`, so that the resulting updates are
    // drawn before the bodies are looked for.
    act(() => jest.runAllTimers());
    expect(screen.getByText('Corps libre')).toBeOnTheScreen();
    expect(screen.queryByText('Corps tenu')).toBeNull();
    // This one was never pressed: `active` alone opens it, with its header and body given as
    // properties instead of children.
    expect(screen.getByText('Corps ouvert')).toBeOnTheScreen();
    expect(onOpen).toHaveBeenCalledTimes(1);
    jest.useRealTimers();
  });
});
