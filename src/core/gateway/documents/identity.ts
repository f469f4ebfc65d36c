import type { Answered, AnsweredList } from '@/core/types/Answered';

import { graphDocument } from '../graphDocument';

export type CheckedMail = Answered<{
  syntaxeEmailCorrecte: boolean;
  emailValide: boolean;
  /** The address is already somebody's contact. */
  emailContact: boolean;
  /** The address comes with one of the operator's boxes. */
  domaine: Answered<{ domaineKubo: boolean }>;
}>;

export const CHECK_MAIL = graphDocument<Answered<{ checkMail: CheckedMail }>, { email: string }>(`
  query CheckMail($email: String!) {
    checkMail(email: $email) {
      syntaxeEmailCorrecte emailValide emailContact domaine { domaineKubo }
    }
  }
`);

type PossibleLogins = AnsweredList<Answered<{ login: string }>>;

export const LOGINS_POSSIBLES = graphDocument<
  Answered<{ loginsPossibles: PossibleLogins }>,
  { userId: string }
>(`
  query LoginsPossibles($userId: String!) {
    loginsPossibles(idPersonne: $userId) { items { login } }
  }
`);
