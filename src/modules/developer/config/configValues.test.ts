import { keysToShow, readValue } from './configValues';

test.each([
  ['12.7', 300, 12],
  ['12', 'text', '12'],
  ['{"a":1}', null, { a: 1 }],
  ['["b"]', ['a'], ['b']],
])('%s in the place of %j is %j', (text, current, value) => {
  expect(readValue(text, current)).toEqual(value);
});

test.each([
  ['soon', 300],
  ['', 300],
  ['{a', {}],
])('"%s" cannot take the place of %j', (text, current) => {
  expect(() => readValue(text, current)).toThrow();
});

test.each([
  ['', ['bounce', 'lock_timer', 'timer']],
  ['timmer', ['timer', 'lock_timer']],
  ['zzz', ['bounce', 'lock_timer', 'timer']],
])('searching "%s" shows %j', (typed, keys) => {
  expect(keysToShow({ timer: 1, bounce: true, lock_timer: 2 }, typed)).toEqual(keys);
});
