import { Fetched } from '@/core/gateway/Fetched';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Answered } from '@/core/types/Answered';

declare module '@/core/stores' {
  interface Stores {
    cancelledCustomersStore: CancelledCustomersStore;
  }
}

/** A contract as a former customer's screens show it. What the operator doesn't know is an empty text. */
export interface CancelledLine {
  abonnement: Answered<{ offreDataMobile: boolean; offreKelmar: boolean }> | null;
  id: string;
  lineNumber: string;
  resignedDate: string;
  statut: string;
  type: string;
}

/** A line without a date counts as the oldest. */
const endOf = ({ resignedDate }: CancelledLine) => Date.parse(resignedDate) || 0;

export class CancelledCustomersStore {
  static readonly persisted = ['customerStatut'];

  readonly lines: Fetched<CancelledLine[]>;

  constructor(kaleon: KaleonHandler) {
    this.lines = new Fetched(kaleon, 'loadCancelledCustomers');
  }

  get customerStatut(): CancelledLine[] {
    return this.lines.value ?? [];
  }

  set customerStatut(lines: CancelledLine[]) {
    this.lines.restore(lines);
  }

  get mostRecentlyResignedContract(): CancelledLine | undefined {
    return [...this.customerStatut].sort((a, b) => endOf(b) - endOf(a))[0];
  }

  reset(): void {
    this.lines.reset();
  }

  forgetKeptAnswers(): void {
    this.reset();
  }
}
