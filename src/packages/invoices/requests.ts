import { refusePage } from '@/core/http/refusePage';
import { reachable } from '@/platform/addresses';

import { request } from './client';
import { config } from './config';
import type { InvoicesSelection } from './queries/createInvoicesQuery';
import { GET_FILTERED_INVOICES, GET_INVOICE_BY_ID, GET_INVOICES, GET_LETTERINGS } from './queries/documents';

let host = config.host;
let accessToken = '';

/** Where the REST back end stands. */
export function setHost(address: string): void {
  host = address;
}

export const getURIFromHost =
  (address: string) =>
  (path: string): string =>
    address + path;

export const getURI = (path: string): string => getURIFromHost(host)(path);

export function setAccessToken(token: string): string {
  accessToken = token;
  return token;
}

export interface InvoicesRequest extends InvoicesSelection {
  personId: string;
  /** How many of each kind, the latest first. */
  n: number;
}

export function fetchInvoices({ personId, n, ...selection }: InvoicesRequest) {
  const { ids, filters, skip, isArdex = false } = selection;
  const isEverything = !ids && !filters?.length && !skip;
  const query = isEverything ? GET_INVOICES : GET_FILTERED_INVOICES({ ids, filters, skip, isArdex });
  return request(query, { personId, n });
}

export const fetchInvoiceById = ({ id, personId }: { id: string; personId: string }) =>
  request(GET_INVOICE_BY_ID, { id, personId });

export const fetchLetterings = ({ personId, ids }: { personId: string; ids: string[] }) =>
  request(GET_LETTERINGS, { personId, ids: `[${ids.join(',')}]` });

const authorized = () => ({ authorization: `Bearer ${accessToken}` });

/** Whether duplicates may be ordered. Whatever the status, the answer says so. */
export async function fetchDuplicateEligibility(path: string): Promise<unknown> {
  const response = await fetch(reachable(getURI(path)), { headers: authorized() });
  return response.json();
}

export async function postDuplicatesRequest(path: string, body: object): Promise<void> {
  const response = await fetch(reachable(getURI(path)), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...authorized() },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(response.statusText);
  refusePage(await response.text(), response.status);
}
