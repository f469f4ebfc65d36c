/** Links from outside and statistics use these texts, so a name never changes. */
export const InvoicesScreens = { INVOICES_SCREEN: 'Invoices' } as const;

/** What stands above the list. */
export const InvoiceRoutes = {
  MY_INVOICE: 'MyInvoice',
  UNPAID_INVOICES_SCREEN: 'UnpaidInvoicesScreen',
  INVOICE_PAYMENT_WEBVIEW: 'InvoicePaymentWebview',
  INVOICE_ERROR: 'InvoiceError',
} as const;

/** The tabs of one invoice. */
export const InvoiceTabs = { DETAIL: 'MyInvoiceDetail', PAYMENT: 'MyInvoicePayment' } as const;

/** Why "InvoiceError" was opened, its parameter `idError`. */
export enum INVOICE_ERROR {
  DOWNLOAD_ERROR = 'DOWNLOAD_ERROR',
  NO_INVOICE_ERROR = 'NO_INVOICE_ERROR',
}
