import type { PasswordReport } from '@/components/password/PwdValidation';
import type { CheckedMail } from '@/core/gateway/documents/identity';
import type { Maybe } from '@/core/types/Answered';
import { PasswordError } from '@/core/utils/passwordErrors';
import { isPhoneNumber, nationalize } from '@/core/utils/phoneNumbers';
import { removeAccentDiacritic } from '@/core/utils/texts';

import type { ContactNumber } from './documents';

/** What a one-time code entitles to. The texts are the gateway's. */
export const TypeAction = {
  REINIT_PASSWORD: 'REINIT_MOT_PASSE',
  CREA_ACCOUNT_WEB: 'CREA_CPTE_WEB',
  CREA_PASSWORD: 'CREA_MOT_PASSE',
} as const;

export const cleanEmail = (text: string): string => text.replace(/[=&/\\#,()$~%`'":*?<>{}|! ]/g, '');

export const cleanPhoneNumber = (text: Maybe<string>): string =>
  nationalize(text)?.replace(/[~!@#$%^&*()_+=`{}[\]|\\:;'<>,./? -]/g, '') ?? '';

export const isUniqueIDPhoneNumberValid = (text: string): boolean =>
  text.length === 10 && isPhoneNumber(text, 'mobile');

export const isPhoneEditable = (numbers: Maybe<ContactNumber[]>): boolean =>
  !numbers?.length || numbers.some(({ estModifiable }) => estModifiable);

export const isNameValid = (name = ''): boolean =>
  /^[\w -]{3,}$/.test(removeAccentDiacritic(name.toUpperCase()));

export function passwordErrorOf(report: PasswordReport | undefined, confirmation: string): PasswordError {
  if (!report?.inputValue) return PasswordError.NONE;
  const { inputValue, isValid, ruleValidation: rules } = report;
  if (!rules.SPECIAL_CHAR_EXCEPTION.validate || !rules.SERIAL.validate) return PasswordError.SPECIAL_CHAR;
  if (!isValid && inputValue.length > 4) return PasswordError.INCORRECT_LENGTH;
  return confirmation && confirmation !== inputValue ? PasswordError.PWD_NOT_IDENTICAL : PasswordError.NONE;
}

/** Why an address can't be a login, as a wording's name. Of contact addresses, only one's own main one can. */
export function mailRefusalOf(check: Maybe<CheckedMail>, email: string, ownEmail: Maybe<string>) {
  if (!check?.syntaxeEmailCorrecte || !check.emailValide || check.domaine?.domaineKubo) {
    return 'mailNotRecognized';
  }
  const isOwn = email.toLowerCase() === ownEmail?.toLowerCase();
  return check.emailContact && !isOwn ? 'mailIsAlreadyAssociated' : undefined;
}
