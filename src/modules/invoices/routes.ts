import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import type { InvoiceRow, UnpaidParams } from '@/packages/invoices';

import { openInvoices } from './openInvoices';
import type { AcceptedPayment, PaymentRoute } from './payment/types';
import { InvoiceRoutes, InvoicesScreens } from './routeNames';
import type { INVOICE_ERROR } from './routeNames';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Invoices: AcceptedPayment | undefined;
    MyInvoice: { invoice: InvoiceRow; screen?: 'MyInvoiceDetail'; params?: AcceptedPayment };
    MyInvoiceDetail: { invoice: InvoiceRow } & Partial<AcceptedPayment>;
    MyInvoicePayment: { invoice: InvoiceRow };
    UnpaidInvoicesScreen: { unpaidParams: UnpaidParams };
    InvoicePaymentWebview: PaymentRoute;
    InvoiceError: { idError: INVOICE_ERROR };
  }
}

/** The list, and the screens that it leads to. */
export const invoiceRoutes: RouteRow[] = [
  {
    name: InvoicesScreens.INVOICES_SCREEN,
    screen: lazyScreen(async () => (await openInvoices()).InvoicesScreen),
  },
  {
    name: InvoiceRoutes.MY_INVOICE,
    screen: lazyScreen(async () => (await openInvoices()).MyInvoiceTopTabNavigator),
  },
  {
    name: InvoiceRoutes.UNPAID_INVOICES_SCREEN,
    screen: lazyScreen(async () => (await openInvoices()).UnpaidInvoicesScreen),
  },
  {
    name: InvoiceRoutes.INVOICE_PAYMENT_WEBVIEW,
    screen: lazyScreen(async () => (await openInvoices()).PaymentScreen),
  },
  {
    name: InvoiceRoutes.INVOICE_ERROR,
    screen: lazyScreen(async () => (await openInvoices()).InvoiceErrorScreen),
  },
];
