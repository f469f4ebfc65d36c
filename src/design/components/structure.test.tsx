/*
 * Pins down the measures and colours of the building blocks of a screen, then the behaviour of
 * those that arrange others: columns, cards and automatic spacing. The first test only compares
 * styles from a table; the rest render small trees and look at widths, presses or the order of
 * heights.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { AutoLayout } from './AutoLayout';
import { Card } from './Card';
import { CardContent } from './CardContent';
import { Column, Columns } from './Columns';
import { Container } from './Container';
import { Icon } from './Icon';
import { Section } from './Section';
import { Spacer } from './Spacer';
import { Text } from './Text';
import { Title } from './Title';

describe('What screens are built of', () => {
  // `toHaveStyle` compares just the styles listed in a row, so a component may set more without
  // failing. The two rows with `suptitle` belong together: a level wins over it, and the title
  // then keeps the usual colour. Level SIX has no size of its own and falls back to 18.
  it.each<[string, ReactElement<{ testID?: string }>, object]>([
    ['Container', <Container testID="it" />, { padding: 24, alignItems: 'stretch' }],
    [
      'Container without padding above and below',
      <Container testID="it" verticalPaddingless />,
      { padding: 24, paddingVertical: 0 },
    ],
    ['Section', <Section testID="it" />, { padding: 24, backgroundColor: '#fff' }],
    ['Title ONE', <Title testId="it" level="ONE" />, { fontSize: 22, color: '#25465f' }],
    ['Title SIX', <Title testId="it" level="SIX" />, { fontSize: 18 }],
    ['suptitle', <Title testId="it" suptitle />, { color: '#0C7B91', textTransform: 'uppercase' }],
    ['suptitle with a level', <Title testId="it" level="TWO" suptitle />, { color: '#25465f' }],
    [
      'circled Icon',
      <Icon testId="it" circled name="tsr-wifi" />,
      { width: 32, borderRadius: 16, margin: 4 },
    ],
    ['circled SMALLER Icon', <Icon testId="it" circled size="smaller" />, { width: 38, height: 38 }],
    ['Column', <Column testID="it" size={3} />, { flex: 3 }],
    ['Column without size', <Column testID="it" />, { flex: 12 }],
  ])('%s is drawn as agreed', (_name, element, style) => {
    render(element);
    expect(screen.getByTestId('it')).toHaveStyle(style);
  });

  // The size 6, given here as a text, is 6 of 12 parts, hence 50%. The gap of 8 becomes a padding
  // of 4 on each side, so two neighbours stand 8 apart.
  it('shares the width of a row over several lines by twelfths', () => {
    render(
      <Columns multiline gap={8}>
        <Column testID="half" size="6" />
      </Columns>,
    );
    expect(screen.getByTestId('half')).toHaveStyle({ width: '50%', padding: 4 });
  });

  it('draws the parts of a card that are given, or free content alone', () => {
    const onClick = jest.fn();
    const buttonClick = jest.fn();
    render(
      <Card horizontal>
        <CardContent title="Titre" buttonText="Découvrir" onClick={onClick} buttonClick={buttonClick} />
      </Card>,
    );
    // No line above the title was given, so nothing may be drawn in its place.
    expect(screen.queryByTestId('titleSup-id')).toBeNull();
    fireEvent.press(screen.getByTestId('title-id'));
    fireEvent.press(screen.getByText('Découvrir'));
    // Each press is heard by its own handler once: the button must not set off the click of the
    // content as well.
    expect([onClick.mock.calls.length, buttonClick.mock.calls.length]).toEqual([1, 1]);

    render(
      <CardContent title="Titre">
        <Text>Libre</Text>
      </CardContent>,
    );
    // Children replace the parts altogether, so the title is dropped even though it was given.
    expect(screen.queryByText('Titre')).toBeNull();
  });

  it('puts space between neighbours by their kinds, and none beside a spacer', () => {
    render(
      <AutoLayout matrix={[['INSERT_SPACE_BETWEEN', 'Title', 'Text', 24]]}>
        <Title>Titre</Title>
        <Text>Un</Text>
        <Text>Deux</Text>
        <Spacer testID="own" size={40} />
        <Text>Trois</Text>
      </AutoLayout>,
    );
    // The spaces carry no test id, so they are read from the rendered tree, as the direct children
    // of the stack.
    const stack = screen.toJSON() as unknown as { children: { props: { style: ViewStyle } }[] };
    const heights = stack.children.map(({ props }) => StyleSheet.flatten(props.style).height);
    // Children without a height are the texts and drop out. What remains, in order: 24 from the
    // matrix between Title and Text, 8 between two Texts that no rule names, then 0, the spacer's
    // own 40, and 0 again.
    expect(heights.filter((height) => height !== undefined)).toEqual([24, 8, 0, 40, 0]);
  });
});
