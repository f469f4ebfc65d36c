import pick from 'lodash/pick';

import { withFailuresOf } from '@/core/gateway/failedItems';
import type { GraphAnswer } from '@/core/gateway/GraphClient';

import { InvoiceErrors } from '../enums';
import type { InvoicesAnswer } from '../types';

type Response = GraphAnswer<InvoicesAnswer>;

/** The fields that the list is made of: its invoices, their statuses, and what is unpaid. */
const shownFields = [
  'factures',
  'monthlyMetadata',
  'comptesFacturation',
  'rechercherDocuments',
  'situationFinanciere',
  'facturesImpayees',
] as const;

export type ShownField = (typeof shownFields)[number];

/** The links to documents. One that failed is told to whoever asks for it. */
export const documentFields = ['facturePDF', 'facturePDFDF', 'duplicata', 'downloadLink', '_linksList'];

/** What was paid. Its list tells of itself when it failed. */
export const historyFields: string[] = [InvoiceErrors.LETTERING, 'paiements'];

/** The application shows these nowhere in the list. */
const unseenFields = [...documentFields, 'contratsPayes', 'modePaiement', 'rubriques'];

/** The errors at something that the list shows. */
const seenErrors = ({ errors = [] }: Response) =>
  errors.filter(({ path }) => !path?.some((step) => unseenFields.includes(String(step))));

/** Those that failed as a whole. An error with an index in its path is about one item. */
export const getLostFields = (response: Response): ShownField[] =>
  shownFields.filter((field) =>
    seenErrors(response).some(
      ({ path }) => path?.[1] === field && path.every((step) => typeof step === 'string'),
    ),
  );

/** Whether the list lacks an invoice, or something that it shows of one. Narrowed to some fields, whether these do. */
export const isIncomplete = (response: Response, fields: readonly ShownField[] = shownFields): boolean =>
  seenErrors(response).some(({ path }) => fields.some((field) => field === path?.[1]));

/** Whether a line may lack an invoice: those of lines are the monthly ones. */
export const lacksLineInvoices = (response: Response): boolean => isIncomplete(response, ['factures']);

/** What is owed has nothing to do with these: when they fail, the rest of the response counts. */
const sideFields: readonly ShownField[] = ['comptesFacturation', 'rechercherDocuments'];

/** Whether a response failed where the one on view did not: that one then stays. */
export function isWorse(response: Response, shown: Response): boolean {
  if (!shown.data?.consulterPersonne) return false;
  if (!response.data?.consulterPersonne) return true;
  const lostBefore = [...getLostFields(shown), ...sideFields];
  return getLostFields(response).some((field) => !lostBefore.includes(field));
}

/** The response, with what it lacks as it was known before. Its errors still tell of that. */
export function keepKnown<Given extends Response>(response: Given, shown: Response): Given {
  const { consulterPersonne: person } = response.data ?? {};
  const known = pick(shown.data?.consulterPersonne, getLostFields(response));
  if (!person) return response;
  return { ...response, data: { consulterPersonne: withFailuresOf(person, { ...person, ...known }) } };
}
