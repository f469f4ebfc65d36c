import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

export type ContactNumber = Answered<{ numero: string; estModifiable: boolean }>;
export type ContactEmail = Answered<{ email: string; emailPrincipal: boolean }>;

type LoginEligibility = Answered<{
  identite: Answered<{ cible: boolean }>;
  _actions: Answered<{
    demandeChangementLogin: Answered<{
      input: Answered<{ choixPossible: Answered<{ telephones: ContactNumber[] }> }>;
    }>;
  }>;
}>;

export const ELIGBILITE_CHANGEMENT_COORDONNEES = graphDocument<
  Answered<{ consulterEligibiliteChangementCoordonneesContact: LoginEligibility }>,
  { id: string }
>(`
  query EligibiliteChangementCoordonnees($id: String!) {
    consulterEligibiliteChangementCoordonneesContact(idPersonne: $id) {
      _actions { demandeChangementLogin { input { choixPossible { telephones { estModifiable numero } } } } }
      identite { cible }
    }
  }
`);

export type IdentityOrder = Answered<{
  commandeGestionIdentite: Answered<{ commande: Answered<{ id: string }> }>;
}>;
type Identity = Record<'idIdentite' | 'context' | 'login' | 'password' | 'numero', string>;

export const COMMANDE_GESTION_IDENTITE_ID_UNIQUE = graphDocument<IdentityOrder, Identity>(`
  mutation CommandeGestionIdentiteIdUnique(
    $idIdentite: String!, $context: String!, $login: String!, $password: String!, $numero: String!
  ) {
    commandeGestionIdentite(
      idIdentite: $idIdentite
      body: { identifiantAcces: { context: $context, login: $login, motPasse: $password, numero: $numero } }
    ) {
      commande { id }
      actesGestion { id type }
    }
  }
`);

export const COMMANDE_GESTION_IDENTITE = graphDocument<IdentityOrder, Identity & { otp: string }>(`
  mutation CommandeGestionIdentite(
    $idIdentite: String!, $context: String!, $login: String!, $password: String!, $otp: String!, $numero: String!
  ) {
    commandeGestionIdentite(
      idIdentite: $idIdentite
      body: {
        identifiantAcces: { context: $context, login: $login, motPasse: $password, otp: $otp, numero: $numero }
      }
    ) {
      commande { id }
      actesGestion { id type }
    }
  }
`);

export const CHECK_AND_GENERATE_OTP = graphDocument<
  Answered<{
    eligibilitesCreationCompte: Answered<{ resilie: boolean; statut: boolean; typeSupportEnvoiOTP: string }>;
  }>,
  { sendMethod: string; name: string; number?: string; email?: string }
>(`
  query CheckAndGenerateOTP($sendMethod: String!, $name: String!, $number: String, $email: String) {
    eligibilitesCreationCompte(supportEnvoi: $sendMethod, nom: $name, numero: $number, email: $email) {
      resilie statut typeSupportEnvoiOTP
    }
  }
`);

export const CONSULT_COORDINATES_CONTACT = graphDocument<
  Answered<{ consulterCoordonneesContact: Answered<{ emails: ContactEmail[] }> }>,
  { id: string }
>(`
  query ConsulterCoordonneesContact($id: String!) {
    consulterCoordonneesContact(id: $id) { emails { emailPrincipal email } }
  }
`);
