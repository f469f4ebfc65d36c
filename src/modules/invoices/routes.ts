import { soon } from '@/modules/soon';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import type { InvoiceProps } from './components/cards/InvoiceCard';
import { openInvoices } from './openInvoices';
import { InvoiceRoutes, InvoicesScreens } from './routeNames';
import type { INVOICE_ERROR } from './routeNames';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Invoices: undefined;
    MyInvoice: { invoice: InvoiceProps['invoice'] };
    UnpaidInvoicesScreen: undefined;
    InvoicePaymentWebview: undefined;
    InvoiceError: { idError: INVOICE_ERROR };
  }
}

/** The list, and the screens that it leads to. Each takes the place that `soon` keeps for it. */
export const invoiceRoutes: RouteRow[] = [
  {
    name: InvoicesScreens.INVOICES_SCREEN,
    screen: lazyScreen(async () => (await openInvoices()).InvoicesScreen),
  },
  ...soon(
    'invoices',
    InvoiceRoutes.MY_INVOICE,
    InvoiceRoutes.UNPAID_INVOICES_SCREEN,
    InvoiceRoutes.INVOICE_PAYMENT_WEBVIEW,
  ),
  {
    name: InvoiceRoutes.INVOICE_ERROR,
    screen: lazyScreen(async () => (await openInvoices()).InvoiceErrorScreen),
  },
];
