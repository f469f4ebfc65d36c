/** The buttons of an invoice's card, as statistics call them. */
export enum INVOICE_CARD_BUTTON {
  PAY = 'payer',
  CONSULT = 'consulter',
  DOWNLOAD = 'telechargement',
}

/** What the person owes, as statistics call it. */
export enum invoicesStatus {
  MORATORY = 'Moratoire',
  NO_DISPUTE = 'Pas_de_litige',
  UNPAID = 'Impaye',
}

/** What became of a payment, in the words of the provider's return address. */
export enum PAYMENT_STATUS {
  OK = 'OK',
  KO = 'KO',
  ANNULE = 'ANNULE',
}

/** Why the list is empty. */
export enum NO_INVOICE_STATUS {
  /** The person may not see those of the lines that they use. */
  NO_INVOICE_RIGHT = 'restricted',
  /** The person never had any. */
  NO_INVOICE_AVAILABLE = 'none',
  /** There were some, and they did not come back. */
  NO_INVOICE_ERROR = 'error',
  /** None is left by the filters. */
  NO_INVOICE_FILTRED = 'filtered',
}

/** The test id of the way back, on the screens above the list. */
export const backTestID = 'myInvoiceDetails';
