import { isOperatorHost } from './operatorPages';

test.each([
  ['valmorin.example', true],
  ['a.b.Valmorin.example', true],
  ['evilvalmorin.example', false],
  ['evil.example\uff0f.valmorin.example', false],
])("%s is the operator's: %s", (host, isOurs) => {
  expect(isOperatorHost(host)).toBe(isOurs);
});
