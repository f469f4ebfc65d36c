import type { Loader } from '@/core/gateway/Loader';

type Code = typeof import('./invoicesCode');

let code: Code | undefined;

/** The feature's code, loaded when it is first needed. */
export const openInvoices = async (): Promise<Code> => (code ??= await import('./invoicesCode'));

/** Forgets whose invoices were shown. As long as nobody has opened any, there is nothing to forget. */
export const forgetInvoices = (): void => code?.forget();

/** Loads the person's invoices after a sign-in. */
export const getUserInvoices: Loader = async (request) => {
  const isLasting = request.stores.signOuts.watch();
  const { loadInvoices } = await openInvoices();
  return loadInvoices(request, isLasting);
};
