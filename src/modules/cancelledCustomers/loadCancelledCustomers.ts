import { readAnswer } from '@/core/gateway/ask';
import { loadInto, takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import { useLoader } from '@/core/gateway/useLoader';
import type { LoaderOptions } from '@/core/gateway/useLoader';
import type { Contract } from '@/core/types/contract';

import type { CancelledLine } from './CancelledCustomersStore';
import { CANCELLED_CUSTOMERS_DATA } from './documents';
import type { CancelledCustomersData } from './documents';

interface Listeners {
  onCompleted?: (data: CancelledCustomersData) => void;
  /** Told what was wrong with a response. */
  onError?: (error: unknown) => void;
}

const lineOf = (contract: Contract): CancelledLine => ({
  abonnement: contract.abonnement ?? null,
  id: contract.id ?? '',
  lineNumber: contract.numeroTel ?? '',
  resignedDate: contract.dateResiliation ?? '',
  statut: contract.statut ?? '',
  type: contract.typeLigne ?? '',
});

const linesOf = ({ consulterPersonne }: CancelledCustomersData) =>
  (consulterPersonne?.contratsSignes?.items ?? []).map(lineOf);

/** Loads the contracts that the person signed, as a former customer's screens list them. */
export async function loadCancelledCustomers(
  request: LoadRequest,
  listeners: Listeners = {},
): Promise<boolean> {
  let written: CancelledCustomersData | undefined;
  await loadInto(request, request.stores.cancelledCustomersStore.lines, async () => {
    const answer = await takeOrAsk(request, CANCELLED_CUSTOMERS_DATA, { id: request.idPerson });
    if (answer.errors) listeners.onError?.(answer.errors);
    const lines = readAnswer(answer, linesOf);
    written = answer.data;
    return lines;
  });
  if (written) listeners.onCompleted?.(written);
  return !!written;
}

/** The loader, for a screen. */
export const useLazyInit = (options: LoaderOptions & Listeners) =>
  useLoader((request) => loadCancelledCustomers(request, options), options);
