/** How duplicates of invoices reach the customer, in the words of the back end. */
export enum ReceptionMode {
  PAPER = 'PAPIER',
  EMAIL = 'EMAIL',
  COLLECTOR = 'AGENCE_RECOUVREMENT',
}

/** The same, as it is shown. */
export enum DisplayReceptionMode {
  PAPER = 'paper',
  EMAIL = 'email',
  COLLECTOR = 'collector',
}

export const SelectDuplicates = {
  /** The most invoices that one request may name. */
  LIMIT: 36,
} as const;

/** What a duplicate is made of. */
export const DocumentType = 'FACTURE';
