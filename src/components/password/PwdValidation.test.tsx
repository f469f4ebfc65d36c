import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { gradePassword, PasswordStrength } from './gradePassword';
import { PwdValidation } from './PwdValidation';

test.each([
  ['', PasswordStrength.NONE, false],
  ['aB1', PasswordStrength.NONE, false],
  ['aB1!xyz', PasswordStrength.NOT_ENOUGH, false],
  ['abcdefg1', PasswordStrength.NOT_ENOUGH, false],
  ['abc def1', PasswordStrength.NOT_ENOUGH, false],
  ['Abcdefg1', PasswordStrength.ENOUGH_VALID, true],
  ['Abcdef1!', PasswordStrength.ALL_VALID, true],
  ['Abcdefghijklmnopqr1!', PasswordStrength.ALL_VALID, true],
  ['Abcdefghijklmnopqrs1!', PasswordStrength.NOT_ENOUGH, false],
])('"%s" fills %d%% of the bar', (text, strength, isValid) => {
  expect(gradePassword(text)).toMatchObject({ strength, isValid });
});

test.each([
  ['Été-2026', true, true],
  ['Prix 10€', false, true],
  ['aaaaaaaa', true, false],
])('"%s": allowed characters %s, no repetition %s', (text, isAllowed, isVaried) => {
  const { SPECIAL_CHAR_EXCEPTION, SERIAL } = gradePassword(text).ruleValidation;
  expect([SPECIAL_CHAR_EXCEPTION.validate, SERIAL.validate]).toEqual([isAllowed, isVaried]);
});

test('ticks the rules off while typing, reports each change, and lists the special characters', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <PwdValidation placeholder="Nouveau" onChange={onChange} />
    </SafeAreaInsetsContext>,
  );
  expect(screen.getAllByLabelText('Non respecté')).toHaveLength(5);

  fireEvent.changeText(screen.getByLabelText('Nouveau'), 'Abcdefg1');
  expect(screen.getAllByLabelText('Respecté')).toHaveLength(4);
  expect(onChange.mock.calls).toMatchObject([[{ inputValue: 'Abcdefg1', isValid: true }]]);

  fireEvent.press(screen.getByLabelText('Voir les caractères spéciaux'));
  expect(screen.getByText('Voici la liste des caractères spéciaux :')).toBeOnTheScreen();
});
