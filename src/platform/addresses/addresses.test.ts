/*
 * Checks that through and behind undo each other for https hosts that end in .example, and leave
 * other addresses alone.
 */
import { behind, through } from './types';

const operator = 'http://localhost:8790';

test.each([
  ['https://www.valmorin.example', 'http://localhost:8790/@www.valmorin.example'],
  ['https://www.valmorin.example/a?b=c#d', 'http://localhost:8790/@www.valmorin.example/a?b=c#d'],
  ['https://sso.valmorin.example?x', 'http://localhost:8790/@sso.valmorin.example?x'],
])('%s is reached through the operator, and known again', (url, reached) => {
  expect(through(operator)(url)).toBe(reached);
  expect(behind(operator)(reached)).toBe(url);
});

// In the first, a dot follows .example where only a slash, "?", "#" or the end may. The last
// begins with the operator but has no "/@" and host after it.
test.each(['https://www.valmorin.example.org/', 'zuvep://auth', 'about:blank', 'http://localhost:8790/home'])(
  '%s stays as it is',
  (url) => {
    expect(through(operator)(url)).toBe(url);
    expect(behind(operator)(url)).toBe(url);
  },
);
