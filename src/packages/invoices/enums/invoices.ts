/** The three kinds of invoice, which are also the values of the filters by kind. */
export enum InvoicesType {
  MONTHLY = 'monthly',
  MANUAL = 'manual',
  PURCHASE = 'purchase',
}

/** What the customer sees of an invoice's payment. */
export enum InvoicesStatus {
  NONE = '',
  NO_PAYMENT = 'no-payment',
  PAID = 'paid',
  PENDING = 'pending',
  IN_PROGRESS = 'in-progress',
  SCHEDULED_UNPAID = 'scheduled-unpaid',
  UNPAID = 'unpaid',
  UNKNOWN = 'unknown',
}

/** What a filter of the list is about. */
export enum InvoicesFilterType {
  LINES = 'lines',
  TYPES = 'types',
  YEARS = 'years',
}

/** The date that a year is compared with. */
export enum InvoicesFilterDateType {
  BILLING = 'dateFacturation',
  CREATION = 'dateCreation',
}

export enum InvoicesOrder {
  ASC,
  DESC,
}

/** How many of each are shown at first. */
export const DisplayInvoices = { PER_PAGE: 10, LINES: 3, YEARS: 3 } as const;

/** The classic document, and the certified one. */
export enum PDFType {
  PDF = 'pdf',
  PDFDF = 'pdfdf',
}

/** Kinds of purchase documents, in the words of the back end. */
export enum PurchaseList {
  INVOICE = 'FACTURE',
  INVOICE_BAIL = 'FACTURE_CAUTION',
  CREDIT = 'AVOIR',
  CREDIT_BAIL = 'AVOIR_CAUTION',
  COMISSIONING_INVOICE = 'FACTURE_FMS',
}

/** The same, as they are shown. */
export enum PurchaseType {
  INVOICE = 'invoice',
  INVOICE_BAIL = 'invoice-bail',
  CREDIT = 'credit',
  CREDIT_BAIL = 'credit-bail',
  COMISSIONING_INVOICE = 'comissioning-invoice',
  NONE = 'none',
}

/** The part of an order that a purchase is named after. */
export enum ProductName {
  TERMINAL = 'TERMINAL',
}

export enum ProductType {
  PRODUCT_OFFER = 'OFFRE_PRODUIT',
  PRINCIPAL_OFFER = 'OFFRE_PRINCIPAL',
}

/** What a section of a line's charges is about. */
export enum SectionType {
  TAVEX = 'TAVEX',
  COMM = 'COMM',
  OTHER = 'AUTRE',
  PART = 'PART',
  PLAN = 'ABONN',
  THIRD = 'TIERS',
}
