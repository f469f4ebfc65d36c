import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

export const MODIFIER_PERSONNALISATION_CONTRACT = graphDocument<
  Answered<{ modifierPersonnalisationContrat: Answered<{ nom: string; enfant: boolean }> }>,
  { idContrat: string; nom: string; enfant: boolean }
>(`
  mutation ModifierPersonnalisationContrat($idContrat: String!, $nom: String!, $enfant: Boolean!) {
    modifierPersonnalisationContrat(idContrat: $idContrat, nom: $nom, enfant: $enfant) { nom enfant }
  }
`);
