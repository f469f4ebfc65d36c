/*
 * Pins down what is offered for a begun domain; what follows a second "@" is ignored.
 */
import { emailCompletion } from './emailCompletion';

it.each([
  ['marie', ''],
  ['marie@', ''],
  ['marie@g', 'mail.com'],
  ['marie@k', 'ubo.example'],
  ['marie@gmail.com', ''],
  ['marie@gmail.community', ''],
  ['marie@free', ''],
  ['marie@g@x', 'mail.com'],
])('completes "%s" by "%s"', (text, rest) => {
  expect(emailCompletion(text)).toBe(rest);
});
