import { t } from './wording.fr';

/** What is wrong with a new password. */
export enum PasswordError {
  SPECIAL_CHAR,
  PWD_NOT_IDENTICAL,
  INCORRECT_LENGTH,
  /** Too short to say anything about it yet. */
  NOT_ENOUGH,
  NONE,
}

const messages: Partial<Record<PasswordError, string>> = {
  [PasswordError.SPECIAL_CHAR]: 'errorCharSerial',
  [PasswordError.PWD_NOT_IDENTICAL]: 'errorNotIdentical',
  [PasswordError.INCORRECT_LENGTH]: 'everyDemand',
};

export const displayError = (error: PasswordError): string => {
  const message = messages[error];
  return message ? t(`modules.accountForm.newPwd.${message}`) : '';
};
