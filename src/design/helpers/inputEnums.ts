export const InputType = {
  TEXT: 'text',
  NUMBER: 'number',
  PASSWORD: 'password',
  SEARCH: 'search',
  DATE: 'date',
  EMAIL: 'email',
  DATETIME_LOCAL: 'datetime-local',
} as const;
export type InputType = (typeof InputType)[keyof typeof InputType];

export const InputStatus = {
  SUCCESS: 'success',
  WARNING: 'warning',
  DANGER: 'danger',
  ERROR: 'error',
  DEFAULT: 'default',
} as const;
export type InputStatus = (typeof InputStatus)[keyof typeof InputStatus];

/** Values that the platform's text field knows are handed to it as they stand. */
export const InputKeyboardAppearance = {
  DEFAULT: 'default',
  LIGHT: 'light',
  DARK: 'dark',
} as const;
export type InputKeyboardAppearance = (typeof InputKeyboardAppearance)[keyof typeof InputKeyboardAppearance];

export const InputAutoCapitalize = {
  NONE: 'none',
  SENTENCES: 'sentences',
  WORDS: 'words',
  CHARACTERS: 'characters',
} as const;
export type InputAutoCapitalize = (typeof InputAutoCapitalize)[keyof typeof InputAutoCapitalize];

export const InputAutoCompleteType = {
  CC_CSC: 'cc-csc',
  CC_EXP: 'cc-exp',
  CC_EXP_MONTH: 'cc-exp-month',
  CC_EXP_YEAR: 'cc-exp-year',
  CC_NUMBER: 'cc-number',
  EMAIL: 'email',
  NAME: 'name',
  PASSWORD: 'password',
  POSTAL_CODE: 'postal-code',
  STREET_ADDRESS: 'street-address',
  TEL: 'tel',
  USERNAME: 'username',
  OFF: 'off',
} as const;
export type InputAutoCompleteType = (typeof InputAutoCompleteType)[keyof typeof InputAutoCompleteType];

export const InputTextContentType = {
  NONE: 'none',
  URL: 'URL',
  ADDRESS_CITY: 'addressCity',
  ADDRESS_CITY_STATE: 'addressCityAndState',
  ADDRESS_STATE: 'addressState',
  COUNTRY_NAME: 'countryName',
  CREDIT_CARD_NUMBER: 'creditCardNumber',
  EMAIL_ADDRESS: 'emailAddress',
  FAMILY_NAME: 'familyName',
  FULL_STREET_ADDRESS: 'fullStreetAddress',
  GIVEN_NAME: 'givenName',
  JOB_TITLE: 'jobTitle',
  LOCATION: 'location',
  MIDDLE_NAME: 'middleName',
  NAME: 'name',
  NAME_PREFIX: 'namePrefix',
  NAME_SUFFIX: 'nameSuffix',
  NICKNAME: 'nickname',
  ORGANIZATION_NAME: 'organizationName',
  POSTAL_CODE: 'postalCode',
  STREET_ADDRESS_LINE_ONE: 'streetAddressLine1',
  STREET_ADDRESS_LINE_TWO: 'streetAddressLine2',
  SUB_LOCALITY: 'sublocality',
  TELEPHONE_NUMBER: 'telephoneNumber',
  USERNAME: 'username',
  PASSWORD: 'password',
  NEW_PASSWORD: 'newPassword',
  ONE_TIME_CODE: 'oneTimeCode',
} as const;
export type InputTextContentType = (typeof InputTextContentType)[keyof typeof InputTextContentType];

export const InputKeyboardType = {
  DEFAULT: 'default',
  EMAIL_ADDRESS: 'email-address',
  NUMERIC: 'numeric',
  PHONE_PAD: 'phone-pad',
  NUMBER_PAD: 'number-pad',
  DECIMAL_PAD: 'decimal-pad',
  VISIBLE_PASSWORD: 'visible-password',
  ASCII_CAPABLE: 'ascii-capable',
  NUMBERS_AND_PUNCTUATION: 'numbers-and-punctuation',
  URL: 'url',
  NAME_PHONE_PAD: 'name-phone-pad',
  TWITTER: 'twitter',
  WEB_SEARCH: 'web-search',
} as const;
export type InputKeyboardType = (typeof InputKeyboardType)[keyof typeof InputKeyboardType];
