import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { addTexts } from '@/core/wording/dictionary';
import { fonts } from '@/design/theme';

import { useLocalizedValue } from './useLocalizedValue';

interface Drawn {
  props: { style: object; role?: string };
  children: string[];
}

/** What stands in the text, each piece with its kind. */
function draw(text: string, values?: Record<string, string>, onClick?: () => void) {
  addTexts({ tested: { [text]: text } });
  const Screen = () => useLocalizedValue().localizedValue(`tested.${text}`, values, onClick, 'TWO');
  render(<Screen />);
  const { children } = screen.toJSON() as unknown as { children: Drawn[] | null };
  return (children ?? []).map(({ props, children: [words] }) => {
    const { fontFamily } = StyleSheet.flatten(props.style) as { fontFamily: string };
    return [props.role === 'link' ? 'l' : fontFamily === fonts.bold ? 'b' : 'text', words];
  });
}

test.each<[string, string[][]]>([
  ['Bonjour', [['text', 'Bonjour']]],
  ['', []],
  [
    'Votre <b>forfait</b>, < b >vite</ b>: <l>ici</l>',
    [
      ['text', 'Votre '],
      ['b', 'forfait'],
      ['text', ', '],
      ['b', 'vite'],
      ['text', ': '],
      ['l', 'ici'],
    ],
  ],
  [
    'Un &lt;b&gt;mot&lt;/b&gt;',
    [
      ['text', 'Un  '],
      ['b', ' mot '],
      ['text', ' '],
    ],
  ],
  ['&amp;lt; reste', [['text', '&lt; reste']]],
  ['<b>deux\nlignes</b>', [['text', '<b>deux\nlignes</b>']]],
  ['<b>un <l>lien</l></b>', [['b', 'un <l>lien</l>']]],
  ['{name} et {other}', [['text', 'Ana $& et {other}']]],
])('%j', (text, expected) => {
  expect(draw(text, { name: 'Ana $&' })).toEqual(expected);
});

test('every link does what the screen says', () => {
  const onClick = jest.fn();
  draw('<l>ici</l> ou <l>là</l>', undefined, onClick);
  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(onClick).toHaveBeenCalledTimes(2);
});
