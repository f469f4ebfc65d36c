/** Parts of the list's answer that may fail by themselves. */
export enum InvoicesErrors {
  MONTHLY = 'factures',
  COUNT_MONTHLY = 'countMonthly',
  MANUAL = 'facturesManuelles',
  COUNT_MANUAL = 'countManual',
}

/** The part of an invoice's answer that its history is made of. */
export enum InvoiceErrors {
  LETTERING = 'lettrages',
}

/** What the package could not do without. */
export enum ErrorCodes {
  NO_ACCESS_TOKEN = 'no-access-token',
  NO_PERSON_ID = 'no-person-id',
}

export enum StorageKeys {
  PREFIX = 'k715',
  ACCESS_TOKEN = 'access_token',
  APP_VERSION = 'app-version',
  TRACKER_ID = 'tracker-id',
  USER_ID = 'user-id',
  USER_LOGIN = 'user-login',
  USER_TYPE = 'user-type',
}
