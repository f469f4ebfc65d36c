import type { Answered } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';

import { graphDocument } from '../graphDocument';
import { contractFields, contractFragments } from './contractFields';
import { lineFields } from './lineFields';

type PersonOfLines = Pick<Person, 'contratsSignes' | 'contratsUtilises' | 'lignes'>;

/** The person's lines. */
export const LINE_SELECTOR = graphDocument<
  Answered<{ consulterPersonne: PersonOfLines }>,
  { id: string; filter: string }
>(`
  query LineSelector($id: String!, $filter: String) {
    consulterPersonne(id: $id) {
      contratsSignes { items @SPL(query: $filter) { ${contractFields({ isSigned: true })} } }
      contratsUtilises { items @SPL(query: $filter) { ${contractFields({ isSigned: false })} } }
      lignes { items { ${lineFields()} } }
    }
  }
  ${contractFragments}
`);

/** The order in which the person wants to see their lines. */
export const CONSULTER_PREFERENCES_UTILISATEUR = graphDocument<
  Answered<{
    PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur: Answered<{ ordreContrats: string[] }>;
  }>,
  { idPersonne: string }
>(`
  query ConsulterPreferencesUtilisateur($idPersonne: String!) {
    PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur(idPersonne: $idPersonne) { ordreContrats }
  }
`);

export const MODIFIER_PREFERENCES_UTILISATEUR = graphDocument<
  Answered<{ PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur: Answered<{ status: boolean }> }>,
  { idPersonne: string; ordreContrats: string[]; body: { ordreContrats: string[] } }
>(`
  mutation ModifierPreferencesUtilisateur($idPersonne: String!, $body: PreferencesUtilisateurIn!) {
    PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur(idPersonne: $idPersonne, body: $body) { status }
  }
`);
