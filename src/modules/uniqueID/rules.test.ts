import { gradePassword } from '@/components/password/gradePassword';
import { PasswordError } from '@/core/utils/passwordErrors';

import {
  cleanEmail,
  cleanPhoneNumber,
  isNameValid,
  isPhoneEditable,
  mailRefusalOf,
  passwordErrorOf,
} from './rules';

test('an address and a number lose what they cannot hold', () => {
  expect(cleanEmail(" a,b+c'@mail.example/")).toBe('ab+c@mail.example');
  expect(['+33 6 12.34-56 78', '(*)', undefined].map(cleanPhoneNumber)).toEqual(['0612345678', '', '']);
});

test.each([
  ['Lé', false],
  ['Léé', true],
  ['Le Goff-Ré', true],
  ["D'Arc", false],
])('the name %s is valid: %s', (name, isValid) => expect(isNameValid(name)).toBe(isValid));

test('a number may be typed unless all known ones are fixed', () => {
  const lists = [undefined, [], [{ estModifiable: false }], [{}, { estModifiable: true }]];
  expect(lists.map(isPhoneEditable)).toEqual([true, true, false, true]);
});

test.each([
  ['abcd', '', PasswordError.NONE],
  ['abcde', '', PasswordError.INCORRECT_LENGTH],
  ['aaa', '', PasswordError.SPECIAL_CHAR],
  ['', 'Grand-Large7', PasswordError.NONE],
  ['Grand-Large7', 'Grand', PasswordError.PWD_NOT_IDENTICAL],
  ['Grand-Large7', 'Grand-Large7', PasswordError.NONE],
])('"%s" confirmed by "%s"', (inputValue, confirmation, error) => {
  expect(passwordErrorOf({ inputValue, ...gradePassword(inputValue) }, confirmation)).toBe(error);
});

test.each([
  [{}, undefined, undefined],
  [{ emailValide: false }, undefined, 'mailNotRecognized'],
  [{ domaine: { domaineKubo: true } }, undefined, 'mailNotRecognized'],
  [{ emailContact: true }, undefined, 'mailIsAlreadyAssociated'],
  [{ emailContact: true }, 'A@mail.example', undefined],
])('an address checked as %j, for the owner of %s', (check, own, refusal) => {
  const checked = { syntaxeEmailCorrecte: true, emailValide: true, ...check };
  expect(mailRefusalOf(checked, 'a@mail.example', own)).toBe(refusal);
});
