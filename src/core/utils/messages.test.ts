/*
 * Checks the lookups from a code to what a person is told or may do: refused sign-ins, faults in a
 * new password and the rights sent by a back end. Each test also covers codes without an entry of
 * their own.
 */
import { UserRight } from '@/core/UserRight';

import { ERROR_AUTH_TYPE, errorAuth } from './loginErrors';
import { displayError, PasswordError } from './passwordErrors';
import { getUserRight } from './userRights';

test('every refused sign-in is explained, an unknown one in general words', () => {
  const general = errorAuth(ERROR_AUTH_TYPE.DEFAULT);
  expect(general).not.toBe('');
  expect([errorAuth('whatever'), errorAuth(null)]).toEqual([general, general]);
  // The slice leaves out DEFAULT and DECODED_TOKEN_NO_VALIDE, the first and last members: neither
  // has a description, so both give the general text. A new member changes what these positions
  // pick.
  const codes = [
    ...Object.values(ERROR_AUTH_TYPE).slice(1, 5),
    'INVALID_CUSTOMER_CREDENTIALS',
    'LOCKED_LOGIN',
  ];
  for (const code of codes) expect(['', general]).not.toContain(errorAuth(code));
});

test('a password that is merely unfinished has no message', () => {
  const { SPECIAL_CHAR, PWD_NOT_IDENTICAL, INCORRECT_LENGTH, NOT_ENOUGH, NONE } = PasswordError;
  for (const error of [SPECIAL_CHAR, PWD_NOT_IDENTICAL, INCORRECT_LENGTH])
    expect(displayError(error)).not.toBe('');
  expect([displayError(NOT_ENOUGH), displayError(NONE)]).toEqual(['', '']);
});

test("a back end's code is no value of a right", () => {
  expect(['1', '2', '3', '', undefined].map(getUserRight)).toEqual([
    UserRight.HOLDER,
    UserRight.DELEGATED,
    UserRight.RESTRICTED,
    UserRight.OTHER,
    UserRight.OTHER,
  ]);
});
