import { addValueFromKeyInString, detemplatize } from './templates';

test.each([
  ['{a.b}/{c}', { 'a.b': 'x$&', c: 0 }, 'x$&/0'],
  ['{a.b}', { a: 'x' }, ''],
  ['{toString}{a}', { a: null }, ''],
  ['{a-b} {é}', { a: 'x' }, '{a-b} {é}'],
  ['{a}', undefined, '{a}'],
])('%s filled with %j gives "%s"', (template, values, text) => {
  expect(detemplatize(template, values)).toBe(text);
});

test('a greeting keeps the placeholders that it has no value for', () => {
  expect(addValueFromKeyInString('Bonjour {name}, {offer}', { name: 'Ana' })).toBe('Bonjour Ana, {offer}');
});
