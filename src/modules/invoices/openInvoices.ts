import type { Loader } from '@/core/gateway/Loader';

const load = () => import('./invoicesCode');

let code: Awaited<ReturnType<typeof load>> | undefined;

/** The feature's code, loaded when it is first needed. */
export const openInvoices = async () => (code ??= await load());

/** Forgets whose invoices were shown. As long as nobody has opened any, there is nothing to forget. */
export const forgetInvoices = (): void => code?.forget();

/** Loads the person's invoices after a sign-in. */
export const getUserInvoices: Loader = async (request) => {
  const isLasting = request.stores.signOuts.watch();
  const { followSentPayments, loadInvoices } = await openInvoices();
  const isLoaded = await loadInvoices(request, isLasting);
  if (isLasting()) followSentPayments(request.stores);
  return isLoaded;
};
