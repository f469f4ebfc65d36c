import { soon } from '@/modules/soon';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { openInvoices } from './openInvoices';
import { InvoiceRoutes, InvoicesScreens } from './routeNames';

/** The list draws its own header. */
export const invoicesListRoute: RouteRow = {
  name: InvoicesScreens.INVOICES_SCREEN,
  screen: lazyScreen(async () => (await openInvoices()).InvoicesScreen),
};

/** The screens that the list leads to. Each takes the place that `soon` keeps for it. */
export const invoiceRoutes: RouteRow[] = [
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
