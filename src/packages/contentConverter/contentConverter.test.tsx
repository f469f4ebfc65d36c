/*
 * Checks how content nodes become React elements, and how they are written as text. Some tests
 * inspect the element that viewOf returns, for its exact type and props; others render it, to see
 * what a person would see. The cases cover the default converters, the handling of scripts and
 * addresses, and a caller's own list of converters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import type { ContentNode } from '@/core/utils/remoteContent';
import { Button, Image, Text, Title } from '@/design/editions/remoteContent';
import { hostPage } from '@/platform/hostPage';

import { hostPage as onThePhone } from '../../platform/hostPage';
import { toBase64, toString, toView } from '.';
import type { Converter } from '.';

/**
 * Builds the view with the default converters and calls it at once. The element is not rendered
 * yet, so its type and props can be compared directly.
 */
const viewOf = (node: ContentNode) => toView(node)() as ReactElement<Record<string, unknown>>;

afterEach(() => jest.restoreAllMocks());

test.each<[string, ContentNode, unknown, object]>([
  ['a text', 'Bonjour', Text, { children: 'Bonjour' }],
  ['a single text stays raw', ['Title', { level: 2 }, 'Bonjour'], Title, { level: 2, children: 'Bonjour' }],
  ['a picture holds nothing', ['Image', { src: 'a.png' }, 'Bonjour'], Image, { src: 'a.png' }],
  ['attributes may be left out', ['Title', 'Bonjour'], Title, { children: 'Bonjour' }],
  ['what would run is left out', ['Image', { src: ' JavaScript:x', onClick: 'x', ref: 'x' }], Image, {}],
])('%s', (_name, node, type, props) => {
  expect(viewOf(node).type).toBe(type);
  // toEqual passes over props that are undefined but fails on any extra one with a value, which is
  // how a leftover onClick would show.
  expect(viewOf(node).props).toEqual(props);
});

// The second place may hold attributes or a child; an array there must be read as a child.
test('an element in second place is the first child', () => {
  render(viewOf(['Box', ['Title', 'Un'], 'Deux']));
  expect(screen.getByRole('heading', { name: 'Un' })).toBeTruthy();
  expect(screen.getByText('Deux')).toBeTruthy();
});

// React Native refuses a bare string inside a View, so the string has to be wrapped in a Text.
test('a single text in a view is written as a text', () => {
  render(viewOf(['View', {}, 'Bonjour']));
  expect(screen.getByText('Bonjour')).toBeTruthy();
});

test('an element with an address leads there', () => {
  const goTo = jest.spyOn(hostPage, 'goTo').mockResolvedValue();
  const view = viewOf(['Button', { to: 'https://www.valmorin.example' }, 'Voir']);
  expect(view.type).toBe(Button);
  expect(view.props).toMatchObject({ href: 'https://www.valmorin.example' });
  // The attribute to is replaced by href and a press handler, and must not reach the component
  // itself.
  expect(view.props).not.toHaveProperty('to');
  render(view);
  fireEvent.press(screen.getByText('Voir'));
  expect(goTo.mock.calls).toEqual([['https://www.valmorin.example']]);
});

// Capitals, control characters and line breaks inside the scheme must not hide it. Neither href
// nor onClick may remain, so children is the one prop left.
test.each(['javascript:alert(1)', '\u0001 Java\nScript:alert(1)', 'data:text/html,x'])(
  'the address %j leads nowhere',
  (to) => expect(Object.keys(viewOf(['Link', { to, href: to }, 'Voir']).props)).toEqual(['children']),
);

test.each<[ContentNode]>([
  [['div', { class: 'x' }, ['style', 'a{}'], ['script', { to: 'x' }, 'alert(1)'], 'Bonjour']],
  [['iframe', { to: 'https://elsewhere.example' }, 'Bonjour']],
  [['Box.constructor', { to: 'x' }, 'Bonjour']],
  [['TesseraColor', 'Bonjour']],
])('of %j only the children are drawn', (node) => {
  // Comparing the drawn output with that of the bare text shows that the unknown element left no
  // trace, and that style and script lost their content too.
  const drawn = (view: ReactElement) => JSON.stringify(render(view).toJSON());
  expect(drawn(viewOf(node))).toBe(drawn(viewOf('Bonjour')));
});

test('converters are asked in their order, at each call and not before', () => {
  const draw = jest.fn(() => 'first');
  const first: Converter = () => ({ accepts: () => true, draw });
  const second: Converter = () => ({ accepts: () => true, draw: () => 'second' });
  const build = toView('Bonjour', { converters: [first, second] });
  expect(draw).not.toHaveBeenCalled();
  // Both converters accept the node, so the answer shows that the first in the list wins.
  expect([build(), build()]).toEqual(['first', 'first']);
  expect(draw).toHaveBeenCalledTimes(2);
  // Options without converters mean an empty list, not the default one, so the string comes back
  // raw.
  expect(toView('Bonjour', {})()).toBe('Bonjour');
});

test('a content is written as JSON, and that in Base64', () => {
  expect(toString('abc')).toBe('"abc"');
  // The euro sign takes three bytes in UTF-8, so this fails if characters are encoded instead of
  // bytes.
  expect(Buffer.from(toBase64(['Text', '12 €']), 'base64').toString()).toBe('["Text","12 €"]');
});

test('a phone says that it writes no HTML', () =>
  expect(onThePhone.markupOf('Bonjour')).rejects.toThrow('Only a browser can write HTML'));
