/*
 * Checks that the many writings of a French number come down to one form, which screens show and
 * `isPhoneNumber` tests.
 */
import {
  isPhoneNumber,
  nationalize,
  nationalizeAndNormalize,
  nationalizeAndSpace,
  space,
} from './phoneNumbers';

// A bare 33 counts as the prefix only when exactly nine digits follow, as in the last row. "(0)"
// goes before the other signs, or its zero would stay among the digits.
test.each([
  '0612345678',
  '06 12 34 56 78',
  '06.12.34.56.78',
  '+33612345678',
  '+33 (0)6 12 34 56 78',
  '0033 6 12 34 56 78',
  '33612345678',
])('%s is shown like any other writing of it', (number) => {
  expect(nationalizeAndSpace(number)).toBe('06 12 34 56 78');
  expect(space(nationalizeAndNormalize(number))).toBe('06 12 34 56 78');
  expect(isPhoneNumber(number, 'mobile')).toBe(true);
});

test('a missing number stays missing, an empty one empty', () => {
  expect([nationalize(undefined), nationalizeAndSpace(null), nationalizeAndSpace('')]).toEqual([
    undefined,
    undefined,
    '',
  ]);
});

// Characters that belong to no number survive normalizing, so the anchored pattern turns the mail
// address down.
test.each([
  ['0145678901', true, false],
  ['0712345678', true, true],
  ['3900', false, false],
  ['0612345678@kubo.example', false, false],
  ['+32 470 12 34 56', false, false],
])('%s is a French number: %s, a mobile one: %s', (text, isNumber, isMobile) => {
  expect([isPhoneNumber(text), isPhoneNumber(text, 'mobile')]).toEqual([isNumber, isMobile]);
});
