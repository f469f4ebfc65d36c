/** What may be done to a billing account, by the names of its links. */
export enum PaymentActions {
  PAYMENT = 'demanderPaiement',
}

export enum BillingAccountsActions {
  CHANGE_CYLE = 'posterChangementCycleFacturation',
  CHANGE_IBAN = 'eligibiliteChangementIban',
}

export enum HttpVerbs {
  GET = 'GET',
  POST = 'POST',
  PUT = 'PUT',
}

/** What the back end says of a sum to pay. */
export enum ClientStatus {
  UNPAID = 'IMPAYE',
  SCHEDULED_UNPAID = 'IMPAYE_AVEC_ECHEANCIER',
  PENDING = 'A_REGLER',
  IN_PROGRESS = 'PRELEVEMENT_EN_COURS',
  NO_PAYMENT = 'SANS_PAIEMENT',
}

/** A sum to pay is for what was used, or an instalment of something bought. */
export enum PaymentSubType {
  USAGE = 'USAGE',
  EDP = 'EDP',
}

/** How an invoice is paid: by direct debit or otherwise. */
export enum PaymentType {
  DEBIT = 'PA',
  OTHER = 'AUTRE',
}

/** How a billing account pays. */
export enum PaymentMode {
  DEBIT = 'PRELEVEMENT',
  OTHER = 'OTHER',
}

/** What became of a payment that did not go through. */
export enum PaymentState {
  REJECTED = 'REJECTED',
  CANCEL = 'CANCEL',
}

export enum PaymentRequestType {
  UNPAID = 'IMPAYE',
  MORATORY = 'MORATOIRE',
}

/** What an account owes, all in all. */
export enum UnpaidType {
  UNPAID = 'UNPAID',
  PARTIAL_DISPUTE = 'PARTIAL_DISPUTE',
  MORATORY = 'MORATORY',
  NO_UNPAID = 'NO_UNPAID',
}

/** What the back end says of an instalment of a payment plan. */
export enum MoratoriesStatus {
  PAID = 'PAYE',
  COMING = 'A_VENIR',
  PENDING = 'A_REGLER',
  UNPAID = 'IMPAYE',
  CANCELLED = 'ANNULE',
  ONGOING = 'PRELEVEMENT_EN_COURS',
}

export enum MoratoriesPaymentMode {
  LEVY = 'PRELEVEMENT',
}

/** How many instalments are shown at first. */
export const DisplayMoratories = { NEXT: 3, PAID: 3 } as const;
