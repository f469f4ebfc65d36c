interface PasswordRule<Identifier extends string = string> {
  identifier: Identifier;
  test(text: string): boolean;
}

type RulesValidated<Identifier extends string = string> = Record<
  Identifier,
  { rule: PasswordRule<Identifier>; validate: boolean }
>;

const rule = <Identifier extends string>(identifier: Identifier, test: PasswordRule['test']) => ({
  identifier,
  test,
});

/** As customers are shown them. The spaces only set the signs apart: a space is no special character. */
export const specialCharacters = '!\\"#$%&’()*+,-./ :;< = > ?@[]^_`{|~ )';

const isSpecial = (character: string) => character !== ' ' && specialCharacters.includes(character);
const isAllowed = (character: string) => /[\p{L}\d]/u.test(character) || isSpecial(character);

export const LENGTH_4 = rule('LENGTH_4', (text) => text.length >= 4);
export const LENGTH_8 = rule('LENGTH_8', (text) => text.length >= 8);
export const LENGTH_18 = rule('LENGTH_18', (text) => text.length >= 18);
export const VALID_LENGTH = rule('VALID_LENGTH', (text) => text.length >= 8 && text.length <= 20);
export const DIGITS = rule('DIGITS', (text) => /\d/.test(text));
export const LOWERCASE = rule('LOWERCASE', (text) => /\p{Ll}/u.test(text));
export const UPPERCASE = rule('UPPERCASE', (text) => /\p{Lu}/u.test(text));
export const SPECIAL_CHAR_VALIDATION = rule('SPECIAL_CHAR_VALIDATION', (text) =>
  Array.from(text).some(isSpecial),
);
/** Holds when there is nothing but letters, digits and the listed special characters. */
export const SPECIAL_CHAR_EXCEPTION = rule('SPECIAL_CHAR_EXCEPTION', (text) =>
  Array.from(text).every(isAllowed),
);
/** Holds unless the text is one character repeated throughout. */
export const SERIAL = rule('SERIAL', (text) => !/^(.)\1+$/u.test(text));

/** `setupValidator([DIGITS]).validate(text).rulesValidated.DIGITS.validate` tells whether the rule holds. */
export const setupValidator = <Identifier extends string>(rules: readonly PasswordRule<Identifier>[]) => ({
  validate(text: string) {
    const results = rules.map((one) => [one.identifier, { rule: one, validate: one.test(text) }] as const);
    return { rulesValidated: Object.fromEntries(results) as RulesValidated<Identifier> };
  },
});
