import type { GraphAnswer } from '@/core/gateway/GraphClient';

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

/** Those that failed as a whole. An error with an index in its path is about one item. */
export const getLostFields = ({ errors = [] }: Response): ShownField[] =>
  shownFields.filter((field) =>
    errors.some(({ path }) => path?.[1] === field && path.every((step) => typeof step === 'string')),
  );

/** Whether a response failed where the one on view did not: that one then stays. */
export function isWorse(response: Response, shown: Response): boolean {
  if (!shown.data?.consulterPersonne) return false;
  if (!response.data?.consulterPersonne) return true;
  const lostBefore = getLostFields(shown);
  return getLostFields(response).some((field) => !lostBefore.includes(field));
}
