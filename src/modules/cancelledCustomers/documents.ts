/*
 * Declares the query that reads a person's signed contracts by id, with the end date, status, type
 * and offer flags that the ended lines are shown from.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';

export type CancelledCustomersData = Answered<{ consulterPersonne: Pick<Person, 'contratsSignes'> }>;

export const CANCELLED_CUSTOMERS_DATA = graphDocument<CancelledCustomersData, { id: string }>(`
  query CancelledCustomersData($id: String!) {
    consulterPersonne(id: $id) {
      contratsSignes {
        items { id numeroTel dateResiliation statut typeLigne abonnement { offreDataMobile offreKelmar } }
      }
    }
  }
`);
