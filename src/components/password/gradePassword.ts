import {
  DIGITS,
  LENGTH_4,
  LOWERCASE,
  SERIAL,
  setupValidator,
  SPECIAL_CHAR_EXCEPTION,
  SPECIAL_CHAR_VALIDATION,
  UPPERCASE,
  VALID_LENGTH,
} from '@/core/utils/passwordRules';

/** Each stage is the filled share of the strength bar, in per cent. */
export enum PasswordStrength {
  NONE = 0,
  NOT_ENOUGH = 33,
  ENOUGH_VALID = 66,
  ALL_VALID = 100,
}

const classRules = [DIGITS, SPECIAL_CHAR_VALIDATION, LOWERCASE, UPPERCASE];
const validator = setupValidator([LENGTH_4, VALID_LENGTH, ...classRules, SPECIAL_CHAR_EXCEPTION, SERIAL]);

export type RuleValidation = ReturnType<typeof validator.validate>['rulesValidated'];

/** A password is valid with the right length and three of the four kinds of characters. */
export function gradePassword(text: string) {
  const ruleValidation = validator.validate(text).rulesValidated;
  const classCount = classRules.filter(({ identifier }) => ruleValidation[identifier].validate).length;
  const isValid = ruleValidation.VALID_LENGTH.validate && classCount >= 3;
  const ifValid =
    classCount === classRules.length ? PasswordStrength.ALL_VALID : PasswordStrength.ENOUGH_VALID;
  const ifInvalid = ruleValidation.LENGTH_4.validate ? PasswordStrength.NOT_ENOUGH : PasswordStrength.NONE;
  return { ruleValidation, isValid, strength: isValid ? ifValid : ifInvalid };
}
